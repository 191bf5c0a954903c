import type { CommerceDataSource } from '@framework/commerce';
import type { CommerceProduct } from '@framework/commerce/records';
import { STATIC_CATEGORY_ID } from '@framework/commerce/static-category-id';
import { demand } from '@framework/domains/machinery/demand';
import type { DomainProduct, ProductSource } from './records';

const toDomainProduct = ({ variants, ...product }: CommerceProduct): DomainProduct => ({
  ...product,
  variants: variants?.map((variant) => ({
    ...variant,
    optionValues: Object.fromEntries(variant.optionValues.map(({ name, value }) => [name, { value }])),
  })),
});

/** The products and categories of a shop. */
export const createProductSource = (shop: CommerceDataSource): ProductSource => ({
  fetchProduct: async ({ id }) => toDomainProduct(await demand(shop.fetchProduct(id))),
  // Shops call their root by ids of their own, or by none.
  fetchCategory: ({ id, query }) =>
    demand(shop.fetchCategory(id === STATIC_CATEGORY_ID.root ? undefined : id, query)),
});
