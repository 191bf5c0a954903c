/*
 * Mounts the discover screen in the frame that reports its view and labels touches.
 */
import { screenLabels } from '@src/analytics/screen-labels';
import { Discover as DiscoverScreen } from '@src/screens/discover/Discover';
import { PortalFrame } from './PortalFrame';

export function Discover() {
  return (
    <PortalFrame screenName={screenLabels.discover.screen}>
      <DiscoverScreen />
    </PortalFrame>
  );
}
