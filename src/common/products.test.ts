import type { CommerceOption, CommerceProduct } from '@framework/commerce/records';
import {
  checkIsInStock,
  concatPromos,
  filterMissingVariationsIds,
  findSelectedOptionValue,
  findSizeByColor,
  getImageHeight,
  getVariantBySize,
  getVariationByColor,
  isGiftCardProductId,
  makeCurrency,
  mergeOptions,
  mergeVariants,
  scaleImages,
} from './products';

const colors = ['RED', 'BLUE'];

/** The colour group of a style that comes in red and blue. */
const colorGroup = (color: string, sizes: string[]): CommerceProduct => ({
  id: `STYLE_${color}`,
  title: 'Dress',
  colorCode: color,
  productIdColor: `STYLE_${color}`,
  variationGroupIds: colors.map((value) => `STYLE_${value}`),
  images: [{ uri: `https://images/${color}.jpg` }],
  options: [
    {
      id: 'color',
      name: 'Color',
      values: colors.map((value) => ({
        name: value,
        value,
        swatch: value === color ? `#${color}` : undefined,
      })),
    },
    { id: 'size', name: 'Size', values: sizes.map((value) => ({ name: value, value, available: true })) },
    { id: 'length', name: 'Length', values: [] },
  ],
  variants: sizes.map((size) => ({
    id: `${color}_${size}`,
    optionValues: [
      { name: 'color', value: color },
      { name: 'size', value: size },
    ],
  })),
});

const red = colorGroup('RED', ['S', 'M']);
const blue = colorGroup('BLUE', ['M', 'L']);
const others = [undefined, blue];

test('the colour groups of a style become one product', () => {
  expect(filterMissingVariationsIds(red)).toEqual(['STYLE_BLUE']);

  expect(mergeVariants(red.variants, others).map(({ id }) => id)).toEqual([
    'RED_S',
    'RED_M',
    'BLUE_M',
    'BLUE_L',
  ]);

  const [color, size, ...rest] = mergeOptions(red.options, others);
  expect(color?.values).toEqual([
    { name: 'RED', value: 'RED', swatch: '#RED' },
    { name: 'BLUE', value: 'BLUE', swatch: '#BLUE', images: blue.images },
  ]);
  expect(size?.values.map(({ value }) => value)).toEqual(['S', 'M']);
  expect(rest).toEqual([]);
});

test('a product without other colours keeps all its options, one without a colour takes none', () => {
  expect(mergeOptions(red.options, [])).toBe(red.options);
  const withoutColor = red.options?.filter(({ id }) => id !== 'color');
  expect(mergeOptions(withoutColor, others).map(({ id }) => id)).toEqual(['size']);
});

test('a colour picks its group, a size its variant', () => {
  const product = { ...red, variations: [red, blue] };
  const group = getVariationByColor(product, 'BLUE');
  const sizes = findSizeByColor(product.variations, 'BLUE');
  const variant = getVariantBySize(group, sizes?.values[1]);
  expect(variant?.id).toBe('BLUE_L');

  const selected = (option?: CommerceOption) => findSelectedOptionValue(variant, option)?.value;
  expect([group?.options?.[0], sizes, red.options?.[1]].map(selected)).toEqual(['BLUE', 'L', undefined]);

  // A product without a colour code must not answer to a missing colour.
  expect(
    getVariationByColor({ ...red, variations: [{ ...red, colorCode: undefined }] }, undefined),
  ).toBeUndefined();
});

test.each([
  [undefined, true],
  [[], true],
  [[false, false], true],
  [[false, true], false],
])('nothing is in stock of %j: %s', (stock, expected) => {
  const values = stock?.map((available) => ({ name: 'S', value: 'S', available }));
  expect(checkIsInStock(values)).toBe(expected);
});

test('images are asked for in a new size', () => {
  const images = [
    { uri: 'https://images/a.jpg?sw=90&q=1', alt: 'A' },
    { uri: 'https://images/b.jpg' },
    { uri: '' },
  ];
  expect(scaleImages(images, { scaleWidth: '600', scaleMode: 'fit' })).toEqual([
    { uri: 'https://images/a.jpg?sw=600&sm=fit', alt: 'A' },
    { uri: 'https://images/b.jpg?sw=600&sm=fit' },
    { uri: '' },
  ]);
  expect([375, 960, 1280].map(getImageHeight)).toEqual([526, 1348, 1797]);
});

test('gift cards are known by their ids', () => {
  const ids = ['PHYGC_GLD_50', 'DIGGC_GLD_1', 'phygc_gld_50', 'STYLE_RED'];
  expect(ids.map(isGiftCardProductId)).toEqual([true, true, false, false]);
});

test('promotions join without gaps', () => {
  expect(concatPromos(['20% off', '', undefined], undefined)).toEqual(['20% off']);
  expect(concatPromos(undefined, ['Free shipping'])).toEqual(['Free shipping']);
});

test.each([
  [0, undefined, undefined],
  ['', undefined, undefined],
  ['0', undefined, '0 USD'],
  [19.95, undefined, '19.95 USD'],
  ['19.95', 'NZD', '19.95 NZD'],
])('the money of %j in %s', (amount, code, expected) => {
  const money = makeCurrency(amount, code);
  expect(money && `${money.value} ${money.currencyCode}`).toBe(expected);
});
