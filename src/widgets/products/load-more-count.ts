import { MAX_ALLOWED_PRODUCTS } from '@src/common/constants';

/** How many products the next page of a listing brings. A link can have asked for pages of another size. */
export const loadMoreCount = (total: number, loaded: number, pageSize = MAX_ALLOWED_PRODUCTS) =>
  Math.min(total - loaded, pageSize);
