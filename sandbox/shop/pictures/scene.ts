import { Path2D } from '@napi-rs/canvas';
import { blurred } from './blur.ts';
import { boundsOf } from './forms.ts';
import { type Light, lightOn } from './light.ts';
import { emptyRelief, type Frame, type Relief, wall } from './relief.ts';
import { type Cut, surfaceOf } from './surface.ts';

/** What a pixel is coloured with. The studio decides which colour that is. */
export const dyes = ['mannequin', 'main', 'trim', 'companion', 'third', 'white', 'metal'] as const;
export type Dye = (typeof dyes)[number];

export interface Piece extends Cut {
  dye: Dye;
  /** How far to the right of the scene's middle it stands. */
  aside?: number;
}

/** A scene without its colours, in numbers small enough to keep many of them. */
export interface Negative {
  frame: Frame;
  /** How much light falls on each pixel, in parts of `fullLight`, and how much gloss is on it, of 255. */
  shade: Uint16Array;
  gloss: Uint8Array;
  /** How much of the wall a pixel hides, and how much light it takes from it, of 255. */
  coverage: Uint8Array;
  shadow: Uint8Array;
  /** The dye of each pixel, its share of 255, and the dye of the rest where something ends. */
  dye: Uint8Array;
  share: Uint8Array;
  below: Uint8Array;
}

export const fullLight = 50_000;

interface Scene extends Relief, Pick<Negative, 'frame' | 'dye' | 'below'> {
  shade: Float32Array;
  gloss: Float32Array;
  share: Float32Array;
}

/** The part of a frame in which a piece can be seen, and how far in it begins. */
function partFor({ form, outline, aside = 0 }: Piece, { left, top, columns, rows, scale }: Frame) {
  const bounds = boundsOf(form);
  const [, highest, widest, lowest] = new Path2D(outline).getBounds();
  const column = (x: number) => Math.max(0, Math.min(columns, Math.round((x + aside - left) / scale)));
  const row = (y: number) => Math.max(0, Math.min(rows, Math.round((y - top) / scale)));
  const margin = 2 * scale;
  const firstColumn = column(Math.max(bounds.left, -widest) - margin);
  const firstRow = row(Math.max(bounds.top, highest) - margin);
  const frame: Frame = {
    left: left + firstColumn * scale - aside,
    top: top + firstRow * scale,
    columns: column(Math.min(bounds.right, widest) + margin) - firstColumn,
    rows: row(Math.min(bounds.bottom, lowest) + margin) - firstRow,
    scale,
  };
  return { frame, firstColumn, firstRow };
}

/** Puts a piece behind those that stand there already. What they hide needs no light. */
function putBehind(scene: Scene, piece: Piece) {
  const { frame, firstColumn, firstRow } = partFor(piece, scene.frame);
  const { columns, rows } = frame;
  if (columns <= 0 || rows <= 0) return;
  const surface = surfaceOf(frame, piece);
  const dye = dyes.indexOf(piece.dye);
  const light: Light = { shade: 0, gloss: 0 };
  for (let row = 0; row < rows; row += 1) {
    for (let column = 0; column < columns; column += 1) {
      const pixel = row * columns + column;
      const at = (firstRow + row) * scene.frame.columns + firstColumn + column;
      const former = scene.coverage[at] ?? 0;
      const visible = (1 - former) * (surface.coverage[pixel] ?? 0);
      if (visible < 0.01) continue;
      lightOn(surface.heights, pixel, frame, light);
      const total = former + visible;
      scene.shade[at] = ((scene.shade[at] ?? 0) * former + light.shade * visible) / total;
      scene.gloss[at] = ((scene.gloss[at] ?? 0) * former + light.gloss * visible) / total;
      scene.heights[at] = Math.max(scene.heights[at] ?? wall, surface.heights[pixel] ?? wall);
      scene.coverage[at] = total;
      scene.share[at] = (former || visible) / total;
      scene.below[at] = dye;
      if (former === 0) scene.dye[at] = dye;
    }
  }
}

/** Takes light from what stands close to something nearer, and keeps the rest in small numbers. */
function expose({ frame, heights, coverage, shade, gloss, share, dye, below }: Scene): Negative {
  const { columns, scale } = frame;
  const around = blurred(heights, columns, 14 / scale);
  const shadow = blurred(coverage, columns, 26 / scale);
  const negative: Negative = {
    frame,
    shade: new Uint16Array(heights.length),
    gloss: new Uint8Array(heights.length),
    coverage: new Uint8Array(heights.length),
    shadow: new Uint8Array(heights.length),
    share: new Uint8Array(heights.length),
    dye,
    below,
  };
  for (let pixel = 0; pixel < heights.length; pixel += 1) {
    negative.shadow[pixel] = (shadow[pixel] ?? 0) * 255;
    if (!coverage[pixel]) continue;
    const open = 1 / (1 + Math.max(0, (around[pixel] ?? 0) - (heights[pixel] ?? 0)) * 0.022);
    negative.shade[pixel] = (shade[pixel] ?? 0) * (0.35 + 0.65 * open) * fullLight;
    negative.gloss[pixel] = Math.min(1, (gloss[pixel] ?? 0) * open) * 255;
    negative.coverage[pixel] = Math.round((coverage[pixel] ?? 0) * 255);
    negative.share[pixel] = Math.round((share[pixel] ?? 0) * 255);
  }
  return negative;
}

/** Puts pieces on a scene, each over those before it. */
export function compose(frame: Frame, pieces: readonly Piece[]): Negative {
  const size = frame.columns * frame.rows;
  const scene: Scene = {
    ...emptyRelief(frame),
    frame,
    shade: new Float32Array(size),
    gloss: new Float32Array(size),
    dye: new Uint8Array(size),
    below: new Uint8Array(size),
    share: new Float32Array(size),
  };
  for (const piece of pieces.toReversed()) putBehind(scene, piece);
  return expose(scene);
}
