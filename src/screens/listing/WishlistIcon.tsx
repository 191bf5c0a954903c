/*
 * Draws a heart on a badge and wraps it in a touchable pinned to the top right corner of its
 * container. Whether it is filled is read from the wishlist in the store, so a press only hands
 * the product to the caller, and the heart changes once the store does. The badge also works
 * alone, empty by default.
 */
import type { CommerceProduct } from '@framework/commerce/records';
import { chosenState } from '@framework/commerce-widgets/chosen-state';
import { keys, TLi18n } from '@src/i18n';
import type { AppStoreState } from '@src/store/reducers';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { findWishlistItem } from '@src/store/wishlist/use-wishlist';
import { assetsImages, palette } from '@src/theme';
import { Touchable } from '@src/widgets/Touchable';
import { Image, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

/** A heart on its round ground. */
export const Heart = ({ isFilled = false }) => (
  <View style={styles.badge}>
    <Image
      source={isFilled ? assetsImages.heartBlack : assetsImages.heart}
      resizeMode="contain"
      style={styles.heart}
    />
  </View>
);

interface WishlistIconProps {
  product: CommerceProduct;
  /**
   * Called whether or not the product is on the wishlist; adding or removing is up to the caller.
   */
  onWishlistPress: (product: CommerceProduct) => void;
}

/** The heart over a product's picture, filled while the product is on the wishlist. */
export function WishlistIcon({ product, onWishlistPress }: WishlistIconProps) {
  // Reduced to a boolean inside the selector, so that other changes to the wishlist don't render
  // this heart again.
  const isInWishlist = useSelector((state: AppStoreState) =>
    Boolean(findWishlistItem(wishlistSelectors.items(state), product.id)),
  );
  return (
    <Touchable
      {...chosenState(isInWishlist)}
      aria-label={`${TLi18n.string(keys.screenTitles.wishlist)}: ${product.title}`}
      style={styles.corner}
      onPress={() => onWishlistPress(product)}
    >
      <Heart isFilled={isInWishlist} />
    </Touchable>
  );
}

/**
 * The radius is more than half of 28.5, which makes the badge a circle.
 */
const styles = StyleSheet.create({
  // As much room as a finger needs.
  corner: { position: 'absolute', top: 0, right: 0, padding: 10 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 28.5,
    height: 28.5,
    borderRadius: 18,
    backgroundColor: palette.buttonSecondary,
  },
  heart: { width: 17, height: 15 },
});
