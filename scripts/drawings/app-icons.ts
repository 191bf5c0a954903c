import { mark, wordmark } from './brand-marks.ts';
import { colors, type Drawing, place } from './drawing.ts';

const SIDE = 1024;

/** The mark in the middle of a square, as wide as the given share of it. */
const centred = (share: number, drawing: Drawing, ground = ''): Drawing => {
  const width = SIDE * share;
  const height = (width * drawing.height) / drawing.width;
  return {
    width: SIDE,
    height: SIDE,
    content: ground + place(drawing, (SIDE - width) / 2, (SIDE - height) / 2, width),
  };
};

const onInk = mark(SIDE, colors.rose, colors.blush);
const ground = (radius: number) =>
  `<rect width="${SIDE}" height="${SIDE}" rx="${radius}" fill="${colors.ink}"/>`;

/** iOS rounds the corners by itself. */
export const ios = centred(0.7, onInk, ground(0));
export const favicon = centred(0.84, onInk, ground(200));

/** Android shows the middle two thirds at most, in a shape of the phone's choice, over a plain colour. */
const ANDROID_SHARE = 0.44;
export const android = centred(ANDROID_SHARE, onInk);
/** For icons in the colours of the phone's own theme, which only take the shape. */
export const androidMonochrome = centred(ANDROID_SHARE, mark(SIDE, colors.white));

/**
 * Stands until the first screen does, a quarter as wide, and fits the circle that Android shows of it. White
 * like the page around it, since shrinking a picture with clear edges darkens them.
 */
export const start: Drawing = {
  width: 600,
  height: 352,
  content: [
    `<rect width="600" height="352" fill="${colors.white}"/>`,
    place(mark(312, colors.ink, colors.rose), 144, 0, 312),
    place(wordmark(600), 0, 280, 600),
  ].join(''),
};
