/*
 * Adapts a shop to the operations that the cart domain calls. Each of them goes through `read`,
 * which waits for its turn and fills in what a missing bag lacks.
 */
import type { CommerceDataSource, NoCart } from '@framework/commerce';
import { bagTurnsOf } from '@framework/commerce/bag-turns';
import type { CommerceCart } from '@framework/commerce/records';
import { demand } from '@framework/domains/machinery/demand';
import type { CartSource } from './records';

/** The bag of a shop. */
export function createCartSource(shop: CommerceDataSource, checkoutUrl?: string): CartSource {
  // Taken by shop, not made anew, so that others asking for the turns of this shop can share them.
  const turns = bagTurnsOf(shop);
  const read = (ask: () => Promise<CommerceCart | NoCart | undefined>): Promise<CommerceCart> =>
    turns.run(async () => ({
      // Where there is no bag yet, screens show an empty one.
      id: '',
      webviewCheckoutUrl: checkoutUrl,
      ...(await demand(ask())),
    }));
  /** Screens may name a line by its product. */
  async function lineIdOf(id: string): Promise<string> {
    // Runs inside the turn of the change it serves, so it asks the shop directly: going through
    // `read` would wait for a turn within a turn.
    const { items } = await demand(shop.fetchCart({ noNewRequest: true }));
    // The first line of that product counts. Without a match the ID is taken for a line's own.
    return items.find(({ productId }) => productId === id)?.itemId ?? id;
  }
  const remove = (id: string) => read(async () => shop.removeCartItem(await lineIdOf(id)));
  return {
    fetchCart: () => read(() => shop.fetchCart()),
    addCartItem: ({ variantId, productId }) =>
      read(() => shop.addToCart(variantId || productId || '', 1, productId ? { id: productId } : undefined)),
    // Zero and less remove the line: `{ id: 'TK201_BLK_S', quantity: 0 }` ends in
    // `remove('TK201_BLK_S')`.
    updateCartItem: ({ id, quantity }) =>
      quantity > 0 ? read(async () => shop.updateCartItemQty(await lineIdOf(id), quantity)) : remove(id),
    removeCartItem: ({ id }) => remove(id),
  };
}
