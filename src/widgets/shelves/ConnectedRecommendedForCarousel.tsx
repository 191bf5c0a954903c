/*
 * Draws a shelf of recommended products or, in the feed, of best sellers. A missing list keeps an
 * empty box of fixed height, an empty list draws nothing, and a filled one draws a heading over a
 * `ProductCarousel`. The flags that tell where the shelf stands decide on the heading, the link to
 * all products, the stock alert and the controls of the cards. A press on a card is reported here
 * first, then the carousel opens the product.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { appAnalytics } from '@src/analytics/app-analytics';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { AddToBagButton } from '@src/widgets/bag/AddToBagButton';
import { CarouselHeader } from '@src/widgets/frame/CarouselHeader';
import { useOpen } from '@src/widgets/frame/use-open';
import { getOwnVariant } from '@src/widgets/products/choice';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductCarousel, type ProductCarouselProps } from './ProductCarousel';
import type { CardProps } from './ProductCarouselItem';
import { ShelfHeart, type WishlistActions } from './ShelfHeart';

interface RecommendedProps
  extends WishlistActions,
    Pick<ProductCarouselProps, 'peekSize' | 'isFeeds' | 'handleProductPress'> {
  /** Nothing while they are on their way: then their room is kept free. */
  recommendedProducts?: readonly CommerceProduct[];
  /** In the feed: the products are best sellers. */
  isBestSeller?: boolean;
  // Where the shelf stands. On a product page and in the bag its cards have a heart and a button.
  isFromPDP?: boolean;
  isFromCartRecommended?: boolean;
  /**
   * Just turns off the stock alert. Unlike the two flags above, it brings no heart or button.
   */
  isFromWishlist?: boolean;
  /** Told before all products are shown. */
  handleViewAllPress?: () => void;
  /**
   * Also laid on the empty box, after its own style, so margins stay the same when the products
   * arrive.
   */
  style?: StyleProp<ViewStyle>;
}

/** What else the shopper may like. */
export function ConnectedRecommendedForCarousel({
  recommendedProducts,
  isFeeds = false,
  isBestSeller = false,
  isFromPDP = false,
  isFromCartRecommended = false,
  isFromWishlist = false,
  handleProductPress,
  handleViewAllPress,
  peekSize,
  style,
  ...wishlistActions
}: RecommendedProps) {
  // Stands before the early returns, because a hook must run on every render, also while the
  // products are still missing.
  const open = useOpen();
  if (!recommendedProducts) return <View style={[styles.room, style]} />;
  if (recommendedProducts.length === 0) return null;

  const { bestSellers, recommendedProducts: recommended } = keys.wishlist;
  // Spread into the carousel on a product page or in the bag; elsewhere the cards get neither
  // control. Both draw for the product in the colour that the card shows, so the button's variant
  // follows a change of colour.
  const controls: CardProps = {
    renderHeart: (product) => <ShelfHeart product={product} {...wishlistActions} />,
    renderButton: (product) => <AddToBagButton product={product} variant={getOwnVariant(product)} />,
  };
  // `product` has the colour that the card shows, `item` is what the shelf was given. The caller
  // hears of the press wherever the shelf stands, but an event is logged in the feed alone: for
  // best sellers it is `for_you_best_sellers_view_item`.
  const reportProduct = (product: CommerceProduct, item: CommerceProduct) => {
    handleProductPress?.(product, item);
    if (!isFeeds) return;
    const list = isBestSeller ? 'best_sellers' : 'recommended';
    appAnalytics.screen.logViewItem(`for_you_${list}_view_item`, product);
  };
  // Not handed to the heading when the feed shows plain recommendations, so there is no way to all
  // products there.
  const viewAll = () => {
    handleViewAllPress?.();
    if (isBestSeller) appAnalytics.screen.logGenericEvent('for_you_best_sellers_view_all');
    void open(`${shopPaths.pindex}/collection`);
  };

  return (
    <View style={style}>
      <CarouselHeader
        text={TLi18n.string(isFeeds && isBestSeller ? bestSellers : recommended)}
        onViewAllPress={isFeeds && !isBestSeller ? undefined : viewAll}
        style={styles.header}
        textStyle={styles.title}
      />
      <ProductCarousel
        items={recommendedProducts}
        peekSize={peekSize}
        isFeeds={isFeeds}
        hideReviews
        showStockAlert={!isFromPDP && !isFromCartRecommended && !isFromWishlist}
        handleProductPress={reportProduct}
        {...((isFromPDP || isFromCartRecommended) && controls)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // Of cards with a button.
  room: { height: 511 },
  header: { marginTop: 0, marginBottom: 16, marginHorizontal: 20 },
  title: { fontSize: 25 },
});
