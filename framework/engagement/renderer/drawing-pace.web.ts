import { useSettled } from '@platform/navigation';
import type { SamePort } from '@platform/port';

export type Port = SamePort<typeof import('./drawing-pace'), typeof import('./drawing-pace.web')>;

/** The pictures of all that is drawn share the line, so one post comes after the other. */
const oneByOne = { initialNumToRender: 1, maxToRenderPerBatch: 1 };

/** On the first screen of a visit, what the next press leads to comes before the posts far below. */
const first = { ...oneByOne, updateCellsBatchingPeriod: 250, windowSize: 3 };

export const useDrawingPace = () => (useSettled() ? oneByOne : first);
