import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

test('a customer adds and deletes a card with the keyboard alone, and nobody else learns its number', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await signIn(page);
  await page.goto('/account/payment');
  await page.getByRole('group', { name: 'Card ending in 1111' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await press(button(page, 'Add a payment method'));
  await focus(field(page, 'Name on Card'));
  for (const entry of ['Ada Marlow', '55555555555544', '0330', '12']) {
    await keyboard.type(entry);
    await keyboard.press('Enter');
  }
  const code = field(page, 'Security Code', 'Security code must be 3 digits');
  await code.waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press(code, 'End');
  await keyboard.type('3');
  await focus(field(page, 'Card Number', 'Card number must be 16 digits'));
  await keyboard.press('End');
  await keyboard.type('44');
  // A digit in the middle is typed anew where it stands.
  for (const key of ['Home', 'ArrowRight', 'Backspace', '5']) await keyboard.press(key);

  // The form waits for the customer's addresses.
  await page.locator('[aria-busy=true]').first().waitFor({ state: 'detached' });
  await shop.fault({ match: 'POST .*/payment_instruments', status: 500 });
  await press(button(page, 'Save Changes'));
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  assert.equal(await field(page, 'Card Number').inputValue(), '5555 5555 5555 4444');
  assert.equal(await field(page, 'Security Code').inputValue(), '123');
  await press(button(page, 'Save Changes'));
  const card = page.getByRole('group', { name: 'Card ending in 4444' });
  await card.getByText('Expires 3/30').waitFor();

  await press(card.getByRole('button'));
  await press(button(page, 'yes, delete this card'));
  await card.waitFor({ state: 'detached' });
  await page.goBack();
  await page.waitForURL('/account');

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const told = (await shop.requests()).filter(({ path }) => path.startsWith('/_sdk/'));
  assert.match(JSON.stringify(told), /Account - Payments - Add New/);
  assert.doesNotMatch(JSON.stringify([said, stored, told]).replaceAll(' ', ''), /5{12}4444|securityCode/i);
});
