import { createCanvas, Path2D } from '@napi-rs/canvas';
import { blurred } from './blur.ts';
import type { Form } from './forms.ts';
import { type Frame, type Relief, reliefOf, wall } from './relief.ts';

/** Paths are those of SVG, in millimetres. They tell the right half, which the left mirrors. */
export interface Cut {
  /** The room that it takes. */
  form: Form;
  /** Where it reaches; what lies outside is cut away. */
  outline: string;
  /** Fine grooves where it is sewn. */
  seams?: string;
  /** Where the cloth rises: "x,y x,y x,y width", from one end over the middle to the other. */
  folds?: readonly string[];
}

/** A fold runs out at both ends. */
function foldPath(fold: string): string {
  const [x1 = 0, y1 = 0, x2 = 0, y2 = 0, x3 = 0, y3 = 0, width = 0] = fold.split(/[ ,]/).map(Number);
  const length = Math.hypot(x3 - x1, y3 - y1);
  const [aside, up] = [((y3 - y1) / length) * width, ((x1 - x3) / length) * width];
  return `M${x1} ${y1}Q${x2 + aside} ${y2 + up} ${x3} ${y3}Q${x2 - aside} ${y2 - up} ${x1} ${y1}Z`;
}

/** Draws outline, folds and seams at once, into the red, green and blue of one picture. */
function stencil({ left, top, columns, rows, scale }: Frame, { outline, folds = [], seams = '' }: Cut) {
  const context = createCanvas(columns, rows).getContext('2d');
  context.fillRect(0, 0, columns, rows);
  context.globalCompositeOperation = 'lighter';
  context.lineWidth = Math.max(1.6, scale);
  context.strokeStyle = '#00f';
  for (const side of [1, -1]) {
    context.setTransform(side / scale, 0, 0, 1 / scale, -left / scale, -top / scale);
    context.fillStyle = '#f00';
    context.fill(new Path2D(outline));
    context.fillStyle = '#0f0';
    context.fill(new Path2D(folds.map(foldPath).join('')));
    context.stroke(new Path2D(seams));
  }
  return context.getImageData(0, 0, columns, rows).data;
}

// Millimetres
const foldHeight = 7;
const foldSoftness = 5;
const seamDepth = 1.2;

/** The surface of a cut cloth, or of anything else, in a frame. */
export function surfaceOf(frame: Frame, cut: Cut): Relief {
  const { heights, coverage } = reliefOf(frame, cut.form);
  const drawn = stencil(frame, cut);
  const part = (pixel: number, colour: 0 | 1 | 2) => (drawn[pixel * 4 + colour] ?? 0) / 255;
  const folds = cut.folds && heights.map((_, pixel) => part(pixel, 1));
  const rises = folds && blurred(folds, frame.columns, foldSoftness / frame.scale);
  for (let pixel = 0; pixel < heights.length; pixel += 1) {
    const covered = coverage[pixel] ?? 0;
    if (!covered) continue;
    const rise = (rises?.[pixel] ?? 0) * foldHeight - part(pixel, 2) * seamDepth;
    heights[pixel] = (heights[pixel] ?? wall) + rise;
    coverage[pixel] = covered * part(pixel, 0);
  }
  return { heights, coverage };
}
