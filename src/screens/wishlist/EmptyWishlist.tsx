import { useNavigator } from '@framework/app-shell/router';
import { logError } from '@src/common/log-error';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { background, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton, CTAButtonTypes } from '@src/widgets/CTAButton';
import { Image, StyleSheet, View } from 'react-native';

/** Stands in the place of the rows. */
export function EmptyWishlist() {
  const navigator = useNavigator();
  return (
    <View style={styles.container}>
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
  );
}

const styles = StyleSheet.create({
  container: { height: 400 },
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
