import { appAnalytics } from '@src/analytics/app-analytics';
import { shopPaths, wishlistPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { ScreenFailure } from '@src/widgets/frame/ScreenFailure';
import { useOpen } from '@src/widgets/frame/use-open';
import { SuspenseView } from '@src/widgets/SuspenseView';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { EmptyWishlist } from './EmptyWishlist';
import { useShownWishlist } from './use-shown-wishlist';
import { WishlistCards, type WishlistCardsProps } from './WishlistCards';

interface WishlistCarouselProps extends Omit<WishlistCardsProps, 'rows'> {
  style?: StyleProp<ViewStyle>;
}

/** The wishlist of a customer as a shelf. In the feed it shows only what is known already. */
export function WishlistCarousel({ isFeeds = false, style, ...cards }: WishlistCarouselProps) {
  const open = useOpen();
  const { rows, isLoading, isAwaited, hasFailed, retry } = useShownWishlist({ isWanted: !isFeeds });

  const drawContent = () => {
    if (rows.length > 0) return <WishlistCards rows={rows} isFeeds={isFeeds} {...cards} />;
    if (isLoading || isAwaited || isFeeds) return null;
    return hasFailed ? (
      <ScreenFailure retry={retry} />
    ) : (
      <EmptyWishlist onPress={() => open(shopPaths.root)} />
    );
  };
  const content = drawContent();
  if (!content && (isFeeds || !isLoading)) return null;

  const viewAll = () => {
    if (isFeeds) appAnalytics.screen.logGenericEvent('for_you_wishlist_view_all');
    void open(wishlistPaths.root);
  };
  return (
    <View style={[isLoading && (cards.isFromBag ? styles.loadingWithButtons : styles.loading), style]}>
      <CarouselHeader
        text={TLi18n.string(keys.wishlist.myWishlist)}
        onViewAllPress={rows.length > 0 ? viewAll : undefined}
        style={styles.header}
      />
      {content}
      <SuspenseView loading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the cards will be, so that what lies below stays where it is.
  loading: { minHeight: 458 },
  loadingWithButtons: { minHeight: 533 },
  header: { marginTop: 0, marginBottom: 16, marginHorizontal: 20 },
});
