import type {
  CommerceCart,
  CommerceCartItem,
  CommerceCurrency,
  CommerceOrder,
  CommerceOrderItem,
  CommerceProduct,
} from '@framework/commerce/records';
import { TLi18n } from '@src/i18n';

export interface ScreenParams {
  screenName: string;
  screenClass?: string;
  extraParams?: Record<string, unknown>;
}

/** The amount as shown to the shopper, read back as a number. */
export function currencyToNumber(amount: CommerceCurrency | undefined): number | undefined {
  if (!amount) return undefined;
  try {
    const [, figures] = TLi18n.currency(amount).split('$');
    return Number(figures?.replaceAll(',', ''));
  } catch {
    return undefined;
  }
}

const currencyOf = (amount: CommerceCurrency | undefined) => ({
  currency: amount?.currencyCode,
  local_currency: amount?.currencyCode,
});

export const productToItem = (product: CommerceProduct) => ({
  item_id: product.id,
  item_name: product.title,
  item_brand: product.brand,
  price: currencyToNumber(product.price) ?? currencyToNumber(product.rangePrice?.min) ?? 0,
  item_variant: product.id,
  item_category: product.primaryCategoryId,
  item_handle: product.handle,
  item_id_color: product.productIdColor,
  ...currencyOf(product.price),
});

/** A line of a bag or an order; what only its product knows comes from there. */
const lineToItem = (line: CommerceCartItem, product?: CommerceProduct) => ({
  item_id: line.productId,
  item_name: line.title,
  item_brand: product?.brand,
  price: currencyToNumber(line.price),
  item_variant: line.productId,
  item_category: product?.primaryCategoryId,
  item_handle: line.handle,
  item_id_color: product?.productIdColor,
  ...currencyOf(line.price),
});

export const orderItem = (line: CommerceOrderItem) => lineToItem(line, line.product);

export const screenView = ({ screenName, screenClass, extraParams }: ScreenParams) => ({
  screen_name: screenName,
  screen_class: screenClass,
  ...extraParams,
});

export const productView = (params: ScreenParams & { productId: string }) => ({
  ...screenView(params),
  product_id: params.productId,
});

export const orderView = (params: ScreenParams & { orderId: string }) => ({
  ...screenView(params),
  order_id: params.orderId,
});

export const viewedItem = (product: CommerceProduct) => ({
  items: [productToItem(product)],
  currency: product.price?.currencyCode,
  value: currencyToNumber(product.price),
});

export const viewedOrder = (order: CommerceOrder) => ({
  items: (order.productItems ?? []).map(orderItem),
  order_id: order.orderId,
  currency: order.total?.currencyCode,
  value: currencyToNumber(order.total),
});

export const purchase = ({ cart }: { cart: CommerceCart }) => ({
  transaction_id: cart.id,
  currency: cart.total?.currencyCode,
  value: currencyToNumber(cart.total),
  items: cart.items.map((line) => ({
    ...lineToItem(
      line,
      cart.productDetails?.find(({ id }) => id === line.productId),
    ),
    quantity: line.quantity,
  })),
});
