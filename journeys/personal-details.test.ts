/*
 * Changes a customer's name, birthday and password and deletes the account, mostly by keyboard.
 * Both tests sign in first and then go through the Account Details tab. The second also gathers
 * what the page writes to the console, what the browser stores and what is sent to /_sdk/, so that
 * it can check at its end that no password turns up there. Its steps build on each other, as the
 * deletion needs the password set before.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

/**
 * Looks within alerts alone, so the text has to be where a screen reader announces it, not just
 * somewhere on the page.
 */
const hears = (page: Page, text: string) => page.getByRole('alert').getByText(text).waitFor();

test('a customer changes their details with the keyboard alone', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  await signIn(page);
  await page.goto('/account/details');
  await press(page.getByRole('tab', { name: 'Account Details' }));

  await press(button(page, /^Name/));
  await focus(field(page, 'Last Name'));
  // Empties the field by key, so that Enter submits it without a value and brings up the message.
  await keyboard.press('ControlOrMeta+A');
  await keyboard.press('Backspace');
  await keyboard.press('Enter');
  // The third argument is the description of the field: the message has to be tied to this very
  // field.
  await field(page, 'Last Name', 'This field is required').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await field(page, 'Last Name').fill('Winter');
  await keyboard.press('Enter');

  // The button carries the saved value in its name, which shows that the change has been taken.
  await button(page, 'Name Ada Winter').waitFor();
  await press(button(page, /^Birthday/));
  await field(page, 'Day').waitFor();
  // The page is there before the customer's record.
  await shop.fault({ match: 'GET .*/customers/demoAda', delay: 1000, times: 2 });
  // After the reload, the month and day are entered while the record is still on its way. Its late
  // arrival must not overwrite them.
  await page.reload();
  await focus(page.getByRole('combobox', { name: 'Month' }));
  await keyboard.type('Feb');
  // No February has 30 days, so the day is judged together with the month typed before it; 28 then
  // passes.
  await field(page, 'Day').fill('30');
  await field(page, 'Day', 'Not a valid day').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await field(page, 'Day').fill('28');
  await keyboard.press('Enter');
  // The second Enter follows without waiting for the outcome of the first, and the saved birthday
  // must still be right.
  await keyboard.press('Enter');

  await press(page.getByRole('tab', { name: 'Account Details' }));
  // Only the month and day were typed here, so the year has to have been kept.
  await button(page, 'Birthday 28/02/1990').waitFor();
  await press(button(page, /^Email Address/));
  await field(page, 'Email Address').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await press(button(page, 'Go Back'));
  await press(button(page, /^Phone/));
  await press(button(page, /^Used to send you order updates/));
  await hears(page, 'we will never share your phone number');
  assert.deepEqual(await findBarriers(page), []);
  // One Tab from the explanation has to reach the link within it, which Enter then follows.
  await keyboard.press('Tab');
  await keyboard.press('Enter');
  await page.waitForURL('/account/help/privacy-policy');
});

test('a customer changes the password and deletes the account, and nobody else learns a password', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  const said: string[] = [];
  // Listening starts before the sign-in, as that is where a password is typed for the first time.
  page.on('console', (message) => said.push(message.text()));
  await signIn(page);
  await page.goto('/account/details');
  await press(page.getByRole('tab', { name: 'Account Details' }));

  await press(button(page, /^Manage Password/));
  await focus(field(page, 'Current Password'));
  // Enter leads from each field to the next, so the three entries fill the current password, the
  // new one and its repetition. The last is cut short on purpose and can't match the second.
  for (const entry of ['Mistyped!1', 'Another!5', 'Another']) {
    await keyboard.type(entry);
    await keyboard.press('Enter');
  }
  await field(page, 'Re-enter New Password', 'Passwords do not match').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await field(page, 'Re-enter New Password').fill('Another!5');
  await keyboard.press('Enter');
  // The new passwords now agree, so the form is sent, and the wrong current password is what it is
  // refused for.
  await hears(page, 'Please make sure that the current password you entered is correct');
  await page.context().setOffline(true);
  await press(button(page, 'Save Changes'));
  await hears(page, 'Something went wrong');
  await page.context().setOffline(false);
  // Neither the refusal nor the lost connection may empty the fields; a customer would have to
  // type everything again.
  assert.equal(await field(page, 'Current Password').inputValue(), 'Mistyped!1');
  assert.equal(await field(page, 'Re-enter New Password').inputValue(), 'Another!5');
  await field(page, 'Current Password').fill('Solvane!23');
  // The browser sends it again by itself. By then, the current password is another one.
  await shop.fault({ match: 'POST .*/password$', drop: 'answer' });
  // The first request has changed the password, and only its answer is lost. The repeated one
  // still carries the old password, yet the customer has to hear that the change was saved.
  await press(button(page, 'Save Changes'));
  await hears(page, 'Changes Saved');

  await press(button(page, 'Delete Account'));
  // Without a description this finds the field in whatever state it is; with one, only once that
  // message belongs to it.
  const password = (description?: string) => field(page, '*Enter Password', description);
  await focus(password());
  await keyboard.type('Mistyped!2');
  await press(button(page, 'YES, DELETE MY ACCOUNT'));
  await password('The password is incorrect').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await password().fill('Another!5');
  // It only closes a keyboard, to reach both buttons.
  await keyboard.press('Enter');
  await press(button(page, 'YES, DELETE MY ACCOUNT'));
  await press(button(page, 'Done'));
  await button(page, 'login').waitFor();

  // Spreading copies the entries of both stores into plain objects, which can be turned into text
  // and handed out of the page.
  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const told = (await shop.requests()).filter(({ path }) => path.startsWith('/_sdk/'));
  // This comes first to prove that the requests were recorded at all. On an empty list, the search
  // for passwords below would pass without having looked at anything.
  assert.match(JSON.stringify(told), /Account - Delete/);
  // The first pattern stops before the digit, so it covers both mistyped passwords.
  assert.doesNotMatch(JSON.stringify([said, stored, told]), /Mistyped!|Another!5|Solvane!23/);
});
