import { useSignOutEffect } from '@framework/commerce/customer-changes';
import { recommendedProductsSelectors } from '@src/store/catalogue/selectors';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { ConnectedRecommendedForCarousel } from '@src/widgets/shelves/ConnectedRecommendedForCarousel';
import { useRecommendedProducts } from '@src/widgets/shelves/use-recommended-products';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

/** What goes with the first product of the wishlist, else what sells best. */
export function FeedsRecommendedPortal() {
  const [first] = useSelector(wishlistSelectors.rows);
  // An empty wishlist leaves what was recommended, unless it is another shopper's.
  const [focus, setFocus] = useState(first?.productIdColor);
  if (first?.productIdColor && first.productIdColor !== focus) setFocus(first.productIdColor);
  useSignOutEffect(() => setFocus(undefined));
  const bestSellers = useSelector(recommendedProductsSelectors.bestSellers);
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
