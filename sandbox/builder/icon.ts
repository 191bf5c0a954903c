import { readFile } from 'node:fs/promises';
import { createCanvas, loadImage } from '@napi-rs/canvas';

const SIZE = 90;

/** A line icon for a component that shows one 30 points wide. Phones draw no SVG. */
export async function icon(name: string): Promise<{ uri: string }> {
  const file = new URL(import.meta.resolve(`lucide-static/icons/${name}.svg`));
  const canvas = createCanvas(SIZE, SIZE);
  canvas.getContext('2d').drawImage(await loadImage(await readFile(file)), 0, 0, SIZE, SIZE);
  return { uri: canvas.toDataURL() };
}
