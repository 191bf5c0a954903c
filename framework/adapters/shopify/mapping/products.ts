/*
 * Turns what the storefront tells of products and variants into the app's own records.
 * basicProduct serves listings, which may come without options and variants, while product serves
 * a single product and needs at least one variant. Both take their shared fields from toHead and
 * their options from getOptions, and product builds its variants with variant. A missing product
 * ends in a ShopifyAPIError.
 */
import { ShopifyAPIError } from '@framework/adapters/shopify/shopify-api-error';
import type {
  BasicProductFragment,
  BasicVariantFragment,
  ImageFragment,
  OrderItemFragment,
  ProductFragment,
  VariantFragment,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceImage,
  CommerceOption,
  CommerceOptionValue,
  CommerceProduct,
  CommerceVariant,
} from '@framework/commerce/records';
import { getPrice, makeCurrency, validateOriginalPrice } from './prices';

/** Orders tell less of what was bought, neither prices nor swatches. */
export type OrderedVariant = NonNullable<OrderItemFragment['variant']>;

export const nodesOf = <Node>({ edges }: { edges: ReadonlyArray<{ node: Node }> }): Node[] =>
  edges.map(({ node }) => node);

/**
 * A width or height of 0 becomes undefined just as null does, since || decides here and not ??.
 */
export const imageFromNode = ({ originalSrc, width, height }: ImageFragment): CommerceImage => ({
  uri: originalSrc,
  width: width || undefined,
  height: height || undefined,
});

/**
 * swatch3x may be missing, so variants that were asked for without pictures can be given to
 * getOptions too.
 */
type OptionVariant = Pick<BasicVariantFragment, 'availableForSale' | 'selectedOptions'> &
  Partial<Pick<BasicVariantFragment, 'swatch3x'>>;

const toSwatch = (picture: BasicVariantFragment['swatch3x']): CommerceOptionValue['swatch'] => ({
  uri: picture?.uri,
  alt: picture?.alt ?? undefined,
  scale: 3,
  width: 36,
  height: 36,
});

/** The first variant with a value tells whether it can be had, and what it looks like. */
export const getOptions = (
  options: ReadonlyArray<{ name: string; values: readonly string[] }>,
  variants: readonly OptionVariant[],
): CommerceOption[] =>
  options.map(({ name, values }) => ({
    id: name,
    name,
    values: values.map((value) => {
      // Name and value have to match within the same selected option, so a value that two options
      // share is not mistaken for the other's.
      const match = variants.find(({ selectedOptions }) =>
        selectedOptions.some((selected) => selected.name === name && selected.value === value),
      );
      // Undefined means that no picture was asked for or no variant matched. Null still gives a
      // swatch, 36 by 36 and without a uri.
      const swatch = match?.swatch3x !== undefined ? toSwatch(match.swatch3x) : undefined;
      return { name: value, value, available: match?.availableForSale, swatch };
    }),
  }));

export function variant(document: VariantFragment | OrderedVariant): CommerceVariant {
  const { id, title, image, selectedOptions } = document;
  // Ordered variants lack the price fields altogether, so the key itself is looked for. Without a
  // price there is no original price either.
  const price = makeCurrency('priceV2' in document ? document.priceV2 : undefined);
  const original = makeCurrency('compareAtPriceV2' in document ? document.compareAtPriceV2 : undefined);
  return {
    id,
    title,
    price,
    originalPrice: validateOriginalPrice(original, price),
    images: image ? [imageFromNode(image)] : undefined,
    optionValues: selectedOptions.map(({ name, value }) => ({ name, value })),
  };
}

const toHead = (document: BasicProductFragment | ProductFragment) => ({
  id: document.id,
  title: document.title,
  handle: document.handle,
  brand: document.vendor,
  images: nodesOf(document.images).map(imageFromNode),
  available: document.availableForSale,
  inventory: { orderable: document.availableForSale, stock: document.totalInventory ?? undefined },
});

/** A product of a listing. */
export function basicProduct(document: BasicProductFragment | null | undefined): CommerceProduct {
  if (!document) throw new ShopifyAPIError('No product');
  const { priceRange, compareAtPriceRange, options, variants } = document;
  // Variants from 10.00 to 12.00 give no price here, and validateOriginalPrice then gives no
  // original price.
  const price = getPrice(priceRange);
  return {
    ...toHead(document),
    price,
    originalPrice: validateOriginalPrice(getPrice(compareAtPriceRange), price),
    options: options && variants?.edges.length ? getOptions(options, nodesOf(variants)) : undefined,
  };
}

/** A product with all that is known of it. It costs what its first variant does. */
export function product(document: ProductFragment | null | undefined): CommerceProduct {
  if (!document) throw new ShopifyAPIError('No product');
  const variants = nodesOf(document.variants);
  const [first] = variants;
  // The price below is read from the first variant, so an empty list cannot be mapped.
  if (!first) throw new ShopifyAPIError('No product variant information');
  const { price, originalPrice } = variant(first);
  return {
    ...toHead(document),
    description: document.description,
    price,
    originalPrice,
    options: getOptions(document.options, variants),
    variants: variants.map(variant),
  };
}
