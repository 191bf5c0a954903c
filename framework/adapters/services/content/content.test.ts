/*
 * Runs both content data sources against a local sandbox and checks the layouts and content that
 * come out. A test either reads the entries the sandbox has by itself, such as `card-banner`, or
 * sets an answer with `sandbox.fault` first and then makes the request that receives it. Since
 * layouts are trees, `outline` reduces them to their types and `partsOf` to their props before
 * they are compared.
 */
import type { LayoutBuilderObject } from '@framework/builder/layout/layout-object';
import { startSandbox } from '@sandbox/in-tests';
import { ContentfulDataSource } from './contentful';
import { ContentstackDataSource } from './contentstack';

/**
 * The tests that count requests need a log that holds only their own.
 */
const sandbox = startSandbox();

/**
 * This client wants the host without its protocol, and `insecure` makes it speak plain http. The
 * settings come last, so that a test can add normalizers or override a value.
 */
const contentful = (settings = {}) =>
  new ContentfulDataSource({
    space: 'solvane',
    accessToken: 'key',
    host: sandbox.url.replace('http://', ''),
    basePath: '/contentful',
    insecure: true,
    ...settings,
  });

const contentstack = (settings = {}) =>
  new ContentstackDataSource({
    api_key: 'key',
    delivery_token: 'token',
    environment: 'production',
    host: `${sandbox.url}/contentstack`,
    ...settings,
  });

/** The entry as Contentful answers with it alone. */
const answerContentful = (type: string, fields: object) =>
  sandbox.fault({
    match: 'GET /contentful/',
    status: 200,
    body: { items: [{ sys: { id: '1', contentType: { sys: { id: type } } }, fields }] },
  });

/**
 * Without a `pagination_token` the answer counts as the last page.
 */
const answerContentstack = (...items: object[]) =>
  sandbox.fault({ match: 'GET /contentstack/', status: 200, body: { items } });

/** All properties of a layout, by the ids of its parts. */
const partsOf = ({ id, props, childObjects = [] }: LayoutBuilderObject): Record<string, unknown> =>
  Object.assign({ [id]: props }, ...childObjects.map(partsOf));

/**
 * A part without a list of children is told by its type alone; an empty list would show as
 * `Carousel()`.
 */
const outline = ({ type, childObjects }: LayoutBuilderObject): string =>
  childObjects ? `${type}(${childObjects.map(outline).join(' ')})` : type;

// The outline leaves out ids and props, so the first check compares structure only. The address of
// the picture is checked apart from it, because each service builds it from differently shaped
// fields.
test.each([
  [
    'card-banner',
    'SerializableView(SerializableImage SerializableView(SerializableText SerializableText SerializableButton))',
  ],
  ['card-button', 'SerializableView(SerializableImage SerializableButton)'],
  ['card-link', 'SerializableView(SerializableImage SerializableButton)'],
  ['card-image', 'SerializableImage'],
  ['card-carousel', 'Carousel(SerializableImage SerializableImage SerializableImage)'],
  ['card-text', 'SerializableText'],
])('%s is the same card from both services', async (id, expected) => {
  for (const source of [contentful(), contentstack()]) {
    const layout = await source.fetchLayoutData(id);
    expect(layout && outline(layout)).toBe(expected);
    const picture = `${sandbox.url}/images/stories/`;
    // A text card has no picture to look at. In the carousel three slides share the id `Image1`,
    // and `partsOf` keeps the last of them.
    if (expected.includes('Image')) {
      expect(layout && partsOf(layout).Image1).toMatchObject({
        source: { uri: expect.stringContaining(picture) },
      });
    }
  }
});

/** A field and what becomes of it in a part of the card. */
type Case = [type: string, fields: object, part: string, expected: object];

/**
 * Called without an address, it gives an asset that has a size but no `url`, which must count as
 * no picture.
 */
const asset = (url?: string) => ({ fields: { file: { url, details: { image: { width: 4, height: 5 } } } } });
const slide = (fields: object) => ({ sys: { id: 's' }, fields });

// `toEqual` takes an undefined property for a missing one, so the rows leave out what is
// undefined. An opacity of 50 becomes 0.5 and 0 stays 0, whereas a width of 0 gives way to 100%.
// The slide has no height and takes the 300 of its carousel.
test.each<Case>([
  ['heroBanner', {}, 'Image1', { source: { height: 450 }, style: { width: '100%' } }],
  ['linkCard', { image: asset() }, 'Image1', { style: { resizeMode: 'contain' } }],
  ['buttonCard', { image: asset() }, 'Image1', { source: {}, style: { resizeMode: 'contain' } }],
  ['imageLink', { opacity: 50 }, 'Image1', { style: { width: '100%', opacity: 0.5 } }],
  ['imageLink', { opacity: 0, width: 0 }, 'Image1', { style: { width: '100%', opacity: 0 } }],
  [
    'imageLink',
    { image: asset('//images.example/a.jpg') },
    'Image1',
    { source: { uri: 'https://images.example/a.jpg', width: 4, height: 5 }, style: { width: '100%' } },
  ],
  [
    'imageCarousel',
    { height: 300, items: [slide({ link: '/a' })] },
    'Image1',
    { href: '/a', style: { width: '100%', height: 300 } },
  ],
  ['imageCarousel', { items: null }, 'Carousel1', {}],
])('Contentful: a %s with %j', async (type, fields, part, expected) => {
  // The type in this answer decides which normalizer runs, as there is none for the id `1`.
  await answerContentful(type, fields);
  const layout = await contentful().fetchLayoutData('1');
  expect(layout && partsOf(layout)[part]).toEqual(expected);
});

/**
 * The button card reads this group without asking whether it is there, so its row must bring it.
 */
const action = { call_to_action: { href: '/a', title: 'Go' } };
/**
 * What `buttonCard` sets by itself when editors choose no border colour and no radius.
 */
const plainButton = { position: 'absolute', bottom: 20, left: 20, right: 20, borderColor: '#565555' };

// Here an opacity of 0 counts as not set and gives 1, unlike in the Contentful rows. The emptied
// background colour falls back to white while the border width of 0 is kept. The colour of the
// active dot arrives only when custom colours are switched on.
test.each<Case>([
  [
    'image_link',
    { link: {}, opacity: 50 },
    'Image1',
    { source: {}, style: { resizeMode: 'contain', opacity: 0.5 } },
  ],
  [
    'image_link',
    { link: {}, opacity: 0 },
    'Image1',
    { source: {}, style: { resizeMode: 'contain', opacity: 1 } },
  ],
  [
    'button_card',
    { ...action, call_to_action_button_styling: { border_width: 0, background_color: '' } },
    'Button1',
    {
      href: '/a',
      title: 'Go',
      style: { ...plainButton, borderWidth: 0, backgroundColor: '#FFFFFF' },
      titleStyle: { color: '#333132', fontSize: 18, fontWeight: '500', letterSpacing: 0.5, lineHeight: 21 },
    },
  ],
  [
    'image_carousel',
    { pagination_indicators: { use_custom_colors: false, active_color: 'red' } },
    'Carousel1',
    {},
  ],
  [
    'image_carousel',
    { pagination_indicators: { use_custom_colors: true, active_color: 'red' } },
    'Carousel1',
    { currentPageIndicatorColor: 'red' },
  ],
])('Contentstack: a %s with %j', async (content_type_uid, fields, part, expected) => {
  await answerContentstack({ content_type_uid, data: { uid: '1', ...fields } });
  const layout = await contentstack().fetchLayoutData('1');
  expect(layout && partsOf(layout)[part]).toEqual(expected);
});

test('an app’s own normalizers replace all others, and each service has its order of them', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // Makes a normalizer that ignores its content and answers with the key group it was found under.
  const named = (id: string) => () => ({ id, type: 'Own' });
  // `card-text` is the id of an entry in both services, `text` is its type in Contentful and
  // `text_block` its type in Contentstack. Each service therefore finds two candidates.
  const own = {
    layoutNormalizers: { 'card-text': named('entry'), text: named('type'), text_block: named('type') },
  };
  // Contentful asks for the id before the type, Contentstack for the type before the id.
  expect(await contentful(own).fetchLayoutData('card-text')).toMatchObject({ id: 'entry' });
  expect(await contentstack(own).fetchLayoutData('card-text')).toMatchObject({ id: 'type' });
  expect(warn).not.toHaveBeenCalled();

  // The own table has no key for this entry or its type, and the built-in ones aren't consulted
  // any more.
  expect(await contentful(own).fetchLayoutData('card-link')).toBeUndefined();
  expect(await contentful().fetchComponents('card-link')).toBeUndefined();
  expect(await contentstack(own).fetchLayoutData('card-link')).toBeUndefined();
  // Plain objects inherit something called `constructor`, so a lookup that followed the prototype
  // chain would find a function here.
  expect(await contentstack().fetchComponents('constructor')).toBeUndefined();
  expect(warn.mock.calls.flat()).toEqual([
    'No layout normalizer for content ID: card-link / type: linkCard',
    'No component normalizer for content ID: card-link / type: linkCard',
    'Unable to render content for slot card-link',
    'Unable to render content for slot constructor',
  ]);
  warn.mockRestore();
});

test('Contentstack gives its content page after page, and what content names takes the place of the name', async () => {
  // Hands the content back unchanged, so that the test sees how the names in it were replaced.
  const settings = { componentNormalizers: { page: (content: object) => content } };
  // `note` and `image` hold the uids of the page and of the picture, yet both are expected to stay
  // plain strings.
  const text = { uid: 'b', note: 'a', image: 'picture' };
  // The text that the first page names comes only on the third, so names can't be replaced before
  // all pages are in. The item without a content type has the uid `nobody`, which is also the
  // title of the page, and that title must survive.
  const pages = [
    [
      {
        content_type_uid: 'page',
        data: { uid: 'a', title: 'nobody', parts: [{ text: 'b', uid: 'b' }, 'b'] },
      },
      { data: { uid: 'nobody' } },
    ],
    [
      { content_type_uid: 'sys_assets', data: { uid: 'picture' } },
      { content_type_uid: 'page', data: {} },
    ],
    [{ content_type_uid: 'text', data: text }],
  ];
  for (const [index, items] of pages.entries()) {
    // The first two answers carry `after-0` and `after-1`; the third has no token, which ends the
    // paging.
    const pagination_token = index < 2 ? `after-${index}` : undefined;
    await sandbox.fault({ match: 'GET /contentstack/', status: 200, body: { items, pagination_token } });
  }
  const found = { ...text, content_type_uid: 'text' };
  expect(await contentstack(settings).fetchComponents('a')).toEqual({
    uid: 'a',
    content_type_uid: 'page',
    title: 'nobody',
    parts: [{ text: found, uid: 'b' }, found],
  });
  const requests = await sandbox.requests();
  // The first request has no token, and each later one sends the token of the answer before it.
  expect(requests.map(({ query }) => [query.init, query.pagination_token])).toEqual([
    ['true', undefined],
    ['true', 'after-0'],
    ['true', 'after-1'],
  ]);
});

test('Contentful tells the fields of an entry, and what there is to choose from', async () => {
  const source = contentful();
  // The raw fields come back, without any normalizer.
  expect(await source.fetchContentModelData('card-banner')).toMatchObject({ title: 'Halo' });
  expect(await source.fetchAvailableModels({ term: 'brunch' })).toEqual([
    { id: 'card-link', title: 'Mat to brunch', type: 'Card with a link' },
  ]);
  expect(await source.fetchAvailableModels()).toHaveLength(9);
});

test('what Contentful doesn’t give fails at once', async () => {
  await expect(contentful().fetchLayoutData('nothing')).rejects.toThrow('The resource could not be found.');
  await sandbox.fault({ match: 'GET /contentful/', status: 500 });
  await expect(contentful().fetchLayoutData('card-text')).rejects.toThrow();
  // One request for each call shows that neither failure was tried again.
  expect(await sandbox.requests()).toHaveLength(2);
});
