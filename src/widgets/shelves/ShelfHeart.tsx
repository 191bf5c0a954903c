import type { CommerceProduct } from '@framework/commerce/records';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { WishlistIcon } from '@src/widgets/products/WishlistIcon';
import { useState } from 'react';

/** How the screen around a shelf changes the wishlist. */
export interface WishlistActions {
  moveToWishlist?: (product: CommerceProduct) => unknown;
  removeWishlistFromPDP?: (product: CommerceProduct) => unknown;
}

interface ShelfHeartProps extends WishlistActions {
  product: CommerceProduct;
}

/** The heart of a card. It changes at once, and back when nothing has come of the press. */
export function ShelfHeart({ product, moveToWishlist, removeWishlistFromPDP }: ShelfHeartProps) {
  const [wanted, setWanted] = useState<boolean>();
  const press = useOneAtATime(async (pressed: CommerceProduct, isInWishlist: boolean) => {
    setWanted(!isInWishlist);
    try {
      await (isInWishlist ? removeWishlistFromPDP : moveToWishlist)?.(pressed);
    } finally {
      setWanted(undefined);
    }
  });
  return <WishlistIcon product={product} onWishlistPress={press} willBeInWishlist={wanted} />;
}
