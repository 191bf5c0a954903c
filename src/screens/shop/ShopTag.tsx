import { fonts, palette, textStyles } from '@src/theme';
import { StyleSheet, Text, View } from 'react-native';

const labels = new Map([
  ['shop-clothing', 'CLOTHING'],
  ['shop-features', 'FEATURED'],
  ['shop-collections', 'COLLECTIONS'],
  ['shop-sale', 'SALE'],
]);

/** Under which the editors put the posts of the Shop tab. */
export const shopTags = [...labels.keys()];

interface ShopTagProps {
  /** The name that the editors know the tag by. */
  title: string;
  isSelected: boolean;
}

export const ShopTag = ({ title, isSelected }: ShopTagProps) => (
  <View style={[styles.tag, isSelected && styles.selected]}>
    <Text style={[styles.label, isSelected && styles.selectedLabel]}>{labels.get(title)}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: { paddingVertical: 7, borderBottomWidth: 2, borderBottomColor: 'transparent' },
  selected: { borderBottomColor: palette.textPrimary },
  label: {
    ...textStyles.common,
    // On a narrow phone the longest label is wider than its share of the bar.
    marginHorizontal: -10,
    color: palette.textInactive,
    fontFamily: fonts.ghotamBold,
    fontSize: 11,
    letterSpacing: 0,
    lineHeight: 16,
    textAlign: 'center',
  },
  selectedLabel: { color: palette.textPrimary },
});
