/*
 * Answers the first synchronisation of a Contentstack stack with the shared cards and their
 * pictures. The entries are fixed when the module loads, and the assets join them with the origin
 * of each request. The wanted types are filtered first and then cut into pages, so a client must
 * send the same types with each page token.
 */
import { Hono } from 'hono';
import { cards, pictureSize, pictures, shownSize } from '../content/cards.ts';
import type { Service } from '../service.ts';

/**
 * The type of the event follows from the content type: 'sys_assets' makes it a published asset,
 * everything else a published entry.
 */
const item = (content_type_uid: string, uid: string, data: object) => ({
  type: content_type_uid === 'sys_assets' ? 'asset_published' : 'entry_published',
  content_type_uid,
  data: { uid, ...data },
});

const linked = ({ picture, description, href }: (typeof cards)['image']) => ({
  image: picture.id,
  description,
  link: { href },
});

const pictureCard = ({ picture, description, action }: typeof cards.button) => ({
  image: picture.id,
  image_styling: shownSize,
  description,
  call_to_action: action,
});

/**
 * The slides lie inside the carousel as plain objects and are no entries of their own.
 */
const entries = [
  item('hero_banner', 'card-banner', {
    title: cards.banner.title,
    description: cards.banner.description,
    image: cards.banner.picture.id,
    call_to_action: cards.banner.action,
  }),
  item('button_card', 'card-button', pictureCard(cards.button)),
  item('link_card', 'card-link', pictureCard(cards.link)),
  item('image_link', 'card-image', { ...linked(cards.image), ...shownSize, opacity: 100 }),
  item('image_carousel', 'card-carousel', {
    height: shownSize.height,
    loop: false,
    pagination_indicators: { show_pagination_dots: true, use_custom_colors: false },
    items: cards.slides.map(linked),
  }),
  item('text_block', 'card-text', { text: cards.text, color: '#333132', font_size: 18, line_height: 26 }),
];

const assetsOn = (origin: string) =>
  pictures.map(({ id, path }) => item('sys_assets', id, { url: origin + path, dimension: pictureSize }));

const PAGES = 3;

const app = new Hono().get('/contentstack/v3/stacks/sync', (c) => {
  const { init, environment, pagination_token = 'page-1' } = c.req.query();
  const isKnown = c.req.header('api_key') && c.req.header('access_token');
  if (!isKnown) return c.json({ error_code: 109, error_message: 'The API key is not valid.' }, 412);
  // A request that names no types gets an empty list.
  const types = c.req.queries('type[]') ?? [];
  // 'page-2' gives 2. Other text gives NaN, which fails the range check below because that is
  // written as a negated condition.
  const page = Number(pagination_token.replace('page-', ''));
  if (init !== 'true' || !environment || !(page >= 1 && page <= PAGES)) {
    return c.json({ error_code: 141, error_message: 'The request is not valid.' }, 422);
  }
  const { origin } = new URL(c.req.url);
  const items = [...entries, ...assetsOn(origin)].filter(({ type }) => types.includes(type));
  // Rounded up so that no item is lost: 10 items make pages of 4, 4 and 2. With few items the last
  // page can be empty.
  const size = Math.ceil(items.length / PAGES);
  // The total counts the items of all pages. A pagination token tells the client to go on, and the
  // last page has a sync token in its place.
  return c.json({
    items: items.slice((page - 1) * size, page * size),
    total_count: items.length,
    ...(page < PAGES ? { pagination_token: `page-${page + 1}` } : { sync_token: 'later' }),
  });
});

/** What editors write in Contentstack. It gives all at once, on several pages. */
export const contentstack: Service = { name: 'contentstack', paths: ['/contentstack'], app };
