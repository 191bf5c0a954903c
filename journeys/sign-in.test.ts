/*
 * Walks a guest through signing in, making an account and asking for a password reset, mostly by
 * keyboard, in a real browser against the sandbox shop. The tests share one server and browser,
 * while visit resets the sandbox and opens a fresh browser context for the test that calls it.
 * What the page shows is checked through its fields and alerts, and what it sent through the
 * sandbox's request log, which therefore holds only the requests since that reset.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press, settled, stopClock } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/**
 * Looks for the text inside an alert, so a message that is merely drawn on the page does not pass.
 */
const hears = (page: Page, text: string) => page.getByRole('alert').getByText(text).waitFor();

test('a guest who presses a heart signs in with the keyboard, and nobody else learns the password', async (t) => {
  // The request log is a page of the same origin without the app, so the console listener is in
  // place before the app's first script runs.
  const page = await shop.visit(t, '/_sandbox/requests');
  const { keyboard } = page;
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  await page.goto('/shop/pindex/clothing-tanks');
  await press(button(page, /^Wishlist: Breeze Racerback Tank/).first());
  await page.getByRole('dialog', { name: 'LOGIN TO MOVE TO WISHLIST' }).waitFor();
  // The first stop is the way out.
  await keyboard.press('Tab');
  await keyboard.press('Tab');
  await keyboard.type('ada');
  // With "ada" as the address and no password, both fields have to complain at once.
  await press(button(page, 'Login'));
  await field(page, 'Email Address', 'Please enter a valid email address').waitFor();
  await field(page, 'Password', 'Please enter a valid password').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await press(button(page, 'clear: Email Address'));
  await keyboard.type('ada@solvane.example');
  // Enter in the address field moves on to the password, which is where the next typed text must
  // land.
  await keyboard.press('Enter');
  await keyboard.type('Mistyped!1');
  await press(button(page, 'Login'));
  await hears(page, 'Please enter a valid email and password');
  // Without a network the message must differ from the one for a wrong password, and both entries
  // must survive the failure.
  await page.context().setOffline(true);
  await press(button(page, 'Login'));
  await hears(page, 'Something went wrong');
  await page.context().setOffline(false);
  assert.equal(await field(page, 'Email Address').inputValue(), 'ada@solvane.example');
  assert.equal(await field(page, 'Password').inputValue(), 'Mistyped!1');

  await field(page, 'Password').fill('Solvane!23');
  await keyboard.press('Enter');
  await press(button(page, 'M'));
  await page.getByText('Added to Wishlist').waitFor();

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  const told = (await shop.requests()).filter(({ path }) => path.startsWith('/_sdk/'));
  // Finding the address in a logged body shows that the log would catch personal data, so the
  // absence of the passwords below means something.
  assert.ok(told.some(({ service, body }) => service === 'geolocation' && /ada@/.test(JSON.stringify(body))));
  assert.doesNotMatch(JSON.stringify([said, stored, told]), /Mistyped!1|Solvane!23/);
});

test('a guest finds what they had filled in when they come back to make an account', async (t) => {
  const page = await shop.visit(t, '/wishlist');
  const { keyboard } = page;
  const join = () => press(button(page, 'CREATE ACCOUNT'));
  await join();
  await focus(field(page, 'First Name'));
  // The digit makes the name invalid. On return the name and its complaint are back but the
  // password is not, and one Backspace then leaves "Kim".
  await keyboard.type('Kim2');
  await field(page, 'Password').fill('Another!5');
  await press(button(page, 'Close'));
  await join();
  await field(page, 'First Name', 'Please enter your first name').waitFor();
  assert.equal(await field(page, 'First Name').inputValue(), 'Kim2');
  assert.equal(await field(page, 'Password').inputValue(), '');

  await focus(field(page, 'First Name'));
  await keyboard.press('Backspace');
  // Enter leads from field to field, so the four entries fill the ones after the first name. The
  // last, "Another", differs from "Another!5" on purpose.
  for (const entry of ['Lee', 'ada@solvane.example', 'Another!5', 'Another']) {
    await keyboard.press('Enter');
    await keyboard.type(entry);
  }
  await keyboard.press('Enter');
  await field(page, 'Confirm Password', 'Passwords do not match').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await field(page, 'Confirm Password').fill('Another!5');
  await keyboard.press('Enter');
  await hears(page, 'Please try another email address');

  await field(page, 'Email Address').fill('kim@mail.example');
  await press(button(page, 'Create Account'));
  await hears(page, 'Registration successful!');
  await page.getByText('YOU HAVE NO ITEMS IN YOUR WISHLIST.').waitFor();
  assert.equal(await page.evaluate(() => localStorage.getItem('joinNow')), '');
});

test('a customer who has forgotten the password can have the link sent again', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  // The clock has to be in place before the app loads, or its timers would run on real time.
  await page.clock.install();
  await page.goto('/account/sign-in');
  await press(button(page, 'Forgot Password?'));
  await field(page, 'Email Address').fill('ada@solvane.example');
  await stopClock(page);
  await press(button(page, 'Send Reset Link'));
  const resend = button(page, 'Resend Email');
  for (const _ of ['the first', 'another']) {
    await page.getByText('Email Sent').waitFor();
    await settled(page);
    // The button is still missing after 14 seconds and can be pressed after 15. The second round
    // shows that the wait starts anew.
    await page.clock.runFor(14_000);
    assert.equal(await resend.count(), 0);
    await page.clock.runFor(1000);
    await press(resend);
  }
  await page.clock.resume();
  assert.deepEqual(await findBarriers(page), []);
  const sent = (await shop.requests()).filter(({ path }) => path.endsWith('/password_reset'));
  // One request from the form and one from each of the two rounds.
  assert.equal(sent.length, 3);
});
