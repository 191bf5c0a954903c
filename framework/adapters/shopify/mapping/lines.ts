/*
 * Maps lines of checkouts, carts and orders to items. `toLine` supplies what all three take from
 * the bought variant and its product, and each mapper then adds ids, quantity and prices. The
 * prices differ in origin: bags know the price of one piece, whereas an order's line knows only
 * totals, which are divided by the quantity.
 */
import type {
  CartApiLineFragment,
  CartItemFragment,
  OrderItemFragment,
  ProductFragment,
  VariantFragment,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceCartItem,
  CommerceCurrency,
  CommerceImage,
  CommerceOrderItem,
} from '@framework/commerce/records';
import { makeCurrency, validateOriginalPrice } from './prices';
import { getOptions, imageFromNode, nodesOf, type OrderedVariant, variant } from './products';

type OrderedProduct = OrderedVariant['product'];

function imagesOf(
  { image }: Pick<OrderedVariant, 'image'>,
  { images }: ProductFragment | OrderedProduct,
): CommerceImage[] {
  // The variant's own picture stands alone if it has one, so the bag shows the colour that was
  // bought. Otherwise all pictures of the product are used.
  return image?.originalSrc ? [imageFromNode(image)] : nodesOf(images).map(imageFromNode);
}

/** What a line takes from its variant and the product of that. The shop may have neither any longer. */
function toLine(
  bought: ((VariantFragment | OrderedVariant) & { product: ProductFragment | OrderedProduct }) | null,
) {
  // For a line without a variant `bought` is null: the handle is '', the other details are
  // undefined and the line isn't orderable. The line itself still gets mapped, so it doesn't
  // vanish from a bag or an order.
  const available = bought?.availableForSale;
  const product = bought?.product;
  return {
    handle: product?.handle ?? '',
    brand: product?.vendor,
    description: product?.description,
    images: bought ? imagesOf(bought, bought.product) : undefined,
    available,
    options: bought && product ? getOptions(product.options, [bought]) : undefined,
    variants: bought ? [variant(bought)] : undefined,
    inventory: { orderable: available ?? false },
  };
}

/**
 * Turns a null stock into undefined, while a stock of 0 stays 0.
 */
const stockOf = (product: ProductFragment | undefined) => product?.totalInventory ?? undefined;

/** A line of a checkout. */
export function cartItem(line: CartItemFragment): CommerceCartItem {
  const { id, quantity, title, unitPrice, variant: bought } = line;
  const common = toLine(bought);
  const price = makeCurrency(unitPrice);
  // `inventory` is spread again because setting it replaces the whole object from `toLine`;
  // without that, `orderable` would be lost. The mapper for carts does the same.
  return {
    ...common,
    itemId: id,
    productId: bought?.product.id ?? '',
    quantity,
    title,
    price,
    originalPrice: validateOriginalPrice(makeCurrency(bought?.compareAtPriceV2), price),
    inventory: { ...common.inventory, stock: stockOf(bought?.product) },
  };
}

/** A line of a cart whose checkout is a page of the shop. */
export function cartApiLine(line: CartApiLineFragment): CommerceCartItem {
  // Unlike a checkout's line, this one has no title of its own, so the product's is used, and the
  // total comes ready from the shop.
  const { id, quantity, merchandise, estimatedCost } = line;
  const common = toLine(merchandise);
  // The other price is that of a measure, such as 100 ml.
  const price = makeCurrency(merchandise.priceV2 ?? merchandise.unitPrice);
  return {
    ...common,
    itemId: id,
    productId: merchandise.id,
    quantity,
    title: merchandise.product.title,
    price,
    originalPrice: validateOriginalPrice(makeCurrency(merchandise.compareAtPriceV2), price),
    inventory: { ...common.inventory, stock: stockOf(merchandise.product) },
    totalPrice: makeCurrency(estimatedCost.totalAmount),
  };
}

/**
 * A total of 30 for 3 pieces gives 10, in the same currency. A quantity below 1 gives undefined,
 * which avoids a division by zero.
 */
const pricePerPiece = (total: CommerceCurrency | undefined, quantity: number) =>
  total && quantity >= 1 ? { ...total, value: total.value.div(quantity) } : undefined;

/** A line of an order, which tells what all its pieces cost together. */
export function orderItem(line: OrderItemFragment): CommerceOrderItem {
  const { quantity, title, variant: bought, discountedTotalPrice, originalTotalPrice } = line;
  const total = makeCurrency(discountedTotalPrice);
  // The original price is checked against the discounted one while both are still totals of the
  // line; only then are they divided by the same quantity.
  const originalTotal = validateOriginalPrice(makeCurrency(originalTotalPrice), total);
  return {
    ...toLine(bought),
    itemId: '',
    productId: bought?.id ?? '',
    quantity,
    title,
    gift: false,
    totalPrice: total,
    price: pricePerPiece(total, quantity),
    originalPrice: pricePerPiece(originalTotal, quantity),
  };
}
