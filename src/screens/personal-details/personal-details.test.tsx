/*
 * Drives the personal details screens in the started app against a sandboxed shop. Every test
 * begins signed in and on the details page; then it opens the edit screen and checks the route,
 * the requests sent or the customer in the store.
 */
import { startApp } from '@src/start/in-tests';
import { accountSelectors } from '@src/store/account/selectors';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, navigator, store, open, press, select } = startApp();

const path = () => navigator().location.pathname;
const customer = () => select(accountSelectors.value);

/**
 * Cleared first, because the fields start with the stored values and typing would add to them.
 */
async function write(name: string, text: string) {
  const field = await screen.findByLabelText(name);
  await userEvent.clear(field);
  await userEvent.type(field, text);
}

beforeEach(async () => {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
  await open('/account/details');
});

// Bodies are compared whole, so one extra detail fails the test. The last name is sent unchanged
// because it shares a form with the first.
test.each([
  ['fullName', 'First Name', 'Adele', { first_name: 'Adele', last_name: 'Marlow' }],
  ['phone', 'Phone Number', '2125550123', { phone_mobile: '(+1) 2125550123', c_country: '(+1)' }],
  ['birthday', 'Day', '30', { birthday: '1990-06-30' }],
])('a change of %s leaves all other details as the shop has them', async (field, title, text, sent) => {
  await open('/account/personal-details', { field });
  await write(title, text);
  await press('Save Changes');
  // Holds before the request is waited for, since saving closes the screen first.
  expect(path()).toBe('/account/details');
  const changes = async () => (await sandbox.requests()).filter(({ method }) => method === 'PATCH');
  await waitFor(async () => expect((await changes()).map(({ body }) => body)).toEqual([sent]));
});

// The fault is set just before saving, so that only the change meets it.
test('a change that the shop refuses is told, and the old details stand', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/account/personal-details', { field: 'fullName' });
  await write('Last Name', 'Winter');
  await sandbox.fault({ match: 'PATCH', status: 400 });
  await press('Save Changes');
  await screen.findByText('Something went wrong');
  expect(customer()).toMatchObject({ lastName: 'Marlow', phoneMobile: '0400123456' });
});

test('who comes without having chosen what to change gets the menu for that', async () => {
  await open('/account/personal-details');
  await waitFor(() => expect(path()).toBe('/account/details'));
});
