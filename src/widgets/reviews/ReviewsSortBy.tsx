/*
 * Shows the title of the current order in a box under a caption, and opens the sort sheet when
 * pressed. The order itself lives in useReviewsSort, which redraws the field once a choice is
 * applied.
 */
import type { CommerceSortingOption } from '@framework/commerce/records';
import { keys, TLi18n } from '@src/i18n';
import { assetsImages, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SortChoice } from './ReviewsSort';
import { useReviewsSort } from './use-reviews-sort';

interface ReviewsSortByProps extends SortChoice {
  /**
   * Told after an option has been applied; closing the sheet doesn't call it.
   */
  onSelected: (option: CommerceSortingOption) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The order of the reviews as a field that opens the sheet. */
export function ReviewsSortBy({ onSelected, containerStyle, ...choice }: ReviewsSortByProps) {
  // The hook reads selectedItem once, as its starting value. A later change of that prop doesn't
  // change the title shown here.
  const { selected, choose } = useReviewsSort(choice, onSelected);
  return (
    <Touchable style={containerStyle} onPress={choose}>
      <BrandText style={styles.caption}>{TLi18n.string(keys.reviews.sortBy)}</BrandText>
      <View style={styles.box}>
        <BrandText style={styles.value}>{selected?.title}</BrandText>
        <Image source={assetsImages.arrowDown} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  caption: { marginBottom: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 55,
    paddingHorizontal: 15,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: palette.separatorSecondary,
  },
  value: { flexShrink: 1 },
});
