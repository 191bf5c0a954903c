/*
 * Drives the app from the bag against a sandbox shop, typing codes and walking through the gift
 * modal by the names of its buttons. Each test starts with one product in the bag and the code
 * form open. What is in the bag is read from the store and additions are counted from the
 * sandbox's requests, so the tests cover more than the text on the screen.
 */
import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { act, screen, userEvent } from '@testing-library/react-native';

const { sandbox, store, open, press, select } = startApp();

const button = (name: string | RegExp) => screen.findByRole('button', { name });

/** Sends a code with the keyboard. */
const send = async (code: string) =>
  userEvent.type(await screen.findByLabelText('Enter Code'), code, { submitEditing: true });

/** What each line of a product costs. */
const prices = (id: string) =>
  select(cartSelectors.value)
    ?.items.filter(({ productId }) => productId === id)
    .map(({ priceAfterOrderDiscount }) => priceAfterOrderDiscount?.value.toNumber());

/** How often the shop was asked to put something into the bag. */
const countAdditions = async () =>
  (await act(sandbox.requests)).filter(({ method, path }) => method === 'POST' && path.endsWith('/items'))
    .length;

beforeEach(async () => {
  // The cards of the bag's shelf would go on loading after each test.
  await sandbox.fault({ match: '/recs/', status: 200, body: { recs: [] }, times: 100 });
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'TK205_CLY_M'));
  await open('/cart');
  await press('Add Promo Code');
});

// NOPE leaves the field in place with a message, while BIGBAG40 enters the bag without counting
// and its line takes the place of the field. Clearing it brings back an empty, collapsed form.
test('a code that does not count stays in the bag until it is cleared', async () => {
  await send('NOPE');
  expect(await screen.findByText('Please enter a valid code')).toBeOnTheScreen();
  await userEvent.clear(screen.getByLabelText('Enter Code'));
  await send('BIGBAG40');
  expect(await screen.findByText('BIGBAG40 cannot be applied')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Enter Code')).toBeNull();
  await press('clear');
  expect(await button('Add Promo Code')).toBeCollapsed();
  expect(screen.getByLabelText('Enter Code', { hidden: true })).toHaveDisplayValue('');
});

// The free cap and the bought one share a product id but must remain two lines: prices gives [0]
// and then [0, 24.99].
test('of several gifts one is chosen, and the same product can be bought as well', async () => {
  const cap = 'AC801_SGE_One_Sz';
  await send('FREEGIFT');
  expect(await button(/^Next/)).toBeDisabled();
  await press('Studio Run Cap');
  await press(/^Next/);
  await press('Add Free Gift to Bag');
  expect(await screen.findByText('FREEGIFT - Applied')).toBeOnTheScreen();
  expect(prices(cap)).toEqual([0]);
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, cap));
  expect(prices(cap)).toEqual([0, 24.99]);
});

// Closing the modal makes the chooser answer false, so the coupon is removed and its code is kept
// for the form. The second round opens a new grid without a highlight, hence the disabled button.
test('a gift that is turned down takes its code along, which can be applied again', async () => {
  await send('FREEGIFT');
  await press('Studio Run Cap');
  await press(/^Next/);
  await press('Go Back');
  await press('Close');
  expect(await screen.findByLabelText('Enter Code')).toHaveDisplayValue('FREEGIFT');
  await press('APPLY');
  expect(await button(/^Next/)).toBeDisabled();
});

test('a gift needs a size, and one that the shop refuses is still to be chosen', async () => {
  const add = () => press('Add Free Gift to Bag');
  // The product added before each test is counted already, so the later check compares with this
  // number and not with zero.
  const count = await countAdditions();
  await send('ONEGIFT');
  await add();
  expect(screen.getByText(/Select Size/)).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Go Back' })).toBeNull();
  expect(await countAdditions()).toBe(count);

  // The first request after this is refused with status 400. The next press succeeds without
  // choosing M again, which shows that the choice outlives the failure; the removal message at the
  // end proves that the gift had reached the bag.
  await press('M');
  await act(() => sandbox.fault({ match: 'POST .*/items', status: 400 }));
  await add();
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  await add();
  await press('clear');
  expect(await screen.findByText('Breeze Racerback Tank has been removed from your bag')).toBeOnTheScreen();
  expect(prices('TK201_LIL_M')).toEqual([]);
});
