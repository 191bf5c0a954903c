import { useAppWindow } from '@platform/app-window';

/** Height of a tile's picture for each point of its width. */
export const PICTURE_RATIO = 1.4;

/** Below the picture there is room for a name and a price, and for nothing that is promoted. */
export const leastTileHeight = (width: number, titleLines = 1) =>
  PICTURE_RATIO * width + 91 + 18 * titleLines;

/** Two tiles stand side by side, with a narrow gap between them. */
export const useTileWidth = () => (0.99 * useAppWindow().width) / 2;
