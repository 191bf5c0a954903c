/*
 * Drives the wishlist hook against a started store and its sandbox, which can make a matching
 * request fail with a chosen status. Each test signs in, loads the list and calls the hook's
 * handlers, then reads the outcome from the store through selectors and, for the bag, from the
 * toast on screen. The expected ids depend on the sandbox account starting with three listed
 * products.
 */
import { dummyHistory, NAVIGATOR_TOKEN } from '@framework/app-shell/router';
import { Injector } from '@framework/injector';
import { NavigationRoot } from '@platform/navigation';
import { cartSelectors } from '@src/store/cart/selectors';
import { startStore } from '@src/store/in-tests';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { registerToast } from '@src/widgets/sheets/toast';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

const shop = startStore();
const { sandbox, dispatch, select } = shop;

beforeAll(() => Injector.provide({ provide: NAVIGATOR_TOKEN, useValue: dummyHistory }));

const listed = () => select(wishlistSelectors.items).map(({ productId }) => productId);

/**
 * Login has to finish before the list is fetched, and both before the hook renders, so its first
 * render already sees the list id and items. The imports run inside the test, after beforeAll has
 * provided the navigator.
 */
async function openWishlist() {
  const { login } = await import('@src/store/account/thunks');
  const { fetchWishlistData } = await import('@src/store/wishlist/thunks');
  const { useWishlist } = await import('./use-wishlist');
  await act(() => login(dispatch, 'ada@solvane.example', 'Solvane!23'));
  await act(() => fetchWishlistData(dispatch));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={shop.store}>{children}</Provider>
  );
  const { result } = await renderHook(useWishlist, { wrapper });
  return result;
}

test('the heart of a product takes it off the list and puts it back', async () => {
  const wishlist = await openWishlist();
  // Reads current at each press, because the handlers close over the items of the render that made
  // them.
  const press = (productId: string) => act(() => wishlist.current.handleWishListPress(productId));
  expect(listed()).toEqual(['LG402_SGE', 'TK205_CLY_M', 'AC804_PLM_One_Sz']);

  // The style's heart stands for the colour that is on the list.
  expect(await press('LG402')).toBe(true);
  expect(listed()).toEqual(['TK205_CLY_M', 'AC804_PLM_One_Sz']);
  expect(await press('LG402_SGE')).toBe(true);
  expect(listed()).toContain('LG402_SGE');

  // LG402_INK has no match although LG402_SGE is listed: a full colour id doesn't stand for its
  // siblings. The press therefore takes the adding path, and the refused POST must give false,
  // leave three items and clear the loading flag.
  await sandbox.fault({ match: 'POST .*/product_lists/', status: 400 });
  expect(await press('LG402_INK')).toBe(false);
  expect(listed()).toHaveLength(3);
  expect(select(wishlistSelectors.loading)).toBe(false);
});

test('a product moves to the bag, unless the bag refuses it', async () => {
  const wishlist = await openWishlist();
  registerToast();
  // The toast needs a mounted root to appear in, or the text queries below would find nothing.
  await render(<NavigationRoot />);
  const move = async (productId: string) => {
    const item = wishlist.current.getWishlistItem(productId);
    await act(() => wishlist.current.handleAddToCart(item?.id ?? '', productId));
  };
  // The fault has to be spent by the first move, since the same move is repeated below and must
  // succeed.
  await sandbox.fault({ match: 'POST .*/items$', status: 400 });
  await move('TK205_CLY_M');
  expect(listed()).toHaveLength(3);
  expect(screen.queryByText('Item added to bag!')).toBeNull();

  await move('TK205_CLY_M');
  expect(listed()).toEqual(['LG402_SGE', 'AC804_PLM_One_Sz']);
  expect(select(cartSelectors.isInCart('TK205_CLY_M'))).toBeDefined();
  expect(screen.getByText('Item added to bag!')).toBeOnTheScreen();
});
