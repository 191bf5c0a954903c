import { useActivatedRoute } from '@framework/app-shell/router';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { lookAtWishlist, readWishlistAgain } from '@src/store/wishlist/thunks';
import { useArrivalEffect } from '@src/widgets/frame/screen-effects';
import { useSelector } from 'react-redux';
import { useKnownWishlist } from './use-known-wishlist';

/** A customer's wishlist for what shows it. It may have changed elsewhere whenever the shopper comes to the screen. */
export function useShownWishlist({ isWanted = true } = {}) {
  const { dispatch } = useAppStore();
  const { value, loading, error } = useSelector(wishlistSelectors.data);
  const rows = useSelector(wishlistSelectors.rows);
  // A new wish is on the list before its product is. Some products the shop no longer has.
  const mayLackRows = rows.length === 0 && value?.items.length !== 0;
  const hasFailed = mayLackRows && !loading && error !== undefined;
  const retry = () => readWishlistAgain(dispatch);
  useKnownWishlist({ isWanted });
  useArrivalEffect(() => {
    if (!isWanted) return;
    if (hasFailed) void retry();
    else if (value) void lookAtWishlist(dispatch, value.id);
  }, [useActivatedRoute().id]);
  return {
    rows,
    isLoading: loading,
    /** Nothing can be said of the list yet. */
    isAwaited: mayLackRows && !hasFailed && (loading || !value),
    hasFailed,
    retry,
  };
}
