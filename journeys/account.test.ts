import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, focus, press } from './hands.ts';
import { openShop, PHONE, signIn } from './shopper.ts';

const shop = openShop();

test('a customer finds their account again, reads an order and signs out', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  await signIn(page);
  await shop.fault({ match: 'GET .*/baskets', delay: 5000 });
  await page.goto('/account');
  await page.locator('[aria-busy=true]').waitFor();
  const greeting = page.getByText(/^(Hello, Ada|Login to access)/);
  await greeting.waitFor();
  assert.equal(await greeting.innerText(), 'HELLO, ADA');

  await page.getByText('Halo Cropped Tank').waitFor();
  // What is scrolled out of sight isn't checked.
  await page.setViewportSize({ ...PHONE, height: 1900 });
  assert.deepEqual(await findBarriers(page), []);

  await press(button(page, 'My Orders'));
  const order = page.getByRole('group', { name: 'Order # SV00001234' });
  await order.getByText('$189.97 AUD').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press(order.getByRole('button'));
  await page.getByRole('heading', { name: 'My Orders - SV00001234' }).waitFor();
  await page.getByText('Visa ending in 1111').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.goto('/account/notifications');
  const newsletter = (pressed: boolean) => button(page, 'Sign me up for email updates:', { pressed });
  await newsletter(true).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await shop.fault({ match: 'PATCH .*/customers/', status: 500 });
  await press(newsletter(true), 'Space');
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await newsletter(true).waitFor();
  await press(newsletter(true), 'Space');
  await newsletter(false).waitFor();

  await page.goto('/account/help/faq');
  await page.getByRole('heading', { name: 'FAQS' }).waitFor();
  await page.frameLocator('iframe[title=FAQs]').getByRole('heading', { name: 'FAQs' }).waitFor();

  const data = Array.from({ length: 100 }, (_, index) => ({ order_no: `N${index}` }));
  await shop.fault({ match: 'GET .*/orders$', status: 200, body: { total: 100, data }, times: 9 });
  await page.goto('/account/details');
  const numbered = (index: number) => page.getByRole('group', { name: `Order # N${index}`, exact: true });
  await focus(numbered(0).getByRole('button'));
  // Only what is near the screen is drawn, though the list stands in a page with other things.
  await shop.eventually(
    async () => {
      await keyboard.press('PageUp');
      await keyboard.press('End');
      return Promise.all([numbered(20).count(), numbered(99).count()]);
    },
    (counts) => assert.deepEqual(counts, [0, 1]),
  );
  await page.getByRole('tab', { name: 'Account Details' }).click();
  await page.getByText('Ada Marlow').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Log Out').click();
  await button(page, 'login').waitFor();
  assert.deepEqual(await findBarriers(page), []);
});
