import { screenLabels } from '@src/analytics/screen-labels';
import { WishlistScreen } from '@src/screens/wishlist/WishlistScreen';
import { PortalFrame } from './PortalFrame';

export function Wishlist() {
  return (
    <PortalFrame screenName={screenLabels.wishlist}>
      <WishlistScreen />
    </PortalFrame>
  );
}
