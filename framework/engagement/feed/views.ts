/*
 * Builds one kit for each call and binds it to the view components, which so share a client, a
 * tracker, a preparation and their handlers. The settings come before the tracker and the
 * preparation because both work from that one instance. The tracker then goes into the press
 * handlers, and these into the screen component.
 */
import { bindProps } from '@framework/components/bind-props';
import {
  EngagementService,
  type EngagementServiceConfig,
} from '@framework/engagement/client/engagement-service';
import { GlobalAppSettingsService } from '@framework/engagement/client/global-app-settings';
import { PlausibleService } from '@framework/engagement/client/plausible-service';
import { type FeedScreenOptions, withEngagement } from '@framework/engagement/renderer/with-engagement';
import { type Host, newHandlers } from './handlers';
import type { FeedKit } from './kit';
import { type FontOptions, newPreparation } from './prepare';
import { TesselFeed } from './TesselFeed';
import { TesselStacked } from './TesselStacked';
import { TesselStory } from './TesselStory';

interface ViewsOptions extends Pick<FeedKit, 'service' | 'analytics' | 'handleError'> {
  client: EngagementServiceConfig;
  screen: FeedScreenOptions;
  fonts: FontOptions;
  host: Host;
}

/** The views of a feed kit, and with them all that content is loaded and drawn with. */
export function makeViews({ client: config, screen, fonts, host, ...shared }: ViewsOptions) {
  const client = new EngagementService(config);
  const settings = new GlobalAppSettingsService(config.appId, config.baseURL);
  const plausibleService = new PlausibleService(config.appId, settings);
  // Views write handlers of their own into this object, where the others find them too. A new
  // `handleError` stays within this kit, but `analytics` is still the caller's object after the
  // spread, and changes there as well.
  const kit: FeedKit = {
    ...shared,
    client,
    plausibleService,
    prepare: newPreparation(settings, fonts),
    EngagementComp: withEngagement({ ...screen, ...newHandlers(plausibleService, host), api: client }),
  };
  return {
    client,
    trackConversion: plausibleService.trackConversion,
    TesselFeed: bindProps(TesselFeed, { kit }),
    TesselStacked: bindProps(TesselStacked, { kit }),
    TesselStory: bindProps(TesselStory, { kit }),
  };
}
