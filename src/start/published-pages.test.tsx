/*
 * Opens published pages of the builder inside the running app and checks that they share its bag,
 * navigation, analytics and failure messages. Purchases come in as ProductAddToCart actions on the
 * app's cellary or as direct calls to the shop's data sources, and the result is read from the
 * store either way. Failures and made-up pages come from sandbox.fault, which has to be set before
 * the page asks for its content. A component registered with LayoutBuilder is drawn where that
 * content names its type.
 */
import { APP_TOKEN } from '@framework/app-shell';
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { makePublishedRoutes } from '@framework/builder/published-routes';
import { useActionCreator } from '@framework/cellary';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import { Injector } from '@framework/injector';
import { ProductAddToCart, RouterOpen } from '@framework/zones/actions';
import { push } from '@platform/navigation';
import { logScreenView } from '@react-native-firebase/analytics';
import { numberFor } from '@sandbox/builder/number-for';
import { builderAnalytics } from '@src/analytics/builder-analytics';
import { cartSelectors } from '@src/store/cart/selectors';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Linking, StyleSheet, Text } from 'react-native';
import { WebView } from 'react-native-webview';
import { startApp } from './in-tests';

const { sandbox, navigator, open, show, press, select, readFailure } = startApp();

/**
 * Gives an empty list while no bag has been read, so comparisons work from the start.
 */
const bag = () => select(({ cart }) => cart.data.value?.items) ?? [];

test('what is bought on a page counts while the app still starts', async () => {
  const product = { id: 'TK201_BLK_S', title: 'Breeze Racerback Tank' };
  // Nothing waits for the start to finish before this, and the dispatch doesn't wait for the
  // purchase, hence the polling below.
  await act(() => Injector.require(APP_TOKEN).cellary?.dispatch(ProductAddToCart.create(product)));
  await waitFor(() => expect(bag()).toMatchObject([{ productId: 'TK201_BLK_S', quantity: 1 }]));
});

test('the bag’s tab follows a page that reads another menu, orders, or does away with the bag', async () => {
  const { cmsCategoriesDataSource, commerceDataSource } = await import('@src/data/shop/instances');
  const count = (expected: number) => waitFor(() => expect(select(cartSelectors.itemCount)).toBe(expected));
  // The data sources are called directly, without the store's thunks, so the tab's count can only
  // follow if the store hears of their changes. Both sources work on one bag: 3 pieces from the
  // first are gone once the second destroys it.
  await act(() => cmsCategoriesDataSource.addToCart('TK201_BLK_S', 3));
  await count(3);
  await act(() => commerceDataSource.destroyCart());
  await count(0);
  // The former bag was destroyed, so the order needs the id of the one that this call returns.
  const { id } = await act(() => commerceDataSource.addToCart('TK201_BLK_S'));
  await count(1);
  await act(() => commerceDataSource.submitOrder(id));
  await count(0);
});

test('the shopper hears of a piece that a page could not put into the bag', async () => {
  // The bag is compared with what it held before, so the test doesn't depend on its being empty.
  const before = bag();
  // The fault holds for nine matching requests, so repeated attempts would fail as well.
  await sandbox.fault({ match: '/items$', status: 500, times: 9 });
  const product = { id: 'TK201_BLK_S', title: 'Breeze Racerback Tank' };
  await act(() => Injector.require(APP_TOKEN).cellary?.dispatch(ProductAddToCart.create(product)));
  await readFailure();
  expect(bag()).toEqual(before);
});

test.each([
  ['a page', '/demo/links'],
  ['a story', `/discover/page-${numberFor('/demo/links')}`],
])('%s opens its links in the app, the browser or the phone, each where it belongs', async (_, path) => {
  // The mock records the addresses and keeps the test from handing them to a real browser or
  // phone.
  const openURL = jest.spyOn(Linking, 'openURL').mockReset().mockResolvedValue();
  await open(path);
  const follow = async (name: string | RegExp) => userEvent.press(await screen.findByRole('link', { name }));
  for (const name of ['The run club of Bondi', 'Call us', 'Write to us']) await follow(name);
  expect(openURL.mock.calls.flat()).toEqual([
    'https://run-clubs.example/bondi',
    'tel:+61255500100',
    'mailto:hello@solvane.example',
  ]);
  // The three links above were handed to the phone, so the app must still be on the page. The next
  // one belongs to the shop and changes the path instead.
  expect(navigator().location.pathname).toBe(path);
  await follow(/^Shop Ridge/);
  await waitFor(() => expect(navigator().location.pathname).toBe('/shop/pindex/collection-ridge'));
});

test('a signed script runs in the web page of a story, too', async () => {
  await open(`/discover/page-${numberFor('/demo/media')}`);
  // Collects the script given to each drawing of the mocked web view. One of them has to contain
  // the text, whichever drawing it was.
  const scripts = () => jest.mocked(WebView).mock.calls.map(([props]) => props.injectedJavaScript);
  await waitFor(() =>
    expect(scripts()).toContainEqual(expect.stringContaining('Read in the app of Solvane')),
  );
});

test('a page is loaded once, and again when it could not be had', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  // Home embeds a screen of its own, which has a name.
  const content = 'published-screens/\\d+/components';
  // The faults are used up in the order they are set. The first load gets the 500, the first "try
  // again" gets a 200 whose body is no list of components, and the second gets the real page.
  await sandbox.fault({ match: content, status: 500 });
  await sandbox.fault({ match: content, status: 200, body: 'Back soon' });
  await open('/demo/layout');
  await press('try again');
  await press('try again');
  expect(await screen.findByText('Dress like an onion')).toBeOnTheScreen();
  await act(() => navigator().pop());
  await open('/demo/layout');
  expect(await screen.findByText('Dress like an onion')).toBeOnTheScreen();
  // Three statuses for two visits: the failure, the unusable answer and the good one. Opening the
  // page again after the pop has added no fourth request, while the unusable answer was not kept.
  const asked = (await sandbox.requests()).filter(({ path }) => path.match(content));
  expect(asked.map(({ status }) => status)).toEqual([500, 200, 200]);
});

test('on an iPhone, the ground of the status bar is that of the page', async () => {
  LayoutBuilder.registerComponent('NoteV1', () => <Text>Below the clock</Text>);
  const note = { id: 1, name: 'Note', type: 'NoteV1', parent_id: null };
  const body = [{ ...note, type: 'RootComponentV1' }, note];
  await sandbox.fault({ match: '/published-screens/99/components', status: 200, body });
  const statusBarStyle = { backgroundColor: 'tomato' };
  // The route is made by hand to pass the status bar's style, and registered on the router of the
  // app that already runs. Its id 99 leads to the content set up above.
  const routes = makePublishedRoutes([{ id: 99, name: 'Note', path: '/note' }], [], { statusBarStyle });
  Injector.require(APP_TOKEN).router.registerRoutes(routes);
  await act(() => push(undefined, { name: '/note' }));
  let view: typeof screen.root = await screen.findByText('Below the clock');
  // Climbs from the text to the nearest ancestor with the tomato ground. Styles may be nested
  // lists, so they are flattened first. If no ancestor has it, the climb ends at null and the test
  // fails.
  while (view && StyleSheet.flatten(view.props.style)?.backgroundColor !== 'tomato') view = view.parent;
  expect(view).not.toBeNull();
});

test('a page is counted each time it is opened, though what counts it comes later', async () => {
  // The view's details are the second argument of each call.
  const views = () => jest.mocked(logScreenView).mock.calls.map(([, view]) => view);
  const theView = { screen_name: 'Three layers for cold starts' };
  await open('/demo/layout');
  await screen.findByText('Dress like an onion');
  // No analytics instance has been set for the domain yet, so the open page must not have been
  // reported.
  expect(views()).not.toContainEqual(theView);

  const { cellary } = Injector.require(APP_TOKEN);
  const { setInstance } = createDomainInternalActionCreators({ domainName: 'analytics' });
  const context = { instanceId: '1', implementationName: 'app', instance: builderAnalytics };
  // Sets the instance while the page is already open. The view that was waiting has to be reported
  // now, without another visit.
  await act(() => cellary?.dispatch(setInstance.create(context)));
  await waitFor(() => expect(views()).toContainEqual(theView));
  await act(() => navigator().pop());
  await open('/demo/layout');
  await waitFor(() =>
    expect(views().filter((view) => view?.screen_name === theView.screen_name)).toHaveLength(2),
  );
});

test('a page inside a post sells and opens like any other', async () => {
  // Stands for a builder component with both kinds of action: one that buys and one that moves to
  // another screen.
  LayoutBuilder.registerComponent('OfferV1', () => {
    const buy = useActionCreator(ProductAddToCart);
    const follow = useActionCreator(RouterOpen);
    return (
      <>
        <Text onPress={() => buy({ id: 'TK201_BLK_M', title: 'Breeze Racerback Tank' })}>Buy it</Text>
        <Text onPress={() => follow('/wishlist')}>My wishes</Text>
      </>
    );
  });
  const offer = { id: 1, name: 'Offer', type: 'OfferV1', parent_id: null };
  const signature = { ...offer, id: 2, type: 'SignatureV1', props: { text: 'By our editors' } };
  const body = [{ ...offer, type: 'RootComponentV1' }, offer, signature];
  // The answer is for the screen id "offer", which the post's record names below. That is how the
  // post comes to draw this content.
  await sandbox.fault({ match: '/published-screens/offer/components', status: 200, body });
  const { withEngagement } = await import('@framework/engagement/renderer/with-engagement');
  const Post = withEngagement({});
  const record = { private_type: 'BravixContent', options: { appId: '1', screenId: 'offer' } };
  await show(function Offer() {
    return <Post json={{ private_blocks: [record] }} />;
  });
  // What draws this comes with a script of the app.
  expect(await screen.findByText('By our editors')).toBeOnTheScreen();
  await userEvent.press(screen.getByText('Buy it'));
  // Looks for the piece among whatever else the bag holds.
  await waitFor(() => expect(bag()).toContainEqual(expect.objectContaining({ productId: 'TK201_BLK_M' })));
  await userEvent.press(screen.getByText('My wishes'));
  await waitFor(() => expect(navigator().location.pathname).toBe('/wishlist'));
});
