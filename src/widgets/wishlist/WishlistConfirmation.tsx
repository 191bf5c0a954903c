import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { useEffect } from 'react';
import { MiniWishListModal } from './MiniWishListModal';

const DURATION_MS = 2000;

/** Says that a product is on the wishlist now. It resolves when the shopper wants to see the list, and else goes. */
export const WishlistConfirmation = makeSheet<object, true>(({ resolve, reject }) => {
  useEffect(() => {
    const timer = setTimeout(reject, DURATION_MS);
    return () => clearTimeout(timer);
  }, [reject]);
  return (
    <MiniWishListModal
      visible
      isInWishlist
      handleViewWishListPress={() => resolve(true)}
      handleCloseModal={reject}
    />
  );
});
