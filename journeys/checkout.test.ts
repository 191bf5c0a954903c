import assert from 'node:assert/strict';
import { type TestContext, test } from 'node:test';
import type { Page } from 'playwright-core';
import { button, press } from './hands.ts';
import { fillBag, openShop } from './shopper.ts';

const shop = openShop();

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** The veil over the checkout lifts once its page has loaded. */
const loaded = async (page: Page) => {
  await page.getByTitle('Checkout', { exact: true }).waitFor();
  await page.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
};

/** Opens the checkout for a guest who has filled a bag. */
async function checkOut(t: TestContext) {
  const page = await shop.visit(t, '/_sandbox/requests');
  const basketId = await fillBag(page, { product_items: [{ product_id: 'TK201_BLK_S', quantity: 2 }] });

  await page.clock.install();
  await page.goto('/cart/checkout');
  await tab(page, '2 Bag').waitFor();
  await loaded(page);
  const storefront = page.frameLocator('iframe');
  /** Leads to another page there, or loads the same one again. */
  const goTo = async (url?: string) => {
    const hasLeft = page.waitForEvent('framenavigated');
    await storefront.locator('html').evaluate((_, to) => location.assign(to ?? location.href), url);
    await hasLeft;
    await loaded(page);
  };
  return { page, storefront, goTo, basketId };
}

const purchases = async () =>
  (await shop.requests('analytics')).flatMap(({ body }) => {
    const { call, args } = body as { call: string; args: Array<{ transaction_id: string; value: number }> };
    return call === 'logPurchase' ? args.map(({ transaction_id, value }) => [transaction_id, value]) : [];
  });

test('a shopper places an order on the storefront, and goes on with an empty bag', async (t) => {
  const { page, storefront, goTo, basketId } = await checkOut(t);
  const asked = (await shop.requests()).map(({ method, path }) => `${method} ${path.split('/').at(-1)}`);
  assert.ok(asked.lastIndexOf('POST sessions') < asked.indexOf('GET Checkout-Begin'));

  assert.ok(await storefront.getByText('SOLVANE', { exact: true }).isHidden());
  const phone = storefront.getByLabel('Phone');
  await phone.fill('');
  await phone.pressSequentially('+61 (400) 000-000');
  await press(phone, 'Tab');
  assert.equal(await phone.inputValue(), '61400000000');

  const placeOrder = button(storefront, 'Place order');
  await page.context().setOffline(true);
  await placeOrder.click();
  await button(page, 'try again').waitFor();
  await page.context().setOffline(false);
  await button(page, 'try again').click();
  await placeOrder.click();
  await button(page, 'Continue Shopping').waitFor();
  const total = await storefront.getByText(/^Total: /).innerText();
  // The confirmation tells of the order again.
  await goTo();
  await button(page, 'Continue Shopping').click();
  await page.waitForURL('/shop');
  await tab(page, '0 Bag').waitFor();
  await shop.eventually(purchases, (sent) =>
    assert.deepEqual(sent, [[basketId, Number(total.replace('Total: $', ''))]]),
  );
});

test('a checkout that is left open closes after half an hour, wherever the shopper is', async (t) => {
  const { page, goTo } = await checkOut(t);
  // To the browser this is another host, as a payment provider's would be.
  await goTo(new URL('/faq.html', page.url().replace('localhost', 'pay.localhost')).href);
  // There it does nothing: a checkout that was closed would have no time to run out.
  await button(page, 'Go Back').click();

  await tab(page, 'Shop').click();
  await page.getByRole('link', { name: 'Tanks' }).click();
  await page.waitForURL('/shop/pindex/clothing-tanks');
  await button(page, /^Filter/).waitFor();
  await page.clock.fastForward('30:00');
  await page.getByText('Checkout session timeout. Please try again.').waitFor();
  await page.locator('iframe').waitFor({ state: 'detached' });
  assert.equal(new URL(page.url()).pathname, '/shop/pindex/clothing-tanks');
});

test('a storefront that does not answer can be left, or asked again', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await fillBag(page, { product_items: [{ product_id: 'TK201_BLK_S', quantity: 2 }] });
  await page.goto('/cart');
  const checkOut = button(page, 'PROCEED TO CHECKOUT');
  await shop.fault({ match: '/Checkout-Begin', status: 503 });
  await checkOut.click();
  await button(page, 'try again').click();
  await button(page.frameLocator('iframe'), 'Place order').waitFor();
  await page.goBack();

  // Safari and Firefox never tell that it hasn't come.
  await shop.fault({ match: '/Checkout-Begin', delay: 5_000 });
  await page.clock.install();
  await checkOut.click();
  await page.locator('iframe').waitFor();
  await page.clock.fastForward(30_000);
  await button(page, 'try again').waitFor();
  await page.goBack();

  // A browser asks some times by itself.
  await shop.fault({ match: '/Checkout-Begin', drop: 'request', times: 100 });
  await checkOut.click();
  await page.getByText('Something went wrong').waitFor();
  await button(page, 'Go Back').click();
  await page.waitForURL('/cart');
});
