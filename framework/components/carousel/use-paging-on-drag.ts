import type { ScrollViewProps } from 'react-native';

export interface Paging {
  toNext: () => void;
  toPrevious: () => void;
  toCurrent: () => void;
}

/** Lists snap to their pages by themselves; Android's are told where to go. */
export const usePagingOnDrag = (
  _paging: Paging,
): Pick<ScrollViewProps, 'onScrollBeginDrag' | 'onScrollEndDrag'> => ({});
