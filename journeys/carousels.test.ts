import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { button } from './hands.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a shopper turns the slides of the magazine, and finds what is on them', async (t) => {
  const page = await shop.visit(t);
  // The shelf of recommended products may have it too, and tells more of it.
  await page.getByRole('link', { name: 'Halo Cropped Tank $64.99', exact: true }).click();
  await page.waitForURL('/shop/product/TK205_PLM');
  await page.goBack();

  const range = (name: string) => page.getByRole('link', { name: `Clothes of the ${name} range` });
  const placeOf = async (name: string) => {
    const box = await range(name).boundingBox();
    assert.ok(box);
    return { x: Math.round(box.x), y: box.y + 100 };
  };
  /** A post that comes in above moves the slide away from under the finger. */
  const turnSlide = async () => {
    await range('Halo').hover({ trial: true });
    const { x, y } = await placeOf('Halo');
    // Past the middle, but not as far as two slides.
    await page.mouse.move(x + 250, y);
    await page.mouse.down();
    await page.mouse.move(x + 50, y, { steps: 10 });
    await page.mouse.up();
    await range('Tempo').hover({ trial: true });
    return { from: x, to: (await placeOf('Tempo')).x };
  };
  await shop.eventually(turnSlide, ({ from, to }) => assert.equal(to, from));
  assert.deepEqual(await findBarriers(page), []);
  await range('Tempo').click();
  await page.waitForURL('/shop/pindex/collection-tempo');
});

test('a list in a story leads to all that is on it', async (t) => {
  const page = await shop.visit(t, '/discover/studio-at-home');
  await button(page, 'SHOP THE LIST').click();
  await page.getByRole('heading', { name: 'Accessories (4)' }).waitFor();
  await button(page, /^Studio Yoga Mat/).waitFor();
});
