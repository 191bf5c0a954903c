/*
 * Draws a bar with two halves, one for the order of a list and one for its filters. It holds no
 * state and opens nothing itself: each half just calls the handler it was given. The current order
 * and the number of filters come in as props and are shown only where there is something to show.
 */
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

export interface RefineActionBarProps {
  /** The order that the list is in. */
  value?: string;
  /**
   * Nothing is shown for zero, which is also the default.
   */
  filteredItemsCount?: number;
  onSortingPress?: () => void;
  onFilterPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the caption above the value. */
  labelLightStyles?: StyleProp<TextStyle>;
}

/** The two ways to refine a list: its order and its filters. */
export function RefineActionBar({
  value,
  filteredItemsCount = 0,
  onSortingPress,
  onFilterPress,
  style,
  labelLightStyles,
}: RefineActionBarProps) {
  // Three filters give "(3)", none gives false. React draws nothing for false, while a bare 0
  // would be rendered as text, and React Native takes text only inside a text component.
  const count = filteredItemsCount > 0 && `(${filteredItemsCount})`;
  return (
    <View style={[styles.bar, style]}>
      <Touchable style={styles.button} onPress={onSortingPress}>
        <View style={styles.order}>
          <BrandText style={[styles.light, labelLightStyles]}>{TLi18n.string(keys.reviews.sortBy)}</BrandText>
          {value ? (
            <BrandText numberOfLines={1} style={styles.bold}>
              {value}
            </BrandText>
          ) : null}
        </View>
      </Touchable>
      <View style={styles.divider} />
      <Touchable style={styles.button} onPress={onFilterPress}>
        <Icon icon="filter" size={15} />
        <BrandText style={styles.bold}>{TLi18n.string(keys.reviews.filter)}</BrandText>
        {count && <BrandText style={styles.light}>{count}</BrandText>}
      </Touchable>
    </View>
  );
}

/**
 * Shared by the outline of the bar and the line between its halves, so that they keep the same
 * colour.
 */
const separator = palette.separatorPrimary;

/**
 * Both buttons have flex 1 and so get equal widths whatever they hold. The order column may
 * shrink, which lets a long value be cut to its one line.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: separator,
  },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 55,
    paddingVertical: 6,
    paddingHorizontal: 10,
  },
  order: { flexShrink: 1, alignItems: 'center' },
  divider: { width: 1, height: 35, backgroundColor: separator },
  light: { fontFamily: fonts.ghotamLight, fontSize: 13, lineHeight: 18 },
  bold: { fontFamily: fonts.ghotamBold, fontSize: 14, lineHeight: 20 },
});
