import { cartSelectors } from '@src/store/cart/selectors';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { fetchWishlistData } from '@src/store/wishlist/thunks';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { useSelector } from 'react-redux';
import { useMissingProducts } from './use-missing-products';
import { Wishlist } from './Wishlist';

/** The customer's wishlist, in whatever state it is. */
export function ConnectedWishlist() {
  const { dispatch } = useAppStore();
  const { value, loading, error } = useSelector(wishlistSelectors.data);
  const rows = useSelector(wishlistSelectors.rows);
  // What moves into the bag comes there first.
  const isBagLoading = useSelector(cartSelectors.isLoading);
  const areProductsMissing = useMissingProducts();
  useKnownWishlist();

  if (!value) {
    const hasFailed = error !== undefined && !loading;
    return hasFailed ? <ScreenFailure retry={() => fetchWishlistData(dispatch)} /> : <SuspenseView loading />;
  }
  // Without any row, the list would say that it is empty.
  if (rows.length === 0 && areProductsMissing) return <SuspenseView loading />;
  return (
    <SuspenseView loading={loading || isBagLoading}>
      <Wishlist rows={rows} />
    </SuspenseView>
  );
}
