/*
 * Plays the service that brings posts, tags and pages to the reader's feed. Clients ask for a
 * profile by their device, then fetch posts chosen by tags and by what is known of the reader.
 * Posts come from the feed's own modules and are wrapped for each request, as their content needs
 * its origin. The profiles are the only state kept here.
 */
import { type Context, Hono } from 'hono';
import { embeddedPage } from '../feed/embedded-page.ts';
import { publishedPages } from '../feed/pages.ts';
import { allPosts, type Post } from '../feed/post.ts';
import { idOf, type TagSlug, tags } from '../feed/tags.ts';
import type { Service } from '../service.ts';
import { withHost } from '../with-host.ts';

type PublishedPost = Post & { id: string };

const PUBLISHED = '2026-12-01T08:00:00.000Z';

/**
 * Takes the origin from the request once and returns the function that wraps each post, ready to
 * be used with map.
 */
const rawPost = (c: Context) => {
  const { origin } = new URL(c.req.url);
  return ({ id, title, tags: slugs, content }: PublishedPost) => {
    // Inside a message, tags are given by id and not by slug. The message travels as JSON text
    // within the JSON answer, so a client has to parse it separately.
    const message = { id, title, tags: slugs.map((slug) => ({ id: idOf(slug) })), content };
    return {
      id,
      published: PUBLISHED,
      title,
      inbox: true,
      message: JSON.stringify(message, withHost(origin)),
    };
  };
};

/** A post for certain readers comes to nobody else. */
const isFor = (reader: Record<string, unknown>, { audience = {} }: Post) =>
  Object.entries(audience).every(([name, value]) => reader[name] === value);

/** Asked for by their slugs or their ids, or all at once. */
const findTags = (asked: string | string[] = 'all') =>
  asked === 'all'
    ? tags
    : [asked].flat().flatMap((name) => tags.find(({ id, slug }) => name === id || name === slug) ?? []);

interface Profile {
  id: string;
  devices: Record<string, { id: string; pushToken: string }>;
}
const profiles = new Map<string, Profile>();

/**
 * The same device gets the same profile again. A new one is numbered by how many there are: after
 * two devices, the third gets 'profile-3' and 'device-3'.
 */
function profileOf(device: string): Profile {
  const number = profiles.size + 1;
  const profile = profiles.get(device) ?? {
    id: `profile-${number}`,
    devices: { [device]: { id: `device-${number}`, pushToken: '' } },
  };
  profiles.set(device, profile);
  return profile;
}

const listAll = async (c: Context) => c.json((await allPosts()).map(rawPost(c)));
/**
 * Confirms a change without keeping it.
 */
const accept = (c: Context) => c.body(null, 204);

const app = new Hono().basePath('/engagement-general/v1');
// Has to stand before the routes it guards, as Hono runs handlers in the order they are added.
// Paths that don't begin with /App are not covered.
app.use('/App/:app/*', async (c, next) => {
  if (c.req.param('app') !== 'sandbox-feed') return c.notFound();
  await next();
});

// Profiles
app.post('/App/:app/getProfile', async (c) => {
  const { deviceIdentifier = '' } = await c.req.json<{ deviceIdentifier?: string }>();
  return c.json(profileOf(deviceIdentifier));
});
app.post('/App/:app/:profile/setUserId', accept);
app.post('/Profiles/:profile/setAttributes', accept);
app.post('/Profiles/:profile/setAttribute', accept);
app.patch('/Devices/:device', accept);
app.get('/App/:app/getSegments', (c) => c.json([]));

// Feeds
interface ContentRequest {
  /** What is known of the reader, as a document in a text. */
  attributes?: string;
  tags?: string | string[];
}

// The pattern lets only the types 1 and 2 through, and both get the same answer.
app.post('/App/:app/fetchContentWithMessageType/:profile/:type{[12]}', async (c) => {
  // Without attributes the reader is an empty object, so only posts that ask nothing of their
  // audience remain. Without tags, all tags are meant.
  const { attributes = '{}', tags: asked } = await c.req.json<ContentRequest>();
  const reader = JSON.parse(attributes);
  const found = findTags(asked);
  const slugs: TagSlug[] = found.map(({ slug }) => slug);
  // One shared tag is enough, but a post without tags never appears here. If no asked tag is
  // known, the list is empty.
  const posts = (await allPosts()).filter(
    (post) => isFor(reader, post) && post.tags.some((slug) => slugs.includes(slug)),
  );
  return c.json({ posts: posts.map(rawPost(c)), tags: found });
});
app.get('/App/:app/getAppSettings', async (c) => {
  const sort = (await allPosts()).map(({ id }) => id);
  return c.json({ sort, sortStacked: sort });
});
app.get('/App/:app/getGlobalAppSettings', (c) =>
  c.json([
    { settingKey: 'bravixPropertyId', settingValue: '1', dataType: 'string' },
    { settingKey: 'isPlausibleAnalyticsEnabled', settingValue: 'true', dataType: 'boolean' },
  ]),
);
app.get('/App/:app/fetchPost/:id', async (c) => {
  const asked = c.req.param('id');
  // An id that no post has may still belong to an embedded page. Only when that gives nothing
  // either is the answer 404.
  const post = (await allPosts()).find(({ id }) => id === asked) ?? embeddedPage(asked);
  return post ? c.json(rawPost(c)(post)) : c.json({ message: 'No such post' }, 404);
});

// Messages
app.get('/PublishedMessages/getForProfile/:profile', listAll);
app.post('/PublishedMessages/getInboxForProfile/:profile', listAll);
app.post('/App/:app/fetchInbox/:profile', listAll);
app.post('/App/:app/getInboxBySegment/:segment', listAll);

// Pages
app.get('/PublishedPages', (c) => {
  if (!/^Bearer .+/.test(c.req.header('authorization') ?? '')) return c.json({ message: 'Who asks?' }, 401);
  // The filter is JSON in the query, such as {"where":{"appId":"sandbox"}}. Without it, or with
  // another id, the list is empty.
  const { where = {} } = JSON.parse(c.req.query('filter') ?? '{}');
  return c.json(where.appId === 'sandbox' ? publishedPages : []);
});

/** Keeps the posts of the magazine, and chooses them for its readers. */
export const engagement: Service = {
  name: 'engagement',
  paths: ['/engagement-general/v1'],
  app,
  // The numbers of new profiles start at 1 again afterwards, since they follow from the size of
  // the map.
  reset: () => profiles.clear(),
};
