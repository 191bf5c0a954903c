import { bindProps } from '@framework/components/bind-props';
import { type FeedScreenOptions, withEngagement } from '@framework/engagement/renderer/with-engagement';
import type { FeedKit } from './kit';
import { TesselFeed } from './TesselFeed';
import { TesselStory } from './TesselStory';

/** The views of a feed kit, and with them all that content is drawn with. */
export function makeViews(shared: Omit<FeedKit, 'EngagementComp'>, options: FeedScreenOptions) {
  const kit: FeedKit = { ...shared, EngagementComp: withEngagement(options) };
  return { TesselFeed: bindProps(TesselFeed, { kit }), TesselStory: bindProps(TesselStory, { kit }) };
}
