import { keys, TLi18n } from '@src/i18n';
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Link } from '@src/widgets/buttons/Link';
import { Image, StyleSheet, View } from 'react-native';

/** Stands in the place of the cards. */
export const EmptyWishlist = ({ onPress }: { onPress: () => void }) => (
  <View style={styles.panel}>
    <Image source={assetsImages.wishlistHero} />
    <View style={styles.texts}>
      <BrandText style={styles.title}>{TLi18n.string(keys.wishlist.empty)}</BrandText>
      <Link
        text={TLi18n.string(keys.wishlist.shopNow)}
        style={styles.link}
        labelStyle={styles.linkText}
        onPress={onPress}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  panel: { flexDirection: 'row', alignItems: 'center', backgroundColor: palette.almond },
  texts: { flex: 1, alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  title: { fontFamily: fonts.bebasNeue, fontSize: 20, textAlign: 'center', textTransform: 'uppercase' },
  link: { width: 'auto', borderBottomWidth: 0 },
  linkText: { fontSize: 13, textDecorationLine: 'underline' },
});
