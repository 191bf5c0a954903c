import type { CommerceProductIndex, CommerceProductQuery } from '@framework/commerce/records';
import { LOAD_FAILURE } from '@framework/product-index/listing';
import { useListing } from '@framework/product-index/use-listing';
import {
  type ProductIndexData,
  withProductIndexData,
} from '@framework/product-index/with-product-index-data';
import { logError } from '@src/common/log-error';
import type { DataSource } from '@src/data/shop/data-source';
import { ProductRows, type ProductRowsProps } from '@src/widgets/products/ProductRows';
import { pillsOf } from '@src/widgets/refine/pills';
import { showFailure } from '@src/widgets/sheets/show-failure';
import { StyleSheet, View } from 'react-native';
import { ListingGhost } from './ListingGhost';
import { LoadMore } from './LoadMore';
import { NoResults } from './NoResults';
import { PIPHeader } from './PIPHeader';
import { PIPRefineActionBar } from './PIPRefineActionBar';
import { PipApiError } from './PipApiError';

interface ListingRequest {
  productQuery: CommerceProductQuery;
}

interface ProductIndexProps
  extends ListingRequest,
    ProductIndexData,
    Pick<ProductRowsProps, 'onProductPress' | 'onWishlistPress'> {
  /** Known before the listing is. */
  title: string;
}

async function fetchListing(
  source: DataSource,
  { productQuery }: ListingRequest,
): Promise<CommerceProductIndex> {
  const { productIds, categoryId } = productQuery;
  if (!productIds) return source.fetchProductIndex(productQuery);
  const [products, category] = await Promise.all([
    source.fetchProducts(productIds),
    // They are only listed under its name.
    source.fetchCategory(categoryId).catch(logError),
  ]);
  return { title: category?.title, products, total: products.length };
}

/** A listing of the shop from its header to its last page, in whatever state it is. */
export const ProductIndex = withProductIndexData(fetchListing)(function ProductIndex({
  title,
  onProductPress,
  onWishlistPress,
  ...props
}: ProductIndexProps) {
  const { data, ...listing } = useListing(props);

  const loadMore = async () => {
    if (!(await listing.loadPage((data?.page ?? 1) + 1))) showFailure();
  };

  const drawContent = () => {
    if (listing.failed) return <PipApiError text={data && LOAD_FAILURE} retry={listing.retry} />;
    if (listing.loading || !data) return <ListingGhost />;
    const refineBar = (
      <PIPRefineActionBar
        productIndex={data}
        onSort={listing.sort}
        onFilter={listing.applyFilter}
        onClearFilterPress={listing.reset}
      />
    );
    if (data.products.length === 0) {
      return (
        <>
          {pillsOf(data).length > 0 && refineBar}
          <NoResults />
        </>
      );
    }
    return (
      <ProductRows
        products={data.products}
        // Products that were chosen one by one have no order, and nothing to filter by.
        header={props.productQuery.productIds ? undefined : refineBar}
        footer={<LoadMore listing={data} isLoading={listing.moreLoading} onPress={loadMore} />}
        onProductPress={onProductPress}
        onWishlistPress={onWishlistPress}
      />
    );
  };

  return (
    <View style={styles.container}>
      <PIPHeader title={data?.title || title} total={data?.total} />
      {drawContent()}
    </View>
  );
});

const styles = StyleSheet.create({ container: { flex: 1 } });
