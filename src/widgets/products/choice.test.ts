/*
 * Runs the choice helpers on one small style: a red and a blue colour, each sold in S and L.
 * Presses are replayed through `changeChoice`, starting from `firstChoice`, and the resulting
 * choice is then given to `offerOf` and `getImages`, so each row checks id, price, stock and
 * picture together. The remaining tests cover the order limit and the sold-out colour.
 */
import type { CommerceOption, CommerceProduct } from '@framework/commerce/records';
import Decimal from 'decimal.js';
import { changeChoice, firstChoice, getImages, getMaxQuantity, isOwnColorSoldOut, offerOf } from './choice';

const money = (value: number) => ({ value: new Decimal(value), currencyCode: 'AUD' });
const letters = ['S', 'L'];
const size: CommerceOption = {
  id: 'size',
  name: 'Size',
  values: letters.map((value) => ({ name: value, value })),
};
/**
 * Red has no pictures of its own, so `getImages` falls back to those of the style; Blue's replace
 * them.
 */
const color: CommerceOption = {
  id: 'color',
  name: 'Colour',
  values: [
    { name: 'Red', value: 'RED', swatch: '#f00', available: false },
    { name: 'Blue', value: 'BLU', swatch: '#00f', images: [{ uri: 'blue.jpg' }] },
  ],
};

/** A colour of the style, sold in two sizes; the larger one costs more. */
const group = (value: string, price: number, stock: number): CommerceProduct => ({
  id: `S1_${value}`,
  title: 'Bottle',
  colorCode: value,
  productIdColor: `S1_${value}`,
  price: money(price),
  rangePrice: { min: money(price), max: money(price + 20) },
  promotions: [`${value} week`],
  inventory: { stock },
  options: [size],
  variants: letters.map((letter, index) => ({
    id: `S1_${value}_${letter}`,
    price: money(price + 20 * index),
    optionValues: [
      { name: 'color', value },
      { name: 'size', value: letter },
    ],
  })),
});
const red = group('RED', 40, 25);
const blue = group('BLU', 60, 3);
const style: CommerceProduct = {
  ...red,
  images: [{ uri: 'red.jpg' }],
  options: [color, size],
  variants: [...(red.variants ?? []), ...(blue.variants ?? [])],
  variations: [red, blue],
};

/** What is chosen after presses such as "color BLU". */
const choose = (...presses: string[]) =>
  presses.reduce((choice, press) => {
    // "size L" becomes the option id `size` and the value `L`. `changeChoice` reads nothing else
    // of the two records, so the spread `size` only completes the type.
    const [id, value = ''] = press.split(' ');
    return changeChoice(style, choice, { ...size, id: id ?? '' }, { name: value, value });
  }, firstChoice(style));

// For "size L" then "color BLU", the second press keeps the size and finds the variant S1_BLU_L at
// 60 + 20 = 80. After "size XL" alone no variant fits and no colour is called XL, so the id is
// empty and the price stays at Red's 40.
test.each([
  [[], 'S1_RED', 40, 25, 'red.jpg'],
  [['size L'], 'S1_RED_L', 60, 25, 'red.jpg'],
  [['size L', 'color BLU'], 'S1_BLU_L', 80, 3, 'blue.jpg'],
  [['color BLU'], 'S1_BLU', 60, 3, 'blue.jpg'],
  // A size that the colour lacks: there is no variant of it, and any size may be meant.
  [['size XL', 'color BLU'], 'S1_BLU', 60, 3, 'blue.jpg'],
  [['size XL'], '', 40, 25, 'red.jpg'],
])('after %j the choice is "%s" for %d, of which there are %d', (presses, id, price, stock, picture) => {
  const choice = choose(...presses);
  const offer = offerOf(style, choice);
  expect(choice?.id).toBe(id);
  expect([offer.price?.value.toNumber(), offer.inventory?.stock]).toEqual([price, stock]);
  // A price range remains until a size that the colour has is chosen; XL is not one, so those rows
  // keep theirs.
  expect(offer.rangePrice === undefined).toBe(presses.includes('size L'));
  expect(getImages(style, choice)).toEqual([{ uri: picture }]);
});

// The first row holds only while `MAX_ORDER_AMOUNT` is 10. An unknown stock stays undefined,
// unlike a stock of 0.
test.each([
  [25, 10],
  [3, 3],
  [0, 0],
  [undefined, undefined],
])('of a stock of %p, %p can be ordered at once', (stock, most) => {
  expect(getMaxQuantity({ stock })).toBe(most);
});

test("a product's own colour is the one with a swatch", () => {
  expect(isOwnColorSoldOut(style)).toBe(true);
  expect(isOwnColorSoldOut({ ...style, options: [size] })).toBe(false);
});
