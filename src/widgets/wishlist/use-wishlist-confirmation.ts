import { useModals } from '@framework/app-shell/modals';
import { wishlistPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { useOpen } from '@src/widgets/frame/use-open';
import { WishlistConfirmation } from './WishlistConfirmation';

/**
 * Gives the function that says that a product is on the wishlist now, or no longer, and leads there if the shopper wants
 * to see it.
 */
export function useWishlistConfirmation() {
  const { showModal } = useModals();
  const open = useOpen();
  return async (isInWishlist = true, duration = 2000): Promise<void> => {
    const wantsToSee = await showModal(WishlistConfirmation, { isInWishlist, duration }).catch(noop);
    if (wantsToSee) await open(wishlistPaths.root);
  };
}
