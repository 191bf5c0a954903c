import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Locator } from 'playwright-core';
import { findBarriers } from './barriers.ts';
import { button, field, focus, press } from './hands.ts';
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

test('a mouse moves rows that go on beyond the edge, and presses nothing by that', async (t) => {
  const page = await shop.visit(t, '/gallery');
  const leftOf = async (card: Locator) => Math.round((await card.boundingBox())?.x ?? Number.NaN);

  const carousel = page.getByRole('group', { name: 'one, and a glimpse of the next' });
  const card = (name: string) => carousel.getByText(name, { exact: true });
  const start = await leftOf(card('Card 1'));
  await card('Card 1').dragTo(carousel, { targetPosition: { x: 5, y: 60 } });
  await shop.eventually(
    () => leftOf(card('Card 2')),
    (left) => assert.equal(left, start),
  );

  const row = page.getByRole('region', { name: 'HorizontalRow' });
  await button(row, 'Card 4').dragTo(button(row, 'Card 1'));
  assert.equal(await leftOf(button(row, 'Card 4')), 20);
  await page.mouse.wheel(0, 2000);
  await shop.eventually(
    () => leftOf(button(row, 'Card 14')),
    (left) => assert.ok(left < PHONE.width - 20),
  );
  await button(row, 'Card 14').click();
  assert.deepEqual(await page.getByRole('alertdialog').allInnerTexts(), ['Card 14\nOK']);
});

test('two fingers zoom a picture of a carousel, and one turns the page or sends it back', async (t) => {
  const page = await shop.visit(t, '/gallery');
  const carousel = page.getByRole('region', { name: 'ZoomCarousel' }).getByRole('group').first();
  const dialog = page.getByRole('dialog');
  await carousel.scrollIntoViewIfNeeded();
  const { x = 0, y = 0 } = (await carousel.boundingBox()) ?? {};

  const system = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...fingers: number[]) =>
    system.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: fingers.map((left, id) => ({ id, x: x + left, y: y + 150 })),
    });
  await touch('touchStart', 150, 200);
  await touch('touchMove', 145, 205);
  await touch('touchMove', 130, 220);
  await touch('touchEnd');
  await button(dialog, 'Show next').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  const drag = async (right: number, down: number) => {
    await page.mouse.move(200, 400);
    await page.mouse.down();
    await page.mouse.move(200 + right, 400 + down, { steps: 5 });
    await page.mouse.up();
  };
  await drag(-120, 10);
  await button(dialog, 'Show previous').waitFor();
  await drag(10, -120);
  await dialog.waitFor({ state: 'detached' });
  // The carousel has come along to the second picture.
  await button(carousel, 'Show previous').waitFor();

  await press(button(carousel, 'Toggle fullscreen'));
  await button(dialog, 'Show next').click();
  await page.keyboard.press('Escape');
  await dialog.waitFor({ state: 'detached' });
  await button(carousel, 'Show next').waitFor({ state: 'detached' });
});

test('the reviews of a product can be read with a screen reader', async (t) => {
  const page = await shop.visit(t, '/shop/product/LG402_SGE/reviews');
  await page.getByText('Showing 1-20 of 70').waitFor();
  assert.deepEqual(await findBarriers(page), []);
});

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
