import type { EngagementTag } from '@framework/engagement/records';
import { mapEach } from '@framework/map-each';
import { type NetworkResponse, TLNetwork } from '@framework/network';
import { getDeviceInfo } from '@platform/device';
import { getCountry, getPreferredLanguages } from '@platform/locale';
import { getItem, setItem } from '@platform/storage';
import { getDeviceId } from './device-id';
import { type EngagementPost, inOrder, type RawPost, toPost } from './posts';
import { type Freshness, keep, LAST_FETCH, readStored, throughStore } from './stored-answers';

/** How posts are shown, by the number that the service knows it by. */
export const messageTypes = { scrollable: 1, stacked: 2 };

export interface EngagementServiceConfig extends Freshness {
  baseURL: string;
  appId?: string;
  apiKey?: string;
  /** Milliseconds for which a list of messages serves again. */
  cacheTTL?: number;
  messageTypeId?: number;
  /** Where the messages for a profile lie. */
  inboxPath?: string;
}

export interface ProfileAttribute {
  key: string;
  value: string;
  /** What the value was before it became a text. */
  type?: string;
}

interface EngagementProfile {
  id: string;
  devices?: Record<string, { id: string; pushToken?: string }>;
}

interface ContentRequest {
  /** What is known of the reader, as the text of a document. */
  attributes?: string;
  tags?: string | readonly string[];
}

export interface FeedContent {
  posts: EngagementPost[];
  tags: EngagementTag[];
}

interface RawContent {
  posts?: RawPost[];
  tags?: EngagementTag[];
}

const toContent = ({ posts, tags }: RawContent = {}, lastFetch?: number): FeedContent => ({
  posts: mapEach(posts, (post) => toPost(post, lastFetch)),
  tags: mapEach(tags, (tag) => tag),
});

/** Under which posts are stored. Those of other tags are others. */
const contentKey = (path: string, { tags = [] }: ContentRequest) =>
  [path, [tags].flat().join('-')].filter(Boolean).join('/');

const TEN_MINUTES = 600_000;

/** The hosted service that keeps an app's posts, and a profile of each device to choose them by. */
export class EngagementService {
  readonly baseURL: string;
  readonly environment: 'UAT' | 'PROD';
  readonly cacheTTL: number;
  appId?: string;
  profileId?: string;
  /** Only in the run of the app that has asked for it. */
  profileData?: EngagementProfile;
  userId?: string;
  private readonly network: TLNetwork;
  private profileRequest?: Promise<string | undefined>;
  private readonly orders = new Map<number, unknown>();
  private messages: EngagementPost[] = [];
  private messagesSince = 0;

  constructor(private readonly config: EngagementServiceConfig) {
    const { baseURL, appId, apiKey = '', cacheTTL } = config;
    this.baseURL = baseURL;
    this.appId = appId;
    this.cacheTTL = typeof cacheTTL === 'number' ? cacheTTL : TEN_MINUTES;
    this.environment = baseURL.includes('uat') ? 'UAT' : 'PROD';
    const headers = { apikey: apiKey, 'Content-Type': 'application/json' };
    this.network = new TLNetwork({ baseURL, headers });
  }

  setAppId = (appId: string): void => {
    if (appId !== this.appId) this.profileId = undefined;
    this.appId = appId;
  };

  // The profile

  /** The id of the device's profile, which is asked for once in an installation. Nothing when it can't be had. */
  getProfile = async (userId?: string, force = false, appId?: string): Promise<string | undefined> => {
    if (appId) this.setAppId(appId);
    if (userId) this.userId = userId;
    if (!force) this.profileId ??= (await getItem(this.profileKey).catch(() => null)) || undefined;
    if (this.profileId && !force) return this.profileId;
    // One that is on its way doesn't tell of a user who has signed in since.
    const request = (!userId && this.profileRequest) || this.requestProfile(userId);
    this.profileRequest = request;
    try {
      return await request;
    } catch (error) {
      console.warn('Unable to load the profile', error);
      return undefined;
    } finally {
      if (this.profileRequest === request) this.profileRequest = undefined;
    }
  };

  setProfileAttributes = (attributes: ProfileAttribute[]): Promise<boolean> =>
    this.change(`/Profiles/${this.profileId}/setAttributes`, attributes);

  setProfileAttribute = (key: string, value: string): Promise<boolean> =>
    this.change(`/Profiles/${this.profileId}/setAttribute`, { key, value, appId: this.appId });

  setUserID = (userId: string): Promise<boolean> => {
    this.userId = userId;
    return this.change(`/App/${this.appId}/${this.profileId}/setUserId`, { userId }, 'userID');
  };

  /** Nobody waits for it. */
  setPushToken = async (pushToken: string): Promise<void> => {
    const device = this.profileData?.devices?.[await getDeviceId()];
    if (!device || device.pushToken === pushToken) return;
    this.network
      .patch(`/Devices/${device.id}`, { pushToken })
      .catch((error) => console.warn('failed to set push token', error));
  };

  getSegments = async (attribute: string): Promise<unknown> => {
    try {
      return (await this.network.get(`/App/${this.appId}/getSegments`, { params: { attribute } })).data;
    } catch (error) {
      console.warn('Unable to load segments', error);
      return undefined;
    }
  };

  // Posts

  /** Empty when the service can't be reached and nothing is stored. */
  fetchContent = async (
    request: ContentRequest,
    messageType = this.config.messageTypeId ?? messageTypes.scrollable,
    isForced = false,
  ): Promise<FeedContent> => {
    const lastFetch = await readStored<number>(LAST_FETCH);
    const path = this.contentPath(messageType);
    const body = { ...request, ...(this.userId && { fetchSavedAttributes: true }) };
    const ask = () => this.network.post<RawContent>(path, body);
    const storage = { ...this.config, isForced };
    return toContent(await throughStore(contentKey(path, request), ask, storage), lastFetch);
  };

  /** What the device has of it. */
  readContent = async (request: ContentRequest, messageType: number): Promise<FeedContent> =>
    toContent(await readStored<RawContent>(contentKey(this.contentPath(messageType), request)));

  /** The ids of a feed's posts in the order of their editors. */
  fetchOrder = async (messageType: number = messageTypes.scrollable): Promise<unknown> => {
    const { data } = await this.network.get<{ sort?: unknown; sortStacked?: unknown }>(
      `/App/${this.appId}/getAppSettings`,
    );
    const order = messageType === messageTypes.scrollable ? data.sort : data.sortStacked;
    this.orders.set(messageType, order);
    return order;
  };

  /** As the service told it last in this run of the app. */
  lastOrder = (messageType: number): unknown => this.orders.get(messageType);

  sortInbox = async (posts: EngagementPost[], messageType?: number): Promise<EngagementPost[]> =>
    inOrder(posts, await this.fetchOrder(messageType));

  /** Nothing when there is no such post, or none to be had. */
  fetchPost = async (postId: string): Promise<EngagementPost | undefined> => {
    try {
      // The id may come from a link, which must not choose another request.
      const path = `/App/${this.appId}/fetchPost/${encodeURIComponent(postId)}`;
      return toPost((await this.network.get<RawPost>(path)).data);
    } catch {
      return undefined;
    }
  };

  // Messages

  getMessages = (): Promise<EngagementPost[]> =>
    this.reuseMessages((profileId) =>
      this.network.get<RawPost[]>(`/PublishedMessages/getForProfile/${profileId}`),
    );

  getInboxMessages = (filter: object): Promise<EngagementPost[]> =>
    this.reuseMessages((profileId) => {
      const { inboxPath = `/App/${this.appId}/fetchInbox` } = this.config;
      return this.network.post<RawPost[]>(`${inboxPath}/${profileId}`, filter);
    });

  getInboxBySegment = (segmentId: string, segmentOnly?: boolean): Promise<EngagementPost[]> =>
    this.loadMessages(
      this.network.post<RawPost[]>(`/App/${this.appId}/getInboxBySegment/${segmentId}`, { segmentOnly }),
    );

  private contentPath(messageType: number): string {
    return `/App/${this.appId}/fetchContentWithMessageType/${this.requireProfile()}/${messageType}`;
  }

  private requireProfile(): string {
    if (!this.profileId) throw new Error('Profile not loaded.');
    return this.profileId;
  }

  private get profileKey() {
    return `ENGAGEMENT_PROFILE_ID_${this.environment}_${this.appId}`;
  }

  private async requestProfile(accountId?: string): Promise<string> {
    const { data } = await this.network.post<EngagementProfile>(`/App/${this.appId}/getProfile`, {
      accountId,
      locale: getPreferredLanguages()[0],
      country: getCountry(),
      timezone: Intl.DateTimeFormat().resolvedOptions().timeZone,
      deviceIdentifier: await getDeviceId(),
      deviceInfo: JSON.stringify(getDeviceInfo()),
    });
    this.profileData = data;
    this.profileId = data.id;
    // Without it, the service is asked again in the next run.
    setItem(this.profileKey, data.id).catch(() => {});
    return data.id;
  }

  private async change(path: string, body: unknown, name = 'profile attribute'): Promise<boolean> {
    if (!this.profileId) return false;
    try {
      return (await this.network.post(path, body)).status === 204;
    } catch (error) {
      console.warn(`Unable to set ${name}`, error);
      return false;
    }
  }

  private async reuseMessages(
    request: (profileId: string) => Promise<NetworkResponse<RawPost[]>>,
  ): Promise<EngagementPost[]> {
    const profileId = this.requireProfile();
    const isFresh = this.messages.length > 0 && Date.now() - this.messagesSince < this.cacheTTL;
    return isFresh ? this.messages : this.loadMessages(request(profileId));
  }

  /** The last ones serve when none can be had. */
  private async loadMessages(request: Promise<NetworkResponse<RawPost[]>>): Promise<EngagementPost[]> {
    try {
      const lastFetch = await readStored<number>(LAST_FETCH);
      const { data } = await request;
      if (!Array.isArray(data)) throw new Error('The answer is no list');
      this.messages = mapEach(data, (post) => toPost(post, lastFetch));
      this.messagesSince = Date.now();
      keep(LAST_FETCH, this.messagesSince);
    } catch (error) {
      console.warn('Unable to fetch inbox messages', error);
    }
    return this.messages;
  }
}
