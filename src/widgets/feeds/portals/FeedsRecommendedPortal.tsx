import { recommendedProductsSelectors } from '@src/store/catalogue/selectors';
import { setRecommendedFocus } from '@src/store/catalogue/thunks';
import { useAppStore } from '@src/store/use-app-store';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

/** What goes with the first product of the wishlist, else what sells best. */
export function FeedsRecommendedPortal() {
  const { dispatch } = useAppStore();
  const [first] = useSelector(wishlistSelectors.rows);
  const bestSellers = useSelector(recommendedProductsSelectors.bestSellers);
  // An empty wishlist leaves what was recommended.
  const last = useSelector(recommendedProductsSelectors.recommendedPortalFocus);
  const focus = first?.productIdColor ?? last;
  useEffect(() => {
    if (focus !== last) setRecommendedFocus(dispatch, focus);
  }, [dispatch, focus, last]);
  const recommended = useRecommendedProducts(focus, 'complete-the-set');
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
