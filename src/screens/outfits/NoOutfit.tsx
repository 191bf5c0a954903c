/*
 * Shows a picture, a short status text and a button that hands the press to the caller, which
 * decides whose filters open.
 */
import { keys, TLi18n } from '@src/i18n';
import { assetsImages } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { CTAButton } from '@src/widgets/buttons/CTAButton';
import { Image, StyleSheet, View } from 'react-native';

/** Stands in the place of the rows when the filters leave one of them empty. */
export const NoOutfit = ({ onFilterPress }: { onFilterPress: () => void }) => (
  <View style={styles.content}>
    <Image source={assetsImages.hangersv} />
    <BrandText role="status" style={styles.text}>
      {TLi18n.string(keys.mixNMatch.noResultText)}
    </BrandText>
    <CTAButton
      text={TLi18n.string(keys.mixNMatch.noResultButtonText)}
      style={styles.button}
      handleOnPress={onFilterPress}
    />
  </View>
);

/**
 * The flex of 1 takes the height of the scroll view's growing content container; without it there
 * would be no spare room to centre in.
 */
const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 20 },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center' },
  button: { paddingHorizontal: 24, borderRadius: 100 },
});
