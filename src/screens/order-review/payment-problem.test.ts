/*
 * Checks findPaymentProblem at its edges, with the clock set to 31 January 2027.
 */
import { PaymentVariant } from '@src/widgets/payment/payment-method';
import { findPaymentProblem } from './payment-problem';

const card = (expirationMonth: number, expirationYear: number, securityCode = '123') => ({
  id: 'card',
  title: 'VISA card',
  type: PaymentVariant.Card,
  paymentMethodId: 'CREDIT_CARD',
  paymentCard: { holder: 'Ada', expirationMonth, expirationYear, securityCode },
});
/**
 * Keeps a card that is expired and has no code, so only its type can make it pass.
 */
const paypal = { ...card(1, 2020, ''), type: PaymentVariant.Paypal };

test.each([
  ['a card of this month', card(1, 2027), undefined],
  ['one of the last month', card(12, 2026), undefined],
  ['one of the month before', card(11, 2026), 'expired'],
  ['one without an expiry', card(0, 0), undefined],
  ['one without its security code, expired or not', card(1, 2020, ''), 'no security code'],
  ['a wallet', paypal, undefined],
  ['nothing', undefined, undefined],
])('to pay with %s', (_, method, problem) => {
  // Months count from 0, so this is the last day of January: a card of 12/2026 is refused from 1
  // February, one of 11/2026 since 1 January.
  jest.useFakeTimers({ now: new Date(2027, 0, 31) });
  expect(findPaymentProblem(method)).toBe(problem);
});
