import { useSignedIn } from '@src/store/account/use-signed-in';
import { ScreenAwaited } from '@src/widgets/frame/ScreenAwaited';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { ConnectedWishlist } from './ConnectedWishlist';
import { WishlistHeader } from './WishlistHeader';
import { WishlistNotSignInComponent } from './WishlistNotSignInComponent';

/** The first screen of the Wishlist tab: a customer's list, or for a guest the way to have one. */
export function WishlistScreen() {
  const { isSignedIn, hasFailed, retry } = useSignedIn();
  const drawContent = () => {
    if (isSignedIn) return <ConnectedWishlist />;
    if (isSignedIn === false) return <WishlistNotSignInComponent />;
    return hasFailed ? <ScreenFailure retry={retry} /> : <ScreenAwaited />;
  };
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<WishlistHeader />}>
      {drawContent()}
    </ScreenWrapper>
  );
}
