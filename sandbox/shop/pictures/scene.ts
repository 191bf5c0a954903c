import { createCanvas, Path2D } from '@napi-rs/canvas';
import { type Light, lightOn } from './light.ts';
import { blurred, boundsOf, type Form, type Frame, type Relief, reliefOf, wall } from './relief.ts';

/** What a pixel is coloured with. The studio decides which colour that is. */
export const dyes = ['mannequin', 'main', 'trim', 'companion', 'third', 'white', 'metal'] as const;
export type Dye = (typeof dyes)[number];

/** Paths are those of SVG, in millimetres. They tell the right half, which the left mirrors. */
export interface Piece {
  dye: Dye;
  /** The room that it takes. */
  form: Form;
  /** Where it reaches; what lies outside is cut away. */
  outline: string;
  /** Fine grooves where it is sewn. */
  seams?: string;
  /** Where the cloth rises: "x,y x,y x,y width", from one end over the middle to the other. */
  folds?: readonly string[];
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

/** A fold runs out at both ends. */
function foldPath(fold: string): string {
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3 = 0, y3 = 0, width = 0] = fold.split(/[ ,]/).map(Number);
  const length = Math.hypot(x3 - x1, y3 - y1);
  const [aside, up] = [((y3 - y1) / length) * width, ((x1 - x3) / length) * width];
  return `M${x1} ${y1}Q${x2 + aside} ${y2 + up} ${x3} ${y3}Q${x2 - aside} ${y2 - up} ${x1} ${y1}Z`;
}

/** Draws outline, folds and seams at once, each into a colour of its own. */
function stencil(frame: Frame, { outline, folds, seams }: Piece): Uint8ClampedArray {
  const { columns, rows, scale } = frame;
  const context = createCanvas(columns, rows).getContext('2d');
  context.fillRect(0, 0, columns, rows);
  context.globalCompositeOperation = 'lighter';
  context.lineWidth = Math.max(1.6, scale);
  for (const side of [1, -1]) {
    context.setTransform(side / scale, 0, 0, 1 / scale, -frame.left / scale, -frame.top / scale);
    context.fillStyle = '#f00';
    context.fill(new Path2D(outline));
    context.fillStyle = '#0f0';
    if (folds) context.fill(new Path2D(folds.map(foldPath).join('')));
    context.strokeStyle = '#00f';
    if (seams) context.stroke(new Path2D(seams));
  }
  return context.getImageData(0, 0, columns, rows).data;
}

const channel = (pixels: Uint8ClampedArray, offset: 0 | 1 | 2) =>
  new Float32Array(pixels.length / 4).map((_, pixel) => (pixels[pixel * 4 + offset] ?? 0) / 255);

const foldHeight = 7;
const seamDepth = 1.2;

/** The part of a frame in which a piece can be seen. */
function cutOut(
  frame: Frame,
  { form, outline, aside = 0 }: Piece,
): Frame & { firstColumn: number; firstRow: number } {
  const [left, top, right, bottom] = boundsOf(form);
  const [, outlineTop, outlineRight, outlineBottom] = new Path2D(outline).getBounds();
  const column = (x: number) =>
    Math.max(0, Math.min(frame.columns, Math.round((x + aside - frame.left) / frame.scale)));
  const row = (y: number) => Math.max(0, Math.min(frame.rows, Math.round((y - frame.top) / frame.scale)));
  const firstColumn = column(Math.max(left, -outlineRight) - 2 * frame.scale);
  const firstRow = row(Math.max(top, outlineTop) - 2 * frame.scale);
  return {
    firstColumn,
    firstRow,
    left: frame.left + firstColumn * frame.scale - aside,
    top: frame.top + firstRow * frame.scale,
    columns: column(Math.min(right, outlineRight) + 2 * frame.scale) - firstColumn,
    rows: row(Math.min(bottom, outlineBottom) + 2 * frame.scale) - firstRow,
    scale: frame.scale,
  };
}

function put(scene: Scene, piece: Piece) {
  const { firstColumn, firstRow, ...frame } = cutOut(scene.frame, piece);
  const { columns, rows, scale } = frame;
  if (columns === 0 || rows === 0) return;
  const { heights, coverage } = reliefOf(frame, piece.form);
  const pixels = stencil(frame, piece);
  const raised = piece.folds && blurred(channel(pixels, 1), columns, 5 / scale);
  for (let pixel = 0; pixel < heights.length; pixel += 1) {
    const seam = pixels[pixel * 4 + 2] ?? 0;
    const rise = (raised?.[pixel] ?? 0) * foldHeight - (seam / 255) * seamDepth;
    if (rise && coverage[pixel]) heights[pixel] = (heights[pixel] ?? wall) + rise;
  }
  const dye = dyes.indexOf(piece.dye);
  const light: Light = { shade: 0, gloss: 0 };
  for (let row = 0; row < rows; row += 1) {
    for (let column = 0; column < columns; column += 1) {
      const pixel = row * columns + column;
      const at = (firstRow + row) * scene.frame.columns + firstColumn + column;
      const former = scene.coverage[at] ?? 0;
      const visible = ((1 - former) * (coverage[pixel] ?? 0) * (pixels[pixel * 4] ?? 0)) / 255;
      if (visible < 0.01) continue;
      lightOn(heights, pixel, columns, scale, light);
      const total = former + visible;
      scene.shade[at] = ((scene.shade[at] ?? 0) * former + light.shade * visible) / total;
      scene.gloss[at] = ((scene.gloss[at] ?? 0) * former + light.gloss * visible) / total;
      scene.heights[at] = Math.max(scene.heights[at] ?? wall, heights[pixel] ?? wall);
      scene.coverage[at] = total;
      scene.share[at] = (former || visible) / total;
      scene.below[at] = dye;
      if (former === 0) scene.dye[at] = dye;
    }
  }
}

/** What stands close to something nearer gets less light. */
function expose({ frame, heights, coverage, shade, gloss, share, dye, below }: Scene): Negative {
  const { columns, scale } = frame;
  const around = blurred(heights, columns, 14 / scale);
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
  const shadow = blurred(coverage, columns, 26 / scale);
  for (let pixel = 0; pixel < heights.length; pixel += 1) {
    negative.shadow[pixel] = (shadow[pixel] ?? 0) * 255;
    if (!coverage[pixel]) continue;
    const open = 1 / (1 + Math.max(0, (around[pixel] ?? 0) - (heights[pixel] ?? 0)) * 0.022);
    negative.shade[pixel] = (shade[pixel] ?? 0) * (0.35 + 0.65 * open) * fullLight;
    negative.gloss[pixel] = Math.min(1, (gloss[pixel] ?? 0) * open) * 255;
    negative.coverage[pixel] = (coverage[pixel] ?? 0) * 255.9;
    negative.share[pixel] = (share[pixel] ?? 0) * 255.9;
  }
  return negative;
}

/** Puts pieces on a scene, each over those before it. What they hide needs no light. */
export function compose(frame: Frame, pieces: readonly Piece[]): Negative {
  const { heights, coverage } = reliefOf(frame, { volumes: [] });
  const scene: Scene = {
    frame,
    heights,
    coverage,
    shade: new Float32Array(heights.length),
    gloss: new Float32Array(heights.length),
    dye: new Uint8Array(heights.length),
    below: new Uint8Array(heights.length),
    share: new Float32Array(heights.length),
  };
  for (const piece of pieces.toReversed()) put(scene, piece);
  return expose(scene);
}
