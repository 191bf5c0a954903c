export { CartApiMixin } from './cart-api-mixin';
export { ShopifyDataSource } from './data-source';
export * as denormalizers from './denormalizers';
export * as normalizers from './normalizers';
export * as ShopifyTypes from './storefront/generated/2021-10';
export * as legacy from './wallet';
