/*
 * Runs the shelves inside the app that `startApp` sets up and follows what they lead to: requests
 * to the shop, the wishlist, the product page and the bag. The shelves are imported within the
 * tests, since an import at the top would run before `startApp()` is called.
 */
import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import type { WishlistActions } from './ShelfHeart';

const { sandbox, navigator, show, press, select } = startApp();

/**
 * Takes the id with its size, such as `SB109_BNE_M`. The selector gives undefined for what isn't
 * in the bag.
 */
const isInBag = (id: string) => select(cartSelectors.isInCart(id)) !== undefined;

/**
 * The word boundary ends the match: `/products/LG402_SGE` counts, a path with `/productsets`
 * doesn't.
 */
const asksForProducts = ({ path }: { path: string }) => /\/(products|product_search)\b/.test(path);

test('the two shelves of a page ask the shop for all the cards in view together', async () => {
  const { CtlCarousel } = await import('./CtlCarousel');
  const { ConnectedRecommendedForCarousel } = await import('./ConnectedRecommendedForCarousel');
  const { useCTLProducts } = await import('./use-ctl-products');
  const { useRecommendedProducts } = await import('./use-recommended-products');
  // Requests made before the shelves are shown are counted here, so that `slice` can leave them
  // out below.
  const earlier = (await act(sandbox.requests)).length;
  await show(function Shelves() {
    return (
      <>
        <CtlCarousel items={useCTLProducts('LG402_SGE')} />
        <ConnectedRecommendedForCarousel recommendedProducts={useRecommendedProducts('LG402_SGE')} />
      </>
    );
  });
  // The other colours of a card come last.
  await waitFor(() => expect(screen.getAllByRole('button', { name: 'Black' })).toHaveLength(6));
  // Read only after the wait above, else the late requests for the other colours would be missed.
  const requests = (await act(sandbox.requests)).slice(earlier).filter(asksForProducts);
  // A ceiling, not an exact number: fewer requests pass too.
  expect(requests.length).toBeLessThanOrEqual(12);
});

test('a shelf with nothing on it has no heading either', async () => {
  const { ConnectedRecommendedForCarousel } = await import('./ConnectedRecommendedForCarousel');
  await show(function EmptyShelf() {
    return <ConnectedRecommendedForCarousel recommendedProducts={[]} />;
  });
  expect(screen.queryByText('RECOMMENDED FOR YOU')).toBeNull();
});

/** A shelf of one card. */
async function showCard(id: string, actions?: WishlistActions) {
  const { ConnectedRecommendedForCarousel } = await import('./ConnectedRecommendedForCarousel');
  const { loadProduct } = await import('@src/data/shop/products');
  // Loaded before anything is shown, so the shelf starts with its card and not with the empty box.
  const products = [await act(() => loadProduct(id))];
  await show(function Card() {
    // `isFromPDP` is what gives the card its heart and its bag button, which the tests press.
    return <ConnectedRecommendedForCarousel isFromPDP recommendedProducts={products} {...actions} />;
  });
}

test('a card keeps, opens and sells the colour that it shows', async () => {
  const moveToWishlist = jest.fn();
  await showCard('SB109_RSE', { moveToWishlist });
  // Rose is reduced, bone isn't.
  expect(screen.getAllByText(/^\$/)).toHaveLength(2);
  await press('Bone');
  // One price is left, which shows that the card has moved on to the data of the new colour.
  expect(screen.getAllByText(/^\$/)).toHaveLength(1);
  await press(/^Wishlist:/);
  // The heart passes on the colour shown, not the rose item that the shelf was given.
  expect(moveToWishlist).toHaveBeenCalledWith(expect.objectContaining({ id: 'SB109_BNE' }));
  await userEvent.press(screen.getByLabelText(/^Ridge/));
  expect(navigator().location.pathname).toBe('/shop/product/SB109_BNE');
  // Back on the shelf the card must still show bone, or the bag would get another colour at the
  // end.
  await act(() => navigator().pop());
  await press('Add to Bag');
  await press('M');
  await press(/^VIEW MY BAG/);
  expect(isInBag('SB109_BNE_M')).toBe(true);
});

// In a row without a size no size is pressed, as the id already names one that can be bought. The
// last row shows that the label `One Size` and the id's ending `One_Sz` differ.
test.each([
  ['TK205_CLY_M', undefined, 'TK205_CLY_M'],
  // Sold out in this size.
  ['SB102_BLK_S', 'M', 'SB102_BLK_M'],
  ['AC804_PLM', 'One Size', 'AC804_PLM_One_Sz'],
])('%s asks for the size %s and puts %s into the bag', async (id, size, added) => {
  await showCard(id);
  await press('Add to Bag');
  if (size) await press(size);
  await press(/^VIEW MY BAG/);
  expect(isInBag(added)).toBe(true);
});
