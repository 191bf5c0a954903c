import type { CommerceCartItem, CommerceCurrency } from './records';

/** What all pieces of a line cost now, and what they would cost without any discount. */
export function linePrices({
  productId,
  variants,
  quantity,
  price,
  priceAfterOrderDiscount,
}: CommerceCartItem): { price?: CommerceCurrency; originalPrice?: CommerceCurrency } {
  const unit = variants?.find(({ id }) => id === productId)?.price ?? price;
  const originalPrice = unit && { ...unit, value: unit.value.times(quantity) };
  return { price: priceAfterOrderDiscount ?? originalPrice, originalPrice };
}
