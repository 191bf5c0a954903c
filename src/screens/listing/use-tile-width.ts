import { useAppWindow } from '@platform/app-window';

/** Two tiles stand side by side, with a narrow gap between them. */
export const useTileWidth = () => (0.99 * useAppWindow().width) / 2;
