/*
 * Boots whole apps against a sandbox server with small variations of the config and checks the
 * text that ends up on the screen or the requests that reached the server. Each test goes through
 * start, which resets the navigation root, renders it, boots the app and waits for a stable
 * router. Answers that a test wants from the server have to be set before that call.
 */
import { NOOP_SCREEN } from '@framework/app-shell/router/history';
import { NavigationRoot, setRoot } from '@platform/navigation';
import { startSandbox } from '@sandbox/in-tests';
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { type BravixAppConfig, bootstrapBravixApp } from './bootstrap';
import { LayoutBuilder } from './layout/LayoutBuilder';

const sandbox = startSandbox();
jest.spyOn(console, 'warn').mockReturnValue();

const page = (path: string, text: string) => ({ path, component: () => <Text>{text}</Text> });

/** An app without tabs, with what its retailer hands in. Nothing is left of the one before. */
async function start(config: Partial<BravixAppConfig>) {
  await setRoot({ stack: { children: [{ component: { name: NOOP_SCREEN } }] } });
  await render(<NavigationRoot />);
  const remote = { baseURL: sandbox.url };
  const router = { routes: [page('', 'Home')] };
  // The config is spread last and replaces the defaults whole, without merging. A test that only
  // wants to add headers must therefore repeat the baseURL in its remote.
  const app = await bootstrapBravixApp({ appId: '1', remote, router, ...config });
  await act(() => app.router.isStable());
  return app;
}

/**
 * The page itself still says 'Home', which is how the rows with a failing title can tell that the
 * app has started without one.
 */
const titled = (title: () => string | Promise<string>) => ({
  router: { routes: [{ ...page('', 'Home'), title }] },
});
/**
 * Called directly it throws at once; called within an async function it gives a rejected promise.
 * The table uses both, since a title may fail either way.
 */
const fail = () => {
  throw new Error('no data');
};
/**
 * Tells by its text whether it was given a store. The text is matched as a whole, so 'A view' is
 * not found in 'A view with a store'.
 */
const View = ({ store, children }: { store?: unknown; children: ReactNode }) => (
  <>
    <Text>{store ? 'A view with a store' : 'A view'}</Text>
    {children}
  </>
);

// Each piece can do what it has to, and no more.
test.each<[string, Partial<BravixAppConfig>, string]>([
  [
    'a redirect with a "/" in front',
    { router: { routes: [{ path: '', redirect: '/home' }, page('home', 'Home')] } },
    'Home',
  ],
  ['a title', titled(() => 'Welcome'), 'Welcome'],
  ['a title that comes later', titled(async () => 'Welcome'), 'Welcome'],
  ['a title that can’t be had', titled(fail), 'Home'],
  ['a title that can’t be had later', titled(async () => fail()), 'Home'],
  ['a view around the screens', { provider: View }, 'A view'],
  [
    'a view around the screens, and a store',
    { provider: View, state: { reducers: { bag: () => 0 } } },
    'A view with a store',
  ],
  ['a view that needs a store, without one', { provider: Provider }, 'Home'],
])('an app starts with %s', async (_, config, shown) => {
  await start(config);
  expect(await screen.findByText(shown)).toBeOnTheScreen();
});

test('the builder’s service hears what the app has for all requests, wherever its address ends', async () => {
  const headers = { 'X-Key': 'k3y', 'X-Device': undefined, 'Content-Type': 'application/json' };
  // The address ends in a slash on purpose: the request is looked up by the exact path
  // '/properties/1/published-screens', so a doubled slash would leave nothing to find. The 1 is
  // the appId that start sets.
  await start({ remote: { baseURL: `${sandbox.url}/`, headers } });
  const asked = (await sandbox.requests()).find(({ path }) => path === '/properties/1/published-screens');
  expect(asked?.headers).toMatchObject({ 'x-key': 'k3y' });
  // Of the three headers only X-Key arrives: the content type isn't taken over for this request,
  // and a header whose value is undefined is left out.
  expect(asked?.headers).not.toHaveProperty(['content-type']);
  expect(asked?.headers).not.toHaveProperty(['x-device']);
});

const shop = { id: 'shop', text: 'Shop', icon: { uri: 'shop.png' } };

test.each<[string, Partial<BravixAppConfig>]>([
  ['from a link', {}],
  [
    'as the first screen of a tab',
    { router: { routes: [{ initialPath: 'winter', tab: shop, children: [] }] } },
  ],
])('screens whose list takes longer than the start waits are there after it, %s', async (_, config) => {
  LayoutBuilder.registerComponent('NoteV1', () => <Text>Now in store</Text>);
  const note = { id: 1, name: 'Note', type: 'NoteV1', parent_id: null };
  const answer = (match: string, body: unknown, delay = 0) =>
    sandbox.fault({ match, status: 200, body, delay });
  // Only the list of screens is delayed. The components of screen 7 and the frameworks answer
  // without delay, so it is the list alone that outlasts the start.
  await answer('/published-screens$', [{ id: 7, screen_history_snapshot: { path: '/winter' } }], 4000);
  await answer('/published-screens/7/components', [{ ...note, type: 'RootComponentV1' }, note]);
  await answer('/frameworks/', []);
  const { router } = await start(config);
  // Without a router of its own, the config has no route that leads to the late screen, so the
  // test opens '/winter' itself. The tab names 'winter' as its initialPath and must show the
  // screen without help.
  if (!config.router) await act(() => router.open('/winter'));
  expect(await screen.findByText('Now in store')).toBeOnTheScreen();
});
