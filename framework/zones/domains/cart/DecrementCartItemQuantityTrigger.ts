/*
 * Makes the trigger that lowers a line's quantity by one.
 */
import { quantityTrigger } from './quantity-trigger';

export const DecrementCartItemQuantityTrigger = quantityTrigger(-1);
