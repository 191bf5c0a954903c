/*
 * Runs the outfit builder against a sandbox of the shop and checks what the shopper sees, what was
 * asked of the shop and what ends up in the store. The tests press their way through the app by
 * the names of its buttons; viewOutfit and choose do the steps that several of them share.
 */
import { startApp } from '@src/start/in-tests';
import { cartSelectors } from '@src/store/cart/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { act, screen, userEvent, waitFor, within } from '@testing-library/react-native';

// Fixes the region, so the outcome doesn't hang on the machine. Jest lifts this call above the
// imports, so the app already loads with it.
jest.mock('expo-localization', () => ({
  getLocales: () => [{ regionCode: 'AU', languageTag: 'en-AU' }],
}));

const { sandbox, store, open, press, select } = startApp();

/** What the shop was asked for, row by row. */
const searches = async () =>
  (await sandbox.requests())
    .filter(({ path }) => path.endsWith('/product_search'))
    .map(({ query }) =>
      Object.entries(query)
        .filter(([name]) => /^(refine|start)/.test(name))
        .map(([, value]) => value),
    );

const openBuilder = () => open('/account/mix-n-match');

test('each row has its own type of clothes and filters', async () => {
  await openBuilder();
  await press('Tops (33) Sports Bras');
  await press('Product Type Sports Bras');
  await press('Tanks');
  await press('Go Back');
  await press('Colour');
  await press('White');
  await press('Go Back');
  await press('Done');
  // Pressing the chosen filter again takes it off, which is why the last search equals the third.
  await press('White');
  await screen.findByRole('button', { name: 'Tops (23) Tanks' });
  await screen.findByRole('button', { name: 'Bottoms (54) Tights and Leggings' });
  // The first two searches come from opening the screen, one for each row; after that only the row
  // of tops asks again.
  expect(await searches()).toEqual([
    ['cgid=clothing-sports_bras'],
    ['cgid=clothing-tights_and_leggings'],
    ['cgid=clothing-tanks'],
    ['cgid=clothing-tanks', 'c_color=White'],
    ['cgid=clothing-tanks'],
  ]);
});

test('what did not arrive can be asked for again, and nothing is said to be missing meanwhile', async () => {
  jest.spyOn(console, 'error').mockReturnValue();
  await sandbox.fault({ match: 'product_search.*leggings', status: 503 });
  await openBuilder();
  await press('try again');
  // Checked right after the press, while the new answer may still be on its way.
  expect(screen.queryByText(/No products were found/)).toBeNull();
  await screen.findByRole('button', { name: 'Bottoms (54) Tights and Leggings' });

  await sandbox.fault({ match: 'product_search.*pants', status: 503 });
  await press(/^Bottoms/);
  await press(/^Product Type/);
  await press('Pants');
  await press('Go Back');
  await screen.findByText('Something went wrong');
  await press('Done');
  await screen.findByRole('button', { name: /^Bottoms .* Pants$/ });
});

/** Opens the sheet for the first top and the first bottom. */
async function viewOutfit() {
  await openBuilder();
  const button = await screen.findByRole('button', { name: 'VIEW OUTFIT' });
  // A press on a disabled button does nothing, so the test has to wait.
  await waitFor(() => expect(button).toBeEnabled());
  await userEvent.press(button);
}

/** Chooses a colour and a size of the top, in this order or the other. */
async function choose(...values: string[]) {
  const top = within(await screen.findByLabelText('Halo Racerback Sports Bra'));
  for (const value of values) {
    // One letter means a size and anything longer a colour: M opens Size, Bone opens Color. A size
    // such as XS would be taken for a colour.
    const pill = top.getByRole('button', { name: value.length > 1 ? /^Color/ : /^Size/ });
    await waitFor(() => expect(pill).toBeEnabled());
    await userEvent.press(pill);
    await press(value);
  }
}

// The extra brackets are needed because Jest spreads each row into arguments; this way the values
// arrive as one array.
test.each([[['M', 'Bone']], [['Bone', 'M']]])(
  'an outfit of which %j was chosen comes into the bag, each piece once',
  async (values) => {
    await viewOutfit();
    await choose(...values);
    // The top arrives, the bottom at first doesn't.
    await sandbox.fault({ match: 'POST .*/items$', delay: 1 });
    await sandbox.fault({ match: 'POST .*/items$', status: 400 });
    await press('ADD OUTFIT TO BAG');
    // Only the top was chosen so far, so the size asked for here is that of the bottom.
    await press('S');
    await screen.findByText('Something went wrong');
    expect(screen.queryByText('ITEM ADDED TO BAG')).toBeNull();
    // The message comes just before the screen can be pressed again.
    await act(() => new Promise((resolve) => setTimeout(resolve, 500)));
    await press('ADD OUTFIT TO BAG');
    await screen.findByText('ITEM ADDED TO BAG');
    const lines = select(cartSelectors.value)?.items ?? [];
    // One of each although the button was pressed twice: the second press must not add the top
    // again.
    expect(lines.map(({ productId, quantity }) => [productId, quantity])).toEqual([
      ['SB101_BNE_M', 1],
      ['LG414_MOC_S', 1],
    ]);
  },
);

test('a guest is asked to sign in before an outfit can be on a wishlist', async () => {
  await viewOutfit();
  await press('Add outfit to Wishlist');
  await press('M');
  await screen.findByText('Select Size for Bottom');
  await press('S');
  await screen.findByRole('heading', { name: 'LOGIN TO MOVE TO WISHLIST' });
  expect(screen.queryByText('OUTFIT TOTAL')).toBeNull();
  // Nothing may be asked of the wishlist service before the sign-in.
  expect((await sandbox.requests()).filter(({ path }) => path.includes('product_lists'))).toEqual([]);
});

test('a customer has an outfit on the wishlist, once it is chosen', async () => {
  const { login } = await import('@src/store/account/thunks');
  await act(() => login(store().dispatch, 'new@solvane.example', 'Solvane!23'));
  const listed = () => select(wishlistSelectors.items).map(({ productId }) => productId);
  await viewOutfit();
  const heart = 'Wishlist: Halo Racerback Sports Bra';
  await press(heart);
  await choose('Bone');
  // After the first press on the heart a colour is chosen, but nothing is listed until the heart
  // is pressed again.
  expect(listed()).toEqual([]);
  await press(heart);
  // A colour is enough for the wishlist, so the id ends at BNE, while the one in the bag goes on
  // to the size, as in SB101_BNE_M.
  await waitFor(() => expect(listed()).toEqual(['SB101_BNE']));

  await press('Add outfit to Wishlist');
  await press('M');
  await screen.findByText('Select Size for Bottom');
  await press('S');
  await press('Remove outfit from Wishlist');
  // Removing the outfit must leave the top that was listed by its own heart.
  await waitFor(() => expect(listed()).toEqual(['SB101_BNE']));
});
