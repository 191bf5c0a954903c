import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';
import { Dimensions } from 'react-native';

jest.mock('expo-localization', () => ({
  getLocales: () => [{ regionCode: 'AU', languageTag: 'en-AU' }],
}));

const { sandbox, open, store, navigator, press, select } = startApp();

const button = (name: string) => screen.getByRole('button', { name });

/** The shelves of the page have colours too. */
const colours = () => within(screen.getByLabelText('Colour'));
const colour = (name: string) => colours().getByRole('button', { name });
/** The page's own way into the bag stands after those of other products. */
const mainButton = (name: string) => screen.getAllByRole('button', { name }).reduce((_, last) => last);

/** Opens a page and waits for another colour of the style, which comes last. */
async function visit(id: string, other: string, data?: object) {
  await open(`/shop/product/${id}`, data);
  await waitFor(() => colour(other));
}

test('a size stays chosen in another colour, though it is sold out there', async () => {
  await visit('SB102_CLY', 'Black');
  await press('S');
  await userEvent.press(colour('Black'));
  expect(mainButton('Out of Stock')).toBeDisabled();
  await press('M');
  expect(mainButton('Add to Bag')).toBeEnabled();
});

test('each colour and each size has its own price, which is the one in the bag', async () => {
  await visit('SB109_RSE', 'Bone');
  expect(screen.getByText('$39.99')).toBeOnTheScreen();
  await userEvent.press(colour('Bone'));
  expect(screen.getByText('$59.99')).toBeOnTheScreen();

  await visit('AC803_BNE', 'Deep Teal');
  expect(screen.getByText('$39.99 - $59.99')).toBeOnTheScreen();
  await press('1L');
  expect(screen.getByText('$59.99')).toBeOnTheScreen();
  await userEvent.press(mainButton('Add to Bag'));
  await press('VIEW MY BAG (1)');
  expect(navigator().location.pathname).toBe('/cart');
  expect(select(cartSelectors.subtotal)?.value.toNumber()).toBe(59.99);
});

test('of a colour, no more can be chosen than there is', async () => {
  await visit('TP303_BLK', 'Powder Sky');
  for (const _ of '1234') await press('Increase');
  expect(screen.getByText('Qty: 5')).toBeOnTheScreen();
  await userEvent.press(colour('Powder Sky'));
  expect(screen.getByText('Qty: 3')).toBeOnTheScreen();
  expect(button('Increase')).toBeDisabled();
});

test('of a size, the shop may have fewer than the page lets choose', async () => {
  await sandbox.set({ stock: { TK205_CLY_M: 1 } });
  await visit('TK205_CLY', 'Black');
  await press('M');
  await press('Increase');
  await userEvent.press(mainButton('Add to Bag'));
  expect(await screen.findByText('Out of Stock')).toBeOnTheScreen();
});

test('a size that is sold out can be chosen on the way to the bag, but stays out of it', async () => {
  await visit('SB102_BLK', 'Clay');
  await userEvent.press(mainButton('Add to Bag'));
  await press('S Out of Stock');
  expect(mainButton('Out of Stock')).toBeDisabled();
  expect(screen.queryByText('Something went wrong')).toBeNull();
  expect((await sandbox.requests()).filter(({ path }) => path.endsWith('/items'))).toEqual([]);
});

test('a page that cannot be loaded says so, and can be tried again', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await sandbox.fault({ match: 'GET .*/products/.*PT502_KHK', drop: 'request' });
  await open('/shop/product/PT502_KHK');
  await press('try again');
  await waitFor(() => colour('Black'));
});

test('what the opener knows stands at once, also when the other colours cannot be loaded', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  const { commerceDataSource } = await import('@src/data/shop/instances');
  const product = await commerceDataSource.fetchProduct('TK206_TEA');
  // Home asks for them too, for what was looked at.
  await sandbox.fault({ match: 'GET .*/products/.*TK206_BLK', delay: 300, status: 503, times: 99 });
  await open('/shop/product/TK206_TEA', { product });
  expect(screen.getByRole('heading', { name: product.title })).toBeOnTheScreen();
  expect(colours().queryByRole('button', { name: 'Black' })).toBeNull();
  const tryAgain = await screen.findByRole('button', { name: 'try again' });
  await sandbox.clearFaults();
  await userEvent.press(tryAgain);
  await waitFor(() => colour('Black'));
});

test('the page of a link stands before the other colours are there', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await sandbox.fault({ match: 'GET .*/products/.*TK206_BLK', status: 503, times: 99 });
  await open('/shop/product/TK206_TEA');
  await screen.findByRole('button', { name: 'try again' });
  expect(colour('Deep Teal')).toBeOnTheScreen();
});

test('a price that has changed since the opener read it is the new one', async () => {
  const { loadProduct } = await import('@src/data/shop/products');
  const product = await loadProduct('SB109_BNE');
  await open('/shop/product/SB109_BNE', {
    product: { ...product, price: product.originalPrice, title: 'Old' },
  });
  expect(await screen.findByText('$59.99')).toBeOnTheScreen();
});

test('a colour that the shop no longer has is missing alone', async () => {
  const { loadProduct } = await import('@src/data/shop/products');
  const product = await loadProduct('TK206_TEA');
  const variationGroupIds = ['TK206_OLD', ...(product.variationGroupIds ?? [])];
  await open('/shop/product/TK206_TEA', { product: { ...product, variationGroupIds } });
  await waitFor(() => colour('Black'));
});

test('a tablet has no room for the links below the choice', async () => {
  await visit('LG402_SGE', 'Black');
  const setWidth = (width: number) => {
    const size = { width, height: 800, scale: 1, fontScale: 1 };
    return act(() => Dimensions.set({ window: size, screen: size }));
  };
  await setWidth(959);
  expect(button('Product Description')).toBeOnTheScreen();
  await setWidth(960);
  expect(screen.queryByRole('button', { name: 'Product Description' })).toBeNull();
  await setWidth(390);
});

test('gift cards have a screen of their own', async () => {
  await open('/shop/product/PHYGC_GLD_50');
  await waitFor(() => expect(navigator().location.pathname).toBe('/buyGiftCard'));
  expect(navigator().location.state).toEqual({ isPhysicalGiftCard: true });
});

test('what a guest wants to keep is on the wishlist of the account that they make for it', async () => {
  await visit('TK205_CLY', 'Black');
  await press('M');
  await press('Add to Wishlist');
  await press('Create Account');
  const entries = {
    'First Name': 'Kim',
    'Last Name': 'Lee',
    'Email Address': 'kim@mail.example',
    Password: 'Solvane!23',
    'Confirm Password': 'Solvane!23',
  };
  for (const [title, entry] of Object.entries(entries)) {
    await userEvent.type(await screen.findByLabelText(title), entry);
  }
  await press('Create Account');
  await screen.findByRole('button', { name: 'Added to Wishlist' });
  expect(select(wishlistSelectors.items).map(({ productId }) => productId)).toEqual(['TK205_CLY_M']);
});

describe('a customer', () => {
  const listed = () => select(wishlistSelectors.items).map(({ productId }) => productId);

  const readWishlist = async () => {
    const { fetchWishlistData } = await import('@src/store/wishlist/thunks');
    await act(() => fetchWishlistData(store().dispatch));
  };

  beforeEach(async () => {
    const { login } = await import('@src/store/account/thunks');
    await act(() => login(store().dispatch, 'ada@solvane.example', 'Solvane!23'));
    await readWishlist();
  });
  // Readings of the list take turns: those that a test has begun have ended with this one.
  afterEach(readWishlist);

  test('takes off the wishlist what is on it in any size, and puts it back', async () => {
    await visit('TK205_CLY', 'Black');
    await press('Added to Wishlist');
    await waitFor(() => expect(listed()).toEqual(['LG402_SGE', 'AC804_PLM_One_Sz']));
    await waitFor(() => expect(button('Add to Wishlist')).toBeEnabled());
    await press('Add to Wishlist');
    await press('View Wishlist');
    await waitFor(() => expect(navigator().location.pathname).toBe('/wishlist'));
    expect(listed()).toContain('TK205_CLY');
  });

  test('changes a row of the wishlist, which stays when the shop refuses the other one', async () => {
    const [row] = select(wishlistSelectors.items).filter(({ productId }) => productId === 'TK205_CLY_M');
    const item = { ...row?.product, id: row?.id, handle: row?.productId };
    const change = async (size: string) => {
      await visit('TK205_CLY_M', 'Black', { successRedirectFromWishList: true, item });
      await press(size);
      await press('UPDATE');
    };
    await sandbox.fault({ match: 'POST .*/product_lists/', status: 400 });
    await change('L');
    expect(await screen.findByText('Something went wrong')).toBeOnTheScreen();
    expect(listed()).toHaveLength(3);

    await change('M');
    await waitFor(() => expect(navigator().location.pathname).toBe('/wishlist'));
    expect(listed()).toContain('TK205_CLY_M');

    await change('L');
    await waitFor(() => expect(listed()).toEqual(['LG402_SGE', 'AC804_PLM_One_Sz', 'TK205_CLY_L']));
    await waitFor(() => expect(navigator().location.pathname).toBe('/wishlist'));
  });
});
