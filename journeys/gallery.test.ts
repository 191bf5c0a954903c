import assert from 'node:assert/strict';
import { test } from 'node:test';
import axe, { type AxeResults } from 'axe-core';
import type { Page } from 'playwright-core';
import { openShop } from './shopper.ts';

const shop = openShop();

/** What an accessibility checker finds by WCAG A and AA. The contrast of colours is a matter of the design. */
async function findBarriers(page: Page): Promise<string[]> {
  await page.evaluate(axe.source);
  const options = {
    runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
    rules: { 'color-contrast': { enabled: false } },
  };
  const { violations } = await page.evaluate<AxeResults>(`axe.run(${JSON.stringify(options)})`);
  return violations.flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
}

test('the components of the kit can be used by touch, by keyboard and with a screen reader', async (t) => {
  const page = await shop.visit(t);
  await page.context().grantPermissions(['clipboard-write']);
  const complaints: string[] = [];
  page.on('console', (message) => {
    // The shop knows no session of a new shopper, which the browser notes.
    if (message.location().url.endsWith('/customers/auth')) return;
    if (['warning', 'error'].includes(message.type())) complaints.push(message.text());
  });
  await page.goto('/gallery');
  const component = (name: string) => page.getByRole('region', { name, exact: true });
  const button = (of: string, name: string) => component(of).getByRole('button', { name, exact: true });
  const dialog = page.getByRole('dialog');
  await component('SearchModal').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await button('Accordion', 'Care').click();
  await button('Accordion', 'Delivery').press('Enter');
  await component('Accordion').getByText('Within three working days.').click();

  const quantity = component('Stepper').getByRole('textbox');
  await quantity.fill('150 dresses');
  assert.equal(await quantity.inputValue(), '99');

  await button('Swatches', 'Toggle More/Less Swatches').click();
  await button('Swatches', '16').press('Space');
  await component('Swatches').getByRole('button', { name: '16', pressed: true }).waitFor();

  // Two cards fit, and there are five: the list ends before the third page can begin at its edge.
  const carousel = page.getByRole('group', { name: 'as many as fit, with arrows' });
  const next = carousel.getByRole('button', { name: 'Show next' });
  await next.click();
  await carousel.getByRole('button', { name: 'Show previous' }).waitFor();
  await next.press('Enter');
  await next.waitFor({ state: 'detached' });

  await button('ModalHalfScreen', 'Open at the bottom').click();
  await dialog.getByText('A press beside the sheet closes it.').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });

  await button('MoreText', 'Read More').click();
  await button('MoreText', 'Read Less').waitFor();

  await button('ShareButton', 'Click To Share').click();
  await page.getByText('URL copied to clipboard: https://shop.example/dress').waitFor();
  await page.keyboard.press('Escape');

  await button('ToggleButton', 'Newsletter').press('Space');
  await component('ToggleButton').getByRole('button', { name: 'Newsletter', pressed: true }).waitFor();

  await component('RefineActionBar').getByText('Sort By', { exact: true }).waitFor();
  await component('RefineActionBar').getByText('Sort', { exact: true }).waitFor();

  await component('FilterList').getByRole('button', { name: 'Size' }).click();
  await component('FilterList').getByRole('button', { name: '10' }).click();
  await button('FilterList', 'APPLY').click();
  await component('FilterList').getByText('In force: Rose, 10').waitFor();

  await button('SearchModal', 'Search the shop').click();
  await dialog.getByRole('textbox').fill('pants');
  assert.deepEqual(await findBarriers(page), []);
  await dialog.getByRole('button', { name: 'Wide Leg Pants' }).click();
  await dialog.waitFor({ state: 'detached' });

  await button('Toast', 'Show a toast').dblclick();
  const toasts = page.getByRole('alert').filter({ hasText: 'Here until it is closed' });
  await toasts.first().getByRole('button').click();
  await toasts.getByRole('button').click();

  assert.deepEqual(complaints, []);
});
