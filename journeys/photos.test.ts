import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { LoggedRequest } from '../sandbox/request-log.ts';
import { findBarriers } from './barriers.ts';
import { button, press, settled } from './hands.ts';
import { openShop, signIn } from './shopper.ts';

const shop = openShop();

/** The size tells which file is which: the app renames them. */
const fileOfSize = (size: number) => ({ name: 'me.png', mimeType: 'image/png', buffer: Buffer.alloc(size) });

/** The ids that the service has given to the files of an upload, by the size of each. */
function idsOf({ body }: LoggedRequest) {
  const files = Object.values(body as Record<string, { name: string; size: number }[]>).flat();
  return Object.fromEntries(files.map(({ name, size }) => [size, `photo-${name}`]));
}

test('a shopper sends photos from their device and from Instagram, and knows whether they arrived', async (t) => {
  const page = await shop.visit(t, '/shop/product/LG402_SGE');
  const field = (name: string) => page.getByRole('textbox', { name });
  const openTab = (name: string) => page.getByRole('tab', { name }).click();
  const reads = (text: string) => page.getByText(text, { exact: true }).waitFor();

  const pickIn = async (name: string, ...sizes: number[]) => {
    const picker = page.waitForEvent('filechooser');
    await button(page, name).click();
    await (await picker).setFiles(sizes.map(fileOfSize));
  };
  await pickIn('UPLOAD YOUR LOOK', 1, 2);
  // What was picked is ticked.
  await press(button(page, 'Photo 2'), 'Space');
  await openTab('Instagram');
  await button(page, 'CONNECT TO INSTAGRAM').click();
  await button(page.frameLocator('iframe'), 'Allow').click();
  await button(page, 'Photo 2').click();
  const link = await button(page, 'Photo 2').locator('img').first().getAttribute('src');
  assert.deepEqual(await findBarriers(page), []);
  await openTab('Upload');
  await pickIn('upload more content', 3);
  await button(page, 'Photo 3', { pressed: false }).waitFor();
  await button(page, 'NEXT').click();

  const caption = (photo: string) => page.getByRole('group', { name: photo }).getByRole('textbox');
  await caption('Photo 1').fill('On my way');
  await caption('Photo 2').fill('At the beach');
  assert.deepEqual(await findBarriers(page), []);
  await button(page, 'NEXT').click();

  await field('Display Name').fill('Ada');
  await field('Email Address').fill('ada');
  await button(page, '*I agree to the terms and conditions.').click();
  await button(page, 'SUBMIT').click();
  await reads('Please enter a valid email address');
  assert.deepEqual(await findBarriers(page), []);
  await field('Email Address').fill('ada@solvane.example');
  await button(page, 'SUBMIT').dblclick();
  await reads('SUCCESS!');
  assert.deepEqual(await findBarriers(page), []);

  const requests = await shop.requests('customer-photos');
  const [upload, submission, ...others] = requests.filter(({ method }) => method === 'POST');
  assert.ok(upload && submission);
  assert.equal(others.length, 0);
  const ids = idsOf(upload);
  const { media, ...contributor } = submission.body as { media: object[] };
  assert.deepEqual(media, [
    { url: link, caption: 'At the beach', type: 'image' },
    { type: 'image', curalateMediaId: ids[1] },
    { type: 'image', curalateMediaId: ids[3] },
  ]);
  assert.deepEqual(contributor, {
    emailAddress: 'ada@solvane.example',
    displayName: 'Ada',
    emailOptIn: false,
    mediaContainerId: 'sandbox',
    mediaContainerType: 'Fanreel',
  });

  await button(page, 'upload more content').click();
  await button(page, 'Photo 1').click();
  const pressEscape = () => page.keyboard.press('Escape');
  const goBack = () => settled(page).then(() => page.goBack());
  for (const leaveStep of [pressEscape, goBack]) {
    await button(page, 'NEXT').click();
    await button(page, 'NEXT').click();
    await field('Display Name').waitFor();
    for (const _ of ['to the captions', 'to the photos']) await leaveStep();
    await button(page, 'Photo 1', { pressed: true }).waitFor();
  }
  await button(page, 'NEXT').click();
  await button(page, 'NEXT').click();
  await field('Display Name').fill('Ada');
  await field('Email Address').fill('ada@solvane.example');
  await page.getByText('*I agree to the terms and conditions.').click();
  const refusal = { data: { images: [], errors: ['Too small'] } };
  await shop.fault({ match: 'POST .*/upload/sandbox$', status: 200, body: refusal });
  await button(page, 'SUBMIT').click();
  await page.getByRole('alert').getByText('Something went wrong').waitFor();
  await button(page, 'SUBMIT').click();
  await reads('SUCCESS!');

  await button(page, 'upload more content').click();
  await openTab('Instagram');
  await button(page, 'Disconnect').click();
  await button(page, 'CONNECT TO INSTAGRAM').waitFor();
  await button(page, 'Close').click();
  await button(page, 'UPLOAD YOUR LOOK').waitFor();
});

test('who shops next in the window sees nothing of what a customer has picked', async (t) => {
  const page = await shop.visit(t, '/_sandbox/requests');
  await signIn(page);
  await page.goto('/shop/product/LG402_SGE');
  const open = async () => {
    const picker = page.waitForEvent('filechooser');
    await button(page, 'UPLOAD YOUR LOOK').click();
    return picker;
  };
  await (await open()).setFiles([fileOfSize(1)]);
  await button(page, 'Photo 1').waitFor();
  await button(page, 'Close').click();
  await page.getByRole('tab', { name: 'Account' }).click();
  await press(button(page, 'Log Out'));
  await button(page, 'login').waitFor();
  await page.getByRole('tab', { name: 'Shop' }).click();
  await open();
  await page.getByRole('tab', { name: 'Instagram' }).click();
  await page.getByRole('tab', { name: 'Upload' }).click();
  await button(page, 'GET PERMISSIONS').waitFor();
  assert.equal(await button(page, 'Photo 1').count(), 0);
  const told = await shop.requests('geolocation');
  assert.deepEqual(told.at(-1)?.body, { call: 'setUserId', args: [''] });
});
