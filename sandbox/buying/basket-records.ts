import type { Site } from '../shop/skus.ts';
import type { Card } from './card.ts';

/** The shop's own fields, whose names begin with "c_", and the greeting. They are kept and sent back as they came. */
export type CustomFields = Record<string, unknown>;

/** An address as it travels; which of the fields it has is up to its writer. */
export interface Address {
  address_id?: string;
  first_name?: string;
  last_name?: string;
  address1?: string;
  address2?: string;
  city?: string;
  state_code?: string;
  postal_code?: string;
  country_code?: string;
  phone?: string;
}

export interface Item {
  id: string;
  productId: string;
  quantity: number;
  shipmentId: string;
  custom: CustomFields;
  /** Why it is free: a promotion on what was bought, or the coupon that let the shopper choose it. */
  gift?: { promotionId: string; couponId?: string };
}

/** A gift card that is sent by e-mail. Whatever else it came with is kept as well. */
export interface GiftCertificate {
  gift_certificate_item_id: string;
  amount: number;
  recipient_email?: string;
  recipient_name?: string;
  sender_name?: string;
  message?: string;
}

export interface Shipment {
  id: string;
  address?: Address;
  methodId?: string;
  gift?: boolean;
  giftMessage?: string;
}

export interface Payment {
  payment_instrument_id: string;
  payment_method_id: string;
  amount?: number;
  payment_card?: Card;
  masked_gift_certificate_code?: string;
}

/** What a shopper chose. All that follows from it is worked out whenever the basket is shown. */
export interface Basket {
  id: string;
  site: Site;
  customer: { customer_id: string; customer_no?: string; email?: string };
  items: readonly Item[];
  giftCertificates: readonly GiftCertificate[];
  coupons: ReadonlyArray<{ id: string; code: string }>;
  shipments: readonly Shipment[];
  billingAddress?: Address;
  payments: readonly Payment[];
}
