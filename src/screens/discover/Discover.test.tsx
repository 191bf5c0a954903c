import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { WebView } from 'react-native-webview';

const { sandbox, navigator, store, open, press } = startApp();

const asked = async (path: string) =>
  (await sandbox.requests()).filter((request) => request.path.includes(path));

/** What the magazine was last told of its reader. */
async function reader() {
  const { attributes = '{}' } = Object((await asked('fetchContent')).at(-1)?.body);
  return JSON.parse(attributes);
}

test('a card opens its story, which the feed has brought along', async () => {
  await userEvent.press(await screen.findByText('Softness for the slow hours'));
  const link = await screen.findByText('SHOP HALO');
  expect(navigator().location.pathname).toBe('/discover/halo-evening');
  expect(await asked('fetchPost')).toEqual([]);
  await userEvent.press(link);
  expect(await screen.findByText(/^Halo \(\d+\)$/)).toBeOnTheScreen();
});

test('the address of a story leads to it also when it is a web page, and else to the shop', async () => {
  await open('/discover/thirty-days');
  await waitFor(() =>
    expect(jest.mocked(WebView).mock.lastCall?.[0].source).toMatchObject({
      uri: expect.stringMatching(/returns-exchanges/),
    }),
  );
  await open('/discover/gone');
  await screen.findByText('No Story Found');
  await press('Shop Now');
  expect(navigator().location.pathname).toBe('/shop');
});

test('who signs in finds the posts for customers in place of those for guests, and is greeted', async () => {
  const { login, logout } = await import('@src/store/account/thunks');
  expect(await screen.findByText('New here?')).toBeOnTheScreen();
  expect(await reader()).toMatchObject({ locale: 'en-US', Country: 'US', 'Login Status': 'Guest' });
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  expect(await screen.findByText('Good to see you, Ada')).toBeOnTheScreen();
  expect(screen.queryByText('New here?')).toBeNull();
  expect(await reader()).toMatchObject({ locale: 'en-US', Country: 'US', 'Login Status': 'Logged In' });
  await act(() => logout(store().dispatch));
  expect(await screen.findByText('New here?')).toBeOnTheScreen();
});
