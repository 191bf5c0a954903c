import type { CommerceProduct } from '@framework/commerce/records';
import { useOneAtATime } from '@src/widgets/buttons/use-one-at-a-time';
import { WishlistIcon } from '@src/widgets/products/WishlistIcon';

/** How the screen around a shelf changes the wishlist. */
export interface WishlistActions {
  moveToWishlist?: (product: CommerceProduct) => unknown;
  removeWishlistFromPDP?: (product: CommerceProduct) => unknown;
}

interface ShelfHeartProps extends WishlistActions {
  product: CommerceProduct;
}

/** The heart of a card. It follows the wishlist, so it never shows what hasn't happened. */
export function ShelfHeart({ product, moveToWishlist, removeWishlistFromPDP }: ShelfHeartProps) {
  const press = useOneAtATime(async (pressed: CommerceProduct, isInWishlist: boolean) =>
    isInWishlist ? removeWishlistFromPDP?.(pressed) : moveToWishlist?.(pressed),
  );
  return <WishlistIcon product={product} onWishlistPress={press} />;
}
