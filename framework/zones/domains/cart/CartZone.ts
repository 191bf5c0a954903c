/*
 * Makes a zone of the bag that `useCartZone` publishes.
 */
import { zone } from '@framework/zones/zone';
import { useCartZone } from './use-cart-zone';

export const CartZone = zone({}, useCartZone);
