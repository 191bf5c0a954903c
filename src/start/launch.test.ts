/*
 * Runs the launch tasks against a sandbox shop and checks which requests they send and in what
 * order, what a slow or failing bag does to them, and how the shopper's state reaches ad reports
 * and purchases. A test boots an app with startApp, usually hands it to launch, and then reads the
 * sandbox's request log or the app's store. The separate dispatch from startStore signs a customer
 * in before that app exists, so a launch has to find the session by itself.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import { TLAppBeta } from '@framework/app-shell';
import { ProductAddToCart } from '@framework/zones/actions';
import { startStore } from '@src/store/in-tests';
import { type AppStoreState, reducers } from '@src/store/reducers';
import { Linking } from 'react-native';
import { AppEventsLogger } from 'react-native-fbsdk-next';

const { sandbox, dispatch } = startStore();

const startApp = () => TLAppBeta.bootstrap({ state: { reducers }, cellary: { initialState: {} } });

const launch = async (app: TLAppBeta) => (await import('./launch')).onLaunchApp(app);

const stateOf = ({ store }: TLAppBeta) => store?.getState() as AppStoreState | undefined;

/** What the shop and the recommender are asked for, such as "GET /site". */
async function requests(): Promise<string[]> {
  const asked = (await sandbox.requests()).filter(({ path }) => !path.startsWith('/_sdk/'));
  // Keeps what follows the marker: a path ending in "/v20_4/site" splits in two, and index 1 gives
  // "GET /site". A path with neither marker would read "GET /undefined".
  return asked.map(({ method, path }) => `${method} /${path.split(/v20_4\/|recs\//)[1]}`);
}

/**
 * A cold start goes on from here, while a launch whose bag is slow or fails must have asked for
 * exactly this.
 */
const untilBag = [
  'POST /customers/auth',
  'POST /customers/auth',
  'POST /sessions',
  expect.stringMatching(/^GET .*\/baskets$/),
];

test('a cold start asks for each thing once, one after the other', async () => {
  await launch(await startApp());
  expect(await requests()).toEqual([
    ...untilBag,
    'POST /baskets',
    'GET /site',
    expect.stringMatching(/^POST .*\/homepage-carousel$/),
    expect.stringMatching(/^GET \/products\//),
    expect.stringMatching(/^POST .*\/homepage-carousel-new-arrivals$/),
    expect.stringMatching(/^GET \/products\//),
    expect.stringMatching(/^GET .*\/orders$/),
  ]);
});

test('nothing else is asked for until the bag is there', async () => {
  await sandbox.fault({ match: 'GET .*/baskets$', delay: 1000 });
  const launching = launch(await startApp());
  // The launch isn't awaited yet. The loop waits until the bag is asked for, then 200 ms of the
  // 1000 ms delay are left for a request that comes too early to show itself.
  while (!(await requests()).at(-1)?.endsWith('/baskets')) await sleep(10);
  await sleep(200);
  expect(await requests()).toEqual(untilBag);
  await launching;
  expect((await requests()).at(-1)).toMatch(/orders$/);
});

test('the app runs without a bag', async () => {
  const log = jest.spyOn(console, 'log').mockReturnValue();
  // The failure ends the try block of onLaunchApp, so the steps after the bag are skipped, yet the
  // same app is returned.
  await sandbox.fault({ match: 'GET .*/baskets$', status: 500 });
  const app = await startApp();
  expect(await launch(app)).toBe(app);
  expect(log).toHaveBeenCalledWith(expect.stringMatching(/^\[LAUNCH APP\] ERROR AT UPDATE SESSION TOKEN: /));
  expect(await requests()).toEqual(untilBag);
});

test('a customer finds their account again', async () => {
  const { login } = await import('@src/store/account/thunks');
  await login(dispatch, 'ada@solvane.example', 'Solvane!23');
  const app = await launch(await startApp());
  expect(stateOf(app)?.account.data.value).toMatchObject({ firstName: 'Ada' });
});

test('an ad that opens the app after a sign-out is reported without the former customer', async () => {
  const { login, logout } = await import('@src/store/account/thunks');
  await login(dispatch, 'ada@solvane.example', 'Solvane!23');
  const { store } = await launch(await startApp());
  const openByAd = async () => {
    // The mock is set before the link arrives and holds for one call, so the promise resolves with
    // the details of the next event logged.
    const reported = new Promise((resolve) =>
      jest.mocked(AppEventsLogger.logEvent).mockImplementationOnce((_, details) => resolve(details)),
    );
    // Calls the listener that was registered last, as the phone does when a link opens the app.
    jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url: 'solvane://home?from=facebook' });
    return reported;
  };
  expect(await openByAd()).toMatchObject({ email: 'ada@solvane.example' });
  if (store) await logout(store.dispatch);
  expect(await openByAd()).toMatchObject({ email: '', birthday: '' });
});

test.each([
  [{ id: 'TK205_CLY', variants: [{ id: 'TK205_CLY_M', optionValues: [] }] }, 'TK205_CLY_M'],
  [{ id: 'TK205_CLY_S', variants: [] }, 'TK205_CLY_S'],
])('of the product %j on a screen of the builder, %s goes into the bag', async (product, expected) => {
  const { sellFromBuilder } = await import('./sell-from-builder');
  const app = await startApp();
  sellFromBuilder(app);
  const bag = () => stateOf(app)?.cart.data.value;
  app.cellary?.dispatch(ProductAddToCart.create({ title: 'Tank', ...product }));
  // The handler buys without the dispatch waiting for it, so the bag has to be polled.
  while (!bag()) await sleep(10);
  expect(bag()?.items).toMatchObject([{ productId: expected, quantity: 1 }]);
});
