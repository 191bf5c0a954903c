export { CategoryZone } from './CategoryZone';
export { NextPageTrigger } from './NextPageTrigger';
export { PreviousPageTrigger } from './PreviousPageTrigger';
export { ProductIndexZone } from './ProductIndexZone';
export { RemoveFilterTrigger } from './RemoveFilterTrigger';
