/*
 * Shows the story whose id is in the route. It uses TouchBoundary directly, because PortalFrame
 * would report the view a second time.
 */
import { useRouteParams } from '@framework/app-shell/router';
import { TouchBoundary } from '@platform/crash-reporter';
import { screenLabels } from '@src/analytics/screen-labels';
import { DiscoverStory as StoryScreen } from '@src/screens/discover/DiscoverStory';

/** Its view was reported when the feed opened it. */
export function DiscoverStory() {
  const { id = '' } = useRouteParams();
  return (
    <TouchBoundary label={screenLabels.discover.story}>
      <StoryScreen id={id} />
    </TouchBoundary>
  );
}
