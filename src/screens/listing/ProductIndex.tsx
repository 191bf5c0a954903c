import type { CommerceDataSource } from '@framework/commerce/data-source';
import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
} from '@framework/commerce/records';
import { hideFacets } from '@framework/product-index/listing';
import { type Listing, useListing } from '@framework/product-index/use-listing';
import {
  type ProductIndexData,
  withProductIndexData,
} from '@framework/product-index/with-product-index-data';
import { isEmpty } from '@src/common';
import { type ReactElement, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingGhost } from './ghosts';
import { NoResults } from './NoResults';
import { PIPHeader } from './PIPHeader';
import { PipApiError } from './PipApiError';
import { ProductRows, type ProductRowsProps } from './ProductRows';

interface ListingSource extends Pick<CommerceDataSource, 'fetchProductIndex' | 'minRefinements'> {
  fetchProducts: NonNullable<CommerceDataSource['fetchProducts']>;
}

interface ListingRequest {
  productQuery: CommerceProductQuery;
  /** Filters of the link by which the shopper came. Whatever follows the first load names its own. */
  defaultRefinements?: CommerceSelectedRefinements;
}

interface ProductIndexProps
  extends ListingRequest,
    ProductIndexData,
    Pick<ProductRowsProps, 'onProductPress' | 'onWishlistPress'> {
  commerceDataSource: ListingSource;
  /** Known before the listing is. */
  title: string;
  /** Filters that the shopper isn't offered. */
  refinementBlacklist?: readonly string[];
  renderRefineActionBar: (
    handleSortChange: Listing['sort'],
    data: CommerceProductIndex,
    handleFilterApply: Listing['applyFilter'],
    handleFilterReset: Listing['reset'],
  ) => ReactElement | undefined;
  renderLoadMore: (loadMore: () => void, isMoreLoading: boolean) => ReactElement | undefined;
}

async function fetchListing(
  source: ListingSource,
  { productQuery, defaultRefinements }: ListingRequest,
): Promise<CommerceProductIndex> {
  const { productIds } = productQuery;
  if (!productIds) return source.fetchProductIndex({ refinements: defaultRefinements, ...productQuery });
  const products = await source.fetchProducts(productIds);
  return { products, total: products.length };
}

/** A listing of the shop from its header to its last page, in whatever state it is. */
export const ProductIndex = withProductIndexData(fetchListing)(function ProductIndex({
  productQuery,
  title,
  commerceDataSource,
  commerceData,
  commerceLoadFailed,
  commerceLoadData,
  commerceProviderLoadMore,
  refinementBlacklist,
  renderRefineActionBar,
  renderLoadMore,
  ...handlers
}: ProductIndexProps) {
  const data = useMemo(
    () => commerceData && hideFacets(commerceData, { refinementBlacklist }),
    [commerceData, refinementBlacklist],
  );
  const { sort, applyFilter, reset, loadPage, loading, moreLoading, failed, retry } = useListing({
    data,
    productQuery,
    source: commerceDataSource,
    load: commerceLoadData,
    loadMore: commerceProviderLoadMore,
  });

  const drawContent = () => {
    if (!data && commerceLoadFailed) return <PipApiError retry={() => commerceLoadData()} />;
    if (!data || loading) return <ListingGhost />;
    if (failed) return <PipApiError retry={retry} />;
    const bar = renderRefineActionBar(sort, data, applyFilter, reset);
    if (data.products.length === 0) {
      return (
        <>
          {/* The way back from filters that leave nothing. */}
          {!isEmpty(data.selectedRefinements ?? {}) && bar}
          <NoResults />
        </>
      );
    }
    const { page } = data;
    const loadMore = () => {
      if (page) void loadPage(page + 1);
    };
    return (
      <ProductRows
        products={data.products}
        header={bar}
        footer={renderLoadMore(loadMore, moreLoading)}
        {...handlers}
      />
    );
  };

  return (
    <View style={styles.container}>
      <PIPHeader title={commerceData?.title || title} total={commerceData?.total} />
      {drawContent()}
    </View>
  );
});

const styles = StyleSheet.create({ container: { flex: 1 } });
