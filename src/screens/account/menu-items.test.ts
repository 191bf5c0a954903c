import type { Region } from '@src/environment/regions';
import { getAccountMenuItems, getGuestAccountMenuItems } from './menu-items';

test.each<[Region, boolean]>([
  ['au', true],
  ['us', false],
])('in %s, both menus lead to the stores: %s', (region, hasStores) => {
  for (const items of [getAccountMenuItems(region), getGuestAccountMenuItems(region)]) {
    expect(items.some(({ label }) => label === 'Store Locator')).toBe(hasStores);
  }
});
