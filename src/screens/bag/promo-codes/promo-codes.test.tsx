import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import type { AppStoreState } from '@src/store/reducers';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';

const { sandbox, store, show } = startApp();

const button = (name: string | RegExp) => screen.findByRole('button', { name });
const press = async (name: string | RegExp) => userEvent.press(await button(name));

/** The lines of the bag, each with what it costs. */
const lines = () =>
  cartSelectors
    .value(store().getState() as AppStoreState)
    ?.items.map(
      ({ productId, priceAfterOrderDiscount }) => `${productId} $${priceAfterOrderDiscount?.value}`,
    );

beforeEach(async () => {
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'TK205_CLY_M'));
  const { PromoAccordion } = await import('./PromoAccordion');
  await show(function Bag() {
    return <PromoAccordion />;
  });
});

/** Sends a code with the keyboard. */
const send = async (code: string) =>
  userEvent.type(await screen.findByLabelText('Enter Code'), code, { submitEditing: true });

test('a code that does not count stays in the bag until it is cleared', async () => {
  await press('Add Promo Code');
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

test('of several gifts one is chosen, and the same product can be bought as well', async () => {
  await press('Add Promo Code');
  await send('FREEGIFT');
  expect(await button(/^Next/)).toBeDisabled();
  await press('Studio Run Cap');
  await press(/^Next/);
  await press('Add Free Gift to Bag');
  expect(await screen.findByText('FREEGIFT - Applied')).toBeOnTheScreen();
  expect(lines()).toEqual(['TK205_CLY_M $64.99', 'AC801_SGE_One_Sz $0']);
  const { addToCart } = await import('@src/store/cart/thunks');
  await act(() => addToCart(store().dispatch, 'AC801_SGE_One_Sz'));
  expect(lines()).toEqual(['TK205_CLY_M $64.99', 'AC801_SGE_One_Sz $0', 'AC801_SGE_One_Sz $39.99']);
});

test('a gift that is turned down takes its code along, which can be applied again', async () => {
  await press('Add Promo Code');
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
  await press('Add Promo Code');
  await send('ONEGIFT');
  const add = () => press('Add Free Gift to Bag');
  await waitFor(async () => expect(await button('Add Free Gift to Bag')).toBeEnabled());
  expect(screen.queryByRole('button', { name: 'Go Back' })).toBeNull();
  const { length } = await act(sandbox.requests);
  await add();
  expect(screen.getByText(/Select Size/)).toBeOnTheScreen();
  expect(await act(sandbox.requests)).toHaveLength(length);

  await press('M');
  await act(() => sandbox.fault({ match: 'POST .*/items', status: 400 }));
  await add();
  expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
  expect(lines()).toHaveLength(1);
  await add();
  await press('clear');
  expect(await screen.findByText('Breeze Racerback Tank has been removed from your bag')).toBeOnTheScreen();
  expect(lines()).toHaveLength(1);
});
