/*
 * Maps categories, collections and search results to the app's records. Both kinds of product list
 * go through `toListing`, which differs only in how a single product is mapped. The cursors it
 * returns are what a query hands back to reach the neighbouring page.
 */
import { ProductCollectionSorts } from '@framework/adapters/shopify/sorts';
import type {
  CategoryFragment,
  ProductIndexFragment,
  SearchQuery,
} from '@framework/adapters/shopify/storefront/generated/types';
import type {
  CommerceCategory,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductQuery,
} from '@framework/commerce/records';
import { basicProduct, nodesOf, product } from './products';

export const category = ({
  id,
  title,
  handle,
  description,
  image,
}: Omit<CategoryFragment, 'metafields'>): CommerceCategory => ({
  id,
  title,
  handle,
  pageTitle: title,
  pageDescription: description,
  image: image ? { uri: image.originalSrc, alt: image.altText ?? undefined } : undefined,
});

/**
 * The part that collections and search results have in common, so that one function can serve
 * both.
 */
interface Page<Node> {
  pageInfo: { hasNextPage: boolean; hasPreviousPage: boolean };
  edges: Array<{ cursor: string; node: Node }>;
}

/**
 * The page number is merely repeated from the query, or 0 without one; it is the cursors that find
 * a page. The first edge's cursor leads back and the last one's leads on. On an empty page `at`
 * finds no edge, so both are undefined.
 */
const toListing = <Node>(
  page: Page<Node>,
  { page: number = 0, limit, sortBy }: CommerceProductQuery,
  toProduct: (node: Node) => CommerceProduct,
): CommerceProductIndex => ({
  products: nodesOf(page).map(toProduct),
  page: number,
  limit,
  selectedSortingOption: sortBy,
  sortingOptions: ProductCollectionSorts,
  hasPrevPage: page.pageInfo.hasPreviousPage,
  hasNextPage: page.pageInfo.hasNextPage,
  prevCursor: page.edges.at(0)?.cursor,
  nextCursor: page.edges.at(-1)?.cursor,
});

/**
 * A collection's products are mapped with `basicProduct`, a search's with `product`. Only a
 * collection has a title to add.
 */
export const productIndex = (
  { title, products }: Pick<ProductIndexFragment, 'title' | 'products'>,
  query: CommerceProductQuery,
): CommerceProductIndex => ({ ...toListing(products, query, basicProduct), title });

export const search = ({ products }: SearchQuery, query: CommerceProductQuery): CommerceProductIndex =>
  toListing(products, query, product);
