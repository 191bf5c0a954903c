import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent } from '@testing-library/react-native';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-media-library';
import { LoginManager } from 'react-native-fbsdk-next';

const { sandbox, store, open, press } = startApp();

const openTab = (name: string) => userEvent.press(screen.getByRole('tab', { name }));
const photos = () => screen.findAllByRole('button', { name: /^Photo \d/ });

async function openWizard() {
  await open('/shop/product/LG402_SGE');
  await press('UPLOAD YOUR LOOK');
  await screen.findByRole('heading', { name: 'Select Your Content' });
}

test('a shopper who keeps their photos to themselves is asked again with each press', async () => {
  const refused = { granted: false } as Awaited<ReturnType<typeof getPermissionsAsync>>;
  jest.mocked(getPermissionsAsync).mockResolvedValue(refused);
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
  await sandbox.fault({ match: 'GET .*/facebook/media', status: 200, body: { data: films } });
  await press('CONNECT TO FACEBOOK');
  expect(await photos()).toHaveLength(3);

  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  await openTab('Facebook');
  jest.mocked(LoginManager.logInWithPermissions).mockResolvedValueOnce({ isCancelled: true });
  await press('CONNECT TO FACEBOOK');
  await screen.findByRole('button', { name: 'CONNECT TO FACEBOOK' });
  expect(screen.queryByRole('button', { name: /^Photo/ })).toBeNull();
});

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
