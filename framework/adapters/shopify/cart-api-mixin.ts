import { type Constructor, type CustomerInfoRequest, type NoCart, runMiddleware } from '@framework/commerce';
import type { CommerceCart } from '@framework/commerce/records';
import { assertSuccess } from './assert-success';
import type { Base } from './base';
import * as normalizers from './normalizers';
import { refusals } from './refusals';
import { cartFlagsOf } from './scopes';
import { ShopifyAPIError } from './shopify-api-error';
import type { CartApiObjectFragment, CartErrorCode, CartLineInput } from './storefront/generated/types';

const UNSUPPORTED = 'Unsupported. Only WebView checkout is supported.';

type Payload = {
  cart: CartApiObjectFragment | null;
  userErrors: Array<{ code: CartErrorCode | null }>;
} | null;

/** What the shop answers to a change: one payload, under the name of the change. */
type Answer = Readonly<Record<string, Payload>>;

/** Which cart to change, and what to tell of it. */
type Cart = { cartId: string } & ReturnType<typeof cartFlagsOf>;

const refuse = () => Promise.reject(new Error(UNSUPPORTED));
const refuseInWords = () => Promise.reject(UNSUPPORTED);

/** The bag as a cart of the shop, which is paid on a page of the shop. Stands over any class of this adapter. */
export const CartApiMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    async addToCart(merchandiseId: string, quantity = 1): Promise<CommerceCart> {
      const lines = [{ merchandiseId, quantity }];
      const id = await this.getCartId(false);
      const cart = await (id ? this.addToExistingCart(id, lines) : this.addToNewCart(lines));
      return runMiddleware(cart, normalizers.cartApi(cart), this.middleware.addToCart);
    }

    async fetchCart(): Promise<CommerceCart | NoCart> {
      const cart = await this.readCart();
      if (!cart) return { items: [] };
      return runMiddleware(cart, normalizers.cartApi(cart), this.middleware.fetchCart);
    }

    destroyCart(): Promise<void> {
      return this.setCartId();
    }

    removeCartItem(lineId: string): Promise<CommerceCart> {
      return this.changeCart('removeCartItem', (cart) =>
        this.sdk.cartApiLinesRemove({ ...cart, ids: [lineId] }),
      );
    }

    updateCartItemQty(id: string, quantity: number): Promise<CommerceCart> {
      return this.changeCart('updateCartItemQty', (cart) =>
        this.sdk.cartApiLinesUpdate({ ...cart, lines: [{ id, quantity }] }),
      );
    }

    applyPromo(code: string): Promise<CommerceCart> {
      return this.changeCodes('applyPromo', (codes) => [...codes, code]);
    }

    removePromo(code: string): Promise<CommerceCart> {
      return this.changeCodes('removePromo', (codes) => codes.filter((one) => one !== code));
    }

    setCustomerInfo({ cartId, email }: CustomerInfoRequest): Promise<CommerceCart> {
      const send = (cart: Cart) => this.sdk.cartApiBuyerIdentityUpdate({ ...cart, buyerIdentity: { email } });
      return this.changeCart('setCustomerInfo', send, cartId);
    }

    addPayment() {
      return refuse();
    }

    fetchPaymentMethods() {
      return refuse();
    }

    fetchShippingMethods() {
      return refuse();
    }

    setBillingAddress() {
      return refuse();
    }

    setShipmentAddress() {
      return refuse();
    }

    setShipmentMethod() {
      return refuse();
    }

    submitOrder() {
      return refuse();
    }

    updatePayment() {
      return refuse();
    }

    updateGiftOptions() {
      return refuseInWords();
    }

    updateOrder() {
      return refuseInWords();
    }

    updateOrderPayment() {
      return refuseInWords();
    }

    private get cartFlags() {
      return cartFlagsOf(this.extraAccessScopes);
    }

    protected async addToExistingCart(cartId: string, lines: CartLineInput[]) {
      await this.giveCartIfPending(cartId);
      const answer = await this.sdk.cartApiLinesAdd({ cartId, lines, ...this.cartFlags });
      try {
        return await this.assertSuccessfulCartResponse(refusals.addToCart, answer.cartLinesAdd);
      } catch (refusal) {
        if (await this.getCartId(false)) throw refusal;
        return this.addToNewCart(lines);
      }
    }

    protected async addToNewCart(lines: CartLineInput[]) {
      const create = (customerAccessToken?: string) =>
        this.sdk.cartApiObjectCreate({
          input: { lines, buyerIdentity: { customerAccessToken } },
          ...this.cartFlags,
        });
      const token = await this.getCustomerToken();
      let { cartCreate } = await create(token);
      // The shop makes no cart for somebody whom it doesn't know any longer.
      if (token && !cartCreate?.cart && (await this.hasEnded(token))) ({ cartCreate } = await create());
      const cart = await this.assertSuccessfulCartResponse(refusals.addToCart, cartCreate);
      await this.setCartId(cart.id);
      return cart;
    }

    /** Gives the cart after a change, and forgets one that the shop no longer has. */
    protected async assertSuccessfulCartResponse(message: string, payload?: Payload) {
      // The same code stands for all that is wrong with a change, such as a size that is sold out.
      const mayBeGone = payload?.userErrors.some(({ code }) => code === 'INVALID');
      if (mayBeGone && !(await this.readCart())) await this.setCartId();
      return assertSuccess(payload, { root: 'cart', errors: 'userErrors', message });
    }

    protected async getCurrentDiscountCodes(id: string): Promise<string[]> {
      const { cart } = await this.sdk.getCartApiDiscountCodes({ id });
      return cart?.discountCodes.map(({ code }) => code) ?? [];
    }

    private async readCart(): Promise<CartApiObjectFragment | null> {
      const id = await this.getCartId(false);
      return id ? (await this.sdk.cartApiObjectById({ id, ...this.cartFlags })).cart : null;
    }

    /** Changes the cart that is asked for, else the shopper's. Whoever has none can't change it. */
    private async changeCart(
      name: keyof typeof refusals,
      send: (cart: Cart) => Promise<Answer>,
      id?: string,
    ): Promise<CommerceCart> {
      const cartId = id ?? (await this.getCartId(false));
      if (!cartId) throw new ShopifyAPIError(refusals[name]);
      await this.giveCartIfPending(cartId);
      const [payload] = Object.values(await send({ cartId, ...this.cartFlags }));
      const cart = await this.assertSuccessfulCartResponse(refusals[name], payload);
      // A hook for codes also sees what the shop says of them.
      const raw = name === 'applyPromo' || name === 'removePromo' ? payload : cart;
      return runMiddleware(raw, normalizers.cartApi(cart), this.middleware[name]);
    }

    /** The shop takes all codes of a cart at once. */
    private changeCodes(
      name: 'applyPromo' | 'removePromo',
      change: (codes: string[]) => string[],
    ): Promise<CommerceCart> {
      return this.changeCart(name, async (cart) => {
        const discountCodes = change(await this.getCurrentDiscountCodes(cart.cartId));
        return this.sdk.cartApiDiscountCodesUpdate({ ...cart, discountCodes });
      });
    }
  };
