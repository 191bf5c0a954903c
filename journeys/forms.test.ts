import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press } from './hands.ts';
import { openShop, PHONE } from './shopper.ts';

const shop = openShop();

test('a gift card can be bought with a screen reader', async (t) => {
  const page = await shop.visit(t, '/buyGiftCard');
  await page.setViewportSize({ ...PHONE, height: 1750 });
  await button(page, 'Add to Bag').click();
  await page.getByRole('textbox', { description: 'This field is mandatory' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
});

test('forms are filled in with the keyboard alone, and say what is wrong', async (t) => {
  const page = await shop.visit(t, '/gallery');
  const { keyboard } = page;
  const account = page.getByRole('region', { name: 'FormTextInput' });

  await focus(field(account, 'First Name'));
  await keyboard.type('a'.repeat(31));
  await keyboard.press('Enter');
  await field(account, 'First Name', 'Must not exceed 30 characters').waitFor();
  await keyboard.type('K1A0B1');
  assert.equal(await field(account, 'Postcode').inputValue(), 'K1A 0B1');
  await keyboard.press('Enter');
  await keyboard.type('solvane');
  await keyboard.press('Enter');
  await field(account, 'Password', 'Password does not meet minimal requirements').waitFor();
  assert.equal(await account.getByRole('alert').count(), 2);
  assert.deepEqual(await findBarriers(page), []);

  await field(account, 'First Name').fill('');
  await field(account, 'First Name', 'Please enter your first name').waitFor();
  await keyboard.type('Ada');
  await focus(field(account, 'Password'));
  await keyboard.type('A1');
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  assert.equal(await field(account, 'Password').inputValue(), 'solvaneA1');
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await page.getByRole('alert').getByText('Saved for Ada').waitFor();

  const registration = page.getByRole('region', { name: 'RegistrationForm' });
  await focus(registration.getByRole('textbox', { name: 'First Name' }));
  for (const text of ['Ada', 'Lovelace', ' ada@solvane.example ', 'secret', 'secret']) {
    await keyboard.type(text);
    await keyboard.press('Enter');
  }
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await page.getByRole('alertdialog').getByText('"emailAddress":" ada@solvane.example "').waitFor();
  await keyboard.press('Escape');

  const delivery = page.getByRole('region', { name: 'FormPicker and FormDatePicker' });
  await press(button(delivery, 'Send'));
  const hour = delivery.getByRole('combobox', { description: 'This field is mandatory' });
  assert.deepEqual(await findBarriers(page), []);
  await focus(hour);
  await keyboard.type('9');
  await hour.waitFor({ state: 'detached' });
  assert.equal(await delivery.getByRole('combobox').inputValue(), '9 AM');
  // Nothing can be delivered in the past.
  const day = delivery.getByRole('textbox', { name: 'Date' });
  await day.fill('2020-02-03');
  await day.blur();
  assert.ok((await day.inputValue()) > '2020-02-03');
});
