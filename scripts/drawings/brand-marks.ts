/*
 * Draws the house's wordmark and its mark, and the badges of payment methods, as drawings that
 * others can place and scale. The wordmark is laid out from stroked letters with widths of their
 * own. The badges combine paths and colours from simple-icons, which are drawn on a grid of 24,
 * with names set as SVG text. That text is forced to a fixed width, so the sums that centre it in
 * its badge hold for any font.
 */
import { siAfterpay, siAmericanexpress, siApplepay, siPaypal, siVisa } from 'simple-icons';
import { colors, type Drawing, place } from './drawing.ts';

interface TextStyle {
  size: number;
  /** The letters are set as wide as this, whatever the font makes of them. */
  width: number;
  color: string;
  weight?: 700 | 800;
  italic?: boolean;
}

/**
 * The y is the baseline, not the top. The value goes into the markup as it is, which lets a caller
 * colour a part of it with a tspan, so a literal & or < has to come escaped.
 */
const text = (
  value: string,
  x: number,
  y: number,
  { size, width, color, weight = 700, italic = false }: TextStyle,
) =>
  `<text x="${x}" y="${y}" textLength="${width}" font-family="Montserrat" font-size="${size}" font-weight="${weight}"
    font-style="${italic ? 'italic' : 'normal'}" fill="${color}">${value}</text>`;

/** The letters of the house's name, 24 high, each with its width. The A is an upturned V: two peaks of a stride. */
const letters = [
  [
    'M19 5.2C17.6 3 15 1.8 11.6 1.8 7 1.8 4 3.8 4 7s3 4.6 7.8 5.6c5 1 8.2 2.5 8.2 6s-3.2 5.6-8 5.6c-4.4 0-7.6-1.4-9.2-4.2',
    23,
  ],
  ['M15 1.8a11.2 11.2 0 1 0 .01 0z', 31],
  ['M4 .3v23.9h14', 21],
  ['M2 .3 12 24.6 22 .3', 24],
  ['M2 25.7 12 1.4l10 24.3', 25],
  ['M4 25.7V1.8l17 22.4V.3', 26],
  ['M19 1.8H4v22.4h15M4 13h13', 20],
] as const;
const LETTER_GAP = 9;

/**
 * Lays the letters out in their own units, then scales the whole to the width asked for. The seven
 * widths add up to 170 and the six gaps to 54, so the row is 224 long; a wordmark of 600 is scaled
 * by about 2.68 and is 70 high. The lines grow with it.
 */
export function wordmark(width: number, color: string = colors.ink): Drawing {
  // Starts one gap to the left, so that the first letter lands on 0 and no gap precedes it.
  let end = -LETTER_GAP;
  const paths = letters.map(([path, advance]) => {
    const x = end + LETTER_GAP;
    end = x + advance;
    return `<path d="${path}" transform="translate(${x} 0)"/>`;
  });
  // Has to follow the loop above, which leaves the right edge of the last letter in end.
  const scale = width / end;
  return {
    width,
    height: Math.ceil(26 * scale),
    content: `<g transform="scale(${scale})" fill="none" stroke="${color}" stroke-width="3" stroke-miterlimit="2">${paths.join('')}</g>`,
  };
}

/**
 * The A of the name, stretching: legs up to the hip, then back, arms and head. Its ground is the lower edge.
 * In a single colour it still reads.
 */
export const mark = (width: number, legs: string, body: string = legs): Drawing => ({
  width,
  height: (width * 2) / 3,
  content: `<g transform="scale(${width / 72})">
    <path fill="${body}" d="M41.5 7.33 72 48H61L36 14.67V8z"/>
    <path fill="${legs}" d="M36 0 0 48h11L41.5 7.33z"/>
    <circle fill="${body}" cx="43.5" cy="39.5" r="6.5"/></g>`,
});

/**
 * The frame is inset by half a unit, so that its line, 1 wide, stays whole inside the picture.
 */
const card = (content: string): Drawing => ({
  width: 32,
  height: 21,
  content: `<rect x=".5" y=".5" width="31" height="20" rx="2.5" fill="${colors.white}" stroke="${colors.grey}"/>
    ${content}`,
});

/**
 * Scaled to 22 wide, which leaves 5 on either side and puts the middle of the icon's grid at y
 * 10.5, half the card's height. The package gives colours without the #.
 */
export const visa = card(
  `<path d="${siVisa.path}" fill="#${siVisa.hex}" transform="translate(5 -.5) scale(.917)"/>`,
);

/**
 * The circles overlap around x 16, and the last path paints that lens in a third colour. Its tips
 * are where they cross: 10.5 minus √(6² - 3.5²) is 5.63, and the lens is 9.74 high.
 */
export const masterCard = card(
  `<circle cx="12.5" cy="10.5" r="6" fill="#EB001B"/><circle cx="19.5" cy="10.5" r="6" fill="#F79E1B"/>
   <path d="M16 5.63a6 6 0 0 1 0 9.74 6 6 0 0 1 0-9.74z" fill="#FF5F00"/>`,
);

/**
 * The inner svg is a window on the band from 7.8 to 17.2 of the icon's grid. Its width decides the
 * scale, 28 / 24, so the band is about 11 high and centred in 13.
 */
export const amex: Drawing = {
  width: 32,
  height: 21,
  content: `<rect width="32" height="21" rx="3" fill="#${siAmericanexpress.hex}"/>
    <svg x="2" y="4" width="28" height="13" viewBox="0 7.8 24 9.4" preserveAspectRatio="xMidYMid meet">
      <rect width="24" height="24" fill="#fff"/><path d="${siAmericanexpress.path}" fill="#${siAmericanexpress.hex}"/>
    </svg>`,
};

/** The mark without the frame that it has in the package. */
export function applePay(width: number, color: string): Drawing {
  // Keeps the proportion of the view box, 8.57 / 18. Rounding can't distort the shape, since an
  // SVG fits its view box whole by default.
  const height = Math.round(width * 0.476);
  return {
    width,
    height,
    content: `<svg width="${width}" height="${height}" viewBox="3 8 18 8.57">
      <path d="${siApplepay.path}" fill="${color}"/></svg>`,
  };
}

/**
 * The first colour is for the icon and the first half of the name, the second for the rest; with
 * one colour given, all of it is alike.
 */
export const paypal = (front: string, back = front): Drawing => ({
  width: 68,
  height: 18,
  content: `<path d="${siPaypal.path}" fill="${front}" transform="translate(0 1) scale(.667)"/>
    ${text(`Pay<tspan fill="${back}">Pal</tspan>`, 18, 14, { size: 14.5, width: 47, color: front, italic: true })}`,
});

/** As high as the title of the kit's checkout button. */
export const paypalTitle = (front: string, back?: string): Drawing => ({
  width: 99,
  height: 24,
  content: place(paypal(front, back), 4, 0, 91),
});

/**
 * Takes 73 by 14 units from x and y: the icon is 14 wide, and the name starts at 17 and is 56
 * wide. Both drawings below are sized around that.
 */
const afterpayName = (x: number, y: number, color: string) =>
  `<path d="${siAfterpay.path}" fill="${color}" transform="translate(${x} ${y}) scale(.583)"/>
   ${text('afterpay', x + 17, y + 11, { size: 12.5, width: 56, color })}`;

export const afterpay = (color: string): Drawing => ({
  width: 74,
  height: 16,
  content: afterpayName(0, 1, color),
});

export const afterpayBadge: Drawing = {
  width: 90,
  height: 24,
  content: `<rect width="90" height="24" rx="12" fill="${colors.afterpay}"/>
    ${afterpayName(8, 5, '#000')}`,
};

export const klarna: Drawing = {
  width: 46,
  height: 18,
  content: `<rect width="46" height="18" rx="5" fill="#FFB3C7"/>
    ${text('Klarna.', 5.5, 12.8, { size: 10.5, width: 36, color: '#0B051D' })}`,
};

export const zip: Drawing = {
  width: 28,
  height: 18,
  content: `<rect width="28" height="18" rx="5" fill="#1A0826"/>
    ${text('zip', 5, 12.7, { size: 12, width: 18, color: '#FFFFFA', weight: 800 })}`,
};
