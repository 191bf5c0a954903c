/** The part of a scene that a picture shows, in millimetres. */
export interface Window {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The pixels of a picture, or of a part of it, and where they stand in the scene. */
export interface Frame {
  left: number;
  top: number;
  columns: number;
  rows: number;
  /** Millimetres of a pixel. */
  scale: number;
}

export const frameOf = ({ left, top, width, height }: Window, columns: number): Frame => ({
  left,
  top,
  columns,
  rows: Math.round((columns * height) / width),
  scale: width / columns,
});

/** A slice through a limb or a sleeve: its middle, how far it reaches to the sides and to the front. Millimetres. */
export type Slice = readonly [y: number, x: number, reach: number, depth: number, z?: number];

/** A rounded body, told by slices from top to bottom. */
export type Volume = readonly Slice[];

/** Where a surface rises gently, or sinks: its middle, how far it reaches and how high. */
export type Swell = readonly [x: number, y: number, width: number, height: number, rise: number];

export interface Form {
  volumes: readonly Volume[];
  swells?: readonly Swell[];
}

export const mirrored = (volume: Volume): Volume =>
  volume.map(([y, x, reach, depth, z]) => [y, -x, reach, depth, z ?? 0]);

/** A cloth around a form, with so much room at each height. */
export const around = (form: Form, room: (y: number) => number): Form => ({
  ...form,
  volumes: form.volumes.map((volume) =>
    volume.map(([y, x, reach, depth, z]) => [y, x, reach + room(y), depth + room(y), z ?? 0]),
  ),
});

/** A surface as the camera sees it: how near each pixel is, and how much of it is covered. */
export interface Relief {
  heights: Float32Array;
  coverage: Float32Array;
}

/** How near the wall is. */
export const wall = -160;

/** The slice at a height, on a smooth curve through those that are given. */
function sliceAt(
  volume: Volume,
  y: number,
): [x: number, reach: number, depth: number, z: number] | undefined {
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
  return [curve(1), curve(2), curve(3), curve(4)];
}

/** How softly volumes run into each other, in millimetres. */
const softness = 24;

function addVolume({ heights, coverage }: Relief, frame: Frame, volume: Volume) {
  const { columns, rows, scale } = frame;
  for (let row = 0; row < rows; row += 1) {
    const slice = sliceAt(volume, frame.top + (row + 0.5) * scale);
    if (!slice || slice[1] <= 0) continue;
    const [x, reach, depth, z] = slice;
    const first = Math.max(0, Math.floor((x - reach - frame.left) / scale - 0.5));
    const last = Math.min(columns - 1, Math.ceil((x + reach - frame.left) / scale));
    for (let column = first; column <= last; column += 1) {
      const away = Math.abs(frame.left + (column + 0.5) * scale - x);
      const covered = Math.min(1, (reach - away) / scale + 0.5);
      if (covered <= 0) continue;
      const pixel = row * columns + column;
      const share = away / reach;
      // A little flatter than round: an edge still has a slope by which light can tell it.
      const height = z + depth * Math.sqrt(Math.max(0.03, 1 - 0.97 * share * share));
      const former = heights[pixel] ?? wall;
      const gap = Math.abs(height - former);
      const bridge = gap < softness ? (softness - gap) ** 2 / (4 * softness) : 0;
      heights[pixel] = Math.max(height, former) + bridge;
      coverage[pixel] = Math.max(coverage[pixel] ?? 0, covered);
    }
  }
}

function addSwell({ heights }: Relief, frame: Frame, [x, y, width, height, rise]: Swell) {
  const { columns, rows, scale } = frame;
  const lastRow = Math.min(rows - 1, (y + height - frame.top) / scale);
  const lastColumn = Math.min(columns - 1, (x + width - frame.left) / scale);
  for (let row = Math.max(0, Math.ceil((y - height - frame.top) / scale)); row <= lastRow; row += 1) {
    const up = (frame.top + row * scale - y) / height;
    for (
      let column = Math.max(0, Math.ceil((x - width - frame.left) / scale));
      column <= lastColumn;
      column += 1
    ) {
      const aside = (frame.left + column * scale - x) / width;
      const near = Math.max(0, 1 - up * up - aside * aside);
      const pixel = row * columns + column;
      heights[pixel] = (heights[pixel] ?? wall) + rise * near * near;
    }
  }
}

/** How far a form reaches: left, top, right and bottom. */
export function boundsOf({ volumes }: Form): readonly [number, number, number, number] {
  const slices = volumes.flat();
  const heights = slices.map(([y]) => y);
  return [
    Math.min(...slices.map(([, x, reach]) => x - reach)),
    Math.min(...heights),
    Math.max(...slices.map(([, x, reach]) => x + reach)),
    Math.max(...heights),
  ];
}

export function reliefOf(frame: Frame, { volumes, swells = [] }: Form): Relief {
  const { columns, rows } = frame;
  const relief: Relief = {
    heights: new Float32Array(columns * rows).fill(wall),
    coverage: new Float32Array(columns * rows),
  };
  for (const volume of volumes) addVolume(relief, frame, volume);
  for (const swell of swells) addSwell(relief, frame, swell);
  return relief;
}

/** Each value becomes the mean of those around it, in the row and then in the column; done twice, that is soft. */
export function blurred(field: Float32Array, columns: number, radius: number): Float32Array {
  const reach = Math.max(1, Math.round(radius));
  const once = blurColumns(blurRows(field, columns, reach), columns, reach);
  return blurColumns(blurRows(once, columns, reach), columns, reach);
}

function blurRows(field: Float32Array, columns: number, reach: number): Float32Array {
  const result = new Float32Array(field.length);
  const share = 1 / (2 * reach + 1);
  for (let start = 0; start < field.length; start += columns) {
    const first = field[start] ?? 0;
    const last = field[start + columns - 1] ?? 0;
    let sum = first * (reach + 1);
    for (let at = 0; at < reach; at += 1) sum += field[start + at] ?? 0;
    for (let at = 0; at < columns; at += 1) {
      sum += at + reach < columns ? (field[start + at + reach] ?? 0) : last;
      sum -= at > reach ? (field[start + at - reach - 1] ?? 0) : first;
      result[start + at] = sum * share;
    }
  }
  return result;
}

/** Goes through the rows as well, with a running sum for each column: memory is read in its order. */
function blurColumns(field: Float32Array, columns: number, reach: number): Float32Array {
  const result = new Float32Array(field.length);
  const rows = field.length / columns;
  const share = 1 / (2 * reach + 1);
  const sums = new Float32Array(columns);
  const change = (row: number, sign: 1 | -1) => {
    const start = Math.max(0, Math.min(rows - 1, row)) * columns;
    for (let at = 0; at < columns; at += 1) sums[at] = (sums[at] ?? 0) + sign * (field[start + at] ?? 0);
  };
  for (let row = -reach; row < reach; row += 1) change(row, 1);
  for (let row = 0; row < rows; row += 1) {
    change(row + reach, 1);
    const start = row * columns;
    for (let at = 0; at < columns; at += 1) result[start + at] = (sums[at] ?? 0) * share;
    change(row - reach, -1);
  }
  return result;
}
