/*
 * Publishes a customer's orders as `orders` and as a list.
 */
import { useAccountOrdersInstance } from '@framework/domains/account';
import { accountZone } from './account-zone';

export const AccountOrdersZone = accountZone(useAccountOrdersInstance, { name: 'orders' });
