import { MAX_ALLOWED_PRODUCTS } from '@src/common/constants';

/** How many products the next page of a listing brings. */
export const loadMoreCount = (total: number, loaded: number) =>
  Math.min(total - loaded, MAX_ALLOWED_PRODUCTS);
