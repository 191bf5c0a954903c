import type {
  CommerceProductIndex,
  CommerceProductQuery,
  CommerceSelectedRefinements,
} from '@framework/commerce/records';
import { hideFacets, LOAD_FAILURE } from '@framework/product-index/listing';
import { useListing } from '@framework/product-index/use-listing';
import {
  type ProductIndexData,
  withProductIndexData,
} from '@framework/product-index/with-product-index-data';
import { isEmpty } from '@src/common/values';
import type { DataSource } from '@src/data/shop/data-source';
import { ProductRows, type ProductRowsProps } from '@src/widgets/products/ProductRows';
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListingGhost } from './ListingGhost';
import { LoadMore } from './LoadMore';
import { NoResults } from './NoResults';
import { PIPHeader } from './PIPHeader';
import { PIPRefineActionBar } from './PIPRefineActionBar';
import { PipApiError } from './PipApiError';

export interface ListingRequest {
  productQuery: CommerceProductQuery;
  /** Filters of the link by which the shopper came. Whatever follows the first load names its own. */
  defaultRefinements?: CommerceSelectedRefinements;
}

interface ProductIndexProps
  extends ListingRequest,
    ProductIndexData,
    Pick<ProductRowsProps, 'onProductPress' | 'onWishlistPress'> {
  commerceDataSource: DataSource;
  /** Known before the listing is. */
  title: string;
}

async function fetchListing(
  source: DataSource,
  { productQuery, defaultRefinements }: ListingRequest,
): Promise<CommerceProductIndex> {
  const { productIds } = productQuery;
  if (!productIds) return source.fetchProductIndex({ refinements: defaultRefinements, ...productQuery });
  const products = await source.fetchProducts(productIds);
  return { products, total: products.length };
}

/** A listing's category is a filter for the shop, but none for the shopper. */
const hidden = { refinementBlacklist: ['cgid'] };

/** A listing of the shop from its header to its last page, in whatever state it is. */
export const ProductIndex = withProductIndexData(fetchListing)(function ProductIndex({
  productQuery,
  title,
  commerceDataSource,
  commerceData,
  commerceLoadFailed,
  commerceLoadData,
  commerceProviderLoadMore,
  onProductPress,
  onWishlistPress,
}: ProductIndexProps) {
  const data = useMemo(() => commerceData && hideFacets(commerceData, hidden), [commerceData]);
  const listing = useListing({
    data,
    productQuery,
    source: commerceDataSource,
    load: commerceLoadData,
    loadMore: commerceProviderLoadMore,
  });

  const drawContent = () => {
    if (!commerceData && commerceLoadFailed) return <PipApiError retry={() => commerceLoadData()} />;
    if (!commerceData || listing.loading) return <ListingGhost />;
    if (listing.failed) return <PipApiError text={LOAD_FAILURE} retry={listing.retry} />;
    const { products, page } = commerceData;
    const refineBar = (
      <PIPRefineActionBar
        productIndex={commerceData}
        onSort={listing.sort}
        onFilter={listing.applyFilter}
        onClearFilterPress={listing.reset}
      />
    );
    if (products.length === 0) {
      const isFiltered = !isEmpty(data?.selectedRefinements ?? {});
      return (
        <>
          {isFiltered && refineBar}
          <NoResults />
        </>
      );
    }
    const loadMore = () => {
      if (page) void listing.loadPage(page + 1);
    };
    return (
      <ProductRows
        products={products}
        header={refineBar}
        footer={<LoadMore listing={commerceData} isLoading={listing.moreLoading} onPress={loadMore} />}
        onProductPress={onProductPress}
        onWishlistPress={onWishlistPress}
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
