import { isRecord } from '@framework/is-record';
import { TLNetwork } from '@framework/network';

export interface ContentstackClientSettings {
  api_key: string;
  delivery_token: string;
  environment: string;
  /** A name or a whole address. */
  host?: string;
}

/** An entry or a picture. */
export type ContentRecord = Readonly<Record<string, unknown>>;

interface SyncDocument {
  items: { content_type_uid?: string; data?: ContentRecord }[];
  pagination_token?: string;
}

const addressOf = (host: string) => (host.includes('://') ? host : `https://${host}`);

/** Reads all that is published, page after page: only so does the service give an entry with its pictures. */
async function fetchContent(settings: ContentstackClientSettings): Promise<Map<string, ContentRecord>> {
  const { api_key, delivery_token, environment, host } = settings;
  const network = new TLNetwork({
    baseURL: addressOf(host || 'cdn.contentstack.io'),
    headers: { api_key, access_token: delivery_token },
  });
  const type = ['entry_published', 'asset_published'];
  const index = new Map<string, ContentRecord>();
  let pagination_token: string | undefined;
  do {
    const params = { init: true, type, environment, pagination_token };
    const { data: page } = await network.get<SyncDocument>('/v3/stacks/sync', { params });
    for (const { content_type_uid, data } of page.items) {
      if (content_type_uid && typeof data?.uid === 'string')
        index.set(data.uid, { content_type_uid, ...data });
    }
    pagination_token = page.pagination_token;
  } while (pagination_token);
  return index;
}

/** Content with that which it names in the places of the names. The references of that stay as they are. */
export async function getContentById(
  settings: ContentstackClientSettings,
  id: string,
): Promise<ContentRecord | undefined> {
  const index = await fetchContent(settings);
  const resolve = (value: unknown, name: string | number): unknown => {
    if (typeof value === 'string') {
      return name === 'uid' || name === 'content_type_uid' ? value : (index.get(value) ?? value);
    }
    if (Array.isArray(value)) return value.map(resolve);
    return isRecord(value) ? resolveRecord(value) : value;
  };
  const resolveRecord = (record: ContentRecord) =>
    Object.fromEntries(Object.entries(record).map(([name, value]) => [name, resolve(value, name)]));
  const content = index.get(id);
  return content && resolveRecord(content);
}
