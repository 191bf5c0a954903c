/*
 * Makes a basket from a sent document, such as the answer to an earlier basket request.
 * `fillBasket` starts from the given basket, sets certificates, addresses and shipments, then adds
 * the items and after them the coupons.
 */
import { addCoupon, addItem, type ItemBody, newGiftCertificate } from '../../buying/basket.ts';
import type { Address, Basket, GiftCertificate } from '../../buying/basket-records.ts';

/** A basket as it was sent, of which a new one can be made. */
export interface BasketBody {
  product_items: readonly ItemBody[];
  gift_certificate_items: readonly GiftCertificate[];
  coupon_items: ReadonlyArray<{ code?: string }>;
  shipments: ReadonlyArray<{
    shipment_id: string;
    shipping_address?: Address;
    shipping_method?: { id?: string };
  }>;
  billing_address: Address;
}

export function fillBasket(basket: Basket, body: Partial<BasketBody>): Basket {
  const { product_items = [], gift_certificate_items = [], coupon_items = [], shipments } = body;
  // Without `shipments` in the body the basket keeps its own, while an empty list replaces them.
  const start = {
    ...basket,
    giftCertificates: gift_certificate_items.map(newGiftCertificate),
    billingAddress: body.billing_address,
    shipments:
      shipments?.map(({ shipment_id, shipping_address, shipping_method }) => ({
        id: shipment_id,
        address: shipping_address,
        methodId: shipping_method?.id,
      })) ?? basket.shipments,
  };
  // Gift lines are skipped, as `saveBasket` has `withEarnedGifts` work them out again.
  const bought = product_items.filter((item) => !item.bonus_product_line_item);
  return coupon_items.reduce(addCoupon, bought.reduce(addItem, start));
}
