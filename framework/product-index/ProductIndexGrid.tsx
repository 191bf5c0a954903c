/*
 * Brings a whole listing together: it takes the data from its props or from its owner, and shows
 * the one state that applies, be it a failure, loading, no products or the list itself. The
 * listing hook holds the data and loads pages, and the refining hook works on top of it to sort
 * and filter. Both results are handed to the header, the footer and the lists of orders and
 * filters, which thus act on the same listing.
 */
import type { CommerceDataSource } from '@framework/commerce/data-source';
import type { CommerceProduct, CommerceProductIndex } from '@framework/commerce/records';
import type { CommerceDataProps } from '@framework/commerce/use-commerce-data';
import type { ProductItemProps } from '@framework/commerce-widgets/products/ProductItem';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { Loading } from '@framework/components/Loading';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { isFiltered } from './hidden-filters';
import { ListingFooter, type ListingFooterProps } from './ListingFooter';
import { ListingHeader, type ListingHeaderProps } from './ListingHeader';
import { LOAD_FAILURE } from './listing';
import { NoProducts } from './NoProducts';
import { ProductIndexStyles } from './ProductIndexStyles';
import { ProductIndexTile } from './ProductIndexTile';
import { ProductList, type ProductListProps } from './ProductList';
import { RefineLists, type RefineListsProps } from './refine/RefineLists';
import { type RefiningProps, useRefining } from './refine/use-refining';
import { type GivenListing, useGivenListing } from './use-given-listing';
import { type ListingProps, useListing } from './use-listing';
import { type LoadCompleteProps, useLoadComplete } from './use-load-complete';

interface LoadedGridProps
  extends ListingProps,
    RefiningProps,
    ListingHeaderProps,
    ListingFooterProps,
    RefineListsProps,
    LoadCompleteProps,
    Pick<ProductListProps, 'columns' | 'gridProps'> {
  /** Tells how many filters the shop sets by itself. */
  commerceDataSource?: Partial<Pick<CommerceDataSource, 'minRefinements'>>;
  /** Gives what a press on the tile of a product does. */
  onPress?: (product: CommerceProduct) => (() => void) | undefined;
  /**
   * Replaces the tile altogether: onPress and productItemProps aren't used then.
   */
  renderProductItem?: (product: CommerceProduct) => ReactNode;
  productItemProps?: ProductItemProps;
  /** Shown while another listing is on its way. */
  renderGhost?: () => ReactNode;
  renderNoResult?: (listing: CommerceProductIndex, resetFilter: () => void) => ReactNode;
  errorText?: string;
  errorTextStyle?: StyleProp<TextStyle>;
  loadingStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
}

function LoadedGrid(props: LoadedGridProps) {
  const listing = useListing(props);
  // Needs the listing of the line before.
  const refining = useRefining(listing, props);
  const { data, loading, failed } = listing;
  // Hooks have to run in the same order on each drawing, so this stands ahead of the early returns
  // below.
  useLoadComplete(listing, props);

  // Asked before the data, so a failure takes the place of products that may still be held.
  if (failed) {
    return (
      <TextButton
        label={props.errorText || LOAD_FAILURE}
        onPress={listing.retry}
        textStyle={[ProductIndexStyles.error, props.errorTextStyle]}
      />
    );
  }
  // With filterInBackground the old products and the open lists stay while new ones load. Without
  // it, the whole view gives way, RefineLists included. With no data yet, the setting makes no
  // difference.
  if (!data || (loading && !props.filterInBackground)) {
    if (props.renderGhost) return props.renderGhost();
    return <Loading style={[ProductIndexStyles.loading, props.loadingStyle]} />;
  }
  // Some shops leave an empty list out.
  if (!data.products?.length) {
    if (props.renderNoResult) return props.renderNoResult(data, refining.resetFilter);
    // The bar isn't drawn over an empty listing, so this button is the shopper's way out. The
    // shop's own filters are counted in, as they can't be taken back.
    const canReset = isFiltered(data, props, props.commerceDataSource?.minRefinements);
    return <NoProducts onReset={canReset ? refining.resetFilter : undefined} />;
  }

  // data is set anew here because the checks above have proved that it is there.
  const shown = { ...props, data, listing, refining };
  const drawTile = (product: CommerceProduct) =>
    props.renderProductItem ? (
      props.renderProductItem(product)
    ) : (
      <ProductIndexTile
        product={product}
        onPress={props.onPress?.(product)}
        productItemProps={props.productItemProps}
      />
    );
  return (
    <View style={[ProductIndexStyles.container, props.containerStyle]}>
      <ProductList
        columns={props.columns}
        gridProps={props.gridProps}
        items={data.products}
        renderHeader={() => <ListingHeader {...shown} />}
        renderFooter={() => <ListingFooter {...shown} />}
        renderItem={({ item }) => drawTile(item)}
        style={[ProductIndexStyles.list, styles.list, props.listStyle]}
      />
      {!props.hideActionBar && <RefineLists {...shown} />}
    </View>
  );
}

/** Without the kit's loader around the grid, its owner gives the listing. */
export type ProductIndexGridProps = Omit<LoadedGridProps, keyof CommerceDataProps<unknown>> &
  Partial<CommerceDataProps<CommerceProductIndex>> &
  Pick<GivenListing, 'fetchProducts' | 'commerceDataSource'>;

/**
 * commerceLoadQuery alone decides. An owner that passes commerceData and commerceLoadData without
 * it still gets GivenGrid.
 */
const isLoaded = (props: ProductIndexGridProps): props is LoadedGridProps =>
  props.commerceLoadQuery !== undefined;

/**
 * A component of its own, so that the hook runs only for listings that an owner gives. What the
 * hook returns is spread last and wins over the owner's props of the same name.
 */
const GivenGrid = (props: ProductIndexGridProps) => <LoadedGrid {...props} {...useGivenListing(props)} />;

/** A listing with all that a shopper can do with it, in whatever state it is. */
export const ProductIndexGrid = (props: ProductIndexGridProps) =>
  isLoaded(props) ? <LoadedGrid {...props} /> : <GivenGrid {...props} />;

// Else a browser passes over a height that the owner gives the list.
const styles = StyleSheet.create({ list: { flexBasis: 'auto' } });
