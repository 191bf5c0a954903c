/*
 * Sample payments in two forms: finished texts, and records that findPaymentProblem can judge. Of
 * the records the first gives 'no security code', as that is checked before the expiry; the
 * second, of 12/2021, gives 'expired' from 1 February 2022 on.
 */
import { PaymentVariant, type ReviewPaymentMethod } from '@src/widgets/payment/payment-method';

/**
 * Plain text, not derived from the records below.
 */
export const mockPayment = {
  paymentMethod: 'VISA card ending in 1111',
  billingAddress: 'Same as shipping address',
};

/** Both have expired. The first lacks its security code. */
export const mockPaymentMethods: ReviewPaymentMethod[] = [
  {
    id: 'c4n8w2q7m1x5k9d3h6t0b8s2v4',
    title: 'VISA card',
    type: PaymentVariant.Card,
    paymentMethodId: 'CREDIT_CARD',
    paymentCard: {
      cardType: 'VISA',
      expirationMonth: 10,
      expirationYear: 2022,
      holder: 'Ada Lovelace',
      maskedNumber: 'XXXXXXXXXXXX1111',
      number: '4111111111111111',
      numberLastDigits: '1111',
      securityCode: '',
    },
  },
  {
    id: 'r7f3z9p1j5g8y2l6a0e4u7n3c1',
    title: 'Mastercard',
    type: PaymentVariant.Card,
    paymentMethodId: 'CREDIT_CARD',
    paymentCard: {
      cardType: 'MASTER',
      expirationMonth: 12,
      expirationYear: 2021,
      holder: 'Ada Lovelace',
      maskedNumber: 'XXXXXXXXXXXX4444',
      number: '5555555555554444',
      numberLastDigits: '4444',
      securityCode: '123',
    },
  },
];
