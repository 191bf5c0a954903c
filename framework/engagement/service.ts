import { Emitter, type Unsubscribe } from '@platform/emitter';
import type { FeedRecord, StoryRecord } from './records';

type Values = Record<string, unknown>;

/** Content only shows texts. What isn't known any more is left out. */
const toTexts = (values: Values): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values).flatMap(([name, value]) => (value == null ? [] : [[name, String(value)]])),
  );

/** What a feed kit knows of its reader, and of the stories that it has shown. */
export class Service {
  readonly attributesChanged = new Emitter();
  readonly dynamicDataChanged = new Emitter();
  private profileAttributes: Values = {};
  private dynamicData: Record<string, string> = {};
  private user = '';
  private readonly keyedStories = new Map<string, StoryRecord>();
  private eventSubscribers: Unsubscribe[] = [];

  constructor(private readonly loadProfile: (userId: string) => Promise<void>) {}

  get userAttributes(): Values {
    return this.profileAttributes;
  }

  /** Posts are chosen by these. New ones are added to those that are there. */
  set userAttributes(attributes: Values) {
    const known = this.profileAttributes;
    // What is known already doesn't choose other posts.
    if (Object.entries(attributes).every(([name, value]) => name in known && known[name] === value)) return;
    this.profileAttributes = { ...known, ...attributes };
    this.attributesChanged.emit();
    this.localDynamicData = this.profileAttributes;
  }

  get localDynamicData(): Values {
    return this.dynamicData;
  }

  /** These stand in for the placeholders of texts. New ones are added to those that are there. */
  set localDynamicData(values: Values) {
    this.dynamicData = toTexts({ ...this.dynamicData, ...values });
    this.dynamicDataChanged.emit();
  }

  get userID(): string {
    return this.user;
  }

  set userID(id: string) {
    this.user = id;
    this.loadProfile(id).catch((error) => console.warn('Unable to load the profile', error));
  }

  /** By the id of its post, or by the name that a link has for it. */
  findKeyedStory = (key: string): StoryRecord | undefined => this.keyedStories.get(key);

  setKeyedStories = (posts: FeedRecord[]): void => {
    for (const { id, deeplinkTag, story } of posts) {
      if (!story) continue;
      if (id) this.keyedStories.set(id, story);
      if (deeplinkTag) this.keyedStories.set(deeplinkTag, story);
    }
  };

  registerEventSubscriber = (unsubscribe: Unsubscribe): void => {
    this.eventSubscribers.push(unsubscribe);
  };

  performCleanup = (): void => {
    for (const unsubscribe of this.eventSubscribers) unsubscribe();
    this.eventSubscribers = [];
  };
}
