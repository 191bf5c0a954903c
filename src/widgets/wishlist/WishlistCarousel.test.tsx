import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { act, screen, waitFor } from '@testing-library/react-native';

const { sandbox, store, show, press, select } = startApp();

test('what is on the wishlist leaves it for good or for the bag, and only if the shop agrees', async () => {
  const { login } = await import('@src/store/account/thunks');
  const { addToWishlist } = await import('@src/store/wishlist/thunks');
  const { WishlistCarousel } = await import('./WishlistCarousel');
  const onRemoveItem = jest.fn();
  await act(() => sandbox.fault({ match: 'DELETE .*/items/', status: 500 }));
  await act(() => login(store().dispatch, 'new@solvane.example', 'Solvane!23'));
  await show(function Wishlist() {
    return <WishlistCarousel isFromAccount isFromBag onRemoveItem={onRemoveItem} />;
  });
  await screen.findByText('Your wishlist is empty');

  // Lime is sold out.
  for (const id of ['SH605_LIM', 'TK205_CLY_M']) await act(() => addToWishlist(store().dispatch, id));
  await press('REMOVE ALL');
  await screen.findByText(/Something went wrong/);
  expect(screen.getAllByText('Add to Bag')).toHaveLength(2);
  expect(onRemoveItem).not.toHaveBeenCalled();

  await press('REMOVE ALL');
  await waitFor(() => expect(onRemoveItem).toHaveBeenCalledTimes(1));
  await press('Add to Bag');
  await press('VIEW MY BAG (1)');
  expect(select(cartSelectors.isInCart('TK205_CLY_M'))).toBeDefined();
  expect(select(wishlistSelectors.items)).toEqual([]);
  expect(onRemoveItem).toHaveBeenCalledTimes(1);
});
