import type { CommerceProduct } from '@framework/commerce/records';
import { addToCart } from '@src/store/cart/thunks';
import type { Dispatch } from '@src/store/requests/async-action';
import { showBagFailure } from '@src/widgets/bag/show-bag-failure';

/** Puts a piece into the bag, or tells the shopper that it isn't there. */
export async function buyOne(dispatch: Dispatch, product: CommerceProduct): Promise<void> {
  try {
    await addToCart(dispatch, product.variants?.[0]?.id || product.id, 1, product);
  } catch (error) {
    showBagFailure(error);
  }
}
