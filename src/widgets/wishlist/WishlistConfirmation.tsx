import { makeSheet } from '@src/widgets/sheets/make-sheet';
import { type ComponentProps, useEffect } from 'react';
import { MiniWishListModal } from './MiniWishListModal';

interface WishlistChange extends Pick<ComponentProps<typeof MiniWishListModal>, 'isInWishlist'> {
  /** How long it stays by itself, in milliseconds. */
  duration: number;
}

/** Confirms a change of the wishlist. It resolves when the shopper wants to see the list, and else goes. */
export const WishlistConfirmation = makeSheet<WishlistChange, true>(
  ({ isInWishlist, duration, resolve, reject }) => {
    useEffect(() => {
      const timer = setTimeout(reject, duration);
      return () => clearTimeout(timer);
    }, [reject, duration]);
    return (
      <MiniWishListModal
        visible
        isInWishlist={isInWishlist}
        handleViewWishListPress={() => resolve(true)}
        handleCloseModal={reject}
      />
    );
  },
);
