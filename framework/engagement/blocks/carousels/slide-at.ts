/** How the slides of a row stand. */
export interface Track {
  slideCount: number;
  /** Points from one slide to the next. */
  step: number;
  /** An endless row has so many copies of slides at each end. */
  copies: number;
}

/**
 * The slide that a row shows which is scrolled to `offset`, counted from 0. A copy counts as its slide. At the end of
 * the row that is the last one, even where others fit beside it.
 */
export function slideAt(offset: number, { slideCount, step, copies }: Track, furthest = Infinity): number {
  const place = Math.round(offset / step) - copies;
  if (copies > 0) return (place + copies * slideCount) % slideCount;
  return Math.round(offset) >= Math.round(furthest)
    ? slideCount - 1
    : Math.min(Math.max(place, 0), slideCount - 1);
}

/** Where the slide itself is, if the row shows a copy of it. */
export const ownOffset = (offset: number, track: Track): number => {
  const places = track.copies + slideAt(offset, track) - Math.round(offset / track.step);
  return offset + places * track.step;
};
