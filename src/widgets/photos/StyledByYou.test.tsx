/*
 * Plays the photo wizard inside the whole app, with the device's permissions and the Facebook
 * login mocked. Each test opens the wizard from a product page and judges mainly by the buttons
 * and photos that a shopper finds there. Two of them sign the customer out, one with photos in
 * view and one with a login still pending, to hold that nothing of one customer reaches the next.
 */
import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { AccessToken, LoginManager } from 'react-native-fbsdk-next';

const { sandbox, store, open, press } = startApp();

const openTab = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
/**
 * Rejects where no photo turns up, so absence is tested with `queryByRole` instead.
 */
const photos = () => screen.findAllByRole('button', { name: /^Photo \d/ });

async function openWizard() {
  await open('/shop/product/LG402_SGE');
  await press('UPLOAD YOUR LOOK');
  await screen.findByRole('heading', { name: 'Select Your Content' });
}

test('a shopper who keeps their photos to themselves is asked again with each press', async () => {
  const refused = { granted: false } as Awaited<ReturnType<typeof getPermissionsAsync>>;
  jest.mocked(getPermissionsAsync).mockResolvedValue(refused);
  // One answer for the question asked on opening, one for the press: together the two calls
  // expected below.
  jest.mocked(requestPermissionsAsync).mockResolvedValueOnce(refused).mockResolvedValueOnce(refused);
  await openWizard();
  await press('GET PERMISSIONS');
  expect(requestPermissionsAsync).toHaveBeenCalledTimes(2);
  expect(screen.queryByRole('button', { name: /^Photo/ })).toBeNull();
});

test('who shops next on the phone sees nothing of the photos that were there before', async () => {
  await openWizard();
  await openTab('Facebook');
  // The latest may all be films.
  const films = { items: [{ type: 'video', link: 'x' }], paging: { cursors: { after: '9' } } };
  // This page holds no image but names a cursor, so the reading goes on after it, and the three
  // photos come from a later page.
  await sandbox.fault({ match: 'GET .*/facebook/media', status: 200, body: { data: films } });
  await press('CONNECT TO FACEBOOK');
  expect(await photos()).toHaveLength(3);

  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  await openTab('Facebook');
  // The next shopper turns back from the login, so any photo in view now would be one of the last
  // shopper's.
  jest.mocked(LoginManager.logInWithPermissions).mockResolvedValueOnce({ isCancelled: true });
  await press('CONNECT TO FACEBOOK');
  await screen.findByRole('button', { name: 'CONNECT TO FACEBOOK' });
  expect(screen.queryByRole('button', { name: /^Photo/ })).toBeNull();
});

test('a network that lets a customer in only when they have left shows the next one nothing', async () => {
  await openWizard();
  await openTab('Facebook');
  const answer = Promise.withResolvers<void>();
  const connect = jest.mocked(LoginManager.logInWithPermissions);
  // Holds the first login until `answer` resolves, then calls the mock again, now with its usual
  // behaviour. That second call is the `calls + 1` below.
  connect.mockImplementationOnce(() => answer.promise.then(() => LoginManager.logInWithPermissions([])));
  await press('CONNECT TO FACEBOOK');
  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  const calls = connect.mock.calls.length;
  await act(() => answer.resolve());
  await waitFor(async () => {
    expect(connect.mock.calls.length).toBe(calls + 1);
    expect(await AccessToken.getCurrentAccessToken()).toBeUndefined();
  });
  const { getFacebookAccessToken } = await import('@src/data/shop/credentials');
  expect(await getFacebookAccessToken()).toBe('');
});

// The two end differently when a read fails: Instagram counts as not connected and offers its
// login, Facebook as connected with an empty list, which leaves Disconnect.
test.each([
  ['Instagram', 'CONNECT TO INSTAGRAM'],
  ['Facebook', 'Disconnect'],
])('when %s no longer shows the photos, the shopper can press %s', async (network, button) => {
  jest.spyOn(console, 'log').mockReturnValue();
  const { setFacebookCredToken, setInstagramAccessToken } = await import('@src/data/shop/credentials');
  await Promise.all([setFacebookCredToken('old'), setInstagramAccessToken('old')]);
  await openWizard();
  await openTab(network);
  await screen.findByRole('button', { name: button });
  expect(screen.queryByRole('button', { name: /^Photo/ })).toBeNull();
});
