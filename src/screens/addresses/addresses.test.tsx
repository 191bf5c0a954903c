import type { Fault } from '@sandbox/faults';
import { startApp } from '@src/start/in-tests';
import { accountSelectors } from '@src/store/account/selectors';
import { act, fireEvent, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';

// Two suburbs of Australia share the postal code 4005.
jest.mock('expo-localization');
const [locale] = jest.requireActual<typeof import('expo-localization')>('expo-localization').getLocales();
jest.mocked(getLocales).mockReturnValue([{ ...locale, regionCode: 'AU', languageTag: 'en-AU' }]);

const { sandbox, navigator, store, open, press, select } = startApp();

// Each failure is logged, too.
beforeEach(() => void jest.spyOn(console, 'log').mockReturnValue());

const path = () => navigator().location.pathname;
const saved = () => select(accountSelectors.addresses);
const pressIn = async (address: string, name: string) =>
  userEvent.press(within(await screen.findByLabelText(address)).getByRole('button', { name }));
const playFault = (fault: Fault) => act(() => sandbox.fault(fault));
const field = (name: string) => screen.getByLabelText(name);
const type = (name: string, text: string) => userEvent.type(field(name), text);

async function openBook(email = 'ada@solvane.example') {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, email, 'Solvane!23'));
  await open('/account/address-book');
  await screen.findByRole('button', { name: 'Add an Address' });
}

/** What the shop has of Ada's home. */
const home = {
  id: 'Home',
  firstName: 'Ada',
  lastName: 'Marlow',
  phone: '0400123456',
  address1: '14 Jacaranda Street',
  address2: 'Unit 3',
  city: 'New Farm',
  stateCode: 'QLD',
  postalCode: '4005',
  preferred: true,
};

/** What the lookup knows of a street with the same name. */
const elsewhere = {
  payload: [
    { streetNumber: '14', street: 'Jacaranda St', locality: 'Darwin', province: 'NT', postcode: '0800' },
  ],
};

test.each([
  ['the one that the lookup suggests', undefined, [], { address1: '14 Jacaranda St' }],
  ['their own words', undefined, [/^Original Address/], {}],
  [
    'their own words, when the lookup finds another place',
    { match: '/retrieve', status: 200, body: elsewhere },
    [],
    {},
  ],
  ['their own words, when the lookup fails', { match: '/address/find', status: 503, times: 9 }, [], {}],
])('a customer saves an address as %s', async (_, fault, choice, changes) => {
  await openBook();
  await pressIn('Home', 'Edit Address');
  if (fault) await playFault(fault);
  await press('SAVE CHANGES');
  for (const option of choice) await press(option);
  await press('Use this Address');
  await waitFor(() => expect(path()).toBe('/account/address-book'));
  expect(saved()[0]).toMatchObject({ ...home, ...changes });
});

test('a form that the shopper leaves while it is saved takes no other screen along', async () => {
  await openBook();
  await pressIn('Home', 'Edit Address');
  await press('SAVE CHANGES');
  await playFault({ match: 'PATCH', delay: 500 });
  await press('Use this Address');
  await act(() => navigator().pop());
  await waitFor(() => expect(saved()[0]).toMatchObject({ address1: '14 Jacaranda St' }));
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(path()).toBe('/account/address-book');
});

test('what a form was opened with shows nobody else the address', async () => {
  const { logout } = await import('@src/store/account/thunks');
  await openBook();
  await pressIn('Home', 'Edit Address');
  await screen.findByDisplayValue('14 Jacaranda Street');
  const { pathname, state } = navigator().location;
  await act(() => logout(store().dispatch));
  expect(screen.queryByDisplayValue('14 Jacaranda Street')).toBeNull();

  await openBook('new@solvane.example');
  await act(() => navigator().open(pathname, state));
  await waitFor(() => expect(path()).toBe('/account/address-book'));
  expect(screen.queryByDisplayValue('14 Jacaranda Street')).toBeNull();
});

test('the first address is the primary one, and a postal code finds what nobody has typed yet', async () => {
  await openBook('new@solvane.example');
  expect(screen.getByText(/^THERE ARE NO SAVED ADDRESSES/)).toBeOnTheScreen();
  await press('Add an Address');
  await press('SAVE CHANGES');
  await screen.findByText('Please correct any invalid entries and try again');
  // The lookup has no field for it.
  expect(await screen.findByText('City / Suburb is required')).toBeOnTheScreen();

  await type('Address Title', 'Home');
  await type('First Name', 'Noa');
  await type('Last Name', 'Winter');
  await type('Phone Number', '0400123456');
  await type('Street Address', '1 Nowhere Lane');
  await playFault({ match: 'geocode', delay: 1000 });
  await type('Postcode', '4005');
  // At once, before the answer comes.
  await fireEvent.changeText(field('City / Suburb'), 'New Farm');
  await screen.findByText('Queensland');
  expect(field('City / Suburb').props.value).toBe('New Farm');
  await userEvent.clear(field('Postcode'));
  await type('Postcode', '4000');
  await waitFor(() => expect(field('City / Suburb').props.value).toBe('Brisbane City'));

  await press('SAVE CHANGES');
  await press('Use this Address');
  const address = { id: 'Home', countryCode: 'au', city: 'Brisbane City', stateCode: 'QLD', preferred: true };
  await waitFor(() => expect(saved()).toMatchObject([address]));
});

test('what the shop refuses to do with a saved address is told, and done at the next try', async () => {
  await openBook();
  const ids = () => saved().map(({ id, preferred }) => [id, preferred]);
  await playFault({ match: 'PATCH', status: 400 });
  await pressIn('Work', 'Set as Primary');
  await screen.findByText('Something went wrong');
  await pressIn('Work', 'Set as Primary');
  await waitFor(() =>
    expect(ids()).toEqual([
      ['Home', false],
      ['Work', true],
    ]),
  );

  await playFault({ match: 'DELETE', status: 400 });
  await pressIn('Home', 'Delete Address');
  await press('yes, delete this Address');
  const message = await screen.findByText(/^We couldn’t delete this address/);
  await pressIn('Home', 'Delete Address');
  await press('yes, delete this Address');
  await waitFor(() => expect(ids()).toEqual([['Work', true]]));
  await waitFor(() => expect(message).not.toBeOnTheScreen());
});

test('addresses that could not be read are not taken for none', async () => {
  const { login, logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
  await playFault({ match: 'GET .*/addresses', status: 503, times: 2 });
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  // Only the address book knows which address the form is for.
  await open('/account/address-form');
  await press('try again');
  await screen.findByLabelText('Home');
  expect(path()).toBe('/account/address-book');
});
