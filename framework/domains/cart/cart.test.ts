/*
 * Runs the cart domain against a sandbox shop, from the facade's commands to the bag in the state.
 * Besides plain changes it covers what depends on timing: changes sent without waiting, a change
 * of customer, and an answer that arrives after its bag was forgotten.
 */
import { makeAccountInstanceFacade } from '@framework/domains/account';
import { domainsLens, follow, startDomains } from '@framework/domains/in-tests';
import { waitFor } from '@testing-library/react-native';
import { createDestroyCartData } from './commands';
import { makeCartFacade } from './facade';

const domains = startDomains();
const facadeOf = makeCartFacade({ lens: domainsLens.extendWithPath('cart') });

async function openBag() {
  const { store, shop } = await domains.openStore();
  const facade = follow(facadeOf(store));
  const bag = () => facade().getCartInstance();
  return {
    store,
    shop,
    bag,
    // Undefined as long as there is no payload, so `[]` means a bag that was read and found empty.
    lines: () => bag()?.cart.payload?.items.map(({ productId, quantity }) => `${productId} ${quantity}`),
    status: () => bag()?.cart.status,
  };
}

test('a bag is filled, changed by line or by product, and emptied', async () => {
  const { bag, lines, status } = await openBag();
  expect(bag()).toMatchObject({ cart: { status: 'idle' } });
  bag()?.fetchCart();
  expect(status()).toBe('loading');
  await waitFor(() => expect(lines()).toEqual([]));
  // The variant goes before the product, hence the line `SB102_CLY_S` and not `SB102`. The next
  // addition doesn't wait for this one; the turns of the effect keep them in order.
  bag()?.addCartItem({ productId: 'SB102', variantId: 'SB102_CLY_S' });
  bag()?.addCartItem({ productId: 'TK201_BLK_S' });
  await waitFor(() => expect(lines()).toEqual(['SB102_CLY_S 1', 'TK201_BLK_S 1']));
  // Names the line by its product, which the source translates to the line's own ID.
  bag()?.updateCartItem({ id: 'TK201_BLK_S', quantity: 3 });
  await waitFor(() => expect(lines()).toEqual(['SB102_CLY_S 1', 'TK201_BLK_S 3']));
  // Here the line's own ID is given, and a quantity of 0 takes the line out.
  bag()?.updateCartItem({ id: bag()?.cart.payload?.items[0]?.itemId ?? '', quantity: 0 });
  await waitFor(() => expect(lines()).toEqual(['TK201_BLK_S 3']));
  bag()?.removeCartItem({ id: 'TK201_BLK_S' });
  await waitFor(() => expect(lines()).toEqual([]));
});

test('of two quick changes the first counts, though the second is refused', async () => {
  const { bag, lines, status } = await openBag();
  bag()?.addCartItem({ variantId: 'SB102_CLY_S' });
  // Sent while the first is under way, and refused by the shop with a 400.
  bag()?.addCartItem({ variantId: 'SB102_BLK_S' });
  await waitFor(() => expect(status()).toBe('failure'));
  // The failure leaves the payload of the first change in place.
  expect(lines()).toEqual(['SB102_CLY_S 1']);
  expect(bag()?.cart.failure).toMatch(/400/);
});

test('who signs out takes their bag along, and finds it at the next sign-in', async () => {
  const { store, bag, lines } = await openBag();
  const account = follow(makeAccountInstanceFacade({ lens: domainsLens.extendWithPath('account') })(store));
  const signIn = () =>
    account().getAccountInstance().actions?.login({ email: 'ada@solvane.example', password: 'Solvane!23' });
  signIn();
  await waitFor(() => expect(account().getAccountInstance().data?.firstName).toBe('Ada'));
  bag()?.addCartItem({ variantId: 'SB102_CLY_S' });
  await waitFor(() => expect(lines()).toEqual(['SB102_CLY_S 1']));
  account().getAccountInstance().actions?.logout();
  // Forgetting the bag alone would make `lines()` undefined. `[]` shows that the bag was also read
  // anew after the sign-out.
  await waitFor(() => expect(lines()).toEqual([]));
  signIn();
  await waitFor(() => expect(lines()).toEqual(['SB102_CLY_S 1']));
});

test('a bag that is forgotten does not come back with an answer on its way', async () => {
  const { store, bag, lines, status } = await openBag();
  bag()?.addCartItem({ variantId: 'SB102_CLY_S' });
  await waitFor(() => expect(lines()).toHaveLength(1));
  // Slows the answer down, so that the bag is forgotten while the second addition is still under
  // way.
  await domains.sandbox.fault({ match: '/baskets', delay: 100 });
  bag()?.addCartItem({ variantId: 'SB102_CLY_S' });
  store.dispatch(createDestroyCartData({ instanceId: bag()?.id ?? '' }).create());
  expect(bag()?.cart).toEqual({ status: 'idle' });
  // Outlasts the delay of 100, so a late answer would have shown itself by now.
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(status()).toBe('idle');
});
