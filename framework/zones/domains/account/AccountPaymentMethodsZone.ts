/*
 * Publishes a customer's payment methods as `paymentMethods` and as a list.
 */
import { useAccountPaymentMethodsInstance } from '@framework/domains/account';
import { accountZone } from './account-zone';

export const AccountPaymentMethodsZone = accountZone(useAccountPaymentMethodsInstance, {
  name: 'paymentMethods',
});
