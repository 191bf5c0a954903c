import { chosenGiftsOf } from '@framework/adapters/commerce-cloud/contents';
import type {
  BasketDocument,
  CategoryDocument,
  GiftCertificateItemDocument,
  ProductItemDocument,
  ProductSearchDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { listOf } from '@framework/adapters/commerce-cloud/mapping/list-of';
import type { DataSourceMiddleware } from '@framework/commerce';
import type {
  CommerceCart,
  CommerceCartItem,
  CommerceCategory,
  CommerceProductIndex,
} from '@framework/commerce/records';
import { MAX_ALLOWED_PRODUCTS } from '@src/common/constants';
import { isPhysicalGiftCardProductId, makeCurrency } from '@src/common/products';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, toCommerceImage } from '@src/theme/images';
import Decimal from 'decimal.js';
import { RNCache } from './bag-cache';
import { getCachedCategory, setCachedCategory } from './category-cache';
import { sfNormalizer } from './mapping';

/**
 * Completes a category that was fetched. The menu shows only what the shop has marked for it, unless nothing is marked.
 */
function fetchCategory(document: CategoryDocument, category: CommerceCategory): CommerceCategory {
  const shown = new Set(document.categories?.flatMap(({ id, c_showInMenu }) => (c_showInMenu ? id : [])));
  const categories = category.categories?.filter(({ id }) => !shown.size || shown.has(id)) ?? [];
  for (const each of [category, ...categories]) setCachedCategory(each.id, each);
  return { ...category, categories };
}

/** Reads "womens-crop_tops" as "Crop Tops". */
const toTitle = (categoryId: string) =>
  categoryId
    .slice(categoryId.lastIndexOf('-') + 1)
    .replaceAll('_', ' ')
    .replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

function fetchProductIndex(
  document: ProductSearchDocument,
  index: CommerceProductIndex,
): CommerceProductIndex {
  const { start = 0, total = 0, hits, selected_refinements } = document;
  const categoryId = selected_refinements?.cgid ?? '';
  const sets = new Set(
    listOf(hits).flatMap(({ product_id, product_type }) => (product_type?.set ? product_id : [])),
  );
  return {
    ...index,
    products: index.products.map((product) =>
      sets.has(product.id) ? { ...product, isSetProduct: true } : product,
    ),
    title: index.keyword || getCachedCategory(categoryId).title || toTitle(categoryId),
    start,
    nextPaginationCount: Math.min(total - (start + MAX_ALLOWED_PRODUCTS), MAX_ALLOWED_PRODUCTS),
  };
}

const toStoreMoney = (amount: Decimal) => makeCurrency(amount.toNumber());

/** A gift card costs what is left after the discounts of its line; the card's own price says little. */
function toGiftCard(line: CommerceCartItem, document: ProductItemDocument): CommerceCartItem {
  const total = new Decimal(document.price_after_item_discount ?? 0);
  const price = toStoreMoney(total.dividedBy(line.quantity || 1));
  return {
    ...line,
    price,
    originalPrice: price,
    totalPrice: toStoreMoney(total),
    images: [toCommerceImage(assetsImages.physicalGiftCard)],
    isPhysicalGiftCard: true,
    isGiftCertificateItem: true,
  };
}

/** A gift certificate is no product for the shop, but a line of the bag for the shopper. */
const toGiftCertificate = (document: GiftCertificateItemDocument): CommerceCartItem => {
  const { gift_certificate_item_id: itemId = '', c_pid: productId = '', amount } = document;
  return {
    itemId,
    productId,
    handle: itemId,
    title: TLi18n.string(keys.giftCard.digitalGiftCardTitle),
    images: [toCommerceImage(assetsImages.digitalGiftCard)],
    quantity: 1,
    inventory: { stock: 1 },
    variants: [{ id: productId, price: makeCurrency(amount), optionValues: [] }],
    isGiftCertificateItem: true,
  };
};

/** What a product line costs before the promotions of the whole basket. */
const getWorth = ({ isPhysicalGiftCard, price, totalPrice, quantity }: CommerceCartItem) =>
  (isPhysicalGiftCard ? totalPrice?.value : price?.value.times(quantity)) ?? 0;

/** Completes a bag that was fetched, and notes what it is found by when the session has ended. */
function fetchCart(document: BasketDocument, cart: CommerceCart): CommerceCart {
  const cache = RNCache.getInstance();
  cache.set('basketId', cart.id);
  cache.set('chosenGifts', JSON.stringify(chosenGiftsOf(document)));

  const certificates = listOf(document.gift_certificate_items);
  const documents = new Map(listOf(document.product_items).map((item) => [item.item_id, item]));
  const products = cart.items.map((line) => {
    const item = documents.get(line.itemId);
    if (!item) return line;
    const shipped = { ...line, shipmentId: item.shipment_id };
    return isPhysicalGiftCardProductId(line.handle) ? toGiftCard(shipped, item) : shipped;
  });
  const items = [...products, ...certificates.map(toGiftCertificate)];
  const worth = [...products.map(getWorth), ...certificates.map(({ amount = 0 }) => amount)];
  return {
    ...cart,
    items,
    itemCount: items.reduce((count, { quantity }) => count + quantity, 0),
    subTotalBeforePromo: toStoreMoney(Decimal.sum(0, ...worth)),
  };
}

/**
 * What the app makes of the shop's answers beyond the platform's common records. Each is named after the call that was
 * answered; none of them calls the shop.
 */
export const commerceCloudMiddleware = {
  fetchCategory,
  fetchProduct: sfNormalizer.product,
  fetchProducts: sfNormalizer.products,
  fetchProductIndex,
  fetchCart,
  fetchAccount: sfNormalizer.customerAccount,
} satisfies DataSourceMiddleware;
