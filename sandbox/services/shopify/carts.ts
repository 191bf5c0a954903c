/*
 * Keeps carts in memory and answers the queries and mutations on them. A mutation looks up its
 * cart, derives a changed one from it and hands that to `save`, which adds earned gifts, stores
 * the cart and builds the reply. Steps that refuse throw a UserError inside `payloadOf`, before
 * `save` is reached.
 */
import { addItem, changeItem, newBasket, withEarnedGifts } from '../../buying/basket.ts';
import type { Basket } from '../../buying/basket-records.ts';
import { newId } from '../../buying/ids.ts';
import { couponPromotions } from '../../buying/promotion-rules.ts';
import { sites } from '../../shop/sites.ts';
import { sumsOf } from './basket-documents.ts';
import { findVariant } from './catalogue.ts';
import { customerDocument } from './customers.ts';
import { type Context, listOf, moneyOf, nodeOf, readId, site } from './documents.ts';
import { type Cart, memory } from './memory.ts';
import { payloadOf, UserError } from './refusals.ts';

function cartDocument({ id, basket, createdAt, codes }: Cart) {
  const { lines, payable, merchandise } = sumsOf(basket);
  // A guest's cart has an empty customer id, which leads to no account unless one is kept under
  // that key.
  const account = memory.accounts.get(basket.customer.customer_id);
  return {
    ...nodeOf('Cart', id),
    attributes: [],
    buyerIdentity: {
      countryCode: sites[site].country,
      customer: account && customerDocument(account),
      email: basket.customer.email,
      phone: null,
    },
    // A function because the origin is known only from the context of the request.
    checkoutUrl: (_: unknown, { origin }: Context) => `${origin}/shopify/carts/${id}`,
    createdAt,
    discountCodes: codes.map((code) => ({
      code,
      applicable: basket.coupons.some((one) => one.code === code),
    })),
    estimatedCost: {
      subtotalAmount: moneyOf(merchandise),
      totalAmount: moneyOf(payable),
      totalDutyAmount: null,
      totalTaxAmount: null,
    },
    lines: listOf(
      lines.map((line) => ({
        ...nodeOf('CartLine', line.id),
        attributes: [],
        discountAllocations: line.adjustments.map(({ price }) => ({
          __typename: 'CartAutomaticDiscountAllocation',
          discountedAmount: moneyOf(-price),
        })),
        estimatedCost: { subtotalAmount: moneyOf(line.price), totalAmount: moneyOf(line.discounted) },
        merchandise: findVariant(line.productId),
        quantity: line.quantity,
      })),
    ),
    note: null,
    updatedAt: createdAt,
  };
}

/**
 * The least that `changing` needs to find the cart; each mutation adds its own fields to it.
 */
interface CartInput {
  cartId: string;
}

interface LineInput {
  merchandiseId: string;
  quantity?: number;
}

interface BuyerInput {
  email?: string;
  customerAccessToken?: string;
}

/**
 * Each line is added to the basket that the line before it left behind. The first unknown variant
 * ends the whole run, so that a request is not saved with half of its lines.
 */
function addLines(basket: Basket, lines: readonly LineInput[]): Basket {
  return lines.reduce((bag, { merchandiseId, quantity }, index) => {
    const { key } = readId(merchandiseId);
    if (findVariant(key)) return addItem(bag, { product_id: key, quantity });
    // The path points at the faulty entry: for the second line it is lines, 1, merchandiseId.
    const field = ['lines', String(index), 'merchandiseId'];
    throw new UserError('INVALID', `The merchandise with id ${merchandiseId} does not exist.`, field);
  }, basket);
}

function withBuyer(cart: Cart, { email, customerAccessToken }: BuyerInput): Cart {
  const { customer } = cart.basket;
  // Without a token the cart keeps its customer. A token that isn't known gives undefined, which
  // is refused below, while the empty id of a guest passes.
  const customer_id = customerAccessToken ? memory.customers.get(customerAccessToken) : customer.customer_id;
  if (customer_id === undefined) {
    throw new UserError('INVALID', 'Customer is invalid', ['buyerIdentity', 'customerAccessToken']);
  }
  // An absent or empty email leaves the former one in place.
  return {
    ...cart,
    basket: { ...cart.basket, customer: { ...customer, customer_id, ...(email && { email }) } },
  };
}

/** Codes that aren't any stay on the cart too, and take nothing off. */
const withCodes = (cart: Cart, codes: readonly string[]): Cart => ({
  ...cart,
  codes,
  basket: {
    ...cart.basket,
    coupons: codes.filter((code) => code in couponPromotions).map((code) => ({ id: code, code })),
  },
});

/**
 * The reply is made from the stored cart, gifts included, so that the client sees what its next
 * request will work on.
 */
function save(cart: Cart) {
  const saved = { ...cart, basket: withEarnedGifts(cart.basket) };
  memory.carts.set(saved.id, saved);
  return { cart: cartDocument(saved) };
}

/**
 * Wraps a change to a cart as a mutation, so that a change needs to deal neither with missing
 * carts nor with storing. The input type is inferred from the change.
 */
const changing =
  <Input extends CartInput>(change: (cart: Cart, input: Input) => Cart) =>
  (input: Input) =>
    payloadOf(() => {
      const cart = memory.carts.get(readId(input.cartId).key);
      if (!cart) throw new UserError('INVALID', 'The specified cart does not exist.', ['cartId']);
      return save(change(cart, input));
    });

/**
 * Removal also comes through here, with a quantity of 0.
 */
const changeLine = (cart: Cart, id: string, quantity: number): Cart => ({
  ...cart,
  basket: changeItem(cart.basket, readId(id).key, { quantity }),
});

/**
 * Mutations on several lines fold over the cart and save once at the end, so gifts are worked out
 * for the final state and not between the lines.
 */
export const cartFields = {
  cart: ({ id }: { id: string }) => {
    const cart = memory.carts.get(readId(id).key);
    return cart ? cartDocument(cart) : null;
  },
  cartCreate: ({ input }: { input: { lines?: LineInput[]; buyerIdentity?: BuyerInput } }) =>
    payloadOf(() => {
      // Starts as a guest's basket; `withBuyer` puts in the customer afterwards if the input has a
      // valid token.
      const basket = addLines(newBasket(site, { customer_id: '' }), input.lines ?? []);
      const cart = { id: newId(), basket, createdAt: new Date().toISOString(), codes: [] };
      return save(withBuyer(cart, input.buyerIdentity ?? {}));
    }),
  cartLinesAdd: changing((cart, { lines }: CartInput & { lines: LineInput[] }) => ({
    ...cart,
    basket: addLines(cart.basket, lines),
  })),
  cartLinesUpdate: changing(
    (cart, { lines }: CartInput & { lines: Array<{ id: string; quantity: number }> }) =>
      lines.reduce((changed, { id, quantity }) => changeLine(changed, id, quantity), cart),
  ),
  cartLinesRemove: changing((cart, { lineIds }: CartInput & { lineIds: string[] }) =>
    lineIds.reduce((changed, id) => changeLine(changed, id, 0), cart),
  ),
  cartDiscountCodesUpdate: changing((cart, { discountCodes }: CartInput & { discountCodes?: string[] }) =>
    withCodes(cart, discountCodes ?? []),
  ),
  cartBuyerIdentityUpdate: changing((cart, { buyerIdentity }: CartInput & { buyerIdentity: BuyerInput }) =>
    withBuyer(cart, buyerIdentity),
  ),
  cartAttributesUpdate: changing((cart) => cart),
  cartNoteUpdate: changing((cart) => cart),
};
