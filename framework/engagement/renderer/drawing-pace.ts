import type { FlatListProps } from 'react-native';

type Pace = Pick<
  FlatListProps<unknown>,
  'initialNumToRender' | 'maxToRenderPerBatch' | 'updateCellsBatchingPeriod' | 'windowSize'
>;

/** How many posts a list draws, and how soon. Phones bring the pictures in view before the others. */
export const useDrawingPace = (): Pace => ({});
