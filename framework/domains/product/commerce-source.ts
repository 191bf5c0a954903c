import type { CommerceDataSource } from '@framework/commerce';
import type { CommerceProduct } from '@framework/commerce/records';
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
  fetchCategory: ({ id, query }) => demand(shop.fetchCategory(id, query)),
});
