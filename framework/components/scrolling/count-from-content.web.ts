import type { SamePort } from '@platform/port';
import type { FlatList } from 'react-native';

export type Port = SamePort<typeof import('./count-from-content'), typeof import('./count-from-content.web')>;

/** Browsers count from what is in view of the outer list, which moves as it scrolls. Its content doesn't. */
export const countFromContent = (list: FlatList | null) => {
  const scroller = list?.getNativeScrollRef();
  if (scroller) Object.assign(scroller, { getScrollRef: scroller.getInnerViewRef });
};
