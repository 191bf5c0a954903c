import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button, press } from './hands.ts';
import { hearComplaints, openShop, PHONE, unrollPage } from './shopper.ts';

const shop = openShop();

test('the components of the kit can be used by touch, by keyboard and with a screen reader', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await page.context().grantPermissions(['clipboard-write']);
  const complaints = hearComplaints(page);
  await page.goto('/gallery');
  const component = (name: string) => page.getByRole('region', { name, exact: true });
  const dialog = page.getByRole('dialog');
  // The last to come are the other colours of the cards on a shelf.
  for (const shelf of ['CtlCarousel', 'ConnectedRecommendedForCarousel']) {
    await button(component(shelf), 'Black').first().waitFor();
  }
  await component('SearchModal').waitFor();
  await component('Shelf').getByRole('link').last().waitFor();
  await unrollPage(page);
  assert.deepEqual(await findBarriers(page), []);
  await page.setViewportSize(PHONE);

  // Beside its edge, where there is room for a finger.
  await button(component('Button'), 'Close').click({ position: { x: 10, y: -8 } });
  await page.getByText('Closed', { exact: true }).waitFor();
  await page.keyboard.press('Escape');

  // Of a single line, with something below it.
  const banners = button(component('DismissibleBanner block'), 'Close');
  await banners.first().click({ position: { x: 30, y: 45 } });
  await banners.nth(1).waitFor({ state: 'detached' });

  await button(component('Accordion'), 'Care').click();
  await press(button(component('Accordion'), 'Delivery'));
  await component('Accordion').getByText('Within three working days.').click();

  const quantity = component('Stepper').getByRole('textbox');
  await quantity.fill('150 dresses');
  assert.equal(await quantity.inputValue(), '99');
  await quantity.blur();
  await quantity.click();
  await page.waitForFunction(() => String(getSelection()) === '99');
  await page.keyboard.type('7');
  assert.equal(await quantity.inputValue(), '7');

  await button(component('Swatches'), 'Toggle More/Less Swatches').click();
  await press(button(component('Swatches'), '16'), 'Space');
  await button(component('Swatches'), '16', { pressed: true }).waitFor();

  // Two cards fit, and there are five: the list ends before the third page can begin at its edge.
  const carousel = page.getByRole('group', { name: 'as many as fit, with arrows' });
  const next = button(carousel, 'Show next');
  await next.click();
  await button(carousel, 'Show previous').waitFor();
  await press(next);
  await next.waitFor({ state: 'detached' });

  await press(button(component('Selector'), 'Your size'));
  await dialog.getByRole('heading', { name: 'Sizes' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await button(dialog, '4XL').click();
  await button(component('Selector'), '4XL').click();
  // Further down than the list is high.
  await button(dialog, '4XL', { pressed: true }).click();

  await button(component('ModalHalfScreen'), 'Open at the bottom').click();
  await dialog.getByText('A press beside the sheet closes it.').waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });

  await button(component('MoreText'), 'Read More').click();
  await button(component('MoreText'), 'Read Less').waitFor();

  await button(component('ShareButton'), 'Click To Share').click();
  await page.getByText('URL copied to clipboard: https://shop.example/dress').waitFor();
  await page.keyboard.press('Escape');

  await press(button(component('ToggleButton'), 'Newsletter'), 'Space');
  await button(component('ToggleButton'), 'Newsletter', { pressed: true }).waitFor();

  await component('RefineActionBar').getByText('Sort By', { exact: true }).waitFor();
  await component('RefineActionBar').getByText('Sort', { exact: true }).waitFor();

  await button(component('FilterList'), 'Size').click();
  await button(component('FilterList'), '10').click();
  await button(component('FilterList'), 'APPLY').click();
  await component('FilterList').getByText('In force: Rose, 10').waitFor();

  await button(component('SearchModal'), 'Search the shop').click();
  await dialog.getByRole('textbox').fill('pants');
  assert.deepEqual(await findBarriers(page), []);
  await button(dialog, /Wide Leg Pants/).click();
  await dialog.waitFor({ state: 'detached' });

  await component('CMSFeedback').getByRole('button').first().click();
  await button(dialog, 'Submit Feedback').click();
  await dialog.getByRole('textbox', { description: 'Please provide feedback about your visit' }).waitFor();
  assert.deepEqual(await findBarriers(page), []);
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });

  await button(component('Toast'), 'Show a toast').dblclick();
  const toasts = page.getByRole('alert').filter({ hasText: 'Here until it is closed' });
  await toasts.first().getByRole('button').click();
  await toasts.getByRole('button').click();

  await page.setViewportSize({ width: 320, height: 640 });
  const showNotice = button(component('Toast'), 'Show a toast at the bottom');
  await press(showNotice);
  await press(showNotice);
  const notices = page.getByRole('alert').filter({ hasText: 'A notice that takes several lines' });
  const measure = () =>
    notices.evaluateAll((bars) =>
      bars.map((bar) => {
        const { top, bottom } = bar.getBoundingClientRect();
        return { top, bottom, holdsItsText: bar.scrollHeight <= bar.clientHeight };
      }),
    );
  await shop.eventually(measure, ([first, second]) => {
    assert.deepEqual([first?.bottom, first?.holdsItsText], [640 - 85, true]);
    assert.ok(first && second && second.bottom <= first.top);
  });

  assert.deepEqual(complaints, []);
});
