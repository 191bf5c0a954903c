import type { FlatListProps } from 'react-native';

/** How many posts a list draws at once. Phones bring the pictures in view before the others. */
export const drawingPace: Pick<FlatListProps<unknown>, 'initialNumToRender' | 'maxToRenderPerBatch'> = {};
