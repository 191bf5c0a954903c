/*
 * Plays wallet checkouts against a sandbox, with a payment sheet whose shopper is scripted.
 * `startCheckout` leaves a checkout with leggings and an address; `startWalletCheckout` then opens
 * a `Sheet`, whose `show` fires two change events and answers with a token. The tests share state:
 * `payerEmail` has to be set before the sheet is shown, a new sheet starts `totals` afresh, and
 * `complete` gathers calls until it is cleared. The last two tests cover how a cart is started and
 * which one counts.
 */
import { legacy, ShopifyDataSource } from '@framework/adapters/shopify';
import { findVariant, shopAt } from '@framework/adapters/shopify/in-tests';
import {
  type PaymentSheet,
  registerPaymentSheet,
  type SheetDetails,
  type SheetEvent,
} from '@platform/payment-sheet';
import { startSandbox } from '@sandbox/in-tests';
import { Platform } from 'react-native';

const sandbox = startSandbox();

class Shop extends legacy.LegacyMixin(ShopifyDataSource) {}

const complete = jest.fn(async () => {});
let payerEmail: string | undefined;
/** The sums that the shopper has seen on the sheet. */
let totals: string[];

/** A phone whose owner enters an address, takes the faster delivery and agrees. */
class Sheet implements PaymentSheet {
  shippingAddress?: PaymentSheet['shippingAddress'];
  shippingOption?: string;
  private readonly listeners = new Map<string, (event: SheetEvent) => void>();

  constructor(_methods: object[], { total }: SheetDetails) {
    // `totals[0]` is the sum before an address or a delivery is chosen; `show` adds the one after
    // the choice as `totals[1]`.
    totals = [total.amount.value];
  }

  addEventListener(name: string, listener: (event: SheetEvent) => void) {
    this.listeners.set(name, listener);
  }

  async show() {
    // Set before the event goes out, so that a listener can read the address from the sheet.
    this.shippingAddress = {
      recipient: 'Sam Rivers',
      addressLine: ['1 Ocean Avenue'],
      city: 'Santa Monica',
      region: 'CA',
      country: 'US',
      postalCode: '90401',
    };
    const { shippingOptions = [] } = await this.change('shippingaddresschange');
    // The last option offered is taken; where none come, the choice stays undefined.
    this.shippingOption = shippingOptions.at(-1)?.id;
    totals.push((await this.change('shippingoptionchange')).total.amount.value);
    return { payerEmail, details: { token: 'secret' }, complete };
  }

  /**
   * The listener runs at once, and the promise settles with what it hands to `updateWith`. If
   * nobody listens for the name, the promise stays pending and `show` never ends.
   */
  private change = (name: string) =>
    new Promise<SheetDetails>((updateWith) => this.listeners.get(name)?.({ updateWith }));
}

registerPaymentSheet(Sheet);

const address = { firstName: 'Sam', address1: '1 Ocean Avenue', postalCode: '90401', city: 'Santa Monica' };

/** A checkout of which the shop has already worked out what its delivery costs. */
async function startCheckout() {
  const shop = new Shop({ ...shopAt(sandbox), iosMerchantIdentifier: 'merchant.solvane' });
  const { id } = await shop.addToCart(await findVariant(shop, 'leggings'));
  await shop.setShipmentAddress({ cartId: id, address });
  await shop.fetchShippingMethods(id).catch(() => {});
  return { shop, id };
}

test('a wallet pays what its sheet shows, once the shop has looked into it', async () => {
  payerEmail = 'sam@solvane.example';
  const { shop, id } = await startCheckout();
  const onSuccess = jest.fn();
  await shop.startWalletCheckout(id, onSuccess);
  const [[order]] = onSuccess.mock.calls;
  expect(order).toMatchObject({ status: 'SUCCESS', billingAddress: { city: 'Santa Monica' } });
  // The order's total has to be the second sum. The next check rules out that both sums are the
  // same, in which case a stale total would pass too.
  expect(order.orderTotal.value.toFixed(2)).toBe(totals[1]);
  expect(totals[1]).not.toBe(totals[0]);
  expect(complete.mock.calls).toEqual([['success']]);
  const asked = (await sandbox.requests()).map(({ body }) => (body as { query?: string }).query ?? '');
  expect(asked.filter((query) => query.includes('on Payment'))).toHaveLength(3);
});

test('a sheet is closed when its order fails', async () => {
  payerEmail = undefined;
  const { shop, id } = await startCheckout();
  complete.mockClear();
  const onSuccess = jest.fn();
  await expect(shop.startWalletCheckout(id, onSuccess)).rejects.toThrow('email address is required');
  expect(complete.mock.calls).toEqual([['fail']]);
  expect(onSuccess).not.toHaveBeenCalled();
});

test("Google's wallet goes on with a screen of the app", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  payerEmail = 'sam@solvane.example';
  const { shop, id } = await startCheckout();
  complete.mockClear();
  const showModal = jest.fn(async (_layout: object) => {});
  await expect(shop.startWalletCheckout(id, jest.fn(), false, { showModal })).rejects.toThrow(
    'You must provide the name of the screen',
  );
  const google = { googlePayPublicKey: 'key', googlePayScreenName: 'Delivery' };
  await new Shop({ ...shop.config, ...google }).startWalletCheckout(id, jest.fn(), false, { showModal });
  // An array is matched at its full length: two options, with the last one selected, as the sheet
  // chose.
  expect(showModal.mock.calls[0]?.[0]).toMatchObject({
    component: {
      name: 'Delivery',
      passProps: { orderDetails: { shippingOptions: [{}, { selected: true }] } },
    },
  });
  // Two starts, yet one completion: the start that hands over to the screen leaves no `success`
  // behind.
  expect(complete.mock.calls).toEqual([['fail']]);
});

test('a checkout is started once', async () => {
  const shop = new Shop(shopAt(sandbox));
  const id = await shop.getOrStartCart();
  expect(await shop.getOrStartCart()).toBe(id);
  expect(await shop.api.getCheckout(id)).toMatchObject({ id, lineItems: { edges: [] } });
});

test('a checkout that was started goes before the bag on the device, until the shopper signs out', async () => {
  const config = shopAt(sandbox);
  const [shop, otherWindow] = [new Shop(config), new Shop(config)];
  const socks = await findVariant(shop, 'socks');
  await otherWindow.login('ada@solvane.example', 'Solvane!23');
  await otherWindow.addToCart(socks);
  const id = await shop.getOrStartCart();
  // One item, not two: the socks that the other window put in the bag aren't in the started
  // checkout.
  expect(await shop.addToCart(socks)).toMatchObject({ id, itemCount: 1 });

  await shop.createCart();
  await otherWindow.logout();
  // An `id` would fail this comparison, so neither started checkout is left after the sign-out.
  expect(await shop.fetchCart()).toEqual({ items: [] });
});
