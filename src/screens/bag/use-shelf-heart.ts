import type { CommerceProduct } from '@framework/commerce/records';
import { MINI_CART_SHOW_DURATION } from '@src/common/constants';
import { whileBusy } from '@src/widgets/sheets/while-busy';
import { useSignInGate } from '@src/widgets/sign-in/use-sign-in-gate';
import { useWishlistChanges } from '@src/widgets/wishlist/use-wishlist-changes';
import { useWishlistConfirmation } from '@src/widgets/wishlist/use-wishlist-confirmation';

/** Gives the press handlers of the hearts below the bag. They ask for no size: the shopper is about to buy something else. */
export function useShelfHeart() {
  const signInGate = useSignInGate({ joinDelay: 800, waitForJoin: true });
  const { find, add, remove } = useWishlistChanges();
  const confirm = useWishlistConfirmation();
  return {
    moveToWishlist: async ({ id }: CommerceProduct) => {
      // Without a customer there is no list.
      if (await signInGate()) await whileBusy(add(id));
    },
    removeWishlistFromPDP: async ({ id }: CommerceProduct) => {
      if (await whileBusy(remove(find(id)?.id))) void confirm(false, MINI_CART_SHOW_DURATION);
    },
  };
}
