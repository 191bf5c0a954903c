import type { AppStoreState } from '@src/store/reducers';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { askSession } from './is-signed-in';

/** Whether the shopper is a customer, for what is drawn for the one or the other. Nothing until that is known. */
export function useSignedIn() {
  const account = useSelector((state: AppStoreState) => state.account);
  const [isSignedIn, setSignedIn] = useState<boolean>();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks anew
  useEffect(() => {
    let isCurrent = true;
    setFailed(false);
    askSession({ account }).then(
      (answer) => isCurrent && setSignedIn(answer),
      () => isCurrent && setFailed(true),
    );
    return () => {
      isCurrent = false;
    };
  }, [account, attempt]);
  return { isSignedIn, hasFailed, retry: () => setAttempt((count) => count + 1) };
}
