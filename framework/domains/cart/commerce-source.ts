import type { CommerceDataSource } from '@framework/commerce';
import { demand } from '@framework/domains/machinery/demand';
import type { CartSource } from './records';

/** The bag of a shop. */
export function createCartSource(shop: CommerceDataSource): CartSource {
  /** Screens may name a line by its product. */
  async function lineIdOf(id: string): Promise<string> {
    const { items } = await demand(shop.fetchCart({ noNewRequest: true }));
    return items.find(({ productId }) => productId === id)?.itemId ?? id;
  }
  const remove = async (id: string) => demand(shop.removeCartItem(await lineIdOf(id)));
  return {
    // Where there is no bag yet, screens show an empty one.
    fetchCart: async () => ({ id: '', ...(await demand(shop.fetchCart())) }),
    addCartItem: ({ variantId, productId }) => demand(shop.addToCart(variantId || productId || '', 1)),
    updateCartItem: async ({ id, quantity }) =>
      quantity > 0 ? demand(shop.updateCartItemQty(await lineIdOf(id), quantity)) : remove(id),
    removeCartItem: ({ id }) => remove(id),
  };
}
