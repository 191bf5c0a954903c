/*
 * Checks the cart badge, the plain line, its details and the line of a variant by what is on the
 * screen and what the callbacks receive. The lines are built from the one tank record, with props
 * laid over it for each case. Owners are mocks that never draw again by themselves, so a quantity
 * stays as it was until a test renders anew.
 */
import { press } from '@platform/in-tests';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import Decimal from 'decimal.js';
import { Text } from 'react-native';
import { CartCount } from './CartCount';
import { CartItem, type CartItemProps } from './CartItem';
import { CartItemDetails } from './CartItemDetails';
import { VariantCartItem, type VariantCartItemProps } from './VariantCartItem';

const money = (value: number, currencyCode = 'AUD') => ({ value: new Decimal(value), currencyCode });
/**
 * The productId equals the id of the variant further down, so the two match unless a case changes
 * one of them.
 */
const tank = {
  itemId: 'line',
  productId: 'tank-s',
  title: 'Tank',
  handle: 'tank',
  quantity: 1,
  images: [{ uri: '' }, { uri: 'tank.jpg' }],
};

// The label groups the digits, 1,200, while the badge shows 1200. Without a count the label says 0
// and no badge text is left.
test('the cart tells how much is in it', async () => {
  await render(<CartCount count={1200} />);
  expect(screen.getByLabelText('1,200 Items In Your Cart')).toHaveTextContent('1200');
  await render(<CartCount />);
  expect(screen.getByLabelText('0 Items In Your Cart')).toHaveTextContent('');
});

describe('a plain line', () => {
  // Makes new mocks at each call, so no calls carry over from one test to another.
  const owner = () => ({ updateQty: jest.fn(async () => {}), removeItem: jest.fn(async () => {}) });
  const line = (props: Partial<CartItemProps>) => <CartItem {...tank} {...owner()} {...props} />;

  test('asks its owner for changes, with all that it was given', async () => {
    const props = { ...tank, ...owner(), onImagePress: jest.fn() };
    await render(<CartItem {...props} />);
    await press('Increase');
    await press('Decrease');
    await press('Remove');
    await fireEvent.press(screen.getByRole('link', { name: 'Tank' }));
    // Both presses start from the quantity 1 in the props, hence 2 and then 0, not 2 and then 1.
    expect(props.updateQty.mock.calls).toEqual([
      [props, 2],
      [props, 0],
    ]);
    expect(props.removeItem.mock.calls).toEqual([[props]]);
    expect(props.onImagePress.mock.calls).toEqual([[props]]);
  });

  // Null details bring back the line's own, while a given remove button replaces the usual one.
  test('draws its own details where the owner has none', async () => {
    await render(line({ renderDetails: () => null, renderRemoveButton: () => <Text>Not yet</Text> }));
    expect(screen.getByText('#tank-s')).toBeOnTheScreen();
    expect(screen.getByText('Not yet')).toBeOnTheScreen();
    expect(screen.queryByText('Remove')).not.toBeOnTheScreen();
  });

  // The report is written only after the rejected promise has been awaited, hence waitFor.
  // Replacing console.error lets the test count the report and keeps it out of the output.
  test('reports a change that failed, and keeps its quantity', async () => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    await render(line({ updateQty: () => Promise.reject(new Error('The shop is closed')) }));
    await press('Increase');
    await waitFor(() => expect(log).toHaveBeenCalledTimes(1));
    expect(screen.getByText('1')).toBeOnTheScreen();
    log.mockRestore();
  });
});

// No currency has the code nothing, so the total yields one report and no row, and the unit price
// is the only text left.
test('an amount that cannot be written is reported and left out', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await render(<CartItemDetails price={money(12.5)} totalPrice={money(25, 'nothing')} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Unit Price:$12.50']);
  expect(log).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

describe('a line of a variant', () => {
  // A variant names its option by id, size, and its value by s; the row shows the names for them,
  // Size and Small.
  const options = [{ id: 'size', name: 'Size', values: [{ name: 'Small', value: 's' }] }];
  const variant = { id: 'tank-s', available: true, optionValues: [{ name: 'size', value: 's' }] };
  const line = (props?: Partial<VariantCartItemProps>) => (
    <VariantCartItem {...tank} options={options} variants={[variant]} {...props} />
  );

  // The first case tells no availability of the line itself, so the available variant alone keeps
  // the notice away. In the last, false beats the orderable inventory, and because tank is not the
  // id tank-s, no variant is found and the option row is missing.
  test.each<[string, Partial<VariantCartItemProps>, details: string[], isSoldOut: boolean]>([
    ['tells its options', {}, ['SKU#: tank-s', 'Size: Small'], false],
    [
      'tells that it is sold out',
      { variants: [{ ...variant, available: false }] },
      ['SKU#: tank-s', 'Size: Small'],
      true,
    ],
    ['is sold out if its variant is gone', { productId: 'tank-m' }, ['SKU#: tank-m'], true],
    [
      'knows its only variant if it can be had itself, though it goes by its product',
      { productId: 'tank', inventory: { orderable: true }, variants: [{ ...variant, available: undefined }] },
      ['SKU#: tank', 'Size: Small'],
      false,
    ],
    [
      'goes by its variant where it cannot be had itself',
      { productId: 'tank', available: false, inventory: { orderable: true } },
      ['SKU#: tank'],
      true,
    ],
  ])('%s', async (_, props, details, isSoldOut) => {
    await render(line(props));
    for (const detail of details) expect(screen.getByText(detail)).toBeOnTheScreen();
    // Counting all rows with a colon also catches one that shouldn't be there.
    expect(screen.queryAllByText(/: /)).toHaveLength(details.length);
    expect(screen.queryAllByText('Out of Stock')).toHaveLength(isSoldOut ? 1 : 0);
  });

  test('hands on the line alone, and a quantity within the stock', async () => {
    const onMoveToWishlist = jest.fn();
    const onQtyChange = jest.fn(async () => {});
    await render(line({ onMoveToWishlist, onQtyChange, inventory: { stock: 2 } }));
    await press('Move to Wishlist');
    // The expected object has no callbacks in it: the line must arrive without them.
    expect(onMoveToWishlist).toHaveBeenCalledWith({
      ...tank,
      options,
      variants: [variant],
      inventory: { stock: 2 },
    });
    await press('Increase');
    expect(onQtyChange.mock.calls).toEqual([['line', 2]]);
    // Stands in for the owner drawing the line with its new quantity. At 2 of 2 in stock the limit
    // is reached.
    await screen.rerender(line({ quantity: 2, inventory: { stock: 2 } }));
    expect(screen.getByRole('button', { name: 'Increase' })).toBeDisabled();
  });
});
