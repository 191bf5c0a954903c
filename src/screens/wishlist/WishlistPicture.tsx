import type { CommerceProduct } from '@framework/commerce/records';
import { chosenState } from '@framework/components/chosen-state';
import { useAppWindow } from '@platform/app-window';
import { isAndroid } from '@src/common/platform-flags';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image, StyleSheet, View } from 'react-native';

interface WishlistPictureProps {
  item: CommerceProduct;
  onPress: () => void;
  onHeartPress: () => void;
}

/** Of the window's width. */
const PICTURE_HEIGHT = 0.63;

/** The picture of a product on the wishlist, under the heart that takes it off. */
export function WishlistPicture({ item: { title, images }, onPress, onHeartPress }: WishlistPictureProps) {
  const { width } = useAppWindow();
  const uri = images?.find((image) => image.uri)?.uri;
  return (
    <View style={styles.column}>
      <Touchable aria-label={`${TLi18n.string(keys.wishlist.edit)}: ${title}`} onPress={onPress}>
        <Image
          source={uri ? { uri } : assetsImages.imagePlaceholder}
          resizeMode="contain"
          style={{ width: '100%', height: PICTURE_HEIGHT * width }}
        />
      </Touchable>
      <Touchable
        {...chosenState(true)}
        aria-label={`${TLi18n.string(keys.screenTitles.wishlist)}: ${title}`}
        reach={10}
        style={styles.heart}
        onPress={onHeartPress}
      >
        <Image source={assetsImages.accountFavorite} style={styles.heartPicture} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1 },
  heart: { position: 'absolute', top: 10, right: isAndroid ? 10 : 4 },
  heartPicture: { width: 29, height: 29 },
});
