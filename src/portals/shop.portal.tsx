import { useEffect } from 'react';
import { screenLabels } from '../analytics/screen-labels';
import { useScreenTrack } from '../analytics/screen-tracking';
import { noop } from '../common';
import { Shop as ShopScreen } from '../screens/shop/Shop';

export function Shop() {
  // Its views count as those of Home, whose feed it shares.
  useScreenTrack({ screenName: screenLabels.discover.screen });
  useEffect(() => {
    // A pressed category answers at once only when its screen is here before.
    import('./category.portal').catch(noop);
  }, []);
  return <ShopScreen />;
}
