import { DEV_KEEP_SCREEN } from '@framework/app-shell/router/last-screen';
import { getItem, setItem } from '@platform/storage';
import { useEffect, useState } from 'react';
import type { DevMenuHost } from './host';

/** "Keep Last Page": whether it is on, and the way to change that. */
export function useKeptPage({ isPageKept, pageNotKept }: DevMenuHost) {
  const [stored, setStored] = useState<string | null>(null);
  useEffect(() => {
    getItem(DEV_KEEP_SCREEN).then(setStored, (error) =>
      console.log('cannot get devKeepPage flag from AsyncStorage', error),
    );
  }, []);
  const isKept = isPageKept(stored);
  const keepLastPage = () => {
    const next = isKept ? pageNotKept : 'true';
    setStored(next);
    setItem(DEV_KEEP_SCREEN, next).catch((error) =>
      console.log('cannot set devKeepPage flag in AsyncStorage', error),
    );
  };
  return { isKept, keepLastPage };
}
