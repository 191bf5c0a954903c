/*
 * Answers queries for entries and content types in the form Contentful gives them, from the cards
 * that the sandbox shares between its services. Entries are built once when the module loads, but
 * assets are built for each request, since their addresses need the origin it came to. A query
 * first picks the entries that match, then follows their links step by step, and returns what it
 * finds beside them.
 */
import { type Context, Hono } from 'hono';
import { cards, pictureSize, pictures, shownSize } from '../content/cards.ts';
import type { Service } from '../service.ts';

type LinkType = 'Entry' | 'Asset';

/**
 * Names its target by type and id only. The reader has to look for the target among the items or
 * the includes of the same answer.
 */
interface Link {
  sys: { type: 'Link'; linkType: LinkType; id: string };
}

interface Resource {
  sys: { type: LinkType; id: string; contentType?: object };
  fields: Record<string, unknown>;
}

const linkTo = (linkType: LinkType, id: string): Link => ({ sys: { type: 'Link', linkType, id } });

const entry = (id: string, type: string, fields: Resource['fields']): Resource => ({
  sys: { type: 'Entry', id, contentType: { sys: { type: 'Link', linkType: 'ContentType', id: type } } },
  fields,
});

const image = ({ picture }: { picture: { id: string } }) => linkTo('Asset', picture.id);

/**
 * Built before the other entries, because the carousel links to their ids and the full list
 * contains them as well. Numbers start at 1, so the first is 'slide-1'.
 */
const slides = cards.slides.map((slide, index) =>
  entry(`slide-${index + 1}`, 'imageLink', {
    image: image(slide),
    description: slide.description,
    link: slide.href,
  }),
);

const callToAction = ({ action }: typeof cards.button) => ({ ctaText: action.title, ctaHref: action.href });

const entries: Resource[] = [
  entry('card-banner', 'heroBanner', {
    title: cards.banner.title,
    description: cards.banner.description,
    image: image(cards.banner),
    callToActionText: cards.banner.action.title,
    callToActionLink: cards.banner.action.href,
  }),
  entry('card-button', 'buttonCard', {
    description: cards.button.description,
    image: image(cards.button),
    ...shownSize,
    ...callToAction(cards.button),
  }),
  entry('card-link', 'linkCard', {
    description: cards.link.description,
    image: image(cards.link),
    ...shownSize,
    ...callToAction(cards.link),
  }),
  entry('card-image', 'imageLink', {
    description: cards.image.description,
    image: image(cards.image),
    link: cards.image.href,
    ...shownSize,
  }),
  entry('card-carousel', 'imageCarousel', {
    height: shownSize.height,
    loop: false,
    showsPagination: true,
    items: slides.map(({ sys }) => linkTo('Entry', sys.id)),
  }),
  entry('card-text', 'text', { text: cards.text, color: '#333132', fontSize: 18, lineHeight: 26 }),
  ...slides,
];

/**
 * The carousel names no display field, so that property is undefined and missing from the JSON.
 */
const contentTypes = [
  ['heroBanner', 'Hero banner', 'title'],
  ['buttonCard', 'Card with a button', 'ctaText'],
  ['linkCard', 'Card with a link', 'ctaText'],
  ['imageLink', 'Picture with a link', 'description'],
  ['imageCarousel', 'Carousel'],
  ['text', 'Text', 'text'],
].map(([id, name, displayField]) => ({ sys: { type: 'ContentType', id }, name, displayField }));

const assetsOn = (origin: string): Resource[] =>
  pictures.map(({ id, path }) => ({
    sys: { type: 'Asset', id },
    fields: {
      title: id,
      file: { url: origin + path, contentType: 'image/jpeg', details: { image: pictureSize } },
    },
  }));

/**
 * Flattening by one level also reaches links inside a list, such as the items of the carousel.
 * Wrapping each value in Object lets null and plain texts be asked for their sys without an error.
 */
const linksIn = ({ fields }: Resource): Link[] =>
  Object.values(fields)
    .flat()
    .filter((value): value is Link => Object(value).sys?.type === 'Link');

/** What resources link to, and what that links to, as many steps away as the request says. */
function linkedFrom(resources: readonly Resource[], steps: number, among: readonly Resource[]): Resource[] {
  // Ends when the steps are used up or nothing more is linked. For the carousel, one step finds
  // its slides, and two steps find their pictures too.
  if (steps === 0 || resources.length === 0) return [];
  // Ids are compared without the type of the link, so an entry and an asset must not share one.
  const ids = resources.flatMap(linksIn).map(({ sys }) => sys.id);
  const linked = among.filter(({ sys }) => ids.includes(sys.id));
  // The set drops what is reached on more than one path. That works by identity, as all steps
  // search the same list.
  return [...new Set([...linked, ...linkedFrom(linked, steps - 1, among)])];
}

const listOf = (items: readonly unknown[]) => ({
  sys: { type: 'Array' },
  total: items.length,
  skip: 0,
  limit: 100,
  items,
});

function entriesDocument(c: Context) {
  // Without an id every entry qualifies, and an empty query is part of any text. Links are
  // followed one step unless the request says otherwise.
  const { 'sys.id': id, query = '', include = 1 } = c.req.query();
  // Searches the JSON of the fields, so names of fields and ids of linked resources match as well
  // as the texts.
  const items = entries.filter(
    (one) =>
      (!id || one.sys.id === id) && JSON.stringify(one.fields).toLowerCase().includes(query.toLowerCase()),
  );
  const linked = linkedFrom(items, Number(include), [...entries, ...assetsOn(new URL(c.req.url).origin)]);
  // An entry that is already among the items isn't repeated in the includes.
  const ofType = (type: LinkType) => linked.filter((one) => one.sys.type === type && !items.includes(one));
  return { ...listOf(items), includes: { Entry: ofType('Entry'), Asset: ofType('Asset') } };
}

const app = new Hono()
  .basePath('/contentful/spaces/:space/environments/master')
  .use(async (c, next) => {
    if (c.req.header('authorization')?.startsWith('Bearer ')) return next();
    const message = 'The access token you sent could not be found or is invalid.';
    return c.json({ sys: { type: 'Error', id: 'AccessTokenInvalid' }, message }, 401);
  })
  .get('/entries', (c) => c.json(entriesDocument(c)))
  .get('/content_types', (c) => c.json(listOf(contentTypes)));

/** What editors write in Contentful. What an entry links to comes beside it. */
export const contentful: Service = { name: 'contentful', paths: ['/contentful'], app };
