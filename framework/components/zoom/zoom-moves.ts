import type { AppWindow, Frame } from '@platform/app-window';

/**
 * The zoomed pictures lie side by side on a strip. Each has a place as large as the window, in the middle of which it
 * is as wide as that. This is where the strip's corner stands, in points.
 */
export interface StripPlace {
  x: number;
  y: number;
  scale: number;
}

/** Shows the picture of the index. */
export const restingPlace = (index: number, { width }: AppWindow, gap: number): StripPlace => ({
  x: -index * (width + gap),
  y: 0,
  scale: 1,
});

/** Lays the picture of the index over its like in the carousel. */
export function placeOver(frame: Frame, index: number, window: AppWindow, gap: number): StripPlace {
  const scale = frame.width / window.width;
  return {
    x: frame.x + restingPlace(index, window, gap).x * scale,
    y: frame.y + (frame.height - window.height * scale) / 2,
    scale,
  };
}

/** How far the strip follows a finger sideways. Where there is no further picture, it holds against it. */
export function sidewaysPull(offset: number, index: number, count: number): number {
  const isAtEnd = offset > 0 ? index === 0 : index === count - 1;
  return isAtEnd ? offset / 3 : offset;
}

/** A drag this long turns the page, however slow it was. In points. */
const LONG = 80;
/** Sends the picture back into the carousel. */
const LONG_AWAY = 100;
/** A drag this fast does so, however short it was. In points a millisecond. */
const FAST = 0.5;

interface Drag {
  dx: number;
  dy: number;
  vx: number;
  vy: number;
}

/** What the zoomed picture does when a finger lets it go. */
export function afterDrag(
  { dx, dy, vx, vy }: Drag,
  isSideways: boolean,
): 'previous' | 'next' | 'close' | 'stay' {
  if (!isSideways) return Math.abs(dy) > LONG_AWAY || vy > FAST ? 'close' : 'stay';
  if (dx > LONG || vx > FAST) return 'previous';
  return dx < -LONG || vx < -FAST ? 'next' : 'stay';
}
