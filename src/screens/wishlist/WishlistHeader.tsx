import { ShareButton } from '@framework/components/sharing/ShareButton';
import { keys, TLi18n } from '@src/i18n';
import { wishlistSelectors } from '@src/store/wishlist/selectors';
import { palette } from '@src/theme';
import { HeaderRow } from '@src/widgets/frame/HeaderRow';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { makeWishlistShareUrl } from './wishlist-share-url';

export function WishlistHeader() {
  const listId = useSelector(wishlistSelectors.id);
  const shareButton = listId && (
    <ShareButton
      content={{ url: makeWishlistShareUrl(listId) }}
      renderShareIcon={() => <Icon icon="shareWish" size={24} />}
    />
  );
  return (
    <HeaderRow style={styles.bar} right={shareButton}>
      {TLi18n.string(keys.wishlist.myWishlist)}
    </HeaderRow>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderBottomWidth: 1,
    borderBottomColor: palette.borderLight,
    backgroundColor: palette.systemBackgroundHeader,
  },
});
