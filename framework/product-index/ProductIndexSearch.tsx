import type { CommerceDataSource } from '@framework/commerce/data-source';
import type { CommerceProductQuery } from '@framework/commerce/records';
import { UnwrappedProductIndex } from './ProductIndex';
import { withProductIndexData } from './with-product-index-data';

interface SearchRequest {
  productQuery: CommerceProductQuery;
}

type SearchSource = Pick<CommerceDataSource, 'search'> | undefined;

/** The products that a shop finds for the keyword of the query. */
export const ProductIndexSearch = withProductIndexData(
  async (source: SearchSource, { productQuery }: SearchRequest) => {
    if (source) return source.search(productQuery.keyword ?? '', productQuery);
    throw new Error('TLProductIndex: [this.props.commerceDataSource] is required.');
  },
)(UnwrappedProductIndex);
