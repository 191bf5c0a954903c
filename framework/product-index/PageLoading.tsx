/*
 * Shows that a further page is loading, with the owner's drawing if there is one.
 */
import { Loading } from '@framework/components/Loading';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ProductIndexStyles } from './ProductIndexStyles';

export interface PageLoadingProps {
  /**
   * Replaces the whole sign, so loadMoreLoadingStyle has no effect beside it.
   */
  renderLoading?: () => ReactNode;
  loadMoreLoadingStyle?: StyleProp<ViewStyle>;
}

/** Stands where a further page of a listing will come. */
export const PageLoading = ({ renderLoading, loadMoreLoadingStyle }: PageLoadingProps) =>
  renderLoading ? (
    renderLoading()
  ) : (
    <Loading style={[ProductIndexStyles.loading, ProductIndexStyles.loadingLoadMore, loadMoreLoadingStyle]} />
  );
