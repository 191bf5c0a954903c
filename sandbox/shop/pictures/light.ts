import { type Frame, wall } from './relief.ts';

type Direction = readonly [x: number, y: number, z: number];

const towards = (x: number, y: number, z: number): Direction => {
  const length = Math.hypot(x, y, z);
  return [x / length, y / length, z / length];
};

/** A large soft box at the upper left and a weaker one at the right. */
const key = towards(-0.5, -0.62, 0.72);
const fill = towards(0.75, -0.05, 0.6);

const steepest = 3;

/** How a surface rises around a pixel. A step to something far behind or before it counts for little. */
function slope(before: number, height: number, after: number, scale: number): number {
  const back = height - before;
  const ahead = after - height;
  const weightOfBack = Math.max(0, 1 - Math.abs(back) / 25);
  const weightOfAhead = Math.max(0, 1 - Math.abs(ahead) / 25);
  const weights = weightOfBack + weightOfAhead;
  if (weights === 0) return 0;
  const rise = (back * weightOfBack + ahead * weightOfAhead) / weights / scale;
  return Math.max(-steepest, Math.min(steepest, rise));
}

export interface Light {
  /** How much light falls on it, by which its colour is multiplied. */
  shade: number;
  /** What it throws back whatever its colour. */
  gloss: number;
}

/** As a power it would take many times as long. */
const cube = (value: number) => value * value * value;

/** Tells the light on one pixel of a surface. It is written into a record, as a new one for each would cost more. */
export function lightOn(heights: Float32Array, pixel: number, { columns, scale }: Frame, light: Light) {
  const height = heights[pixel] ?? wall;
  const dx = slope(heights[pixel - 1] ?? wall, height, heights[pixel + 1] ?? wall, scale);
  const dy = slope(heights[pixel - columns] ?? wall, height, heights[pixel + columns] ?? wall, scale);
  const z = 1 / Math.sqrt(1 + dx * dx + dy * dy);
  const x = -dx * z;
  const y = -dy * z;
  const fromKey = Math.max(0, (x * key[0] + y * key[1] + z * key[2] + 0.2) / 1.2);
  const fromFill = Math.max(0, x * fill[0] + y * fill[1] + z * fill[2]);
  const edge = cube(1 - z);
  light.shade = 0.12 + 0.84 * fromKey * Math.sqrt(fromKey) + 0.14 * fromFill + 0.06 * edge;
  light.gloss = 0.5 * cube(fromKey * fromKey) + 0.3 * cube(fromFill * fromFill) + edge;
}
