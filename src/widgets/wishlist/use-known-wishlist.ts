import { isSignedIn } from '@src/store/account/is-signed-in';
import { isAccountKnown } from '@src/store/account/selectors';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { fetchWishlistData } from '@src/store/wishlist/thunks';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';

/** Fetches a customer's wishlist that the store doesn't know yet: without it, every heart on the screen is empty. */
export function useKnownWishlist({ isWanted = true } = {}): void {
  const { dispatch, getState } = useAppStore();
  const isKnown = useSelector(wishlistSelectors.wishlist) !== undefined;
  const isCustomerKnown = useSelector(isAccountKnown);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in is what brings another list
  useEffect(() => {
    if (isKnown || !isWanted) return;
    void isSignedIn(getState()).then((isCustomer) => isCustomer && fetchWishlistData(dispatch));
  }, [isKnown, isCustomerKnown]);
}
