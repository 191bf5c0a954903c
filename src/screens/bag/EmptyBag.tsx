import { fillingPicture } from '@framework/components/filling-picture';
import { shopPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import { background, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Button } from '@src/widgets/buttons/Button';
import { useOpen } from '@src/widgets/frame/use-open';
import { Image, StyleSheet, View } from 'react-native';

export function EmptyBag() {
  const open = useOpen();
  return (
    <View style={styles.block}>
      <Image source={background.emptyBag} resizeMode="contain" style={styles.picture} />
      <BrandText style={styles.message}>{TLi18n.string(keys.cart.empty)}</BrandText>
      <Button
        size="large"
        title={TLi18n.string(keys.cart.shopNow).toUpperCase()}
        onPress={() => open(shopPaths.root)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    height: 375,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.separatorSecondary,
  },
  picture: fillingPicture,
  message: { fontFamily: fonts.bebasNeue, fontSize: 37, lineHeight: 44, textAlign: 'center' },
});
