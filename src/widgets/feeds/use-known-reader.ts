import { getOnboarded } from '@src/common/device-entries';
import { logError } from '@src/common/log-error';
import { useAppStore } from '@src/store/use-app-store';
import { useEffect, useEffectEvent, useState } from 'react';
import { introduceReader, isReaderKnown } from './introduce-reader';

/**
 * Whether the feed knows who reads it. Home introduces shoppers when it has welcomed them; who comes to another page
 * first, by its address or a link, is introduced there.
 */
export function useKnownReader(): boolean {
  const { getState } = useAppStore();
  const [isKnown, setKnown] = useState(isReaderKnown);
  const introduce = useEffectEvent(async () =>
    introduceReader(getState().account.data.value, !(await getOnboarded())),
  );
  useEffect(() => {
    if (isKnown) return;
    introduce()
      .catch(logError)
      .finally(() => setKnown(true));
  }, [isKnown]);
  return isKnown;
}
