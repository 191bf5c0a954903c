/*
 * Draws what precedes the products: first the owner's way to an earlier page, then the bar that
 * opens the lists of orders and filters. Each of the two parts decides by itself whether it is
 * drawn, and the handlers come from the listing and from refining.
 */
import type { CommerceProductIndex } from '@framework/commerce/records';
import {
  RefineActionBar,
  type RefineActionBarProps,
} from '@framework/commerce-widgets/filters/RefineActionBar';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageLoading, type PageLoadingProps } from './PageLoading';
import { ProductIndexStyles } from './ProductIndexStyles';
import { hasPrevPage, prevPage } from './pages';
import type { Refining } from './refine/use-refining';
import type { Listing } from './use-listing';

export interface ListingHeaderProps extends PageLoadingProps {
  /** Draws the way to the page before the first. Without it there is none. */
  renderLoadPrev?: (loadPrev: () => void, hasPrev: boolean) => ReactNode;
  /** Leaves out the ways to sort and to filter. */
  hideActionBar?: boolean;
  renderRefineActionBar?: (
    openFilter: () => void,
    openSort: () => void,
    listing: CommerceProductIndex,
    applyFilter: Refining['applyFilter'],
    resetFilter: () => void,
  ) => ReactNode;
  refineActionBarProps?: RefineActionBarProps;
  /** The orders stand among the filters. */
  mergeSortToFilter?: boolean;
}

interface ShownHeaderProps extends ListingHeaderProps {
  data: CommerceProductIndex;
  listing: Listing;
  refining: Refining;
}

/** What stands above the products and scrolls with them. */
export function ListingHeader({ data, listing, refining, ...props }: ShownHeaderProps) {
  const { openFilter, openSort, applyFilter, resetFilter } = refining;
  const drawWayBack = () => {
    // Asked before moreLoading: without renderLoadPrev, only the footer shows that a page is
    // loading.
    if (!props.renderLoadPrev) return null;
    if (listing.moreLoading) return <PageLoading {...props} />;
    return props.renderLoadPrev(() => listing.loadPage(prevPage(data)), hasPrevPage(data));
  };
  const drawRefineBar = () => {
    // This wins over renderRefineActionBar: an owner's bar is hidden as well.
    if (props.hideActionBar) return null;
    if (props.renderRefineActionBar) {
      return props.renderRefineActionBar(openFilter, openSort, data, applyFilter, resetFilter);
    }
    // refineActionBarProps is spread last, so what it holds replaces the handlers and styles set
    // before it. A style given there isn't merged with the one of the listing.
    return (
      <RefineActionBar
        onFilterPress={openFilter}
        onSortPress={openSort}
        sortButtonStyle={props.mergeSortToFilter && styles.hidden}
        style={ProductIndexStyles.actionBar}
        {...props.refineActionBarProps}
      />
    );
  };
  return (
    <>
      {drawWayBack()}
      {drawRefineBar()}
    </>
  );
}

/**
 * The sort button stays in the tree but takes no room.
 */
const styles = StyleSheet.create({ hidden: { display: 'none' } });
