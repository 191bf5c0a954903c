import { ValidationError } from 'yup';
import { addressSchema } from './address-rules';

const home = {
  id: 'Home',
  firstName: 'Ada',
  lastName: 'Marlow',
  phone: '0400123456',
  countryCode: 'au',
  address1: '14 Jacaranda Street',
  postalCode: '4005',
  city: 'New Farm',
  stateCode: 'QLD',
};

/** What the form says against the address. */
function judge(changes: Partial<typeof home>): string[] {
  try {
    addressSchema.validateSync({ ...home, ...changes }, { abortEarly: false });
    return [];
  } catch (error) {
    return error instanceof ValidationError ? error.errors : [String(error)];
  }
}

test.each([
  [{}, []],
  [{ id: 'a'.repeat(51) }, ['Must not exceed 50 characters']],
  [{ id: ' ', address1: ' ' }, ['Address Title is required', 'Street Address is required']],
  [{ city: '', stateCode: '' }, ['City is required', 'State is required']],
  [{ countryCode: 'nz', stateCode: '' }, []],
  // A saved address may be in a country that the form doesn't offer.
  [{ countryCode: 'ca', postalCode: 'K1A 0B1', stateCode: 'ON' }, []],
  [{ countryCode: 'us' }, ['Postal code must be 5 or 9 characters']],
])('with %j: %j', (changes, messages) => {
  expect(judge(changes)).toEqual(messages);
});
