/*
 * Makes the trigger that raises a line's quantity by one.
 */
import { quantityTrigger } from './quantity-trigger';

export const IncrementCartItemQuantityTrigger = quantityTrigger(1);
