/** A slice through a body or a cloth: its middle, and how far it reaches to the sides and to the front. Millimetres. */
export type Slice = readonly [y: number, x: number, reach: number, depth: number, z?: number];

/** A rounded body, told by slices from top to bottom. */
export type Volume = readonly Slice[];

/** Where a surface rises gently, or sinks: its middle, how far it goes and how high. */
export type Swell = readonly [x: number, y: number, width: number, height: number, rise: number];

export interface Form {
  volumes: readonly Volume[];
  swells?: readonly Swell[];
}

export const solid = (...slices: Volume): Form => ({ volumes: [slices] });

export const together = (...forms: readonly Form[]): Form => ({
  volumes: forms.flatMap(({ volumes }) => volumes),
  swells: forms.flatMap(({ swells = [] }) => swells),
});

/** A volume and its reflection on the other side. */
export const pair = (...slices: Volume): Form => ({
  volumes: [slices, slices.map(([y, x, reach, depth, z]) => [y, -x, reach, depth, z ?? 0])],
});

/** A measure that changes with the height, known at some heights from top to bottom. */
export type Along = (y: number) => number;

export const along =
  (...points: ReadonlyArray<readonly [y: number, value: number]>): Along =>
  (y) => {
    const next = points.findIndex(([at]) => at > y);
    const [to, from] = [points[next], points[next - 1]];
    if (!to) return points.at(-1)?.[1] ?? 0;
    if (!from) return to[1];
    return from[1] + ((to[1] - from[1]) * (y - from[0])) / (to[0] - from[0]);
  };

/** A cloth around a form, with so much room in it. `apart` moves its two sides away from each other. */
export const around = (form: Form, room: number | Along, apart: Along = () => 0): Form => ({
  ...form,
  volumes: form.volumes.map((volume) =>
    volume.map(([y, x, reach, depth, z]) => {
      const more = typeof room === 'number' ? room : room(y);
      return [y, x + Math.sign(x) * apart(y), reach + more, depth + more, z ?? 0];
    }),
  ),
});

/** How far a form reaches. */
export function boundsOf({ volumes }: Form) {
  const slices = volumes.flat();
  const heights = slices.map(([y]) => y);
  return {
    left: Math.min(...slices.map(([, x, reach]) => x - reach)),
    right: Math.max(...slices.map(([, x, reach]) => x + reach)),
    top: Math.min(...heights),
    bottom: Math.max(...heights),
  };
}
