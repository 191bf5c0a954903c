import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { startApp } from './in-tests';

const { store, open } = startApp();

async function signIn() {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
}

async function signOut() {
  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
}

test.each([
  ['a gift card’s recipient', '/buyGiftCard', 'Recipient’s Name', ''],
  ['a form of a published page', '/demo/zones/sign-up', 'Name', ''],
  ['who wants an account', '/account/join', 'First Name', 'Kim'],
])(
  'what a guest tells of %s stays at a sign-in, and after the sign-out there is: %s %s "%s"',
  async (_, path, label, left) => {
    await open(path);
    const field = () => screen.findByLabelText(label);
    await userEvent.type(await field(), 'Kim');
    await signIn();
    expect(await field()).toHaveDisplayValue('Kim');
    await signOut();
    expect(await field()).toHaveDisplayValue(left);
  },
);

test('the device keeps what is the shopper’s, not what a service has told of the customer', async () => {
  const kept = {
    pstore: 'store-1',
    RECENTLY_VIEWED_ITEMS: '[{"id":"TK201"}]',
    joinNow: '{"firstName":"Kim"}',
  };
  const known = {
    'https://who.example/': '{"data":"Ada"}',
    'https://who.example//expiresAt': '9999999999999',
  };
  await AsyncStorage.multiSet(Object.entries({ ...kept, ...known }));
  await signIn();
  await AsyncStorage.multiSet(Object.entries(known));
  await signOut();
  await waitFor(async () => expect(await AsyncStorage.getAllKeys()).not.toContain('https://who.example/'));
  expect(Object.fromEntries(await AsyncStorage.multiGet(Object.keys(kept)))).toEqual(kept);
});
