/*
 * Turns the shop's product projections into the app's products, variants and options. A product's
 * options gather the values found on its master and its other variants, while productVariant runs
 * the same gathering over one variant to learn its choices. Only attributes named in
 * variantOptions take part, and the cart mappers use these functions for their lines.
 */
import type {
  Attribute,
  AttributeLocalizedEnumValue,
  AttributePlainEnumValue,
  Image,
  ProductProjection,
  ProductProjectionPagedSearchResponse,
  ProductVariant,
} from '@commercetools/platform-sdk';
import type {
  CommerceImage,
  CommerceOption,
  CommerceOptionValue,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceVariant,
} from '@framework/commerce/records';
import { isRecord } from '@framework/is-record';
import { price } from './money';
import { localizedString } from './texts';

type EnumValue = AttributePlainEnumValue | AttributeLocalizedEnumValue;

/**
 * A key is what tells an enumeration's value from other objects, such as money or references,
 * which can't become options.
 */
const isEnumValue = (value: unknown): value is EnumValue =>
  isRecord(value) && typeof value.key === 'string' && value.key !== '';

const readLabel = (locale: string, { key, label }: EnumValue): string =>
  typeof label === 'string' ? label : (localizedString(locale, label) ?? key);

/** Shoppers can choose by texts and enumerations only. */
function toOptionValue(locale: string, value: unknown): CommerceOptionValue | undefined {
  // The name is for reading, the value for comparing: an enumeration's { key: 'navy', label: { en:
  // 'Navy' } } gives the name Navy and the value navy, while a plain text serves as both.
  const name = isEnumValue(value) ? readLabel(locale, value) : value;
  if (typeof name !== 'string' || !name) return undefined;
  return { name, value: isEnumValue(value) ? value.key : name };
}

export const image = ({ url, label, dimensions }: Image): CommerceImage => ({
  uri: url,
  alt: label,
  width: dimensions.w,
  height: dimensions.h,
});

/** Of values that are the same to the shop, the first one gives the name. */
export function options(
  locale: string,
  variantOptions: readonly string[],
  attributes: readonly Attribute[] = [],
  variants: readonly ProductVariant[] = [],
): CommerceOption[] {
  // A map keeps the order in which names first turn up, so the options follow the attributes and
  // not variantOptions.
  const values = new Map<string, CommerceOptionValue[]>();
  for (const attribute of [...attributes, ...variants.flatMap((variant) => variant.attributes ?? [])]) {
    if (!variantOptions.includes(attribute.name)) continue;
    const known = values.get(attribute.name) ?? [];
    const added = toOptionValue(locale, attribute.value);
    const isNew = added && known.every(({ value }) => value !== added.value);
    // The name is set even if nothing was added, so an option whose values can't be used stays,
    // with an empty list. Sizes S, M and S again end as S and M.
    values.set(attribute.name, isNew ? [...known, added] : known);
  }
  return [...values].map(([name, values]) => ({ id: name, name, values }));
}

/**
 * A single variant has one value for each option, so the first is taken, or an empty text if it
 * couldn't be used.
 */
export const productVariant = (
  locale: string,
  variantOptions: readonly string[],
  variant: ProductVariant,
): CommerceVariant => ({
  id: variant.id.toString(),
  optionValues: options(locale, variantOptions, variant.attributes).map(({ name, values }) => ({
    name,
    value: values[0]?.value ?? '',
  })),
  images: variant.images?.map(image),
  price: price(variant.price),
  available: variant.availability?.isOnStock,
});

export function product(
  locale: string,
  variantOptions: readonly string[],
  projection: ProductProjection,
): CommerceProduct {
  // The master variant speaks for the whole product: price, stock and pictures are its own.
  const { masterVariant: master, variants } = projection;
  // Also lent to the variants below that have no pictures themselves.
  const images = master.images?.map(image);
  return {
    id: projection.id,
    title: localizedString(locale, projection.name) ?? '',
    handle: localizedString(locale, projection.slug),
    description:
      localizedString(locale, projection.description) ?? localizedString(locale, projection.metaDescription),
    images,
    price: price(master.price),
    available: master.availability?.isOnStock,
    inventory: {
      orderable: master.availability?.isOnStock ?? false,
      stock: master.availability?.availableQuantity,
    },
    options: options(locale, variantOptions, master.attributes, variants),
    variants: variants
      .map((variant) => productVariant(locale, variantOptions, variant))
      .map((variant) => (variant.images?.length ? variant : { ...variant, images })),
  };
}

/**
 * The shop's answer doesn't repeat the keyword, so it is taken from the query.
 */
export const productIndex = (
  locale: string,
  variantOptions: readonly string[],
  { results, total }: ProductProjectionPagedSearchResponse,
  { keyword }: CommerceProductQuery,
): CommerceProductIndex => ({
  products: results.map((projection) => product(locale, variantOptions, projection)),
  total,
  keyword,
});
