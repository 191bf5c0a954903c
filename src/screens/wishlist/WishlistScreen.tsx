import { useSignedIn } from '@src/store/account/use-signed-in';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { ScreenWrapper } from '@src/widgets/frame/ScreenWrapper';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { ConnectedWishlist } from './ConnectedWishlist';
import { WishlistHeader } from './WishlistHeader';
import { WishlistNotSignInComponent } from './WishlistNotSignInComponent';

/** The first screen of the Wishlist tab: a customer's list, or for a guest the way to have one. */
export function WishlistScreen() {
  const { isSignedIn, hasFailed, retry } = useSignedIn();
  const drawContent = () => {
    if (isSignedIn) return <ConnectedWishlist />;
    if (isSignedIn === false) return <WishlistNotSignInComponent />;
    return hasFailed ? <ScreenFailure retry={retry} /> : <SuspenseView loading />;
  };
  return (
    <ScreenWrapper needInSafeArea fixedComponentTop={<WishlistHeader />}>
      {drawContent()}
    </ScreenWrapper>
  );
}
