import type { CommerceProductListItem } from '@framework/commerce/records';

/** The id of a style begins the ids of its colours, and a colour's those of its sizes. */
const isOrBelongsTo = (id: string | undefined, wanted: string) =>
  id === wanted || Boolean(id?.startsWith(`${wanted}_`));

/** Finds the product, or one of its colours or sizes. */
export const findWishlistItem = (items: CommerceProductListItem[], productId: string) =>
  productId
    ? items.find(({ productId: id, product }) =>
        [id, product?.master?.id].some((one) => isOrBelongsTo(one, productId)),
      )
    : undefined;
