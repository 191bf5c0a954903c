/*
 * Composes the wide pictures that lie behind screens, banners and a toast, each as the inside of
 * an SVG 375 wide. A picture is a list of markup parts joined in order, so later parts cover
 * earlier ones: soft light first, then threads of cloth, then figures or pins. Threads start at x
 * -20 and end at 400, so their ends stay out of sight. The light defines fixed ids for its
 * gradient and blur, so each picture holds just one.
 */
import { colors, type Drawing, place } from './drawing.ts';
import { looks, lunge, runner, tree } from './figures.ts';
import { mapPin } from './line-icons.ts';
import { cloth, light } from './surfaces.ts';

/** As wide as a phone. Dark text has to be readable anywhere on one. */
const phoneWide = (height: number, ...parts: string[]): Drawing => ({
  width: 375,
  height,
  content: parts.join(''),
});

/**
 * The threads spread evenly between the two edges, so they fan out where the edges are far apart.
 * The 46 white ones leave 45 gaps: on the left they cover 440 units, about 9.8 apart, on the right
 * 120, about 2.7. The darker cloth reaches y 900 and is cut off by the lower edge at 812.
 */
export const guest = phoneWide(
  812,
  light(
    375,
    812,
    ['#FBF3EE', '#FFE6DF', '#EBD2BA'],
    [330, 180, 130, '#FFD2C6'],
    [40, 420, 120, '#FFF8F4'],
    [320, 660, 140, colors.almond],
  ),
  cloth('-20,120 90,40 200,170 400,60', '-20,560 140,300 240,420 400,180', {
    count: 46,
    color: colors.white,
    opacity: 0.55,
  }),
  cloth('-20,640 110,700 250,560 400,640', '-20,900 150,760 260,820 400,700', {
    count: 34,
    color: '#C99F7E',
    opacity: 0.35,
  }),
);

/**
 * Here the darker cloth hangs at the top and starts partly above the picture, at y -20.
 */
export const wishlistNotSignIn = phoneWide(
  812,
  light(
    375,
    812,
    ['#FFF1EC', '#FBE9E1', '#F3DCC8'],
    [60, 120, 120, '#FFD9CF'],
    [330, 420, 130, '#FFFAF7'],
    [60, 720, 140, '#EBCFB4'],
  ),
  cloth('-20,330 120,420 260,240 400,330', '-20,700 90,500 280,640 400,420', {
    count: 40,
    color: colors.white,
    opacity: 0.6,
  }),
  cloth('-20,40 120,-20 260,110 400,20', '-20,210 140,90 240,210 400,120', {
    count: 22,
    color: '#D59A88',
    opacity: 0.3,
  }),
);

/**
 * The blur of the glows follows the width, 375 / 7 or about 54, so they are as soft here as in the
 * pictures 812 high.
 */
export const account = phoneWide(
  420,
  light(375, 420, ['#F6E3D3', '#FFE3DA', '#E9CDB2'], [70, 60, 90, '#FFF6F0'], [330, 330, 110, '#E0BD9B']),
  cloth('-20,260 110,120 230,260 400,60', '-20,460 150,300 260,440 400,260', {
    count: 40,
    color: colors.white,
    opacity: 0.5,
  }),
);

/**
 * The threads are darker than the pale ground, where white ones would hardly show, and leave the
 * upper half plain.
 */
export const feeds = phoneWide(
  667,
  light(375, 667, [colors.offWhite, '#FBEFE8', '#F6E2D4'], [320, 120, 110, colors.blush]),
  cloth('-20,420 120,520 260,380 400,470', '-20,680 130,560 250,680 400,560', {
    count: 30,
    color: '#D9B390',
    opacity: 0.35,
  }),
);

export const emptyWishList = phoneWide(
  400,
  light(375, 400, ['#FFE3DA', '#F8DCCB', colors.almond], [60, 60, 80, '#FFF4EE']),
  cloth('-20,40 100,110 260,-10 400,90', '-20,420 120,280 250,420 400,250', {
    count: 44,
    color: colors.white,
    opacity: 0.55,
  }),
);

/** A shape on white: the picture is fitted whole into windows that may be much wider. */
export const emptyBag = phoneWide(
  375,
  `<rect width="375" height="375" fill="${colors.white}"/>
   <clipPath id="pebble">
     <path d="M187 12C290 8 362 82 364 180S298 362 186 364 14 298 12 190 84 14 187 12z"/>
   </clipPath>
   <g clip-path="url(#pebble)">`,
  light(375, 375, ['#FFF1EB', '#FFE3DA', '#EBD0B6'], [90, 110, 70, '#FFFAF7']),
  cloth('-20,210 110,290 250,190 400,260', '-20,400 130,330 260,420 400,300', {
    count: 26,
    color: colors.white,
    opacity: 0.75,
  }),
  cloth('-20,60 120,0 240,90 400,10', '-20,130 120,60 260,140 400,90', {
    count: 14,
    color: '#D59A88',
    opacity: 0.3,
  }),
  '</g>',
);

/**
 * The ground comes before the figures, so that their feet cover its edge. Both are placed to stand
 * at nearly the same height: the lunge is scaled by 176 / 250, which brings its lowest point to
 * about y 195, and the tree by 86 / 120, which brings its to about 197.
 */
export const footerEmptyWishList = phoneWide(
  225,
  light(375, 225, ['#FFF6F2', '#FFE7DF', '#F6DCC9'], [300, 60, 50, colors.white]),
  cloth('-20,60 110,20 250,90 400,30', '-20,170 120,110 260,170 400,110', {
    count: 24,
    color: colors.white,
    opacity: 0.8,
  }),
  '<path d="M-20 194C60 184 140 184 210 192S330 196 400 186V225H-20z" fill="#E8C9AB"/>',
  place(lunge(looks.rose), 14, 40, 176),
  place(tree(looks.pine), 256, 20, 86),
);

/**
 * Three shades get the stops 0, 0.5 and 1. The gradient is measured in shares of the box, so even
 * this low strip runs through all of them.
 */
export const toastGradient = phoneWide(64, light(375, 64, [colors.blush, '#F6DCC6', colors.almond]));

/**
 * Each street is a path with its width; colour and the lack of a fill come from the group around
 * them. Five run off the picture, and the last only links the first two.
 */
const streets = [
  ['M-20 90C90 120 160 60 400 110', 16],
  ['M-20 260C120 220 220 300 400 230', 20],
  ['M70-20C100 120 40 260 110 520', 14],
  ['M270-20C240 110 330 250 280 520', 18],
  ['M-20 400C140 360 230 440 400 380', 10],
  ['M170 80C190 160 160 200 190 260', 8],
].map(([path, width]) => `<path d="${path}" stroke-width="${width}"/>`);

/** A runner on her way to a store. */
export const locationPermissions = phoneWide(
  500,
  light(375, 500, ['#FDF4EF', '#FBEAE2', '#F5DFCF']),
  `<g fill="none" stroke="${colors.white}">${streets.join('')}</g>
   <g fill="#DDE6DC" opacity=".8">
     <path d="M-20-20H52C80 30 78 60 74 92 40 96 10 92-20 84z"/>
     <path d="M306 262c24-4 64-16 94-22v132c-40 6-80 16-100 18 10-50 12-90 6-128z"/>
   </g>
   <path d="M66 452C120 380 92 300 150 262S262 236 282 150" fill="none" stroke="${colors.rose}"
     stroke-width="4" stroke-linecap="round" stroke-dasharray="1 11"/>
   <g fill="#D9B7A0" opacity=".6">
     <ellipse cx="282" cy="152" rx="26" ry="7"/>
     <ellipse cx="160" cy="446" rx="86" ry="9"/>
   </g>`,
  place(mapPin(32, colors.rose), 252, 76, 60),
  place(mapPin(32, colors.ink), 52, 210, 26),
  place(mapPin(32, colors.ink), 322, 330, 26),
  place(runner(looks.clay), 56, 236, 224),
);
