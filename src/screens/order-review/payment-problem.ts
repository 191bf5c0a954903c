import type { CommercePaymentCard } from '@framework/commerce/records';
import { PaymentVariant, type ReviewPaymentMethod } from '@src/widgets/payment/payment-method';

/** A card is taken for one more month than the one that it names. */
function hasExpired({ expirationMonth, expirationYear }: CommercePaymentCard) {
  // Months count from 0 here.
  const firstDayRefused = new Date(expirationYear, expirationMonth + 1);
  return expirationYear > 0 && expirationMonth > 0 && firstDayRefused <= new Date();
}

/** What keeps the shopper from paying in this way. */
export function findPaymentProblem(
  method: ReviewPaymentMethod | undefined,
): 'no security code' | 'expired' | undefined {
  if (method?.type !== PaymentVariant.Card) return undefined;
  const { paymentCard } = method;
  if (!paymentCard?.securityCode) return 'no security code';
  return hasExpired(paymentCard) ? 'expired' : undefined;
}
