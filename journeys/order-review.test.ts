import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, focus, settled } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('an order can be reviewed with a screen reader', async (t) => {
  const page = await shop.visit(t, '/cart/order-review');
  await page.getByRole('heading', { name: 'Payment' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('group', { name: 'Payment Method' }).getByRole('button').click();
  await page.getByRole('dialog', { name: 'Edit Payment Method' }).waitFor();
  await button(page, /^Mastercard/).click();
  await button(page, 'Delete payment').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Done').click();

  await button(page, 'Pay Now').click();
  await page.getByRole('dialog', { name: 'Thanks for your Order!' }).waitFor();
  await focus(page.getByRole('textbox', { name: 'Phone Number' }));
  await page.keyboard.press('Tab');
  await page.getByRole('textbox', { description: 'Please enter a valid Phone Number' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Continue Shopping').click();
  await page.waitForURL('**/shop');
});

test('the store that a shopper finds near them is still preferred the next time', async (t) => {
  const page = await shop.visit(t, '/gallery');
  await settled(page);
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: -33.87, longitude: 151.2 });
  await button(page, 'Choose Your Store').click();
  await button(page, 'Use Current Location').click();
  await button(page, /^Solvane Pitt Street/).click();
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'Done').click();

  await page.reload();
  await button(page, 'Choose Your Store').click();
  await page.getByRole('textbox', { name: 'City, State or Zip Code' }).fill('2000');
  await page.keyboard.press('Enter');
  await button(page, /^Preferred Solvane Pitt Street/).waitFor();
});
