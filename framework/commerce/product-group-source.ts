import type { CommerceProduct } from './records';

export interface ProductGroupQuery {
  /** What the products of a group have in common. */
  groupBy: string;
  categoryId: string;
  limit?: number;
}

/** Gives the products of a category in groups. */
export interface ProductGroupDataSource {
  fetchProductGroups(
    query: ProductGroupQuery,
  ): Promise<{ groups: Readonly<Record<string, { products: readonly CommerceProduct[] }>> }>;
}
