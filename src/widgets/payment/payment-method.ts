import type { CommercePaymentCard } from '@framework/commerce/records';

export enum PaymentVariant {
  Paypal,
  ApplePay,
  Card,
}

/** A way to pay for the order under review. */
export interface ReviewPaymentMethod {
  id: string;
  /** What the shopper reads. */
  title: string;
  type: PaymentVariant;
  /** "CREDIT_CARD" and others. */
  paymentMethodId: string;
  /** Of a card only. */
  paymentCard?: CommercePaymentCard;
  /** Of a wallet only: whose logo it shows. */
  image?: 'paypal' | 'apple';
}
