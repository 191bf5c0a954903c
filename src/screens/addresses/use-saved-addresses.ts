import { logError } from '@src/common/log-error';
import { accountSelectors } from '@src/store/account/selectors';
import { fetchSavedAddresses } from '@src/store/account/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector } from 'react-redux';

/** The customer's addresses, read anew when the screen opens. Until the first time nothing is known of them. */
export function useSavedAddresses() {
  const { dispatch } = useAppStore();
  const addresses = useSelector(accountSelectors.value)?.addresses;
  const [isReading, setReading] = useState(true);

  const read = async () => {
    setReading(true);
    await fetchSavedAddresses(dispatch).catch(logError);
    setReading(false);
  };
  const readAtFirst = useEffectEvent(read);
  useEffect(() => {
    void readAtFirst();
  }, []);

  return { addresses, isReading, read };
}
