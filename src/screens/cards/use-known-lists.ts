import { logError } from '@src/common/log-error';
import { accountSelectors } from '@src/store/account/selectors';
import { fetchSavedAddresses, fetchSavedPayments } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect } from 'react';

/** Fetches the customer's addresses and cards unless the store knows them: after a start it knows neither. */
export function useKnownLists(): void {
  const { dispatch, getState } = useAppStore();
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked once, when the screen opens
  useEffect(() => {
    const { addresses, paymentInstruments } = accountSelectors.value(getState()) ?? {};
    if (!addresses) fetchSavedAddresses(dispatch).catch(logError);
    if (!paymentInstruments) void fetchSavedPayments(dispatch);
  }, []);
}
