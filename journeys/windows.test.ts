/*
 * Checks that windows of one browser agree on who the shopper is and what is in the bag, whatever
 * happens in another of them. Windows are opened as pages of one context, so they share cookies
 * and storage. Some tests look only at where the windows end up, while the first also records the
 * texts shown on the way there, to catch a moment in which two shoppers are mixed.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { button, press } from './hands.ts';
import { fillBag, openShop } from './shopper.ts';

const shop = openShop();

const reads = (page: Page, text: string) => page.getByText(text, { exact: true }).waitFor();
const isGreeted = (page: Page, name: string) =>
  page.getByRole('heading', { name: `Hello, ${name}` }).waitFor();

/**
 * Goes through the form in the page, so that the app itself has to tell its other windows. Expects
 * the account page of a guest.
 */
async function signIn(page: Page, email: string) {
  await button(page, 'login').click();
  await page.getByRole('textbox', { name: 'Email Address' }).fill(email);
  await page.getByRole('textbox', { name: 'Password' }).fill('Solvane!23');
  await button(page, 'Login').last().click();
}

/** Keeps every text that the page shows from now on. */
const record = (page: Page) =>
  page.evaluateHandle(() => {
    // The list stays in the page and keeps growing behind the returned handle until jsonValue
    // reads it. Loading the page anew would lose it.
    const shown: string[] = [];
    const look = () => shown.push(document.body.textContent);
    // The observer is called once a batch of changes is done, so an entry is the whole text of the
    // page at that point.
    new MutationObserver(look).observe(document.body, {
      subtree: true,
      childList: true,
      characterData: true,
    });
    return shown;
  });

test('all windows go on with whoever signs in or out in one of them, also one that has slept', async (t) => {
  const page = await shop.visit(t, '/account');
  await signIn(page, 'ada@solvane.example');
  await isGreeted(page, 'Ada');

  const other = await page.context().newPage();
  await other.goto('/account/address-book');
  // Leaves a dialog about Ada's address open, which has to go when she logs out elsewhere.
  await button(other, 'Delete Address').first().click();
  await other.getByRole('dialog').waitFor();
  const sleeper = await page.context().newPage();
  // Without this channel the window hears nothing from the others, like one that slept. It must be
  // deleted before the page's scripts run, hence before goto.
  await sleeper.addInitScript(() => Reflect.deleteProperty(window, 'BroadcastChannel'));
  await sleeper.goto('/account');
  await sleeper.getByText('Halo Cropped Tank').waitFor();
  const records = [await record(other), await record(sleeper)];

  await press(button(page, 'Log Out'));
  await button(other, 'login').waitFor();
  assert.equal(await other.getByText('Jacaranda').count(), 0);

  await signIn(page, 'new@solvane.example');
  await isGreeted(other, 'Noa');
  // Stands for the window being looked at again, its cue to find out who the shopper is now.
  await sleeper.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await isGreeted(sleeper, 'Noa');
  for (const window of [other, sleeper]) await window.getByText('Your wishlist is empty').waitFor();
  for (const texts of records) {
    const shown = (await texts.jsonValue()).join('\n');
    assert.match(shown, /Hello, Noa.*is empty/);
    // A dot does not match a line break, so a match stays within one recorded text. "Hello, Noa"
    // followed by Ada's "Halo Cropped Tank" in the same text fails.
    assert.doesNotMatch(shown, /Hello, Ada.*is empty|Hello, Noa.*Halo Cropped Tank/);
  }
});

test('a window that is still loading when the shopper signs out in another one welcomes a guest', async (t) => {
  const page = await shop.visit(t, '/account');
  await signIn(page, 'ada@solvane.example');
  await isGreeted(page, 'Ada');
  await page.getByText('Halo Cropped Tank').waitFor();
  const other = await page.context().newPage();
  // Ada's record takes three seconds to arrive, so it can still be on its way to the other window
  // when she logs out.
  await shop.fault({ match: 'GET .*/customers/demoAda$', delay: 3000, times: 9 });
  await other.goto('/');
  await reads(other, 'Good to see you, Ada');
  await press(button(page, 'Log Out'));
  await reads(other, 'New here?');
  assert.equal(await other.getByText('Good to see you').count(), 0);
});

async function addTank(page: Page) {
  await button(page, 'Add to Bag').last().click();
  await button(page, 'S').last().click();
  await reads(page, 'ITEM ADDED TO BAG');
}

test('what is added in two windows is in the bag of both', async (t) => {
  const tank = '/shop/product/TK201_BLK';
  const one = await shop.visit(t, tank);
  const other = await one.context().newPage();
  await other.goto(tank);
  await addTank(one);
  await addTank(other);
  for (const page of [one, other]) await page.getByRole('tab', { name: 'Bag' }).getByText('2').waitFor();
});

test('a guest comes back to two windows with the bag of the day before', async (t) => {
  const one = await shop.visit(t, '/_sandbox/requests');
  const context = one.context();
  const other = await context.newPage();
  // Requests made through the page share the context's cookies, so the session and basket made
  // here are the ones that both windows find.
  await fillBag(one, {
    product_items: [{ product_id: 'TK201_BLK_S', quantity: 1 }],
    coupon_items: [{ code: 'WELCOME15' }],
  });
  await one.goto('/cart');
  await reads(one, 'WELCOME15 - Applied (-$15)');
  // Leaves the app, so that it starts afresh under the later clock.
  await one.goto('about:blank');

  // By then the session has ended. The sessions that the shop gives out now last longer than that.
  await context.clock.setFixedTime(Date.now() + 60 * 60 * 1000);
  await shop.set({ tokenMinutes: 120 });
  // Holds up two sign-ins, so that the windows renew their session at the same time.
  await shop.fault({ match: 'POST .*/customers/auth$', delay: 500, times: 2 });
  await Promise.all([one.goto('/cart'), other.goto('/cart')]);
  for (const page of [one, other]) {
    await reads(page, 'YOUR BAG [1]');
    await reads(page, 'WELCOME15 - Applied (-$15)');
  }
});
