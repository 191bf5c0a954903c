import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { WishlistScreen } from '@src/screens/wishlist/WishlistScreen';

const screenName = screenLabels.wishlist;

export function Wishlist() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <WishlistScreen />
    </TouchBoundary>
  );
}
