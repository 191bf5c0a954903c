/*
 * Tries the account operations of the Shopify data source against a sandbox shop, along with what
 * they do to the bag. Each data source stands for a window or a start of the app. Those built from
 * the same config share a device's storage, while a new `shopAt(sandbox)` is another device.
 * `sandbox.fault` spoils the next matching request, so it has to be set right before the request
 * that should fail.
 */
import { inspect } from 'node:util';
import { startSandbox } from '@sandbox/in-tests';
import axios from 'axios';
import { CartApiMixin } from './cart-api-mixin';
import { ShopifyDataSource } from './data-source';
import { findVariant, operationsIn, shopAt } from './in-tests';

/**
 * The shop has to be as new for each test: some change the password, and later ones sign in with
 * the first one again.
 */
const sandbox = startSandbox();

const [email, password] = ['ada@solvane.example', 'Solvane!23'];
const DAY = 24 * 60 * 60 * 1000;

test('a customer takes along the bag that they filled as a guest', async () => {
  const config = shopAt(sandbox);
  const shop = new ShopifyDataSource(config);
  const { id } = await shop.addToCart(await findVariant(shop, 'socks'));
  const { token } = await shop.login(email, password);
  expect(await shop.persistentStorage.getToken()).toMatchObject({ token });
  // Another device finds it by the customer alone.
  const other = new ShopifyDataSource(shopAt(sandbox));
  await other.login(email, password);
  expect(await other.fetchCart()).toMatchObject({ id });

  // Made from the same config as `shop`, so it sees the same stored token and bag.
  const otherWindow = new ShopifyDataSource(config);
  // This window now holds the bag in memory. The check after the sign-out thus shows that it
  // notices the change in the storage.
  expect(await otherWindow.fetchCart()).toMatchObject({ id });
  expect(await shop.logout()).toBe(true);
  expect(await otherWindow.fetchCart()).toEqual({ items: [] });
});

test.each([
  ['finds', 1],
  ['adds to', 2],
])('who has paid as a guest %s their own bag once they are signed in', async (_, itemCount) => {
  const [shop, other] = [new ShopifyDataSource(shopAt(sandbox)), new ShopifyDataSource(shopAt(sandbox))];
  const socks = await findVariant(shop, 'socks');
  await other.login(email, password);
  // Leaves one item in the customer's own bag, which the other device is to find after paying.
  const { id } = await other.addToCart(socks);
  const { webviewCheckoutUrl = '' } = await shop.addToCart(socks);
  // Pays for the guest's bag, so the id on the device belongs to a finished one at sign-in.
  await axios.post(webviewCheckoutUrl);
  await shop.login(email, password);
  // Fetching finds the one item from the other device, and adding makes it 1 + 1 = 2. The id is
  // the customer's bag in both cases.
  const bag = itemCount === 1 ? shop.fetchCart() : shop.addToCart(socks);
  expect(await bag).toMatchObject({ id, itemCount });
});

test('a bag that can not be given to the customer stays on the device, and follows with its next change', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // This middleware runs after the token was made and before the bag is given, so the fault hits
  // the giving and not the sign-in.
  const login = async (_: unknown, token: unknown) => {
    await sandbox.fault({ match: 'graphql', status: 500 });
    return token;
  };
  const config = { ...shopAt(sandbox), middleware: { login } };
  // Each start has an empty memory, so a bag that is found again comes from the storage or from
  // the shop.
  const start = () => new ShopifyDataSource(config);
  const socks = await findVariant(start(), 'socks');
  const { id } = await start().addToCart(socks);
  await start().login(email, password);
  expect(log).toHaveBeenCalledTimes(1);
  expect(await start().fetchCart()).toMatchObject({ id });

  // The bag is still noted as pending, so this change first tries again to give it to the
  // customer. The other device can then find it by the customer alone, with 1 + 1 = 2 items.
  await start().addToCart(socks);
  const otherDevice = new ShopifyDataSource(shopAt(sandbox));
  await otherDevice.login(email, password);
  expect(await otherDevice.fetchCart()).toMatchObject({ id, itemCount: 2 });
});

test.each([
  ['checkout', ShopifyDataSource],
  ['cart', CartApiMixin(ShopifyDataSource)],
])('a bag that is a %s is there at every start of the app', async (_, Shop) => {
  const config = shopAt(sandbox);
  const start = () => new Shop(config);
  const socks = await findVariant(start(), 'socks');
  const { id, webviewCheckoutUrl = '' } = await start().addToCart(socks);
  expect(await start().fetchCart()).toMatchObject({ id, itemCount: 1 });
  await start().login(email, password);
  expect(await start().fetchCart()).toMatchObject({ id, itemCount: 1 });

  // The next one is begun by the customer.
  await axios.post(webviewCheckoutUrl);
  // The paid bag can't be filled any more, so a new one has to begin, with a count of 2 and not 3.
  const next = await start().addToCart(socks, 2);
  expect(next.id).not.toBe(id);
  expect(await start().fetchCart()).toMatchObject({ id: next.id, itemCount: 2 });
  // A token that ended yesterday and that the shop doesn't know can't be renewed and leads to no
  // customer. The id on the device has to do, and the bag must not be lost.
  await start().persistentStorage.setToken({ token: 'unknown', expiresAt: new Date(Date.now() - DAY) });
  expect(await start().fetchCart()).toMatchObject({ id: next.id, itemCount: 2 });
});

test('a failed sign-in stores nothing and tells no password', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  const refusal = await shop.login(email, 'Wrong!23').catch((error: unknown) => error);
  // This is the shop's refusal in a proper answer. The next sign-in meets a failing request
  // instead, which gives another kind of error.
  expect(refusal).toMatchObject({ message: 'Unable to login', data: [{ code: 'UNIDENTIFIED_CUSTOMER' }] });
  await sandbox.fault({ match: 'graphql', status: 500, body: { errors: [{ message: 'Try later' }] } });
  const failure = await shop.login(email, 'Wrong!23').catch((error: unknown) => error);
  expect(failure).toMatchObject({ status: 500, errors: [{ message: 'Try later' }] });
  // Errors may carry the request they come from, so the search goes deep and includes hidden
  // properties, where a look at the message alone would miss the password.
  expect(inspect([refusal, failure], { depth: 12, showHidden: true })).not.toContain('Wrong!23');
  expect(await shop.persistentStorage.getToken()).toBeUndefined();
});

// The window for renewal is 5 days unless configured, so 4 days left fall inside it and 6 outside.
// The last column tells whether a renewal is asked for, not whether it succeeds.
test.each([
  ['is renewed when it ends soon', 4, true, true],
  ['stays as long as it has some days', 6, true, false],
  ['is used all the same when the shop renews nothing', 4, false, true],
])('a token %s', async (_, days, isKnown, isRenewal) => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  const { token } = isKnown ? await shop.login(email, password) : { token: 'unknown' };
  // Only the date is made up for a known token, so the shop can still renew it.
  await shop.persistentStorage.setToken({ token, expiresAt: new Date(Date.now() + days * DAY) });
  const used = await shop.getCustomerToken();
  // The token changes only if it is both known and due. The unknown one is due as well, but gets
  // no successor and is used as it is.
  expect(used !== token).toBe(isKnown && isRenewal);
  expect(await shop.persistentStorage.getToken()).toMatchObject({ token: used });
  expect(operationsIn(await sandbox.requests()).includes('customerAccessTokenRenew')).toBe(isRenewal);
});

test.each([
  ['checkout', ShopifyDataSource],
  ['cart', CartApiMixin(ShopifyDataSource)],
])('who has a new password from another device can still fill a %s, and leave', async (_, Shop) => {
  const [shop, other] = [new Shop(shopAt(sandbox)), new Shop(shopAt(sandbox))];
  for (const device of [shop, other]) await device.login(email, password);
  // Ends the token that `shop` has stored, without its device being told.
  await other.updatePassword(password, 'New!2345');
  expect(await shop.addToCart(await findVariant(shop, 'socks'))).toMatchObject({ itemCount: 1 });
  expect(await shop.fetchCart()).toMatchObject({ itemCount: 1 });
  // The shop can't delete a token that has ended, so this passes only because `logout` then asks
  // whether it still leads to a customer.
  expect(await shop.logout()).toBe(true);
  expect(await shop.fetchCart()).toEqual({ items: [] });
  await expect(shop.fetchAccount()).rejects.toThrow('Not logged in.');
});

test('a customer whom the shop keeps can not sign out', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  await shop.login(email, password);
  const customerAccessTokenDelete = { userErrors: [{ message: 'Try later' }] };
  // Takes the place of the answer to the deletion. The token is still good, so `logout` gives up
  // before it touches the storage.
  await sandbox.fault({ match: 'graphql', status: 200, body: { data: { customerAccessTokenDelete } } });
  expect(await shop.logout()).toBe(false);
  expect(await shop.fetchAccount()).toMatchObject({ email });
});

test('a customer keeps addresses, one of them preferred', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  await shop.login(email, password);
  const [first] = await shop.fetchSavedAddresses();
  if (!first) throw new Error('Ada has addresses');
  const added = await shop.addSavedAddress({ ...first, city: 'Cairns', preferred: true });
  expect(added).toMatchObject({ city: 'Cairns', preferred: true });
  // Without `preferred`, no request for the default is sent, so the address added above keeps that
  // role.
  const edited = await shop.editSavedAddress({ ...first, city: 'Noosa', preferred: false });
  expect(edited).toMatchObject({ id: first.id, city: 'Noosa', preferred: false });
  const { addresses } = await shop.fetchAccount();
  // Exactly one is left, so the new default has replaced any earlier one and the edit hasn't
  // changed it.
  expect(addresses?.filter(({ preferred }) => preferred)).toEqual([added]);
  expect(await shop.deleteSavedAddress(added.id ?? '')).toBe(true);
});

test('a new password takes the old one', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  await shop.login(email, password);
  // Refused at the check of the current password, before any change, so the old one still works on
  // the next line.
  await expect(shop.updatePassword('Wrong!23', 'New!2345')).rejects.toThrow('Unable to change password');
  expect(await shop.updatePassword(password, 'New!2345')).toBe(true);
  // The old token has ended with the old password. This works because `updatePassword` has stored
  // the new one.
  expect(await shop.fetchAccount()).toMatchObject({ email });
  await expect(shop.login(email, password)).rejects.toThrow('Unable to login');
});

test('a list of orders tells what it is asked to, a single order everything', async () => {
  const shop = new ShopifyDataSource(shopAt(sandbox));
  await shop.login(email, password);
  const [latest] = await shop.fetchOrders();
  // The list wasn't asked for line items, so this order looks empty here although it has some, as
  // the single order shows below.
  expect(latest).toMatchObject({ orderId: '1234', customerName: 'Ada Marlow', productItems: [] });
  const order = await shop.fetchOrder(latest?.orderToken ?? '');
  expect(order.productItems.map(({ title }) => title)).toContain('Studio Grip Socks');
});
