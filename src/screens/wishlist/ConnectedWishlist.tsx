import { cartSelectors } from '@src/store/cart/selectors';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { useShownWishlist } from '@src/widgets/wishlist/use-shown-wishlist';
import { useSelector } from 'react-redux';
import { Wishlist } from './Wishlist';

/** The customer's wishlist, in whatever state it is. */
export function ConnectedWishlist() {
  const { rows, isLoading, isAwaited, hasFailed, retry } = useShownWishlist();
  // What moves into the bag comes there first.
  const isBagLoading = useSelector(cartSelectors.isLoading);

  if (hasFailed) return <ScreenFailure retry={retry} />;
  if (isAwaited) return <SuspenseView loading />;
  return (
    <SuspenseView loading={isLoading || isBagLoading}>
      <Wishlist rows={rows} />
    </SuspenseView>
  );
}
