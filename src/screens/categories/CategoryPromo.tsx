/*
 * Draws a placeholder picture, a title and a subtitle with an arrow, all of them constants. It
 * takes no props, so `memo` spares it the renders of the list it heads.
 */
import { assetsImages, fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';

const title = 'Promo Title';
const subtitle = 'Promo Subtitle ';

/** Keeps the place at the head of a category for what the retailer wants to promote there. */
export const CategoryPromo = memo(function CategoryPromo() {
  return (
    <View style={styles.container}>
      <Image source={assetsImages.imagePlaceholder} resizeMode="cover" style={styles.picture} />
      <BrandText style={styles.title}>{title}</BrandText>
      <View style={styles.subtitle}>
        <BrandText>{subtitle}</BrandText>
        <Image source={assetsImages.arrow} />
      </View>
    </View>
  );
});

/**
 * The picture is as wide as the padding leaves it, such as 335 on a screen of 375, and `cover`
 * crops it to the fixed height instead of distorting it.
 */
const styles = StyleSheet.create({
  container: { padding: 20 },
  picture: { width: '100%', height: 133, marginBottom: 12 },
  subtitle: { flexDirection: 'row', alignItems: 'center' },
  title: { fontFamily: fonts.ghotamBold, fontSize: 20, color: palette.textPrimary },
});
