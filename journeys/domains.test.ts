import assert from 'node:assert/strict';
import { test } from 'node:test';
import { findBarriers } from './barriers.ts';
import { openShop } from './shopper.ts';

const shop = openShop();

test('a shopper chooses and buys with nothing but the commerce domains', async (t) => {
  const page = await shop.visit(t, '/gallery/domains');
  const part = (name: string) => page.getByRole('region', { name, exact: true });
  const option = (name: string) => part('Product').getByRole('button', { name, exact: true });
  const add = (id: string) =>
    part('Product')
      .getByRole('button', { name: `Add ${id} to the bag` })
      .click();
  await part('Bag').getByText('Nothing there').waitFor();

  // Small ones are sold out in black alone.
  await option('Black').click();
  await option('S (not available)').click();
  await option('Black (not available)').waitFor();
  await add('SB102_BLK_S');
  await part('Bag').getByRole('alert').getByText('400').waitFor();
  await option('Clay').click();
  await option('S').waitFor();
  await add('SB102_CLY_S');
  await part('Bag').getByText('#SB102_CLY_S').waitFor();
  await part('Bag').getByRole('alert').waitFor({ state: 'detached' });
  await option('Black (not available)').click();
  await add('SB102_BLK_S');
  await part('Bag').getByRole('alert').getByText('400').waitFor();
  await part('Bag').getByText('#SB102_CLY_S').waitFor();
  assert.deepEqual(await findBarriers(page), []);

  await page.getByRole('tab', { name: '1 Bag' }).click();
  await page.getByRole('group', { name: 'Halo Strappy Sports Bra' }).waitFor();
  await page.getByRole('tab', { name: 'Home' }).click();
  await part('Bag').getByRole('button', { name: 'Decrease' }).click();
  await part('Bag').getByText('Nothing there').waitFor();
  await page.getByRole('tab', { name: '0 Bag' }).waitFor();
});
