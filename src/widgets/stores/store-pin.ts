import type { CommerceStore } from '@framework/commerce/records';

/** What every map knows of a store. */
export const storePin = ({ id, name, address: { latitude, longitude } }: CommerceStore) => ({
  id,
  label: name,
  place: { latitude, longitude },
});
