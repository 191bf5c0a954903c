import { provider } from '@framework/zones/zone';
import { useCartZone } from './use-cart-zone';

/** The bag without a view around it. */
export const CartProvider = provider(useCartZone);
