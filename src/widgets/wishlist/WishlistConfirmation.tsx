import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { type ComponentProps, useEffect } from 'react';
import { MiniWishListModal } from './MiniWishListModal';

const DURATION_MS = 2000;

type WishlistChange = Pick<ComponentProps<typeof MiniWishListModal>, 'isInWishlist'>;

/** Confirms a change of the wishlist. It resolves when the shopper wants to see the list, and else goes. */
export const WishlistConfirmation = makeSheet<WishlistChange, true>(({ isInWishlist, resolve, reject }) => {
  useEffect(() => {
    const timer = setTimeout(reject, DURATION_MS);
    return () => clearTimeout(timer);
  }, [reject]);
  return (
    <MiniWishListModal
      visible
      isInWishlist={isInWishlist}
      handleViewWishListPress={() => resolve(true)}
      handleCloseModal={reject}
    />
  );
});
