import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./drawing-pace'), typeof import('./drawing-pace.web')>;

/** As many as fill a screen: the pictures of all others would share the line with the first one. */
export const drawingPace = { initialNumToRender: 1, maxToRenderPerBatch: 1, updateCellsBatchingPeriod: 250 };
