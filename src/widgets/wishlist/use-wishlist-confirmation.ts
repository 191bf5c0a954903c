import { useModals } from '@framework/app-shell/modals';
import { useNavigator } from '@framework/app-shell/router';
import { wishlistPaths } from '@src/common/paths';
import { noop } from '@src/common/views';
import { WishlistConfirmation } from './WishlistConfirmation';

/**
 * Gives the function that says that a product is on the wishlist now, or no longer, and leads there if the shopper wants
 * to see it.
 */
export function useWishlistConfirmation() {
  const { showModal } = useModals();
  const navigator = useNavigator();
  return async (isInWishlist = true): Promise<void> => {
    const wantsToSee = await showModal(WishlistConfirmation, { isInWishlist }).catch(noop);
    if (wantsToSee) await navigator.pushTo(`/${wishlistPaths.root}`, 'Wishlist');
  };
}
