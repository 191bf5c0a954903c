/*
 * Reads texts that a demo page works out from its address and compares them with what is expected.
 * A table pairs each example, as it is printed on the page, with the line below it, including
 * examples that must end in an error. The page is then opened with another address to see the
 * texts change.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

/** What stands below an example, without what goes in. */
const resultOf = async (page: Page, example: string) => {
  // The example and its result share a parent. The result is the last line of the parent's text;
  // where nothing follows, that is the example itself.
  const shown = page.getByText(example, { exact: true }).locator('xpath=..');
  return (await shown.innerText()).split('\n').at(-1);
};

test('texts of a page follow its address, and what can’t be had fails in its own place', async (t) => {
  const page = await shop.visit(t, '/demo');
  await page.getByRole('link', { name: /^Words that know you/ }).click();
  await page.getByRole('heading', { name: 'Hello Ada' }).waitFor();
  await page.getByText('4 tanks come to $198.00.').waitFor();
  await page.getByText('We bring them to you for nothing.', { exact: true }).waitFor();
  assert.equal(await page.getByText('From four tanks on').count(), 0);
  assert.deepEqual(await findBarriers(page), []);
  const secret = '{{ data.dataSources[1].implementation.client }}';
  // The first example keeps the bar and braces within quotes as plain text. The second takes the
  // quantity of 4 from the address and adds it to 3, which gives 7.
  const results = {
    '{{ "a | b }} c" | upperCase }}': 'A | B }} C',
    '{{ 3 | add :{{ query.quantity | toNumber }} }}': '7',
    '{{ $(BagZone).total }}': '!error',
    'A text that doubles thirty times': '!error',
    'A sum within a sum, five hundred times': '!error',
    'A pattern that others stop at, on 65,536 letters': 'true',
    // Only the example itself.
    [secret]: secret,
  };
  for (const [example, result] of Object.entries(results)) {
    // The example goes along as the message, since several results are the same "!error" and would
    // not tell which one failed.
    assert.equal(await resultOf(page, example), result, example);
  }

  // The address now has a quantity of 2 and no name: the greeting falls back to "you", and the
  // hint about four tanks, absent before, appears.
  await page.goto('/demo/language?quantity=2');
  await page.getByRole('heading', { name: 'Hello you' }).waitFor();
  await page.getByText('From four tanks on').waitFor();
});
