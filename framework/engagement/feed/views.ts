import { bindProps } from '@framework/components/bind-props';
import {
  EngagementService,
  type EngagementServiceConfig,
} from '@framework/engagement/client/engagement-service';
import { type FeedScreenOptions, withEngagement } from '@framework/engagement/renderer/with-engagement';
import type { FeedKit } from './kit';
import { TesselFeed } from './TesselFeed';
import { TesselStory } from './TesselStory';

interface ViewsOptions extends Pick<FeedKit, 'service' | 'analytics' | 'handleError'> {
  client: EngagementServiceConfig;
  screen: FeedScreenOptions;
}

/** The views of a feed kit, and with them all that content is loaded and drawn with. */
export function makeViews({ client: config, screen, ...shared }: ViewsOptions) {
  const client = new EngagementService(config);
  const kit: FeedKit = { ...shared, client, EngagementComp: withEngagement({ ...screen, api: client }) };
  return {
    client,
    TesselFeed: bindProps(TesselFeed, { kit }),
    TesselStory: bindProps(TesselStory, { kit }),
  };
}
