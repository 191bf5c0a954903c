/*
 * Fills in the forms of demo pages as a visitor would, and checks both the messages on the page
 * and the requests that reach demo-api. The first test sends a sign-up form twice, the second
 * tries limits of a password and a hint, and the third makes the services fail. All three reach
 * their page through a link on /demo and share one shop, whose request log the first test reads.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();
/**
 * The log keeps its order through the filter, so callers can compare whole lists, in which a
 * request too many fails as well as a wrong one.
 */
const asked = async (method: string) =>
  (await shop.requests('demo-api')).filter((request) => request.method === method);

test('a form of the editors says what is missing, and is sent each time with what stands in it', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^First in line/ }).click();
  await page.getByText('You are visitor number 1.').waitFor();
  const name = page.getByRole('textbox', { name: 'Name' });
  const email = page.getByRole('textbox', { name: 'E-mail' });
  const send = button(page, 'Save me a place');

  await send.click();
  // The press on an empty form must not bring up this message by itself; it comes with the button
  // below. count looks once and does not wait.
  assert.equal(await page.getByText('Tell us your name.').count(), 0);
  await button(page, 'What is missing?').click();
  await page.getByText('Tell us your name.').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await name.fill('Ada');
  await email.fill('ada@solvane');
  await page.getByRole('radio', { name: 'Medium' }).click();
  // The wait for the checked state makes sure that the choice has been drawn, as the size goes
  // into the body that is compared later.
  await page.getByRole('radio', { name: 'Medium', checked: true }).waitFor();
  // The address typed so far has a name and an @, but no dot after it, and that is enough to bring
  // up the hint.
  await page.getByText('An address looks like ada@example.com.').waitFor();

  // The press comes before the form has waited for more to be typed.
  await email.fill('ada@solvane.example');
  // The message that follows carries the name just typed, so the second press can't pass on the
  // answer to the first.
  await send.click();
  await page.getByText('Ada, you are on the list.').waitFor();
  await name.fill('Grace');
  await send.click();
  await page.getByText('Grace, you are on the list.').waitFor();
  // Bodies are form-encoded: the @ becomes %40, and the radio button Medium is sent as m. Only the
  // name differs between the two posts.
  const rest = '&email=ada%40solvane.example&size=m';
  assert.deepEqual(
    (await asked('POST')).map(({ body }) => body),
    [`name=Ada${rest}`, `name=Grace${rest}`],
  );
  assert.deepEqual(await findBarriers(page), []);

  await page.reload();
  await page.getByText('You are visitor number 1.').waitFor();
  // The whole list is compared after the reload, so one more GET, or another order, fails the
  // test. The size goes from none to s and then to m.
  assert.deepEqual(
    (await asked('GET')).map(({ query }) => query),
    [{}, { size: 's' }, { size: 'm' }],
  );
});

test('a form of the editors takes a good password alone', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^A word of your own/ }).click();
  const password = page.getByRole('textbox', { name: 'Password' });
  const reminder = page.getByRole('textbox', { name: 'A hint for yourself' });
  const refusal = page.getByText('That one is too easy to guess.');
  // Each of these lacks one thing that the accepted word below has: the first a capital, the
  // second a digit, and the third length, with 5 characters instead of 8.
  for (const easy of ['summer27', 'SummerTime', 'Sun27']) {
    await password.fill(easy);
    await password.blur();
    await refusal.waitFor();
  }
  await password.fill('Summer27');
  await refusal.waitFor({ state: 'detached' });
  // One character more than fits. The text further down has 1000 letters and 1000 line breaks,
  // 2000 in all, and is taken, so a break must count as one character; counted as two, it would
  // come to 3000.
  await reminder.fill('a'.repeat(2001));
  await reminder.blur();
  await page.getByText('That is more than we can keep.').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await reminder.fill('a\n'.repeat(1000));
  await page.getByText('That is more than we can keep.').waitFor({ state: 'detached' });
  await button(page, 'Try it').click();
  await page.getByText('Nobody guesses that.').waitFor();
});

test('where a service fails, its own place says so', async (t) => {
  const page = await shop.visit(t, '/demo');
  // The delay of a second keeps the counting notice up long enough to be seen before the failure
  // replaces it. The fault has to be set before the link is pressed.
  await shop.fault({ match: '/demo-api/visits', status: 500, delay: 1000, times: 9 });
  await page.getByRole('link', { name: /^First in line/ }).click();
  await page.getByText('Counting …').first().waitFor();
  await page.getByText('We have lost count of our visitors.').waitFor();
  await page.getByRole('textbox', { name: 'Name' }).fill('Ada');
  await page.getByRole('textbox', { name: 'E-mail' }).fill('ada@solvane.example');
  // The form is still usable while the counter has failed. Its own fault comes only now, so that
  // each message belongs to one service.
  await shop.fault({ match: '/demo-api/sign-up', status: 500, times: 9 });
  await button(page, 'Save me a place').click();
  await page.getByText('That didn’t reach us. Press again.').waitFor();
});
