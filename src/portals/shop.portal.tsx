import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { Shop as ShopScreen } from '@src/screens/shop/Shop';

export function Shop() {
  // Its views count as those of Home, whose feed it shares.
  useScreenTrack({ screenName: screenLabels.discover.screen });
  return <ShopScreen />;
}
