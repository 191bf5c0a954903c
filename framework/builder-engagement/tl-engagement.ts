import { lateComponent } from '@framework/components/late-component';
import type { Block } from '@framework/engagement/blocks/nesting/nested';
import {
  EngagementService,
  type EngagementServiceConfig,
} from '@framework/engagement/client/engagement-service';
import type { EngagementPost } from '@framework/engagement/client/posts';

export interface EngagementConfig
  extends Pick<EngagementServiceConfig, 'appId' | 'apiKey' | 'baseURL' | 'cacheTTL'> {
  /** Blocks of the app's own, by the keys of those that they replace or add. */
  components?: Record<string, Block>;
}

/** What the package offers of the service: profiles and messages, but no feeds. */
export interface MessageService
  extends Pick<
    EngagementService,
    | 'appId'
    | 'environment'
    | 'cacheTTL'
    | 'profileId'
    | 'profileData'
    | 'getInboxBySegment'
    | 'getInboxMessages'
    | 'getMessages'
    | 'getProfile'
    | 'getSegments'
    | 'setAppId'
    | 'setProfileAttribute'
    | 'setProfileAttributes'
    | 'setPushToken'
  > {
  sortInbox: (messages: EngagementPost[]) => Promise<EngagementPost[]>;
}

/** A client of the engagement service, and the screen for what its messages hold. */
export function TLEngagement({ components, ...config }: EngagementConfig) {
  const engagementService: MessageService = new EngagementService({
    ...config,
    inboxPath: '/PublishedMessages/getInboxForProfile',
  });
  const EngagementComp = lateComponent(async () => {
    const { withEngagement } = await import('./with-engagement');
    return withEngagement(engagementService, components);
  });
  return { engagementService, EngagementComp };
}
