/*
 * Lists, adds and removes the payments saved in a customer's account. The handlers share the
 * account's `payments`, which is also where `readPayment` looks up a saved id.
 */
import { Hono } from 'hono';
import type { SavedPayment } from '../../buying/account.ts';
import { type EnteredCard, maskCard } from '../../buying/card.ts';
import { newId } from '../../buying/ids.ts';
import { existing } from '../../buying/refusal.ts';
import { answer, answerList, bodyOf, refusal } from './answers.ts';
import { ownAccount } from './customers.ts';
import type { ShopEnv } from './tokens.ts';

interface PaymentBody {
  payment_method_id: string;
  payment_card: EnteredCard;
}

export const savedPaymentsApi = new Hono<ShopEnv>()
  .basePath('/customers/:customer/payment_instruments')
  .get('/', (c) => {
    const method = c.req.query('payment_method_id');
    const { payments } = ownAccount(c);
    return answerList(c, method ? payments.filter((one) => one.payment_method_id === method) : payments);
  })
  .post('/', async (c) => {
    const { payment_method_id = 'CREDIT_CARD', payment_card } = await bodyOf<PaymentBody>(c);
    // A card number is needed whatever `payment_method_id` says, and it is checked before anything
    // is stored.
    if (!payment_card?.number) throw refusal(400, 'InvalidPaymentCardException', 'The card has no number.');
    const now = new Date().toISOString();
    // One object is both stored and answered, and it holds what `maskCard` returns instead of the
    // card as entered.
    const payment = {
      payment_instrument_id: newId(),
      payment_method_id,
      payment_card: maskCard(payment_card),
      creation_date: now,
      last_modified: now,
    };
    ownAccount(c).payments.push(payment);
    return answer(c, payment);
  })
  .delete('/:payment', (c) => {
    const account = ownAccount(c);
    const isWanted = (one: SavedPayment) => one.payment_instrument_id === c.req.param('payment');
    // `filter` alone would pass over an unknown id without a word, so the payment is looked up
    // first.
    const payment = existing(account.payments, isWanted, 'CustomerPaymentInstrument');
    account.payments = account.payments.filter((one) => one !== payment);
    return c.body(null, 204);
  });
