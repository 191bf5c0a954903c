import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';

/** The page of the storefront that shows a shopper's wishlist to others. */
export const makeWishlistShareUrl = (wishlistId: string): string =>
  `${env.app.solvaneUrls.wishlistShareLink[getCurrentRegion()]}?id=${wishlistId}`;
