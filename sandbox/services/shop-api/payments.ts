/*
 * Reads the payment that a request brings, merges changes into a list of payments and names the
 * accepted methods. `readPayment` gives only the fields it was sent or found in the account, and
 * `changePayment` lays such a part over the payment with the given id.
 */
import type { Context } from 'hono';
import type { Payment } from '../../buying/basket-records.ts';
import { type EnteredCard, maskCard } from '../../buying/card.ts';
import { existing } from '../../buying/refusal.ts';
import { bodyOf } from './answers.ts';
import { ownAccount } from './customers.ts';
import type { ShopEnv } from './tokens.ts';

interface PaymentBody extends Omit<Payment, 'payment_card'> {
  payment_card: EnteredCard;
  customer_payment_instrument_id: string;
}

/** The payment that a request brings, with the card that it holds or the saved one that it names. */
export async function readPayment(c: Context<ShopEnv>): Promise<Partial<Payment>> {
  // The card is split from the rest, so an entered one gets into the result only by way of
  // `maskCard`.
  const { payment_card, customer_payment_instrument_id: savedId, ...payment } = await bodyOf<PaymentBody>(c);
  if (payment_card) return { ...payment, payment_card: maskCard(payment_card) };
  if (!savedId) return payment;
  const isWanted = ({ payment_instrument_id }: Payment) => payment_instrument_id === savedId;
  const saved = existing(ownAccount(c).payments, isWanted, 'CustomerPaymentInstrument');
  // The sent fields come last and so win over the saved method.
  return { payment_method_id: saved.payment_method_id, payment_card: saved.payment_card, ...payment };
}

/**
 * `prefix` can be a single number, a range such as '51-55' or a list such as '34,37'; it is passed
 * on as one string.
 */
const acceptedCard = (card_type: string, prefix: string, length: string, security_code_length: number) => ({
  card_type,
  name: card_type,
  checksum_verification_enabled: true,
  number_prefixes: [prefix],
  number_lengths: [length],
  security_code_length,
});

export const paymentMethods = [
  {
    id: 'CREDIT_CARD',
    name: 'Credit Card',
    cards: [
      acceptedCard('Visa', '4', '16', 3),
      acceptedCard('Master Card', '51-55', '16', 3),
      acceptedCard('Amex', '34,37', '15', 4),
    ],
  },
  { id: 'PayPal', name: 'PayPal' },
  { id: 'AFTERPAY_PBI', name: 'Afterpay' },
];

/**
 * Gives a new list and leaves the old one as it was. The id is set last, so `changes` can't
 * replace it.
 */
export function changePayment(payments: readonly Payment[], id: string, changes: Partial<Payment>) {
  const old = existing(payments, (one) => one.payment_instrument_id === id, 'PaymentInstrument');
  return payments.map((one) => (one === old ? { ...old, ...changes, payment_instrument_id: id } : one));
}
