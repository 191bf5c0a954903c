import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { background, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/CTAButton';
import { ShopByCollection } from '@src/widgets/categories/ShopByCollection';
import { Image, ScrollView, StyleSheet, View } from 'react-native';

export function EmptyWishlist() {
  const navigator = useNavigator();
  return (
    <ScrollView>
      <View style={styles.message}>
        <Image source={background.emptyWishListBG} style={styles.picture} />
        <View style={styles.box}>
          <BrandText style={styles.text}>{TLi18n.string(keys.wishlist.emptyText)}</BrandText>
          <CTAButton
            type={CTAButtonTypes.secondary}
            text={TLi18n.string(keys.wishlist.emptyWishlistButton)}
            style={styles.button}
            handleOnPress={() => navigator.open(`/${shopPaths.root}`).catch(logError)}
          />
        </View>
      </View>
      <ShopByCollection isShopCategories category="clothing" />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  message: { height: 400 },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  box: {
    marginVertical: 30,
    marginHorizontal: 20,
    paddingVertical: 50,
    paddingHorizontal: 40,
    backgroundColor: palette.systemBackgroundPrimary,
  },
  text: { fontFamily: fonts.bebasNeue, fontSize: 28, textAlign: 'center' },
  button: { marginVertical: 30, marginHorizontal: 20 },
});
