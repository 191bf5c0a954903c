export { AddToCartTrigger } from './AddToCartTrigger';
export { DecrementQuantityTrigger } from './DecrementQuantityTrigger';
export { IncrementQuantityTrigger } from './IncrementQuantityTrigger';
export { ProductZone } from './ProductZone';
export { SelectOptionTrigger } from './SelectOptionTrigger';
