import { useAppWindow } from '@platform/app-window';

/** Height of a tile's picture for each point of its width. */
export const PICTURE_RATIO = 1.4;

/** Below the picture there is room for a name of two lines and a price, and for nothing that is promoted. */
export const leastTileHeight = (width: number) => PICTURE_RATIO * width + 127;

/** Two tiles stand side by side, with a narrow gap between them. */
export const useTileWidth = () => (0.99 * useAppWindow().width) / 2;
