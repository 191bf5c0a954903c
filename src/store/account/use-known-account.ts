import { useAppStore } from '@src/store/use-app-store';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { isSignedIn } from './is-signed-in';
import { isAccountKnown } from './selectors';
import { fetchAccount } from './thunks';

/** Reads the record of a customer whom the store doesn't know yet: the launch tasks come to it late, or never. */
export function useKnownAccount(): void {
  const { dispatch, getState } = useAppStore();
  const isKnown = useSelector(isAccountKnown);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store stays the same
  useEffect(() => {
    const readCustomer = async () => {
      if (await isSignedIn(getState())) await fetchAccount(dispatch);
    };
    if (!isKnown) void readCustomer();
  }, [isKnown]);
}
