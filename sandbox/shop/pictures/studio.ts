import { createCanvas } from '@napi-rs/canvas';
import { compose, type Dye, dyes, fullLight, type Negative, type Piece } from './scene.ts';

/** What sets one cloth of a colour apart from another. */
export interface Cloth {
  sheen: number;
  /** How much lighter it is than its colour at a place in millimetres, or darker. */
  pattern?: (x: number, y: number) => number;
}

export interface Look {
  /** Hexadecimal, without "#". */
  colours: Partial<Record<Dye, string>>;
  cloth: Cloth;
  /** Of the wall, at its top and at its foot. */
  backdrop: readonly [string, string];
}

/** The part of a scene that a picture shows, in millimetres. */
export interface Crop {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** Around the middle of the scene, half as high again as wide. */
export const crop = (top: number, width: number, left = -width / 2): Crop => ({
  left,
  top,
  width,
  height: width * 1.5,
});

export interface Shot extends Look {
  crop: Crop;
  pieces: readonly Piece[];
}

const standard: Record<Dye, string> = {
  mannequin: 'DCCDC0',
  main: 'AAAAAA',
  trim: '888888',
  companion: 'E9E4DC',
  third: 'C9B397',
  white: 'F1EFEA',
  metal: 'A6A6A8',
};

/** Light is added and multiplied as it falls, not as screens encode it. */
const decode = (hex: string): [red: number, green: number, blue: number] => {
  const value = (at: number) => (Number.parseInt(hex.slice(at, at + 2), 16) / 255) ** 2.2;
  return [value(0), value(2), value(4)];
};
const steps = 4096;
const encoded = Uint8ClampedArray.from({ length: steps + 1 }, (_, step) => 255 * (step / steps) ** (1 / 2.2));
const encode = (light: number) => encoded[Math.min(steps, (light * steps) | 0)] ?? 255;

const noiseSize = 256;
const noise = Float32Array.from({ length: noiseSize ** 2 }, (_, index) => {
  const value = Math.sin(index * 12.9898) * 43758.5453;
  return value - Math.floor(value) - 0.5;
});
const noiseAt = (index: number) => noise[index & (noise.length - 1)] ?? 0;
/** Speckles from -0.5 to 0.5, the same ones at the same place. */
export const grain = (x: number, y: number) =>
  noiseAt((Math.floor(x) & (noiseSize - 1)) + Math.floor(y) * noiseSize);

/** The stitches of a knitted cloth. Only a close-up has them, all else would flicker. */
const stitches = (x: number, y: number, scale: number) =>
  scale < 0.5 ? 0.06 * Math.cos(x * 5.2) * Math.cos(y * 3.9) : 0;

/** Prints a scene in colours, before a wall. */
function print(negative: Negative, { colours, cloth, backdrop }: Look): Promise<Buffer> {
  const { frame, coverage, shade, gloss, shadow, share, dye, below } = negative;
  const { columns, rows, scale, left, top } = frame;
  const palette = Float32Array.from(dyes.flatMap((name) => decode(colours[name] ?? standard[name])));
  const [sky, ground] = [decode(backdrop[0]), decode(backdrop[1])];
  const aside = Math.round(16 / scale);
  const main = dyes.indexOf('main');
  const canvas = createCanvas(columns, rows);
  const context = canvas.getContext('2d');
  const image = context.createImageData(columns, rows);
  const { data } = image;
  data.fill(255);
  for (let row = 0; row < rows; row += 1) {
    const wall = sky.map((light, band) => light + (((ground[band] ?? 0) - light) * row) / rows);
    const shadowRow = Math.max(0, row - aside) * columns;
    for (let column = 0; column < columns; column += 1) {
      const pixel = row * columns + column;
      const speck = 1 + 0.02 * noiseAt(pixel * 7);
      const covered = (coverage[pixel] ?? 0) / 255;
      const shadowed = shadow[shadowRow + Math.max(0, column - aside)] ?? 0;
      const onWall = (1 - covered) * speck * (1 - shadowed / 800);
      if (covered === 0) {
        for (let band = 0; band < 3; band += 1) data[pixel * 4 + band] = encode((wall[band] ?? 0) * onWall);
        continue;
      }
      const isCloth = dye[pixel] === main;
      const [x, y] = [left + column * scale, top + row * scale];
      const pattern = isCloth ? (cloth.pattern?.(x, y) ?? 0) + stitches(x, y, scale) : 0;
      const light = (covered * (shade[pixel] ?? 0) * (1 + pattern) * speck) / fullLight;
      const shine = (covered * (gloss[pixel] ?? 0) * (isCloth ? cloth.sheen : 0.04)) / 255;
      const own = 3 * (dye[pixel] ?? 0);
      const other = 3 * (below[pixel] ?? 0);
      const part = (share[pixel] ?? 0) / 255;
      for (let band = 0; band < 3; band += 1) {
        const colour = (palette[own + band] ?? 0) * part + (palette[other + band] ?? 0) * (1 - part);
        data[pixel * 4 + band] = encode(colour * light + shine * (0.4 + colour) + (wall[band] ?? 0) * onWall);
      }
    }
  }
  context.putImageData(image, 0, 0);
  return canvas.encode('jpeg', 88);
}

/** The latest negatives: a style is often wanted in its other colours next. */
const negatives = new Map<string, Negative>();
const mostNegatives = 12;

function negativeOf({ crop: { left, top, width, height }, pieces }: Shot, columns: number): Negative {
  const frame = { left, top, columns, rows: Math.round((columns * height) / width), scale: width / columns };
  const key = JSON.stringify([frame, pieces]);
  const negative = negatives.get(key) ?? compose(frame, pieces);
  negatives.delete(key);
  negatives.set(key, negative);
  const [oldest] = negatives.keys();
  if (oldest && negatives.size > mostNegatives) negatives.delete(oldest);
  return negative;
}

/** Takes a picture, so many pixels wide, as a JPEG. */
export const shoot = (shot: Shot, columns: number): Promise<Buffer> => print(negativeOf(shot, columns), shot);
