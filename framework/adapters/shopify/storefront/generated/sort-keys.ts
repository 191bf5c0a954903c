// Made by scripts/storefront.ts.

export const ProductCollectionSortKeys = {
  BestSelling: 'BEST_SELLING',
  CollectionDefault: 'COLLECTION_DEFAULT',
  Created: 'CREATED',
  Id: 'ID',
  Manual: 'MANUAL',
  Price: 'PRICE',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
} as const;
/**
 * Runtime spellings for ordering product lists outside a collection; creation date is CREATED_AT
 * here but CREATED in the collection map, so values cannot be swapped freely.
 */
export const ProductSortKeys = {
  BestSelling: 'BEST_SELLING',
  CreatedAt: 'CREATED_AT',
  Id: 'ID',
  Price: 'PRICE',
  ProductType: 'PRODUCT_TYPE',
  Relevance: 'RELEVANCE',
  Title: 'TITLE',
  UpdatedAt: 'UPDATED_AT',
  Vendor: 'VENDOR',
} as const;
