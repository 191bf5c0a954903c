import { useActionCreator } from '@framework/cellary';
import { trigger } from '@framework/zones/trigger';
import { ProductIncrementQuantity } from './actions';

export const IncrementQuantityTrigger = trigger({}, () => useActionCreator(ProductIncrementQuantity));
