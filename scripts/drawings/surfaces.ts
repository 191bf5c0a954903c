type Point = readonly [x: number, y: number];

/** Reads "x,y x,y …". */
const readPoints = (text: string): Point[] =>
  text.split(' ').map((pair) => {
    const [x = 0, y = 0] = pair.split(',').map(Number);
    return [x, y];
  });

/** A path through all points, without a corner. */
function curve(points: readonly Point[]): string {
  const segments = points.slice(1).map((to, index) => {
    const from = points[index] ?? to;
    const before = points[index - 1] ?? from;
    const after = points[index + 2] ?? to;
    const controls = [0, 1].map((end) =>
      end
        ? [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6]
        : [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6],
    );
    return [...controls, to]
      .flat()
      .map((value) => value.toFixed(1))
      .join(' ');
  });
  return `M${points[0]?.join(' ')}C${segments.join('C')}`;
}

interface Threads {
  count: number;
  color: string;
  opacity?: number;
}

/** The folds of a cloth: threads that run side by side from its one edge to its other, both "x,y x,y …". */
export function cloth(fromEdge: string, toEdge: string, { count, color, opacity = 1 }: Threads): string {
  const end = readPoints(toEdge);
  const threads = Array.from({ length: count }, (_, index) => {
    const share = index / (count - 1);
    const points = readPoints(fromEdge).map(([x, y], at): Point => {
      const [endX, endY] = end[at] ?? [x, y];
      return [x + (endX - x) * share, y + (endY - y) * share];
    });
    return `<path d="${curve(points)}"/>`;
  });
  return `<g fill="none" stroke="${color}" stroke-width=".8" opacity="${opacity}">${threads.join('')}</g>`;
}

type Glow = readonly [x: number, y: number, radius: number, color: string];

/** Soft light: shades from the top left to the bottom right, with glows in them. */
export function light(width: number, height: number, shades: readonly string[], ...glows: Glow[]): string {
  const stops = shades.map(
    (shade, index) => `<stop offset="${index / (shades.length - 1)}" stop-color="${shade}"/>`,
  );
  const circles = glows.map(([x, y, r, fill]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`);
  return `<defs>
      <linearGradient id="shades" x2=".6" y2="1">${stops.join('')}</linearGradient>
      <filter id="soft" x="-50%" y="-50%" width="200%" height="200%">
        <feGaussianBlur stdDeviation="${width / 7}"/>
      </filter>
    </defs>
    <rect width="${width}" height="${height}" fill="url(#shades)"/>
    <g filter="url(#soft)">${circles.join('')}</g>`;
}
