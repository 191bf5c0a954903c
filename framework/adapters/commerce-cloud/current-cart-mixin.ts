import { type Constructor, type FetchCartOptions, runMiddleware } from '@framework/commerce';
import type { CommerceCart, CommerceProduct } from '@framework/commerce/records';
import { chooseBasket } from './baskets';
import type { DemandwareBase } from './demandware-base';
import { isMissing } from './failures';
import { LineMemory } from './line-memory';
import type { BasketDocument } from './mapping/documents';
import { DemandwareNormalizer } from './normalizer';

/** In milliseconds. A bag that the shop has told within this time isn't asked for again. */
const JUST_NOW = 1000;

export const kErrorMessageNoData = 'cannot get cart data';

/** The bag as it was last seen, and the one way to change it. */
export const CurrentCartMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends base {
    private lastCart?: CommerceCart;
    private knownProducts: Promise<CommerceProduct[]> = Promise.resolve([]);
    protected readonly lines = new LineMemory();
    /** What had no answer when the shopper saw the bag last. */
    private seen = this.baskets.unanswered;

    fetchCart({ updatedCart, noNewRequest, noExtraData }: FetchCartOptions = {}): Promise<CommerceCart> {
      return this.takeTurn(async () => {
        if (updatedCart) return this.keepCart(updatedCart);
        if (noNewRequest) return this.currentCart();
        await this.finishCarryOver();
        const cart = await this.readCart(noExtraData);
        this.seen = this.baskets.unanswered;
        return cart;
      });
    }

    /**
     * Looks whether the bag has been changed elsewhere. What a shopper adds is judged by what was there before: if this
     * is done while they still choose, the bag needs no further answer when they add it.
     */
    lookAtCart(): Promise<void> {
      return this.takeTurn(async () => {
        // A checkout may be open. Its order would not empty the copy that comes with another session.
        if (await this.sessionManager.hasEnded()) return;
        const known = this.lastCart;
        const isReadNow = (await this.currentCart()) !== known;
        if (isReadNow || this.baskets.wasToldWithin(JUST_NOW)) return;
        if (await this.baskets.hasChanged()) await this.readCart();
      });
    }

    destroyCart(): Promise<void> {
      return this.takeTurn(async () => {
        const { id } = await this.currentCart();
        await this.baskets.remove(id).finally(() => this.forgetCart());
      });
    }

    /** The bag has gone, as with an order. */
    protected forgetCart(): void {
      this.lastCart = undefined;
    }

    /** Changes the bag as it is now. Delivers it with its products, unless told otherwise. */
    protected basketWrite(
      send: (cart: CommerceCart) => Promise<BasketDocument>,
      deliver = (basket: BasketDocument) =>
        this.publish(basket)
          .catch(() => this.publish(basket))
          .catch(() => this.publishPlain(basket)),
    ): Promise<CommerceCart> {
      // As it is at the press: who presses something while the bag is being read hasn't seen it yet.
      const { seen } = this;
      return this.takeTurn(async () => {
        this.baskets.forgetUnanswered(seen);
        const request = send(await this.currentCart()).catch(async (failure) => {
          if (!isMissing(failure)) throw failure;
          // The basket was probably ordered on the web: what was in it is not put back.
          return send(await this.readCart());
        });
        const basket = await request.finally(() => {
          this.lastCart = undefined;
        });
        // The change is made: for lack of its products it must not look as if it had failed.
        return deliver(basket);
      });
    }

    /** Asks for what a change brings while that is being sent. Nothing is lost without an answer: the bag asks again. */
    protected expectProducts(ids: readonly string[]): void {
      this.knownProducts = this.knownProducts.then(async (known) => {
        const expected = await this.findWithMasters(ids, known).catch(() => []);
        return [...known, ...expected];
      });
    }

    private takeTurn<Result>(task: () => Promise<Result>): Promise<Result> {
      return this.basketTurns.run(async () => {
        if (await this.bagChanges.haveHappenedElsewhere()) {
          this.lastCart = undefined;
          this.baskets.forgetUnanswered();
        }
        return task();
      });
    }

    // What follows runs within a turn. There, `fetchCart` would wait for its own end.

    private async currentCart(): Promise<CommerceCart> {
      const { token } = await this.sessionManager.get();
      const isOurs = this.lastCart?.customerInfo?.customerId === token.customer_id;
      if (this.lastCart && isOurs) return this.lastCart;
      await this.finishCarryOver();
      return this.readCart();
    }

    private async readCart(noExtraData = false): Promise<CommerceCart> {
      this.lastCart = undefined;
      // Meanwhile something may have sold out.
      const products = noExtraData ? undefined : this.readKnownProducts();
      const baskets = await this.baskets.list();
      const basket = chooseBasket(baskets) ?? (await this.baskets.create());
      for (const surplus of baskets) {
        // Nobody waits for it: what is left is deleted the next time.
        if (surplus !== basket) this.baskets.remove(surplus.basket_id).catch(() => {});
      }
      if (products) return this.publish(basket, products);
      return this.runCartHook(basket, DemandwareNormalizer.cart(basket, this.storeCurrencyCode));
    }

    /** Most of what is in a bag was there the last time: it is asked for together with the bag. */
    private async readKnownProducts(): Promise<CommerceProduct[]> {
      const known = await this.knownProducts;
      return this.fetchProducts(known.map(({ id }) => id)).catch(() => []);
    }

    private async publish(basket: BasketDocument, known = this.knownProducts): Promise<CommerceCart> {
      const cart = await this.mutateCartDataWithProductDetails(basket, await known);
      return this.keepCart(await this.runCartHook(basket, cart));
    }

    /** What the shop has just taken can be had, also while nobody can read more of it. */
    private async publishPlain(basket: BasketDocument): Promise<CommerceCart> {
      const cart = DemandwareNormalizer.cart(basket, this.storeCurrencyCode, await this.knownProducts);
      const items = cart?.items.map((line) => ({ available: true, ...line })) ?? [];
      return this.keepCart(await this.runCartHook(basket, cart && { ...cart, items }));
    }

    protected async runCartHook(basket: BasketDocument, cart?: CommerceCart): Promise<CommerceCart> {
      if (!cart?.id) throw new Error(kErrorMessageNoData);
      const result = await runMiddleware(basket, cart, this.middleware.fetchCart);
      this.lines.remember(result);
      return result;
    }

    protected keepCart(cart: CommerceCart): CommerceCart {
      this.lastCart = cart;
      this.knownProducts = Promise.resolve(cart.productDetails ?? []);
      return cart;
    }
  };
