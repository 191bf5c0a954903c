export { CategoryZone } from './CategoryZone';
export { FilterTrigger } from './FilterTrigger';
export { NextPageTrigger } from './NextPageTrigger';
export { PreviousPageTrigger } from './PreviousPageTrigger';
export { ProductIndexZone } from './ProductIndexZone';
export { RemoveFilterTrigger } from './RemoveFilterTrigger';
export { SortTrigger } from './SortTrigger';
