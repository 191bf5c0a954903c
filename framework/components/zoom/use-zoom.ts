import { measureInApp, useAppWindow } from '@platform/app-window';
import { type ComponentRef, useEffect, useEffectEvent, useState } from 'react';
import type { View } from 'react-native';
import { newStrip } from './new-strip';
import type { ZoomItemHandlers } from './ZoomCarouselItem';
import { afterDrag, placeOver, restingPlace, sidewaysPull } from './zoom-moves';

/** The carousel's pictures by index. */
export type ImageViews = Record<number, ComponentRef<typeof View> | null>;

interface ZoomOptions {
  imageCount: number;
  gap: number;
  imageViews: ImageViews;
  /** The picture that the carousel shows. */
  currentIndex: number;
  /** Brings the carousel to the picture that is zoomed. */
  onPageChange: (index: number) => void;
}

/** Two fingers that have come together by more than this send the picture back. In points. */
const PINCHED_CLOSED = -50;

/** A picture of a carousel grows out of its place, goes on to the next, and shrinks back. */
export function useZoom({ imageCount, gap, imageViews, currentIndex, onPageChange }: ZoomOptions) {
  const window = useAppWindow();
  const [strip] = useState(newStrip);
  /** Between the carousel and its full size the picture is alone. */
  const [state, setState] = useState<'closed' | 'moving' | 'open'>('closed');
  const [currentZoomIndex, setCurrentZoomIndex] = useState(0);

  const rest = (index: number) => restingPlace(index, window, gap);
  const findOrigin = async (index: number) => {
    const view = imageViews[index];
    return view ? placeOver(await measureInApp(view), index, window, gap) : undefined;
  };

  const openZoom = async () => {
    const origin = await findOrigin(currentIndex);
    if (!origin) return;
    strip.put(origin, 0);
    setCurrentZoomIndex(currentIndex);
    setState('moving');
    if (await strip.move('spring', rest(currentIndex), 1)) setState('open');
  };
  const closeZoom = async () => {
    setState('moving');
    const origin = await findOrigin(currentZoomIndex);
    if (await strip.move('shrink', origin ?? rest(currentZoomIndex), 0)) setState('closed');
  };
  const goTo = (index: number) => {
    // The picture may still have been growing.
    setState('open');
    setCurrentZoomIndex(index);
    onPageChange(index);
    void strip.move('turn', rest(index), 1);
  };
  const goToZoomNext = () => goTo(Math.min(currentZoomIndex + 1, imageCount - 1));
  const goToZoomPrev = () => goTo(Math.max(currentZoomIndex - 1, 0));

  const drag = (x: number, y: number, opacity: number) => {
    const place = rest(currentZoomIndex);
    strip.put({ ...place, x: place.x + x, y }, opacity);
    setState('open');
  };
  const handlers: ZoomItemHandlers = {
    onItemMoveOutX: (offset) => drag(sidewaysPull(offset, currentZoomIndex, imageCount), 0, 1),
    onItemMoveOutY: (offset) => drag(0, offset, 1 - Math.abs(offset) / (window.height / 2)),
    onMoveRelease: (gesture, isSideways) => {
      const outcomes = {
        previous: goToZoomPrev,
        next: goToZoomNext,
        close: closeZoom,
        stay: () => goTo(currentZoomIndex),
      };
      outcomes[afterDrag(gesture, isSideways)]();
    },
    onZoomRelease: (change) => {
      if (change < PINCHED_CLOSED) void closeZoom();
    },
  };

  // In a window of another width the picture rests elsewhere.
  const realign = useEffectEvent((_width: number) => {
    if (state === 'open') strip.put(rest(currentZoomIndex), 1);
  });
  useEffect(() => realign(window.width), [window.width]);

  return { strip, state, currentZoomIndex, openZoom, closeZoom, goToZoomNext, goToZoomPrev, handlers };
}
