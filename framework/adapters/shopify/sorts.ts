import type { CommerceSortingOption } from '@framework/commerce/records';

/** What every listing can be sorted by: a sort key of the shop, and the direction. */
export const ProductCollectionSorts: CommerceSortingOption[] = [
  { id: 'BEST_SELLING', title: 'Best Selling' },
  { id: 'COLLECTION_DEFAULT', title: 'Default' },
  { id: 'CREATED ASC', title: 'Date, old to new' },
  { id: 'CREATED DESC', title: 'Date, new to old' },
  { id: 'ID', title: 'ID' },
  { id: 'PRICE ASC', title: 'Price, low to high' },
  { id: 'PRICE DESC', title: 'Price, high to low' },
  { id: 'RELEVANCE', title: 'Relevance' },
  { id: 'TITLE ASC', title: 'Alphabetically, A to Z' },
  { id: 'TITLE DESC', title: 'Alphabetically, Z to A' },
];
