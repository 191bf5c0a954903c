import { APP_TOKEN } from '@framework/app-shell';
import { ProductAddToCart } from '@framework/builder/actions';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import { Injector } from '@framework/injector';
import { logScreenView } from '@react-native-firebase/analytics';
import { builderAnalytics } from '@src/analytics/builder-analytics';
import type { AppStoreState } from '@src/store/reducers';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { startApp } from './in-tests';

const { sandbox, navigator, store, open } = startApp();

const bag = () => (store().getState() as AppStoreState).cart.data.value?.items ?? [];

test('what is bought on a page counts while the app still starts', async () => {
  const product = { id: 'TK201_BLK_S', title: 'Breeze Racerback Tank' };
  await act(() => Injector.require(APP_TOKEN).cellary?.dispatch(ProductAddToCart.create(product)));
  await waitFor(() => expect(bag()).toMatchObject([{ productId: 'TK201_BLK_S', quantity: 1 }]));
});

test('a page is loaded once, and again when it could not be had', async () => {
  // Home embeds a screen of its own, which has a name.
  const content = 'published-screens/\\d+/components';
  await sandbox.fault({ match: content, status: 500 });
  await open('/demo/layout');
  await userEvent.press(await screen.findByRole('button', { name: 'try again' }));
  expect(await screen.findByText('Dress like an onion')).toBeOnTheScreen();
  await act(() => navigator().pop());
  await open('/demo/layout');
  expect(await screen.findByText('Dress like an onion')).toBeOnTheScreen();
  const asked = (await sandbox.requests()).filter(({ path }) => path.match(content));
  expect(asked.map(({ status }) => status)).toEqual([500, 200]);
});

test('a page is counted each time it is opened, though what counts it comes later', async () => {
  const views = () => jest.mocked(logScreenView).mock.calls.map(([, view]) => view);
  const theView = { screen_name: 'Three layers for cold starts' };
  await open('/demo/layout');
  await screen.findByText('Dress like an onion');
  expect(views()).not.toContainEqual(theView);

  const { cellary } = Injector.require(APP_TOKEN);
  const { setInstance } = createDomainInternalActionCreators({ domainName: 'analytics' });
  const context = { instanceId: '1', implementationName: 'app', instance: builderAnalytics };
  await act(() => cellary?.dispatch(setInstance.create(context)));
  await waitFor(() => expect(views()).toContainEqual(theView));
  await act(() => navigator().pop());
  await open('/demo/layout');
  await waitFor(() =>
    expect(views().filter((view) => view?.screen_name === theView.screen_name)).toHaveLength(2),
  );
});
