/*
 * Sample addresses and contact details, largely built on one address so that the shared parts are
 * changed in one place.
 */
import type { CommerceCustomerAddress } from '@framework/commerce/records';

export const mockAddress: CommerceCustomerAddress = {
  id: 'home',
  firstName: 'Ada',
  lastName: 'Lovelace',
  address1: '12 Maple Street',
  city: 'Portland',
  stateCode: 'OR',
  postalCode: '97205',
  countryCode: '',
  phone: '503-555-0112',
};

/**
 * Copies of the first address in which the later fields win: the last two have another name,
 * postal code and phone, but the same street.
 */
export const mockDeliveriesAddress: CommerceCustomerAddress[] = [
  { ...mockAddress, id: '1' },
  {
    ...mockAddress,
    id: '2',
    firstName: 'Grace',
    lastName: 'Hopper',
    postalCode: '97209',
    phone: '503-555-0134',
  },
  {
    ...mockAddress,
    id: '3',
    firstName: 'Mary',
    lastName: 'Jackson',
    postalCode: '97214',
    phone: '503-555-0156',
  },
];

/**
 * The name and city are written out here and have to be kept in step with mockAddress by hand.
 */
export const mockDelivery = {
  email: 'ada@example.com',
  name: 'Ada Lovelace',
  address: mockAddress.address1,
  city: 'Portland, OR',
  zip: mockAddress.postalCode,
  phone: mockAddress.phone,
  deliveryMethod: 'Standard Shipping ($7.99) Get it by Monday, July 6th',
};
