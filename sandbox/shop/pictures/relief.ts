import type { Form, Swell, Volume } from './forms.ts';

/** The pixels of a picture, or of a part of it, and where they stand in the scene. */
export interface Frame {
  left: number;
  top: number;
  columns: number;
  rows: number;
  /** Millimetres of a pixel. */
  scale: number;
}

/** A surface as the camera sees it: how near each pixel is, and how much of it is covered. */
export interface Relief {
  heights: Float32Array;
  coverage: Float32Array;
}

/** How near the wall is. */
export const wall = -160;

/** How softly volumes run into each other, in millimetres. */
const softness = 24;

/** The slice at a height, on a smooth curve through those that are given. */
function sliceAt(volume: Volume, y: number) {
  const index = volume.findIndex(([from], at) => from <= y && y < (volume[at + 1]?.[0] ?? from));
  const [from, to] = [volume[index], volume[index + 1]];
  if (!from || !to) return undefined;
  const [before, after] = [volume[index - 1] ?? from, volume[index + 2] ?? to];
  const step = to[0] - from[0];
  const t = (y - from[0]) / step;
  const curve = (part: 1 | 2 | 3 | 4) => {
    const [p0, p1, p2, p3] = [before[part] ?? 0, from[part] ?? 0, to[part] ?? 0, after[part] ?? 0];
    const leaving = ((p2 - p0) / (to[0] - before[0])) * step;
    const arriving = ((p3 - p1) / (after[0] - from[0])) * step;
    return (
      p1 +
      t * leaving +
      t * t * (3 * (p2 - p1) - 2 * leaving - arriving) +
      t * t * t * (2 * (p1 - p2) + leaving + arriving)
    );
  };
  return { x: curve(1), reach: curve(2), depth: curve(3), z: curve(4) };
}

function addVolume(
  { heights, coverage }: Relief,
  { left, top, columns, rows, scale }: Frame,
  volume: Volume,
) {
  for (let row = 0; row < rows; row += 1) {
    const slice = sliceAt(volume, top + (row + 0.5) * scale);
    if (!slice || slice.reach <= 0) continue;
    const { x, reach, depth, z } = slice;
    const first = Math.max(0, Math.floor((x - reach - left) / scale - 0.5));
    const last = Math.min(columns - 1, Math.ceil((x + reach - left) / scale));
    for (let column = first; column <= last; column += 1) {
      const away = Math.abs(left + (column + 0.5) * scale - x);
      const covered = Math.min(1, (reach - away) / scale + 0.5);
      if (covered <= 0) continue;
      const pixel = row * columns + column;
      const share = away / reach;
      // A little flatter than round, so that light can still tell the slope of an edge.
      const height = z + depth * Math.sqrt(Math.max(0.03, 1 - 0.97 * share * share));
      const former = heights[pixel] ?? wall;
      const gap = Math.abs(height - former);
      const bridge = gap < softness ? (softness - gap) ** 2 / (4 * softness) : 0;
      heights[pixel] = Math.max(height, former) + bridge;
      coverage[pixel] = Math.max(coverage[pixel] ?? 0, covered);
    }
  }
}

function addSwell({ heights }: Relief, { left, top, columns, rows, scale }: Frame, swell: Swell) {
  const [x, y, width, height, rise] = swell;
  const firstRow = Math.max(0, Math.ceil((y - height - top) / scale));
  const lastRow = Math.min(rows - 1, (y + height - top) / scale);
  const firstColumn = Math.max(0, Math.ceil((x - width - left) / scale));
  const lastColumn = Math.min(columns - 1, (x + width - left) / scale);
  for (let row = firstRow; row <= lastRow; row += 1) {
    const up = (top + row * scale - y) / height;
    for (let column = firstColumn; column <= lastColumn; column += 1) {
      const aside = (left + column * scale - x) / width;
      const near = Math.max(0, 1 - up * up - aside * aside);
      const pixel = row * columns + column;
      heights[pixel] = (heights[pixel] ?? wall) + rise * near * near;
    }
  }
}

export const emptyRelief = ({ columns, rows }: Frame): Relief => ({
  heights: new Float32Array(columns * rows).fill(wall),
  coverage: new Float32Array(columns * rows),
});

export function reliefOf(frame: Frame, { volumes, swells = [] }: Form): Relief {
  const relief = emptyRelief(frame);
  for (const volume of volumes) addVolume(relief, frame, volume);
  for (const swell of swells) addSwell(relief, frame, swell);
  return relief;
}
