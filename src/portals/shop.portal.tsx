import { useEffect } from 'react';
import { screenLabels } from '../analytics/screen-labels';
import { useScreenTrack } from '../analytics/screen-tracking';
import { noop } from '../common';
import { Shop as ShopScreen } from '../screens/shop/Shop';

export function Shop() {
  // Its views count as those of Home, whose feed it shares.
  useScreenTrack({ screenName: screenLabels.discover.screen });
  useEffect(() => {
    // A press on the menu answers at once when the next screen's code is here already.
    Promise.all([import('./category.portal'), import('./listing.portal')]).catch(noop);
  }, []);
  return <ShopScreen />;
}
