import { useSettled } from '@platform/navigation';
import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./drawing-pace'), typeof import('./drawing-pace.web')>;

/**
 * The pictures of all that is drawn share the line. So on a first screen one post comes after the other, and what the next
 * press leads to before the posts far below.
 */
const first = {
  initialNumToRender: 1,
  maxToRenderPerBatch: 1,
  updateCellsBatchingPeriod: 250,
  windowSize: 3,
};

/** As many at once as fill a screen. */
const later = { initialNumToRender: 3, maxToRenderPerBatch: 1 };

export const useDrawingPace = () => (useSettled() ? later : first);
