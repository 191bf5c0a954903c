import { toDate } from '@framework/adapters/dates';
import { toMoney } from '@framework/adapters/money';
import type {
  CommerceApplicablePayment,
  CommercePayment,
  CommercePaymentBankAccount,
  CommercePaymentCard,
  CommercePaymentMethod,
} from '@framework/commerce/records';
import type {
  BankAccountDocument,
  ListDocument,
  PaymentCardDocument,
  PaymentInstrumentDocument,
  PaymentMethodsDocument,
} from './documents';
import { listOf } from './list-of';

export const toPaymentCard = (document: PaymentCardDocument): CommercePaymentCard => ({
  cardType: document.card_type,
  holder: document.holder ?? '',
  expirationMonth: document.expiration_month ?? 0,
  expirationYear: document.expiration_year ?? 0,
  creditCardExpired: document.credit_card_expired,
  maskedNumber: document.masked_number,
  numberLastDigits: document.number_last_digits,
  creditCardToken: document.credit_card_token,
  issueNumber: document.issue_number,
  validFromMonth: document.valid_from_month,
  validFromYear: document.valid_from_year,
});

export const toPaymentBankAccount = (document: BankAccountDocument): CommercePaymentBankAccount => ({
  holder: document.holder ?? '',
  maskedNumber: document.masked_number,
  numberLastDigits: document.number_last_digits,
  driversLicenseStateCode: document.drivers_license_state_code ?? '',
  driversLicenseLastDigits: document.drivers_license_last_digits ?? '',
  maskedDriverLicense: document.masked_drivers_license,
});

/** What every payment has, without a bank account. */
export const toCardPayment = (
  document: PaymentInstrumentDocument,
  currencyCode: string,
): CommercePayment => ({
  id: document.payment_instrument_id,
  amount: toMoney(document.amount, currencyCode),
  paymentMethodId: document.payment_method_id,
  paymentCard: document.payment_card && toPaymentCard(document.payment_card),
  bankRoutingNumber: document.bank_routing_number,
  maskedGiftCertificateCode: document.masked_gift_certificate_code,
});

export const toPayment = (document: PaymentInstrumentDocument, currencyCode: string): CommercePayment => ({
  ...toCardPayment(document, currencyCode),
  paymentBankAccount: document.payment_bank_account && toPaymentBankAccount(document.payment_bank_account),
});

/** A payment method that the customer has saved. */
export const toPaymentMethod = (document: PaymentInstrumentDocument): CommercePaymentMethod => ({
  id: document.payment_instrument_id ?? '',
  paymentMethodId: document.payment_method_id ?? '',
  paymentCard: document.payment_card && toPaymentCard(document.payment_card),
  paymentBankAccount: document.payment_bank_account && toPaymentBankAccount(document.payment_bank_account),
  bankRoutingNumber: document.bank_routing_number,
  maskedGiftCertificateCode: document.masked_gift_certificate_code,
  creationDate: toDate(document.creation_date),
  modifiedDate: toDate(document.last_modified),
});

export const toPaymentMethods = ({ data }: ListDocument<PaymentInstrumentDocument>) =>
  listOf(data).map(toPaymentMethod);

export const toApplicablePayments = (document?: PaymentMethodsDocument): CommerceApplicablePayment[] =>
  listOf(document?.applicable_payment_methods).map(({ id, name, description, image, cards }) => ({
    id,
    name: name ?? '',
    description,
    image,
    cards: cards?.map((card) => ({
      cardType: card.card_type ?? '',
      name: card.name ?? '',
      description: card.description,
      image: card.image,
      checksumVerificationEnabled: card.checksum_verification_enabled ?? true,
      numberLengths: card.number_lengths ?? undefined,
      numberPrefixes: card.number_prefixes ?? undefined,
      securityCodeLength: card.security_code_length,
    })),
  }));
