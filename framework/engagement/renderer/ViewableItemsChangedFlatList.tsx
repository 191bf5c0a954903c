import { listCell } from '@framework/components/scrolling/list-cell';
import { keysOf } from '@framework/engagement/keys-of';
import type { BlockRecord } from '@framework/engagement/records';
import type { FeedTracker } from '@framework/engagement/tracker';
import { type Ref, useState } from 'react';
import { FlatList, type FlatListProps, type ListViewToken, StyleSheet } from 'react-native';
import { useDrawingPace } from './drawing-pace';
import { reportImpression } from './report-impression';

export interface PostListProps extends Omit<FlatListProps<BlockRecord>, 'keyExtractor'> {
  ref?: Ref<FlatList<BlockRecord>>;
  /** Hears of each post that comes into view. */
  plausibleService?: FeedTracker;
}

/** Posts or blocks, one below the other. */
export function ViewableItemsChangedFlatList({ plausibleService: tracker, ...list }: PostListProps) {
  // A list keeps the function that it was first given.
  const [report] = useState(() => ({ changed }: { changed: ListViewToken[] }) => {
    for (const { isViewable, item } of changed) if (isViewable) reportImpression(item, tracker);
  });
  const pace = useDrawingPace();
  const keys = keysOf(list.data);
  return (
    <FlatList
      {...listCell}
      {...pace}
      {...list}
      keyExtractor={(_, index) => keys[index] ?? ''}
      onViewableItemsChanged={report}
      contentContainerStyle={styles.content}
    />
  );
}

// A list without any height draws no more, so that a first post which draws nothing would hide the others.
const styles = StyleSheet.create({ content: { minHeight: 1 } });
