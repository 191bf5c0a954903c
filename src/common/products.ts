import type {
  CommerceCurrency,
  CommerceImage,
  CommerceOption,
  CommerceOptionValue,
  CommerceProduct,
  CommerceVariant,
} from '@framework/commerce/records';
import { getStoreCurrencyCode } from '@src/environment/regions';
import Decimal from 'decimal.js';

type OptionValues = CommerceVariant['optionValues'];
type OtherProducts = readonly (CommerceProduct | undefined)[];

/** Screen widths at which the layouts change. */
export const breakpointWidth = { xs: 0, sm: 375, md: 960, lg: 1280 } as const;

/** Width of a product image divided by its height. */
export const IMAGE_RATIO = 0.712;

export const getColorValue = (values?: OptionValues) => values?.find(({ name }) => name === 'color');
export const getSizeValue = (values?: OptionValues) => values?.find(({ name }) => name === 'size');

export const getColorOptions = (options?: CommerceOption[]) => options?.find(({ id }) => id === 'color');
export const getSizeOptions = (options?: CommerceOption[]) => options?.find(({ id }) => id === 'size');

export function findSelectedOptionValue(
  variant?: Pick<CommerceVariant, 'optionValues'>,
  option?: CommerceOption,
): CommerceOptionValue | undefined {
  const getValue = option?.id === 'color' ? getColorValue : getSizeValue;
  const selected = getValue(variant?.optionValues);
  return selected && option?.values.find(({ value }) => value === selected.value);
}

// The shop sells each colour of a style as a product of its own, a colour group with its own images and
// sizes. The screens show them as one product, put together by the functions below.

const findByColor = (products?: CommerceProduct[], color?: string) =>
  color ? products?.find(({ colorCode }) => colorCode === color) : undefined;

export const getVariationByColor = (product?: CommerceProduct, color?: string) =>
  findByColor(product?.variations, color);

export const findSizeByColor = (products?: CommerceProduct[], color?: string) =>
  getSizeOptions(findByColor(products, color)?.options);

export const getVariantBySize = (product?: CommerceProduct, size?: CommerceOptionValue) =>
  size && product?.variants?.find(({ optionValues }) => getSizeValue(optionValues)?.value === size.value);

/** Ids of the style's other colour groups. */
export const filterMissingVariationsIds = ({ variationGroupIds = [], productIdColor }: CommerceProduct) =>
  variationGroupIds.filter((id) => id !== productIdColor);

export const mergeVariants = (variants: CommerceVariant[] = [], others: OtherProducts = []) =>
  others.length ? [...variants, ...others.flatMap((product) => product?.variants ?? [])] : variants;

/** One colour option with a swatch for each colour group, and the sizes of the given options. */
export function mergeOptions(options: CommerceOption[] = [], others: OtherProducts = []): CommerceOption[] {
  if (!others.length) return options;
  const color = getColorOptions(options);
  const size = getSizeOptions(options);

  // Every group lists all colours of the style, but only its own with a swatch.
  const values = [color, ...others.map((product) => getColorOptions(product?.options))]
    .flatMap((option) => option?.values ?? [])
    .filter(({ swatch }) => swatch)
    .map((value) => {
      const product = others.find((other) => other?.colorCode === value.value);
      return product ? { ...value, images: product.images } : value;
    });
  return [color && { ...color, values }, size].filter((option) => option !== undefined);
}

/** Whether none of these colours or sizes can be ordered, or there are none. */
export const areSoldOut = (values: readonly CommerceOptionValue[] = []) =>
  !values.some(({ available }) => available);

/** The name says the opposite: true when nothing is in stock. */
export const checkIsInStock = areSoldOut;

export const filterAvailable = (values?: CommerceOptionValue[]) =>
  values?.filter(({ available }) => available);

/** Marks as available the sizes that some variant comes in. */
export function definiteAvailableSize(sizes: CommerceOptionValue[], variants: CommerceVariant[] = []) {
  const offered = new Set(variants.map(({ optionValues }) => getSizeValue(optionValues)?.value));
  return sizes.map((size) => ({ ...size, available: offered.has(size.value) }));
}

export interface ImageScaleOption {
  scaleWidth?: string;
  scaleHeight?: string;
  scaleMode?: string;
}

/** Asks the shop's image server for images of another size. */
export function scaleImages(
  images: CommerceImage[] = [],
  { scaleWidth, scaleHeight, scaleMode }: ImageScaleOption,
): CommerceImage[] {
  const query = new URLSearchParams();
  if (scaleWidth) query.set('sw', scaleWidth);
  if (scaleHeight) query.set('sh', scaleHeight);
  if (scaleMode) query.set('sm', scaleMode);
  return images.map((image) =>
    image.uri ? { ...image, uri: `${image.uri.replace(/\?.*/, '')}?${query}` } : image,
  );
}

export const getImageHeight = (width: number) => Math.floor(width / IMAGE_RATIO);

export const isPhysicalGiftCardProductId = (id: string) => id.includes('PHYGC');
export const isDigitalGiftCardProductId = (id: string) => id.includes('DIGGC');
export const isGiftCardProductId = (id: string) =>
  isPhysicalGiftCardProductId(id) || isDigitalGiftCardProductId(id);

export const concatPromos = (first: (string | undefined)[] = [], second: (string | undefined)[] = []) =>
  [...first, ...second].flatMap((promo) => promo || []);

/** Nothing for an amount of 0; a zero that has to be shown comes as the text "0". */
export const makeCurrency = (
  amount: number | string | null | undefined,
  currencyCode: string = getStoreCurrencyCode(),
): CommerceCurrency | undefined => (amount ? { value: new Decimal(amount), currencyCode } : undefined);
