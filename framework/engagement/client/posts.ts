import type { FeedRecord } from '@framework/engagement/records';
import { mapEach } from '@framework/map-each';

/** A post as the service sends it. */
export interface RawPost {
  id: string;
  published: string;
  /** The document of its content, as a text. */
  message: string;
  title?: string;
  inbox?: unknown;
  attributes?: unknown;
}

interface PostMessage {
  id?: string;
  title?: string;
  /** Ids. */
  tags?: string[];
  content?: FeedRecord;
}

export interface EngagementPost {
  id: string;
  published: Date;
  /** Published since the last look. */
  isNew?: boolean;
  message: PostMessage;
  title?: string;
  inbox?: unknown;
  attributes?: unknown;
}

/** A post whose content can't be read has none; the others stand. */
function readMessage(text: string): PostMessage {
  try {
    const { tags, ...message } = JSON.parse(text);
    return { ...message, tags: mapEach(tags, ({ id }: { id: string }) => id) };
  } catch {
    return {};
  }
}

export function toPost({ published, message, ...post }: RawPost, lastFetch?: number): EngagementPost {
  const date = new Date(published);
  return {
    ...post,
    published: date,
    message: readMessage(message),
    isNew: lastFetch !== undefined && date.getTime() > lastFetch,
  };
}

/** Those that the order doesn't name come first, being newer than it. A pin wins over both. */
export function inOrder(posts: EngagementPost[], order: unknown): EngagementPost[] {
  if (!Array.isArray(order)) return posts;
  const place = ({ id }: EngagementPost) => order.indexOf(id);
  const pinOf = ({ message }: EngagementPost) => message.content?.pin;
  const sorted = posts.toSorted((one, other) => place(one) - place(other));
  return [
    ...sorted.filter((post) => pinOf(post) === 'top'),
    ...sorted.filter((post) => !['top', 'bottom'].includes(String(pinOf(post)))),
    ...sorted.filter((post) => pinOf(post) === 'bottom'),
  ];
}

/** A post as a feed shows it. */
export const toFeedRecord = ({ id, title: name, tags, content }: PostMessage): FeedRecord => ({
  id,
  name,
  tags,
  ...content,
});
