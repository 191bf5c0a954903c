/*
 * Turns the shop's styles into products of the platform, and back from a product and variant
 * number to an article. The numbers aren't stored: they follow from the sequence of colours and
 * sizes in a style, so every function here has to go through the same flat list. Bags get a single
 * variant with the site's own price, product pages get all of them with the price the request
 * selects.
 */
import type { ProductProjection, ProductVariant } from '@commercetools/platform-sdk';
import { cents } from '../../buying/prices.ts';
import { colours } from '../../shop/colours.ts';
import { picturesOf } from '../../shop/product-pictures.ts';
import type { ColourGroup, Variant } from '../../shop/products.ts';
import { describe, groupsOf, handleOf, shelves, sizeName, stylesIn } from '../../shop/shelves.ts';
import type { Style } from '../../shop/styles.ts';
import { country, currency, english, moneyOf, resource, site } from './documents.ts';

/** Which of a variant's prices somebody wants to know. */
export interface PriceSelection {
  priceCurrency?: string;
  priceCountry?: string;
}

/**
 * Matches the only price a variant has, so lines of a bag always carry a selected price.
 */
const own: PriceSelection = { priceCurrency: currency, priceCountry: country };

/** All sizes of all colours. Their places in this list are their numbers. */
const variantsOf = (style: Style) =>
  groupsOf(style).flatMap((group) => group.variants.map((variant) => ({ group, variant })));

function toVariant(
  { group, variant }: { group: ColourGroup; variant: Variant },
  id: number,
  { priceCurrency, priceCountry }: PriceSelection,
): ProductVariant {
  const price = {
    id: variant.id,
    country,
    value: moneyOf(cents(variant.price(site))),
  };
  // The currency must be given and match. The country may be left out, but a different one
  // deselects the price. The variant then still lists it under its prices, only without a selected
  // one.
  const isSelected = priceCurrency === currency && (!priceCountry || priceCountry === country);
  const { name } = colours[group.colour];
  return {
    id,
    sku: variant.id,
    prices: [price],
    ...(isSelected && { price }),
    attributes: [
      { name: 'color', value: { key: group.colour, label: name } },
      { name: 'size', value: sizeName(variant.size) },
    ],
    images: picturesOf(group).map((url) => ({
      url,
      label: `${group.style.name}, ${name}`,
      dimensions: { w: 1000, h: 1250 },
    })),
    availability: { isOnStock: variant.stock() > 0, availableQuantity: variant.stock() },
  };
}

export const findStyle = (id: string) => stylesIn(shelves).find((style) => style.id === id);

/**
 * Numbers start at 1 and the list at 0, so variant 3 is found at index 2. An unknown product or
 * number gives undefined.
 */
export const skuOf = (productId: string, variantId: number): string | undefined => {
  const style = findStyle(productId);
  return style && variantsOf(style)[variantId - 1]?.variant.id;
};

/** What a bag holds of a product. */
export function lineOf(sku: string) {
  // The part before the first underscore is the id of the style: 'A12_3' would be looked up as
  // 'A12'.
  const style = findStyle(sku.split('_')[0] ?? '');
  const variants = style ? variantsOf(style) : [];
  // No match gives -1, and nothing stands at that index, so the check below throws.
  const index = variants.findIndex(({ variant }) => variant.id === sku);
  const bought = variants[index];
  if (!style || !bought) throw new Error(`${sku} is sold elsewhere`);
  return {
    productId: style.id,
    name: english(style.name),
    productSlug: english(handleOf(style)),
    variant: toVariant(bought, index + 1, own),
  };
}

export function toProduct(style: Style, selection: PriceSelection): ProductProjection {
  // The first variant becomes the master with number 1. The others follow from number 2.
  const [master, ...variants] = variantsOf(style).map((one, index) => toVariant(one, index + 1, selection));
  if (!master) throw new Error(`${style.id} has no variant`);
  // Several products on the shelves can share one style. The set joins their categories and names
  // each once.
  const categories = new Set(
    shelves.flatMap((product) => (product.group.style === style ? [...product.categories] : [])),
  );
  categories.delete('root');
  return {
    ...resource(style.id),
    productType: { typeId: 'product-type', id: 'garment' },
    name: english(style.name),
    slug: english(handleOf(style)),
    description: english(describe(style)),
    categories: [...categories].map((id) => ({ typeId: 'category', id })),
    masterVariant: master,
    variants,
    attributes: [],
    published: true,
  };
}
