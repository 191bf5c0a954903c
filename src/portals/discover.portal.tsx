import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { useScreenTrack } from '@src/analytics/screen-tracking';
import { Discover as DiscoverScreen } from '@src/screens/discover/Discover';

const screenName = screenLabels.discover.screen;

export function Discover() {
  useScreenTrack({ screenName });
  return (
    <TouchBoundary label={screenName}>
      <DiscoverScreen />
    </TouchBoundary>
  );
}
