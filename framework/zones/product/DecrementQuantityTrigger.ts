import { useActionCreator } from '@framework/cellary';
import { trigger } from '@framework/zones/trigger';
import { ProductDecrementQuantity } from './actions';

/** Leaves at least one. */
export const DecrementQuantityTrigger = trigger({}, () => useActionCreator(ProductDecrementQuantity));
