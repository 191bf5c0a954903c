import type { CommerceDataSource } from '@framework/commerce/data-source';
import type { CommerceProductQuery } from '@framework/commerce/records';
import type { ComponentProps } from 'react';
import { UnwrappedProductIndex } from './ProductIndex';
import { withProductIndexData } from './with-product-index-data';

interface SearchRequest {
  productQuery: CommerceProductQuery;
}

type SearchSource = Pick<CommerceDataSource, 'search'> | undefined;

async function search(source: SearchSource, { productQuery }: SearchRequest) {
  if (source) return source.search(productQuery.keyword ?? '', productQuery);
  throw new Error('TLProductIndex: [this.props.commerceDataSource] is required.');
}

interface ProductIndexSearchProps
  extends Omit<ComponentProps<typeof UnwrappedProductIndex>, 'commerceDataSource' | 'fetchProducts'> {
  commerceDataSource?: SearchSource & Partial<Pick<CommerceDataSource, 'minRefinements'>>;
}

/** What a search has found, without what loads it. Sorted and filtered, it is still a search. */
export const UnwrappedProductIndexSearch = (props: ProductIndexSearchProps) => {
  const { commerceDataSource: source } = props;
  const fetchProducts = source && ((productQuery: CommerceProductQuery) => search(source, { productQuery }));
  return <UnwrappedProductIndex {...props} fetchProducts={fetchProducts} />;
};

/** The products that a shop finds for the keyword of the query. */
export const ProductIndexSearch = withProductIndexData(search)(UnwrappedProductIndexSearch);
