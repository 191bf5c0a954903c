/*
 * Turns the shop's catalogue documents, from products and search hits to categories, promotions
 * and content, into the app's records. A full product and a search hit share the mappers for
 * options, prices and single images, so they agree on these; the hit just fills fewer fields.
 * Prices get the currency of their document, or the caller's fallback when it names none. Missing
 * names become '', while facts such as availability may stay undefined, for not known.
 */
import { toDate } from '@framework/adapters/dates';
import { toMoney } from '@framework/adapters/money';
import type {
  CommerceCategory,
  CommerceContentResource,
  CommerceImage,
  CommerceInventory,
  CommerceOption,
  CommerceProduct,
  CommercePromotion,
  CommerceVariant,
} from '@framework/commerce/records';
import { mapEach } from '@framework/map-each';
import type {
  CategoryDocument,
  ContentDocument,
  ImageDocument,
  ImageGroupDocument,
  InventoryDocument,
  List,
  ListDocument,
  ProductDocument,
  ProductSearchHitDocument,
  PromotionDocument,
  VariantDocument,
  VariationAttributeDocument,
} from './documents';
import { listOf } from './list-of';

/** The largest pictures that the product has. */
export const findImages = (groups?: List<ImageGroupDocument>): ImageDocument[] =>
  listOf(
    (
      groups?.find(({ view_type }) => view_type === 'hi-res') ??
      groups?.find(({ view_type }) => view_type === 'large')
    )?.images,
  );

/**
 * `dis_base_link` serves when `link` is missing or empty, and '' when there is neither.
 */
const toImage = ({ link, dis_base_link, alt }: ImageDocument): CommerceImage => ({
  uri: link || dis_base_link || '',
  alt,
});

export const toImages = (groups?: List<ImageGroupDocument>) => findImages(groups).map(toImage);

/**
 * The inner `name` is the value's and hides the attribute's. `available` stays undefined when the
 * shop doesn't say whether a value can be ordered.
 */
export const toOption = ({ id, name, values }: VariationAttributeDocument): CommerceOption => ({
  id,
  name: name ?? '',
  values: listOf(values).map(({ name, value, orderable }) => ({
    name: name ?? '',
    value,
    available: orderable,
  })),
});

/**
 * Variation values of { color: 'red' } become a list with { name: 'color', value: 'red' }. The
 * currency has to be handed in, and is the product's.
 */
export const toVariant = (document: VariantDocument, currencyCode: string): CommerceVariant => ({
  id: document.product_id,
  price: toMoney(document.price, currencyCode),
  available: document.orderable,
  optionValues: Object.entries(document.variation_values ?? {}).map(([name, value]) => ({ name, value })),
});

/**
 * A missing `orderable` counts as false here, whereas `available` in `toProduct` stays undefined.
 * An unknown stock level isn't turned into 0.
 */
const toInventory = (document: InventoryDocument): CommerceInventory => ({
  orderable: document.orderable ?? false,
  backorderable: document.backorderable,
  preorderable: document.preorderable,
  stock: document.stock_level,
});

/**
 * The empty list makes `flatMap` drop a promotion without a callout, so two promotions with one
 * text between them give one entry. Without any promotions field the result is undefined.
 */
export const toCallouts = (promotions: ProductDocument['product_promotions']) =>
  promotions?.flatMap(({ callout_msg }) => callout_msg || []);

const toPrices = (document: ProductDocument | ProductSearchHitDocument, currencyCode: string) => ({
  price: toMoney(document.price, currencyCode),
  // The list prices of every region are in the price book of this name, each in the region's own currency.
  originalPrice: toMoney(document.prices?.['usd-list-prices'], currencyCode),
});

export function toProduct(document: ProductDocument, fallbackCurrency: string): CommerceProduct {
  const { id, inventory, master } = document;
  // Settled once, so that the product, its variants and its master are priced in the same
  // currency.
  const currencyCode = document.currency || fallbackCurrency;
  return {
    id,
    title: document.name ?? '',
    handle: id,
    brand: document.brand,
    description: document.long_description,
    primaryCategoryId: document.primary_category_id,
    images: toImages(document.image_groups),
    ...toPrices(document, currencyCode),
    options: document.variation_attributes?.map(toOption),
    variants: document.variants?.map((variant) => toVariant(variant, currencyCode)),
    available: inventory?.orderable,
    inventory: inventory && toInventory(inventory),
    promotions: toCallouts(document.product_promotions),
    master: master && {
      id: master.master_id,
      orderable: master.orderable,
      price: toMoney(master.price, currencyCode),
    },
  };
}

/** The little that a listing tells of a product. */
export const toProductOfHit = (hit: ProductSearchHitDocument, fallbackCurrency: string): CommerceProduct => ({
  id: hit.product_id,
  title: hit.product_name ?? '',
  handle: hit.product_id,
  images: hit.image ? [toImage(hit.image)] : [],
  ...toPrices(hit, hit.currency || fallbackCurrency),
  options: hit.variation_attributes?.map(toOption),
});

/**
 * Calls itself for the categories below, so one document gives the whole branch that it contains.
 */
export const toCategory = (document: CategoryDocument): CommerceCategory => ({
  id: document.id,
  title: document.name ?? '',
  handle: document.id,
  categories: mapEach(document.categories, toCategory),
  pageTitle: document.page_title,
  pageDescription: document.page_description,
  parentId: document.parent_category_id,
});

/** What the retailer has added to a document, under the names without their prefix. */
const toCustomProperties = (document: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(document).flatMap(([name, value]) =>
      name.startsWith('c_') ? [[name.slice('c_'.length), value]] : [],
    ),
  );

/**
 * The whole document goes to `toCustomProperties`, which picks out the prefixed fields: `c_color`
 * becomes `color`, and `name` is left out.
 */
export const toPromotion = (document: PromotionDocument): CommercePromotion => ({
  id: document.id,
  name: document.name ?? '',
  calloutMessage: document.callout_msg ?? '',
  details: document.details ?? '',
  image: document.image ?? '',
  startDate: toDate(document.start_date),
  endDate: toDate(document.end_date),
  customProperties: toCustomProperties(document),
});

/**
 * Missing texts become '', so a screen needn't check for them; custom fields are picked out as for
 * a promotion.
 */
export const toContentResources = ({ data }: ListDocument<ContentDocument>): CommerceContentResource[] =>
  mapEach(data, (document) => ({
    id: document.id,
    name: document.name ?? '',
    description: document.description ?? '',
    pageTitle: document.page_title ?? '',
    pageDescription: document.page_description ?? '',
    pageKeywords: document.page_keywords ?? '',
    customProperties: toCustomProperties(document),
  }));
