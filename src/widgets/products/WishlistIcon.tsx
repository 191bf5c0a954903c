import type { CommerceProduct } from '@framework/commerce/records';
import { chosenState } from '@framework/components/chosen-state';
import { keys, TLi18n } from '@src/i18n';
import type { AppStoreState } from '@src/store/reducers';
import { findWishlistItem } from '@src/store/wishlist/find-item';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { Heart } from './Heart';

interface WishlistIconProps {
  product: CommerceProduct;
  onWishlistPress: (product: CommerceProduct, isInWishlist: boolean) => void;
  /** While a change is on its way: whether it will be there. */
  willBeInWishlist?: boolean;
  /** Of the round ground. */
  size?: number;
}

/** The heart over a product's picture, filled while the product is on the wishlist. */
export function WishlistIcon({ product, onWishlistPress, willBeInWishlist, size }: WishlistIconProps) {
  // A tile's own answer, so that a change of the list draws no other heart anew.
  const isInWishlist = useSelector((state: AppStoreState) =>
    Boolean(findWishlistItem(wishlistSelectors.items(state), product.id)),
  );
  const isFilled = willBeInWishlist ?? isInWishlist;
  return (
    <Touchable
      {...chosenState(isFilled)}
      aria-label={`${TLi18n.string(keys.screenTitles.wishlist)}: ${product.title}`}
      style={styles.corner}
      onPress={() => onWishlistPress(product, isInWishlist)}
    >
      <Heart isFilled={isFilled} size={size} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // As much room as a finger needs.
  corner: { position: 'absolute', top: 0, right: 0, padding: 10 },
});
