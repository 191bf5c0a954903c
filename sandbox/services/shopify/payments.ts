/*
 * Takes cards into keeping and turns a checkout into an order by paying for it. A card is
 * exchanged for an id first, and the payment then names that id; a wallet pays without one. Paying
 * checks the checkout, card, shipping and amount, then places the order and remembers the payment.
 * Later questions about the payment count down until it is told as successful.
 */
import { type EnteredCard, maskCard } from '../../buying/card.ts';
import { newId } from '../../buying/ids.ts';
import { sites } from '../../shop/sites.ts';
import { type AddressInput, addressDocument, readAddress } from './addresses.ts';
import { sumsOf } from './basket-documents.ts';
import { checkoutDocument, openCheckout } from './checkouts.ts';
import { amountOf, type Context, moneyOf, nodeOf, site } from './documents.ts';
import { memory, type Payment } from './memory.ts';
import { placeOrder } from './orders.ts';
import { payloadOf, UserError } from './refusals.ts';

interface VaultRequest {
  credit_card?: {
    number?: string;
    first_name?: string;
    last_name?: string;
    month?: number | string;
    year?: number | string;
  };
}

/** Keeps a card, of which the shop learns only the id. */
export function keepCard({ credit_card: card = {} }: VaultRequest): { id?: string } {
  // Without a number nothing is kept, and the answer has no id.
  if (!card.number) return {};
  // The type depends on the first digit alone: 4 means visa, and anything else counts as master.
  // Month and year may come as text and are turned into numbers.
  const entered: EnteredCard = {
    card_type: card.number.startsWith('4') ? 'visa' : 'master',
    holder: `${card.first_name} ${card.last_name}`,
    number: card.number,
    expiration_month: Number(card.month),
    expiration_year: Number(card.year),
  };
  const id = newId();
  memory.cards.set(id, maskCard(entered));
  return { id };
}

/**
 * A payment without a kept card, such as one from a wallet, is described with stand-by card
 * details.
 */
export function paymentDocument(payment: Payment) {
  const { id, checkout, cents, billingAddress, card, isTest } = payment;
  const [firstName, lastName] = card?.holder.split(' ') ?? ['Ada', 'Marlow'];
  return {
    ...nodeOf('Payment', id),
    amount: amountOf(cents),
    amountV2: moneyOf(cents),
    billingAddress: billingAddress && addressDocument(billingAddress),
    checkout: checkoutDocument(checkout),
    creditCard: {
      brand: card?.card_type ?? 'visa',
      expiryMonth: card?.expiration_month ?? 12,
      expiryYear: card?.expiration_year ?? new Date().getFullYear() + 1,
      firstDigits: null,
      firstName,
      lastName,
      lastDigits: card?.number_last_digits ?? '4242',
      maskedNumber: card?.masked_number,
    },
    idempotencyKey: payment.idempotencyKey,
    ready: true,
    test: isTest,
    // Each time this is asked for, the count goes down. A wallet starts at 2 and hears PENDING
    // twice, then SUCCESS; a card starts at 0 and hears SUCCESS at once. Below zero it stays
    // SUCCESS.
    transaction: () => {
      const status = payment.pending > 0 ? 'PENDING' : 'SUCCESS';
      payment.pending -= 1;
      const amount = { amount: amountOf(cents), amountV2: moneyOf(cents) };
      return { ...amount, kind: 'SALE', status, statusV2: status, test: isTest };
    },
  };
}

/**
 * The amount comes in one of two shapes, as decimal text; paymentAmount wins if both are sent.
 */
interface PaymentInput {
  paymentAmount?: { amount: string };
  amount?: string;
  billingAddress: AddressInput;
  idempotencyKey: string;
  test?: boolean;
  vaultId?: string;
}

/** Payments of a wallet are looked into for a while. */
const WALLET_PENDING = 2;

const complete =
  (pending: number) =>
  ({ checkoutId, payment: input }: { checkoutId: string; payment: PaymentInput }) =>
    payloadOf(() => {
      const checkout = openCheckout(checkoutId);
      const card = input.vaultId ? memory.cards.get(input.vaultId) : undefined;
      // An id that leads to no card is refused, rather than treated like a payment without a card.
      if (input.vaultId && !card)
        throw new UserError('INVALID', 'Card was not found', ['payment', 'vaultId']);
      const [shipment] = checkout.basket.shipments;
      if (!shipment?.address || !shipment.methodId) {
        throw new UserError('BLANK', "Shipping can't be blank", ['shippingLine']);
      }
      const { order: cents } = sumsOf(checkout.basket);
      // Rounding is needed because 19.99 * 100 gives slightly less than 1999 in floating point. A
      // missing amount becomes NaN, which equals nothing, and so is refused too.
      if (Math.round(Number(input.paymentAmount?.amount ?? input.amount) * 100) !== cents) {
        throw new UserError('TOTAL_PRICE_MISMATCH', 'The price has changed', ['payment', 'paymentAmount']);
      }
      // Comes after the checks above, so a wrong amount or missing shipping places no order. From
      // here on the checkout is closed to changes.
      checkout.order = placeOrder(checkout.basket);
      const payment: Payment = {
        id: newId(),
        checkout,
        cents,
        card,
        billingAddress: readAddress(input.billingAddress),
        idempotencyKey: input.idempotencyKey,
        isTest: input.test ?? false,
        pending,
      };
      // The stored object is the one described below, so questions within this answer already
      // count towards the pending ones.
      memory.payments.set(payment.id, payment);
      return { checkout: checkoutDocument(checkout), payment: paymentDocument(payment) };
    });

const { currency, country } = sites[site];

/**
 * Both ways to pay share the same steps and differ only in how long the payment is pending.
 */
export const paymentFields = {
  checkoutCompleteWithCreditCardV2: complete(0),
  checkoutCompleteWithTokenizedPayment: complete(WALLET_PENDING),
  shop: {
    paymentSettings: {
      acceptedCardBrands: ['VISA', 'MASTERCARD', 'AMERICAN_EXPRESS'],
      cardVaultUrl: (_: unknown, { origin }: Context) => `${origin}/shopify/card-vault`,
      countryCode: country,
      currencyCode: currency,
      enabledPresentmentCurrencies: [currency],
      shopifyPaymentsAccountId: null,
      supportedDigitalWallets: ['APPLE_PAY', 'GOOGLE_PAY'],
    },
  },
};
