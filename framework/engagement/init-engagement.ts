/*
 * Makes a client at once, and a screen component whose renderer is imported only when
 * `lateComponent` runs its callback. The screen takes that same client as its `api`.
 */
import { lateComponent } from '@framework/components/late-component';
import { EngagementService, type EngagementServiceConfig } from './client/engagement-service';
import type { FeedScreenOptions } from './renderer/with-engagement';

/** A client of the engagement service, and the screen for the content that it brings. */
export function initEngagement(config: EngagementServiceConfig & FeedScreenOptions) {
  const engagementService = new EngagementService(config);
  const { components, portalComponents, bravixEnvironment } = config;
  // Picked by name, so that no other field of the config reaches the screen: a further option has
  // to be named here and in the call below.
  const { handleDeepLink, handleNavigateToPost, handleBackPress, handleVideoModalOpen, handleWebPage } =
    config;
  const EngagementComp = lateComponent(async () => {
    const { withEngagement } = await import('./renderer/with-engagement');
    return withEngagement({
      api: engagementService,
      components,
      portalComponents,
      bravixEnvironment,
      handleDeepLink,
      handleNavigateToPost,
      handleBackPress,
      handleVideoModalOpen,
      handleWebPage,
    });
  });
  return { engagementService, EngagementComp };
}
