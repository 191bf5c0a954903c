/*
 * Draws the end of a listing: a sign of loading while a further page is on its way, else the
 * owner's own control or a button. Both controls ask the listing for the page that follows the
 * data shown.
 */
import type { CommerceProductIndex } from '@framework/commerce/records';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { PageLoading, type PageLoadingProps } from './PageLoading';
import { ProductIndexStyles } from './ProductIndexStyles';
import { hasNextPage, nextPage } from './pages';
import type { Listing } from './use-listing';

export interface ListingFooterProps extends PageLoadingProps {
  renderLoadMore?: (loadMore: () => void, hasNext: boolean) => ReactNode;
  loadMoreButtonStyle?: StyleProp<ViewStyle>;
  loadMoreButtonTextStyle?: StyleProp<TextStyle>;
}

interface ShownFooterProps extends ListingFooterProps {
  data: CommerceProductIndex;
  listing: Listing;
}

/** The way to the next page. */
export function ListingFooter({ data, listing, ...props }: ShownFooterProps) {
  const { i18n, keys } = useEdition();
  const loadMore = () => listing.loadPage(nextPage(data));
  // Asked first, so neither control can be pressed again while a page is coming. The header reads
  // the same flag.
  if (listing.moreLoading) return <PageLoading {...props} />;
  // An owner's control is drawn on the last page too, with hasNext false; only the button below
  // disappears there.
  if (props.renderLoadMore) return props.renderLoadMore(loadMore, hasNextPage(data));
  if (!hasNextPage(data)) return null;
  return (
    <View style={ProductIndexStyles.footer}>
      <TextButton
        label={i18n.string(keys.tessel.productIndex.loadMore)}
        onPress={loadMore}
        style={[ProductIndexStyles.loadMoreButton, props.loadMoreButtonStyle]}
        textStyle={props.loadMoreButtonTextStyle}
      />
    </View>
  );
}
