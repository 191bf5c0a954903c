import { startApp } from '@src/start/in-tests';
import { act, screen, userEvent, within } from '@testing-library/react-native';

const { sandbox, open, press } = startApp();

const row = (name: string) => screen.findByLabelText(name);

/** Types a place and searches for it. */
async function search(text: string) {
  const field = await screen.findByLabelText('City, State, Zip Code, or Country');
  await userEvent.clear(field);
  await userEvent.type(field, text);
  await press('Search');
}

test('a place that is found late does not push out a newer one', async () => {
  await open('/account/store-locator');
  await sandbox.fault({ match: 'GET /places/.*York', delay: 1000 });
  await search('New York');
  await search('Austin');
  await row('Solvane South Congress');
  await act(() => new Promise((resolve) => setTimeout(resolve, 1500)));
  expect(await row('Solvane South Congress')).toBeOnTheScreen();
});

test('a place that nobody knows, or that cannot be asked for, has no stores', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await open('/account/store-locator');
  await search('');
  await screen.findByText('Please enter City, State, Zip Code, or Country');
  for (const status of [200, 503]) {
    await sandbox.fault({ match: 'GET /places/', status, body: { addresses: [] } });
    await search('Atlantis');
    await screen.findByText('No stores found');
    await press('Dismiss');
    expect(screen.queryByText('No stores found')).toBeNull();
  }
  await sandbox.fault({ match: 'GET .*/stores', status: 503 });
  await search('Austin');
  await screen.findByText('Something went wrong');
});

test("a store is the customer's own once their account has it", async () => {
  const { commerceDataSource } = await import('@src/data/shop/instances');
  await open('/account/store-locator');
  const pressOwn = async () =>
    userEvent.press(within(await row('Solvane Abbot Kinney')).getByText('Set as my store'));
  await pressOwn();

  // The store doesn't know her yet.
  await commerceDataSource.login('ada@solvane.example', 'Solvane!23');
  await sandbox.fault({ match: 'PATCH .*/customers/', status: 500 });
  await pressOwn();
  await screen.findByText('Something went wrong');
  await pressOwn();
  await screen.findByText('My store');
  // None of them is what the guest has pressed.
  const changes = (await sandbox.requests()).filter(({ method }) => method === 'PATCH');
  expect(changes.map(({ path, body }) => [path.split('/').at(-1), body])).toEqual([
    ['demoAda', expect.objectContaining({ c_mystore: 'US101' })],
    ['demoAda', expect.objectContaining({ c_mystore: 'US101' })],
  ]);
});

test('a store is found by its link, also at the second try', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await sandbox.fault({ match: 'GET .*/stores/AU202', status: 503 });
  await open('/account/store-locator/:storeId/AU202');
  await press('try again');
  await screen.findByText('Bondi Beach, NSW, 2026');
});
