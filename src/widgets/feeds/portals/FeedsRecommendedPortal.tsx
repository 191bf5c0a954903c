import { recommendedProductsSelectors } from '@src/store/catalogue/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

/** What goes with the first product of the wishlist, else what sells best. */
export function FeedsRecommendedPortal() {
  const [first] = useSelector(wishlistSelectors.rows);
  const bestSellers = useSelector(recommendedProductsSelectors.bestSellers);
  const recommended = useRecommendedProducts(first?.productIdColor, 'complete-the-set');
  const isBestSeller = !recommended?.length;
  return (
    <ConnectedRecommendedForCarousel
      isFromWishlist
      isFeeds
      isBestSeller={isBestSeller}
      recommendedProducts={isBestSeller ? bestSellers : recommended}
      style={styles.shelf}
    />
  );
}

const styles = StyleSheet.create({ shelf: { marginVertical: 16 } });
