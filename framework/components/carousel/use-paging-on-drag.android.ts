import type { SamePort } from '@platform/port';
import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import type { Paging } from './use-paging-on-drag';

export type Port = SamePort<
  typeof import('./use-paging-on-drag'),
  typeof import('./use-paging-on-drag.android')
>;

/** A drag this long turns the page, however slow it was. In points. */
const LONG = 80;
/** A drag this fast does so, however short it was. */
const FAST = 0.5;

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** A drag past the last page leads to the first, which snapping alone can't do. */
export function usePagingOnDrag({ toNext, toPrevious, toCurrent }: Paging) {
  const start = useRef<number>(undefined);
  return {
    onScrollBeginDrag: ({ nativeEvent }: ScrollEvent) => {
      start.current = nativeEvent.contentOffset.x;
    },
    onScrollEndDrag: ({ nativeEvent: { contentOffset, velocity } }: ScrollEvent) => {
      if (start.current === undefined || !velocity) return;
      const distance = contentOffset.x - start.current;
      if (distance > LONG || velocity.x < -FAST) toNext();
      else if (distance < -LONG || velocity.x > FAST) toPrevious();
      else toCurrent();
    },
  };
}
