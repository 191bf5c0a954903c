import { readFileSync } from 'node:fs';
import { colors, type Drawing } from './drawing.ts';

/** Every line is this wide, in points, whatever the size of its icon. */
const LINE_WIDTH = 1.5;
/** The icons of the package, and ours, are drawn on a square grid of this size. */
const GRID = 24;

/** Shapes that the icon package lacks. */
const ownShapes: Record<string, string> = {
  hanger:
    '<path d="M9.5 6.5a2.5 2.5 0 1 1 3.6 2.25c-.7.35-1.1.9-1.1 1.6v.65"/><path d="M12 11 2.9 16.9A1.15 1.15 0 0 0 3.5 19h17a1.15 1.15 0 0 0 .6-2.1z"/>',
  quarters:
    '<circle cx="12" cy="12" r="9"/><path d="M12 3v18M3 12h18"/><path d="M12 12V3a9 9 0 0 1 9 9z" fill="currentColor"/>',
};

function shape(name: string): string {
  const own = ownShapes[name];
  if (own) return own;
  const file = new URL(import.meta.resolve(`lucide-static/icons/${name}.svg`));
  return readFileSync(file, 'utf8')
    .replace(/^[\s\S]*?<svg[^>]*>/, '')
    .replace('</svg>', '');
}

interface LineIcon {
  size?: number;
  color?: string;
  fill?: string;
  /** Thicker or thinner than the common line. */
  lineWidth?: number;
  /** Cuts this much of the grid's margin off each side, so that the shape fills its picture. */
  trim?: number;
}

/** An icon in lines: one of `lucide-static` (ISC licence) or one of our own shapes. */
export function line(
  name: string,
  { size = GRID, color = colors.ink, fill = 'none', lineWidth = LINE_WIDTH, trim = 0 }: LineIcon = {},
): Drawing {
  const scale = size / (GRID - 2 * trim);
  return {
    width: size,
    height: size,
    content: `<g transform="scale(${scale}) translate(${-trim} ${-trim})" fill="${fill}" color="${color}" stroke="${color}"
      stroke-width="${lineWidth / scale}" stroke-linecap="round" stroke-linejoin="round">${shape(name)}</g>`,
  };
}

/** Takes the icon's empty sides away, for a place that isn't square. */
export const cropped = (icon: Drawing, width: number, height: number): Drawing => ({
  width,
  height,
  content: `<g transform="translate(${(width - icon.width) / 2} ${(height - icon.height) / 2})">${icon.content}</g>`,
});

/** A white icon on a filled circle. */
export function disc(
  name: string,
  { size = GRID, color = colors.ink, share = 0.6, lineWidth = LINE_WIDTH } = {},
): Drawing {
  const inner = line(name, { size: size * share, color: colors.white, lineWidth });
  const margin = (size * (1 - share)) / 2;
  return {
    width: size,
    height: size,
    content: `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>
      <g transform="translate(${margin} ${margin})">${inner.content}</g>`,
  };
}

/** Fills a picture that is wider than high, as rows that open and close draw it. */
export const wideChevron: Drawing = {
  width: 16,
  height: 9,
  content: `<path d="m1.5 1.2 6.5 6.3 6.5-6.3" fill="none" stroke="${colors.ink}" stroke-width="${LINE_WIDTH}"
    stroke-linecap="round" stroke-linejoin="round"/>`,
};

/** The pin of a store; its tip is in the middle of the lower edge. */
export const mapPin = (width: number, color: string): Drawing => ({
  width,
  height: width * 1.25,
  content: `<g transform="scale(${width / 16}) translate(-4 -2)">
    <path fill="${color}" d="M20 10c0 5-5.5 10.2-7.4 11.8a1 1 0 0 1-1.2 0C9.5 20.2 4 15 4 10a8 8 0 0 1 16 0"/>
    <circle cx="12" cy="10" r="3" fill="${colors.white}"/></g>`,
});
