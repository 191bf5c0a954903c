import type {
  CommerceImage,
  CommerceInventory,
  CommerceOption,
  CommerceOptionValue,
  CommerceProduct,
  CommerceVariant,
} from '@framework/commerce/records';
import { MAX_ORDER_AMOUNT } from '@src/common/constants';
import {
  areSoldOut,
  findSelectedOptionValue,
  getColorOptions,
  getColorValue,
  getSizeOptions,
  getVariationByColor,
} from '@src/common/products';

/** A variant; of a choice that no variant has, only what was chosen. */
export type Choice = Pick<CommerceVariant, 'id' | 'optionValues'> & Partial<CommerceVariant>;

/** The colour that a product is opened on. No size is chosen yet. */
export const firstChoice = ({ colorCode, productIdColor = '' }: CommerceProduct): Choice | undefined =>
  colorCode ? { id: productIdColor, optionValues: [{ name: 'color', value: colorCode }] } : undefined;

/** The choice after a press on a colour or a size. Nothing for a product without variants. */
export function changeChoice(
  product: CommerceProduct | undefined,
  choice: Choice | undefined,
  { id: name }: CommerceOption,
  { value }: CommerceOptionValue,
): Choice | undefined {
  if (!product?.variants) return undefined;
  const others = choice?.optionValues.filter((chosen) => chosen.name !== name) ?? [];
  const optionValues = [...others, { name, value }];
  const isChosen = (wanted: CommerceVariant['optionValues'][number]) =>
    optionValues.some((chosen) => chosen.name === wanted.name && chosen.value === wanted.value);
  const variant = product.variants.findLast((one) => one.optionValues.every(isChosen));
  return variant ?? { id: getVariationByColor(product, value)?.productIdColor ?? '', optionValues };
}

/**
 * What the choice costs, what is promoted and how much there is. The colours of a style differ in all of these, and the
 * sizes of some products in the price.
 */
export function offerOf(product: CommerceProduct, choice?: Choice) {
  const color = getColorValue(choice?.optionValues)?.value;
  const group = getVariationByColor(product, color) ?? product;
  const { price, originalPrice, rangePrice, promotions = [], inventory } = group;
  // One that this colour lacks doesn't show as chosen.
  const size = findSelectedOptionValue(choice, getSizeOptions(group.options));
  return {
    price: choice?.price ?? price,
    originalPrice,
    rangePrice: size ? undefined : rangePrice,
    promotions,
    inventory,
  };
}

/** The pictures of the choice: its own, else those of its colour. */
export function getImages(product?: CommerceProduct, choice?: Choice): CommerceImage[] {
  if (choice?.images) return choice.images;
  const chosen = product?.options?.flatMap(({ id, values }) =>
    values.filter(({ value }) =>
      choice?.optionValues.some((option) => option.name === id && option.value === value),
    ),
  );
  return chosen?.findLast(({ images }) => images)?.images ?? product?.images ?? [];
}

export const quantityLimits = { min: 1, max: MAX_ORDER_AMOUNT };

/** The most that can be ordered at once; nothing where the stock isn't known. */
export const getMaxQuantity = ({ stock }: CommerceInventory = {}) =>
  stock === undefined ? undefined : Math.min(stock, quantityLimits.max);

/** The colours of a product for its swatches. */
export const getSwatchItems = ({ options }: CommerceProduct) =>
  getColorOptions(options)?.values.map((value) => ({ color: value.name.toLowerCase(), ...value }));

/** Whether the product's own colour can no longer be ordered. Only that one has a swatch. */
export const isOwnColorSoldOut = (product: CommerceProduct) =>
  Boolean(getSwatchItems(product)?.some((color) => color.swatch && areSoldOut([color])));

/** The variant that a product is itself. A colour is none, for its size is still to be chosen; nor is one sold out. */
export const getOwnVariant = ({ id, variants }: CommerceProduct) =>
  variants?.find((variant) => variant.id === id && variant.available);

/** The option with one value alone, if it has it. */
export function limitOptions(option: CommerceOption, wanted: string): CommerceOption {
  const value = option.values.find((one) => one.value === wanted);
  return value ? { ...option, values: [value] } : option;
}
