/*
 * Builds the pictures of the shop's content: a wish list, a clothes rail, two gift cards and
 * placeholders for photos. Each is a list of markup strings painted in order, with the ground
 * first. Drawings from other modules come in through place, which scales them, while the gift card
 * is a ready string that both card pictures share.
 */
import { wordmark } from './brand-marks.ts';
import { colors, type Drawing, place } from './drawing.ts';
import { looks, tree } from './figures.ts';
import { line } from './line-icons.ts';
import { cloth } from './surfaces.ts';

/**
 * Joins the parts without looking at them, so a group may open in one part and close in a later
 * one; the gift cards rely on that, and their order matters.
 */
const picture = (width: number, height: number, ...parts: string[]): Drawing => ({
  width,
  height,
  content: parts.join(''),
});

const filled = (width: number, height: number, color: string) =>
  `<rect width="${width}" height="${height}" fill="${color}"/>`;

/**
 * Line and fill have the same colour, which makes it solid. Placing it scales the line too: at 22
 * wide, 1.5 becomes about 1.4.
 */
const heart = (color: string) => line('heart', { fill: color, color });

/** Stands on the almond colour. */
export const wishlistHero = picture(
  150,
  180,
  `<circle cx="75" cy="96" r="66" fill="${colors.offWhite}" opacity=".55"/>`,
  place(tree(looks.rose), 34, 4, 82),
  place(heart(colors.rose), 118, 34, 22),
  place(heart(colors.white), 12, 62, 15),
  place(heart(colors.white), 126, 104, 12),
);

/**
 * Drawn around x 0, the middle of its hanger, and starts 26 down, where the hanger's bar is. It is
 * 78 high, so on the rail it ends at 18 + 26 + 78 = 122, just inside the picture's 124.
 */
const tankTop = (color: string) =>
  `<path transform="translate(0 26)" fill="${color}" d="M-17 0c1 12-3 20-12 24 3 16 3 32 1 54h56c-2-22-2-38 1-54C20 20
    16 12 17 0h-7C9 12 5 18 0 18S-9 12-10 0z"/>`;

/** Hangs at x on the rail of the picture below. */
const hung = (x: number, garment = '') =>
  `<g transform="translate(${x} 18)">${garment}<path d="M0-4a5 5 0 1 1 5 5C2 2 0 4 0 7v5l-22 15h44L0 12" fill="none"
    stroke="${colors.ink}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round"/></g>`;

/** The one in the middle is missing. */
export const hangers = picture(
  220,
  124,
  `<path d="M8 12h204" stroke="${colors.ink}" stroke-width="2" stroke-linecap="round"/>`,
  hung(48, tankTop(colors.almond)),
  hung(110),
  hung(172, tankTop(colors.rose)),
);

/**
 * The clip rounds the corners and cuts the threads, which run from -10 to 250 over a card 240
 * wide. Its id is fixed, so a picture should hold one card.
 */
const giftCard = `<clipPath id="card"><rect width="240" height="150" rx="12"/></clipPath>
  <g clip-path="url(#card)">
    ${filled(240, 150, colors.ink)}
    ${cloth('-10,70 70,110 160,50 250,90', '-10,170 80,130 170,180 250,120', { count: 18, color: colors.almond, opacity: 0.7 })}
  </g>
  ${place(wordmark(120, colors.white), 20, 22, 120)}`;

/**
 * Uses the card's coordinates and has to be painted after it, inside the same group. The bands
 * cross at 178, 104, where the bow sits, and the circle covers the knot last.
 */
const ribbon = `<path d="M178 0v150M0 104h240" stroke="${colors.rose}" stroke-width="12"/>
  <g fill="${colors.rose}">
    <path d="M178 104c-28-28-50-22-46-8s28 12 46 8zm0 0c28-28 50-22 46-8s-28 12-46 8z"/>
    <path d="m174 104-22 34h10l6 8 14-42zm8 0 22 34h-10l-6 8-14-42z"/>
  </g>
  <circle cx="178" cy="104" r="8" fill="#D98774"/>`;

/**
 * The card turns around 120, 75, its own middle, and the shadow and the ribbon turn with it
 * because they share the group.
 */
export const physicalGiftCard = picture(
  375,
  400,
  filled(375, 400, colors.blush),
  '<circle cx="187" cy="200" r="150" fill="#FFEDE7"/>',
  '<g transform="translate(70 136) rotate(-8 120 75)">',
  '<rect x="10" y="12" width="240" height="150" rx="12" fill="#E9BFB2"/>',
  giftCard,
  ribbon,
  '</g>',
);

/**
 * The card is wider than the phone and sticks out 40 on either side: it spans 67 to 307, the phone
 * 107 to 267. The grey bars start at 298, below the card's shadow, which ends at 278.
 */
export const digitalGiftCard = picture(
  375,
  400,
  filled(375, 400, '#F3E2D1'),
  `<circle cx="187" cy="200" r="150" fill="#F9EEE3"/>
   <rect x="107" y="40" width="160" height="320" rx="26" fill="${colors.ink}"/>
   <rect x="115" y="48" width="144" height="304" rx="19" fill="${colors.white}"/>
   <rect x="163" y="56" width="48" height="8" rx="4" fill="${colors.ink}"/>
   <g fill="${colors.grey}">
     <rect x="135" y="298" width="104" height="10" rx="5"/>
     <rect x="150" y="316" width="74" height="10" rx="5"/>
   </g>`,
  '<g transform="translate(67 118)">',
  '<rect x="6" y="10" width="240" height="150" rx="12" fill="#D9BFA6" opacity=".55"/>',
  giftCard,
  '</g>',
);

/** In the shape of a product's photo. */
export const productPlaceholder = picture(
  285,
  400,
  filled(285, 400, '#F4F1F0'),
  place(line('hanger', { color: '#BDB7B4', lineWidth: 0.5 }), 92, 146, 100),
);

/**
 * The wordmark is made at the width at which it is placed, so it isn't scaled again, and 45 on
 * either side centres it. It ends at y 128, above the threads.
 */
export const carouselPlaceholder = picture(
  240,
  340,
  filled(240, 340, colors.blush),
  cloth('-10,200 70,250 160,170 250,220', '-10,360 80,300 170,370 250,290', {
    count: 22,
    color: colors.white,
    opacity: 0.9,
  }),
  place(wordmark(150), 45, 110, 150),
);

/** Heads the products that complete a look. */
export const completeTheLook = picture(
  240,
  32,
  `<path d="M4 17h92m48 0h92" stroke="${colors.ink}" stroke-linecap="round"/>`,
  place(line('hanger'), 104, 0, 32),
);
