import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { readWishlistAgain } from '@src/store/wishlist/thunks';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';

/**
 * Whether products of the list are still on their way: a new wish is there before its product is. When the reading that
 * should bring it has failed, the list is read once more. Some products the shop no longer has.
 */
export function useMissingProducts(): boolean {
  const { dispatch } = useAppStore();
  const isLoading = useSelector(wishlistSelectors.loading);
  const isMissing = useSelector(wishlistSelectors.items).some(({ product }) => !product);
  const [isTried, setTried] = useState(false);
  useEffect(() => {
    if (!isMissing) setTried(false);
    else if (!isLoading && !isTried) {
      setTried(true);
      void readWishlistAgain(dispatch);
    }
  }, [dispatch, isMissing, isLoading, isTried]);
  return isMissing && (isLoading || !isTried);
}
