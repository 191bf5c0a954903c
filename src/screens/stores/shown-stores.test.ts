import type { CommerceStore } from '@framework/commerce/records';
import { storesInReach } from './shown-stores';

const store = (distanceMiles: number, index: number) =>
  ({ id: `${index}`, distance: { distanceMiles, distanceKilometers: distanceMiles * 1.6 } }) as CommerceStore;

test.each([
  [
    [10, 30, 30.5],
    ['0', '1'],
  ],
  // The first one decides, whatever else is near.
  [[35, 20, 25], ['1']],
  [[40, 35, 50, 35], ['3']],
  [[45], ['0']],
  [[], []],
])('of stores at %j miles those at the places %j are shown', (distances, shown) => {
  expect(storesInReach(distances.map(store)).map(({ id }) => id)).toEqual(shown);
});
