/*
 * Lays the shop's raw product documents over the records that the platform's adapter has already
 * made of them. `products` pairs the two by id and hands each pair to `product`, which starts from
 * the record and overrides it field by field. The helpers above it each work out one part and
 * change neither input. `toPrices` alone gives a partial record, so that it can leave the existing
 * prices as they are.
 */
import { findImages, toCallouts } from '@framework/adapters/commerce-cloud/mapping/catalogue';
import type {
  ListDocument,
  PriceDocument,
  ProductDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { listOf } from '@framework/adapters/commerce-cloud/mapping/list-of';
import { toMoney } from '@framework/adapters/money';
import { toPlural } from '@framework/commerce/plural';
import type { CommerceColorVariations, CommerceOption, CommerceProduct } from '@framework/commerce/records';
import { ImageScaleOptions } from '@src/common/constants';
import { getColorOptions, getSizeOptions, scaleImages } from '@src/common/products';

function toDescription({ long_description }: ProductDocument, { description, master }: CommerceProduct) {
  const style = master?.id ? `<div><p>Style: ${master.id}</p></div>` : '';
  // With `||`, an empty description also gives way to the long one. The style line is added first,
  // but has no list in it, so the extra break only follows lists in the description.
  return `${description || long_description || ''}${style}`.replaceAll('</ul>', '</ul><br />');
}

/** The retailer's own prices take the place of the platform's. */
function toPrices({ c_price: prices, currency = '' }: ProductDocument): Partial<CommerceProduct> {
  if (!prices) return {};
  const toPrice = (price?: PriceDocument) => toMoney(price?.value, price?.currency ?? currency);
  // Both keys are set here, so the spread in `product` replaces both prices of the record, even if
  // one of them comes out undefined.
  if (prices.type !== 'range') return { price: toPrice(prices.sales), originalPrice: toPrice(prices.list) };
  const min = toPrice(prices.min?.sales);
  const max = toPrice(prices.max?.sales);
  // A range needs both ends. With only one, the empty object keeps the record's own prices.
  return min && max ? { rangePrice: { min, max } } : {};
}

/**
 * Gives each colour an id across styles: style code LG402 and value INK make LG402_INK. Without a
 * colour attribute the result is undefined, and that too replaces what the record had.
 */
function toColorVariations(document: ProductDocument): CommerceColorVariations | undefined {
  const { c_hexColors, c_styleCode, variation_attributes } = document;
  const colors = variation_attributes?.find(({ id }) => id === 'color');
  return (
    colors && {
      ...colors,
      values: colors.values?.map((color) => ({
        ...color,
        id: `${c_styleCode}_${color.value}`,
        hexColor: c_hexColors?.[color.value],
      })),
    }
  );
}

/** Only the product's own colour gets a swatch: the product page gathers one from each colour of the style. */
function toColorOption(document: ProductDocument, options?: CommerceOption[]): CommerceOption {
  const { variation_values, c_colourCode, c_hexColor = 'fff' } = document;
  // A product without a colour option still gets one, with no values, so the colour is the first
  // entry of `options` in any case.
  const { id = 'color', name = 'Color', values = [] } = getColorOptions(options) ?? {};
  return {
    id,
    name,
    values: values.map((color) =>
      color.value === variation_values?.color || color.value === c_colourCode
        ? { ...color, swatch: `#${c_hexColor}` }
        : color,
    ),
  };
}

/** Adds to the platform's record of a product what the retailer has added to its document. */
export function product(document: ProductDocument, record: CommerceProduct): CommerceProduct {
  const size = getSizeOptions(record.options);
  const images = findImages(document.image_groups).map(({ dis_base_link = '', alt }) => ({
    uri: dis_base_link,
    alt,
  }));
  // The order counts: later keys win over the record's. `options` is built anew from colour and
  // size, so other options of the record are dropped.
  return {
    ...record,
    ...toPrices(document),
    description: toDescription(document, record),
    images: scaleImages(images, ImageScaleOptions.pdp),
    promotions: toCallouts(document.product_promotions),
    options: [toColorOption(document, record.options), ...(size ? [size] : [])],
    colorVariations: toColorVariations(document),
    colorCode: document.c_color,
    productIdColor: document.c_colourProductCode,
    variationGroupIds: listOf(document.variation_groups).map(({ product_id }) => product_id),
    minOrderQuantity: document.min_order_quantity,
    specification: document.c_productSpecification,
    categoryLabel: toPlural((document.c_productSubTypeName ?? '').replace(/A\s/g, '')),
    isSetProduct: document.type?.set ?? false,
    review: {
      id: '',
      summary: {
        id: '',
        averageRating: document.c_bvAverageRating ?? 0,
        reviewCount: document.c_bvReviewCount ?? 0,
      },
      reviews: [],
    },
  };
}

export function products({ data }: ListDocument<ProductDocument>, records: CommerceProduct[]) {
  // If two documents share an id, the later one is kept.
  const documents = new Map(listOf(data).map((document) => [document.id, document]));
  return records.map((record) => {
    const document = documents.get(record.id);
    // The records decide length and order: one without a document passes unchanged, and a document
    // without a record is ignored.
    return document ? product(document, record) : record;
  });
}
