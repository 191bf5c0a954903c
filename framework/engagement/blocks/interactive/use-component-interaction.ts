import type { FeedProps } from '@framework/engagement/blocks/props';
import { TaskQueue } from '@framework/task-queue';
import { getItem, setItem } from '@platform/storage';
import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What the shopper has answered to a question, by which posts are then chosen for them. The device remembers what the
 * service has accepted.
 */
export function useComponentInteraction(
  segmentationKey: string,
  { api, handleAttributeChange }: FeedProps,
  /** What else than the text is told to the screen. */
  attributeOf: (answer: string) => unknown = (answer) => answer,
) {
  const [storedSegmentationValue, setStoredValue] = useState<string>();
  // Of two quick presses the last one has to stay, however long each takes.
  const [presses] = useState(() => new TaskQueue());
  const show = (answer: string) => {
    setStoredValue(answer);
    handleAttributeChange?.({ [segmentationKey]: attributeOf(answer) });
  };
  const showStored = useEffectEvent(show);
  useEffect(() => {
    if (!segmentationKey) return;
    getItem(segmentationKey).then(
      (answer) => showStored(answer ?? ''),
      () => showStored(''),
    );
  }, [segmentationKey]);

  const setProfileAttribute = (value: string): Promise<void> =>
    presses.run(async () => {
      if (!segmentationKey || !value) return;
      if (!(await api?.setProfileAttributes([{ key: segmentationKey, value }]))) return;
      // Without it, the service alone remembers.
      setItem(segmentationKey, value).catch(() => {});
      show(value);
    });
  return { storedSegmentationValue, setProfileAttribute };
}
