import type { CommerceCurrency } from '@framework/commerce/records';
import { getCurrentRegion } from '@src/environment/regions';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, type ImageName, palette, payLaterIcons } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

const names: { [logo in ImageName]?: string } = {
  zip: 'Zip',
  afterpayLogoBlack: 'Afterpay',
  klarna: 'Klarna',
};

interface AfterpayPriceProps {
  /** Without one there is nothing to pay later. */
  price?: CommerceCurrency;
  hasGiftCertificateItem?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  labelContainerStyle?: StyleProp<TextStyle>;
}

/** Tells below a price who lets the shopper pay later, or that a gift card rules it out. */
export function AfterpayPrice({
  price,
  hasGiftCertificateItem = false,
  containerStyle,
  labelContainerStyle,
}: AfterpayPriceProps) {
  const logos: readonly ImageName[] = hasGiftCertificateItem
    ? ['afterpayLogoBlack']
    : payLaterIcons[getCurrentRegion()];
  if (!price || logos.length === 0) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      <BrandText style={[styles.label, labelContainerStyle]}>
        {TLi18n.string(hasGiftCertificateItem ? keys.giftCard.notEligible : keys.afterpay.title2)}
      </BrandText>
      <View style={styles.logos}>
        {logos.map((logo) => (
          <Image
            key={logo}
            accessible
            aria-label={names[logo]}
            source={assetsImages[logo]}
            resizeMode="contain"
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // Where a few words don't fit beside the logos, these stand below.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 10, rowGap: 6 },
  label: { flexGrow: 1, flexBasis: 72, color: palette.textSecondary, fontSize: 12, lineHeight: 14 },
  logos: { flexDirection: 'row', alignItems: 'center', gap: 14, marginRight: 4 },
});
