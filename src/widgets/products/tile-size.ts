import { useAppWindow } from '@platform/app-window';

/** Height of a tile's picture for each point of its width. */
export const PICTURE_RATIO = 1.4;

/** Two tiles stand side by side, with a narrow gap between them. */
export const useTileWidth = () => (0.99 * useAppWindow().width) / 2;
