export { ContentModelZone } from './ContentModelZone';
export { BaseProductGroupsZone, ProductGroupsZone } from './ProductGroupsZone';
export { ProductListZone } from './ProductListZone';
export { ReviewsZone } from './ReviewsZone';
