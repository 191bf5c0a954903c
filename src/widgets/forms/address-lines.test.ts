import { addressLines } from './address-lines';

const home = {
  firstName: 'Ada',
  lastName: 'Lovelace',
  address1: '14 Jacaranda St',
  address2: 'Apartment 3',
  city: 'New Farm',
  stateCode: 'qld',
  postalCode: '4005',
  countryCode: 'AU',
  phone: '0400123456',
};
const abroad = { address1: '1 Queen St', city: 'Auckland', postalCode: '1010' };

test.each([
  ['choice', home, ['Ada Lovelace', '14 Jacaranda St', 'New Farm 4005', '0400123456']],
  ['order', home, ['Ada Lovelace', '14 Jacaranda St', 'New Farm, QLD 4005', '0400123456']],
  ['place', home, ['14 Jacaranda St', 'New Farm, QLD 4005']],
  ['comparison', home, ['14 Jacaranda St', 'New Farm, QLD 4005', '0400123456']],
  ['pickUp', home, ['New Farm, QLD 4005', 'AU', '0400123456']],
  ['store', home, ['14 Jacaranda St', 'Apartment 3', 'New Farm, QLD, 4005']],
  // Without a state, and with lines that aren't there.
  ['order', abroad, ['1 Queen St', 'Auckland, 1010']],
  ['order', { ...home, city: '' }, ['Ada Lovelace', '14 Jacaranda St', '0400123456']],
  ['store', abroad, ['1 Queen St', 'Auckland, 1010']],
  ['callout', abroad, ['1 Queen St', '\u00a0', 'Auckland, 1010']],
  ['order', undefined, []],
] as const)('as %s, %o reads %o', (format, address, lines) => {
  expect(addressLines(address, format)).toEqual(lines);
});
