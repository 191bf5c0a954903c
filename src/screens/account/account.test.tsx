import { startApp } from '@src/start/in-tests';
import { accountSelectors } from '@src/store/account/selectors';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

const { sandbox, navigator, store, open, show, press, select, readFailure } = startApp();

/** As the session of an earlier visit would have it: the store doesn't know yet. */
async function returnAsAda() {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23', { shouldMergeCart: true });
}

afterEach(async () => {
  const { logout } = await import('@src/store/account/thunks');
  await act(() => logout(store().dispatch));
});

test("the tab is a guest's until they sign in, and again once they have signed out", async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/account');
  await press('Create Account');
  await screen.findByRole('heading', { name: 'Create Account' });
  await press('Close');
  await press('login');
  await userEvent.type(await screen.findByLabelText('Email Address'), 'ada@solvane.example');
  await userEvent.type(screen.getByLabelText('Password'), 'Solvane!23');
  await press('Login');
  await screen.findByRole('heading', { name: 'Hello, Ada' });

  await sandbox.fault({ match: 'DELETE .*/customers/auth', status: 500 });
  await press('Log Out');
  await readFailure();
  expect(screen.getByRole('heading', { name: 'Hello, Ada' })).toBeOnTheScreen();
  await press('Log Out');
  await screen.findByRole('button', { name: 'login' });
});

test.each(['orders', 'address-book', 'payment', 'delete'])(
  'a guest is led from %s to the sign-in',
  async (path) => {
    await open('/account');
    await open(`/account/${path}`);
    await screen.findByRole('button', { name: 'login' });
    expect(navigator().location.pathname).toBe('/account');
  },
);

test('a customer whose record did not arrive is no guest, and can try again', async () => {
  await returnAsAda();
  await sandbox.fault({ match: 'GET .*/customers/demoAda$', status: 503 });
  await open('/account');
  await press('try again');
  await screen.findByRole('heading', { name: 'Hello, Ada' });
});

test('so can one who has just signed in, though the rest of their account has come', async () => {
  await open('/account');
  await press('login');
  await userEvent.type(await screen.findByLabelText('Email Address'), 'ada@solvane.example');
  await userEvent.type(screen.getByLabelText('Password'), 'Solvane!23');
  await sandbox.fault({ match: 'GET .*/customers/demoAda$', status: 503 });
  await press('Login');
  await press('try again');
  await screen.findByRole('heading', { name: 'Hello, Ada' });
});

test('a customer without an e-mail address sees their account all the same', async () => {
  await returnAsAda();
  const record = { customer_id: 'demoAda', first_name: 'Ada', last_name: 'Marlow' };
  await sandbox.fault({ match: 'GET .*/customers/demoAda(\\?.*)?$', status: 200, body: record, times: 10 });
  await open('/account');
  await screen.findByRole('heading', { name: 'Hello, Ada' });
  await open('/account/details');
  await screen.findByText('Ada Marlow');
});

test('the newsletter reads as it is kept, also after a change that was refused', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await returnAsAda();
  await open('/account/notifications');
  const newsletter = () => screen.findByRole('button', { name: 'Sign me up for email updates:' });
  expect(await newsletter()).toBeSelected();
  await sandbox.fault({ match: 'PATCH .*/customers/', status: 500 });
  await userEvent.press(await newsletter());
  await readFailure();
  expect(await newsletter()).toBeSelected();

  await userEvent.press(await newsletter());
  const isSubscribed = () => select(accountSelectors.value)?.signupToEmailList;
  await waitFor(() => expect(isSubscribed()).toBe(false));
  expect(await newsletter()).not.toBeSelected();
});

test('the details lead to where they are changed, and say what their opener has to', async () => {
  await returnAsAda();
  await open('/account/details', { notification: { type: 'success', message: 'Changes Saved' } });
  await screen.findByText('Changes Saved');
  await screen.findByText('Ada Marlow');
  await userEvent.press(screen.getByText('040-012-3456'));
  expect(navigator().location).toMatchObject({
    pathname: '/account/personal-details',
    state: { field: 'phone', title: 'Phone Number' },
  });
});

test('a wide browser has orders and details beside their names', async () => {
  await returnAsAda();
  const { AccountDetailsWeb } = await import('./AccountDetailsWeb');
  await show(AccountDetailsWeb);
  await screen.findByText(/SV00001187/);
  await userEvent.press(screen.getByText('Account Details'));
  await screen.findByText('Ada Marlow');
  const tabLists = screen.container.queryAll(({ props }) => props.role === 'tablist');
  const tabs = tabLists.find((list) => within(list).queryByText('Account Details'));
  expect(tabs?.parent).toHaveStyle({ flexDirection: 'row' });
});
