import palette from '../../src/theme/palette.ts';

/** A picture before it is rendered: the inside of an SVG of the given size, in points. */
export interface Drawing {
  width: number;
  height: number;
  content: string;
}

export const colors = {
  ink: palette.textPrimary,
  white: palette.white,
  grey: palette.separatorPrimary,
  midGrey: palette.iconInactive,
  offWhite: palette.offWhite,
  almond: palette.almond,
  blush: palette.systemBackgroundBanner,
  /** Blush that stands out on white; only pictures have it. */
  rose: '#E9A08E',
  error: palette.textError,
  success: palette.textSuccess,
  afterpay: palette.afterpay,
};

/** Draws a part of a larger drawing at another place and size. */
export const place = (part: Drawing, x: number, y: number, width: number) => {
  const scale = width / part.width;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${part.content}</g>`;
};

export const svg = ({ width, height, content }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
