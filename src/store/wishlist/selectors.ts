import type { CommerceProductListItem } from '@framework/commerce/records';
import { createSelector } from 'reselect';
import type { WishlistSlice } from './slice';

type State = { wishlist: WishlistSlice };

const noItems: CommerceProductListItem[] = [];

const data = (state: State) => state.wishlist.data;
const wishlist = (state: State) => data(state).value;
const items = (state: State) => wishlist(state)?.items ?? noItems;

const has = (list: CommerceProductListItem[], id: string) => list.some(({ productId }) => productId === id);

export const wishlistSelectors = {
  data,
  loading: (state: State) => data(state).loading,
  wishlist,
  id: (state: State) => wishlist(state)?.id,
  items,
  wishlistItems: items,
  /** The products, each with the id by which it is taken off the list. */
  wishlistProductsItems: createSelector(items, (list) =>
    list.map(({ id, product }) => ({ ...product, productListId: id })),
  ),
  /** The products as the rows of a list: each with the id of its item, and its own as `handle`. */
  rows: createSelector(items, (list) =>
    list.flatMap(({ id, product }) => (product ? { ...product, id } : [])),
  ),
  isInWishlist: (productId: string) => (state: State) => has(items(state), productId),
  /** Those of the products that are on the list. */
  idsInWishlist: (productIds?: string[]) =>
    createSelector(items, (list) => productIds?.filter((id) => has(list, id))),
};

export { wishlistSelectors as wishListSelectors };
