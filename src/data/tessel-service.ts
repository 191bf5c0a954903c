/*
 * Sets up the magazine once, as the module loads, with the legacy engagement settings and the
 * injector's portal cache, and passes what readers do in it on to the app's analytics.
 */
import { PortalRegistryToken } from '@framework/engagement/portal-registry';
import { Tessel } from '@framework/engagement/tessel';
import { Injector } from '@framework/injector';
import { appAnalytics } from '@src/analytics/app-analytics';
import { env } from '@src/environment';

const { appId, baseURL } = env.app.engagementLegacy;

/** The magazine: what it knows of its reader, and the views that show it. */
export const { TesselService, TesselFeed, TesselStory } = Tessel({
  appId,
  apiURL: baseURL,
  portalComponents: Injector.require(PortalRegistryToken).cache,
  handleAnalytics(post_id, post_title, action, url, event_id) {
    const post = { post_id, post_title, event_id };
    if (action === 'story') {
      // Story 42 is logged as the screen discover/42, with the same text as name and class.
      // Actions other than the two handled here are not logged.
      const name = `discover/${post_id}`;
      appAnalytics.screen.logTesselEvent({
        eventType: 'screen_view',
        screen_name: name,
        screen_class: name,
        ...post,
      });
    }
    if (action === 'deep-link') {
      appAnalytics.screen.logTesselEvent({ eventType: 'for_you_deeplink', ...post, url });
    }
  },
});
