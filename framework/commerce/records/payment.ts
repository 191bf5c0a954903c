import type { CommerceCurrency } from './money';

export interface CommercePaymentCard {
  cardType?: string;
  holder: string;
  /** 0 where the shop tells none. */
  expirationMonth: number;
  expirationYear: number;
  creditCardExpired?: boolean;
  maskedNumber?: string;
  numberLastDigits?: string;
  creditCardToken?: string;
  issueNumber?: string;
  validFromMonth?: number;
  validFromYear?: number;
  /** Only in a card that the shopper is entering. */
  number?: string;
  securityCode?: string;
}

export interface CommercePaymentBankAccount {
  holder: string;
  maskedNumber?: string;
  numberLastDigits?: string;
  driversLicenseStateCode: string;
  driversLicenseLastDigits: string;
  maskedDriverLicense?: string;
  /** Only in an account that the shopper is entering. */
  number?: string;
  driversLicense?: string;
}

/** What pays a basket or an order, or a part of it. */
export interface CommercePayment {
  id?: string;
  amount?: CommerceCurrency;
  /** "CREDIT_CARD" and others. */
  paymentMethodId?: string;
  paymentCard?: CommercePaymentCard;
  paymentBankAccount?: CommercePaymentBankAccount;
  bankRoutingNumber?: string;
  maskedGiftCertificateCode?: string;
  payPalMerchantURL?: string;
  payPalRequestID?: string;
  payPalToken?: string;
  payPalTransactionId?: string;
  afterPayCheckoutURL?: string;
  afterPayToken?: string;
  /** The card processor's check value; empty where there is none. */
  passwordDigest?: string;
  /** Only when paying: a saved payment method, or a gift certificate. */
  customerPaymentId?: string;
  giftCertificateCode?: string;
}

/** A payment method that the customer has saved. */
export interface CommercePaymentMethod {
  id: string;
  paymentMethodId: string;
  paymentCard?: CommercePaymentCard;
  paymentBankAccount?: CommercePaymentBankAccount;
  bankRoutingNumber?: string;
  maskedGiftCertificateCode?: string;
  giftCertificateCode?: string;
  creationDate?: Date;
  modifiedDate?: Date;
}

/** A new card for the customer to save. */
export interface SavedPaymentInput {
  paymentMethodId: 'CREDIT_CARD';
  paymentCard: CommercePaymentCard & { number: string };
}

export interface CommerceApplicablePaymentCard {
  cardType: string;
  name: string;
  description?: string;
  image?: string;
  /** Whether the number has to pass the checksum. */
  checksumVerificationEnabled?: boolean;
  numberLengths?: number[];
  numberPrefixes?: string[];
  securityCodeLength?: number;
}

/** A way to pay that the shop offers for a basket. */
export interface CommerceApplicablePayment {
  id: string;
  name: string;
  description?: string;
  image?: string;
  cards?: CommerceApplicablePaymentCard[];
}
