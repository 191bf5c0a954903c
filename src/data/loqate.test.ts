/*
 * Checks address search and retrieval against a sandbox server. Each test gets the lookup from a
 * helper, searches by country and typed text, and where needed passes the id of a match on to
 * fetch the full address.
 */
import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

const openLookup = async () => {
  // The variable is set before the import, since the lookup builds its network client while its
  // module loads. An import at the top would come too early.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  return (await import('./loqate')).loqate;
};

test.each([
  ['au', '14 Jacaranda Street', ['14 Jacaranda St, New Farm QLD 4005']],
  ['au', '14 ja', ['14 Jacaranda St, New Farm QLD 4005', '14 James St, New Farm QLD 4005']],
  ['au', '41 ja', []],
  ['nz', '14 ja', []],
])('in %s, "%s" may become %j', async (country, typed, addresses) => {
  const found = await (await openLookup()).search(typed, country);
  expect(found.map(({ fullAddress }) => fullAddress)).toEqual(addresses);
});

test.each([
  [
    'au',
    '66 Eagle Street',
    {
      address1: '66 Eagle St',
      address2: 'Level 12',
      city: 'Brisbane City',
      stateCode: 'QLD',
      postalCode: '4000',
    },
  ],
  ['nz', '1 Quay', { address1: '1 Quay St', city: 'Auckland', stateCode: 'AUK', postalCode: '1010' }],
])('in %s, "%s" stands for %j', async (country, typed, address) => {
  const lookup = await openLookup();
  const [match] = await lookup.search(typed, country);
  // Without a second line there is no field for it, which would empty that of a form.
  expect(await lookup.retrieve(match?.id ?? '')).toStrictEqual(address);
});

test('an address that is gone is empty', async () => {
  const nothing = { address1: '', city: '', stateCode: '', postalCode: '' };
  // The strict comparison also fails on a key that is there with undefined, so address2 has to be
  // missing altogether.
  expect(await (await openLookup()).retrieve('gone')).toStrictEqual(nothing);
});
