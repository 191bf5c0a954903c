/*
 * Publishes a customer's addresses as `addresses`, but not as a list.
 */
import { useAccountAddressesInstance } from '@framework/domains/account';
import { accountZone } from './account-zone';

export const AccountAddressesZone = accountZone(useAccountAddressesInstance, {
  name: 'addresses',
  isForRepeaters: false,
});
