import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { Feeds } from '@src/widgets/feeds/Feeds';
import { useKnownWishlist } from '@src/widgets/wishlist/use-known-wishlist';
import { WishlistCarousel } from '@src/widgets/wishlist/WishlistCarousel';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';

/** The wishlist of a customer. In place of an empty one stands what the editors have to say to that. */
export function FeedsWishlistPortal() {
  useKnownWishlist();
  const { value: wishlist, loading } = useSelector(wishlistSelectors.data);
  const isEmpty = wishlist?.items.length === 0 && !loading;
  if (isEmpty) return <Feeds tags="feeds-empty-wishlist" isInPage />;
  return <WishlistCarousel isFromAccount isFeeds style={styles.shelf} />;
}

const styles = StyleSheet.create({ shelf: { marginVertical: 32 } });
