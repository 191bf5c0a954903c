/*
 * Draws one pill: a short text in a rounded box, followed by a small cross unless the caller hides
 * it. The whole pill is a single press target, so the text and the cross both lead to the same
 * handler.
 */
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { type ImageStyle, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface FilterButtonProps {
  label: string;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Reaches the cross alone, so it has no effect together with hideClose.
   */
  iconStyle?: StyleProp<ImageStyle>;
  /** For a pill that doesn't stand for a value to take away. */
  hideClose?: boolean;
}

export const FilterButton = ({
  label,
  onPress,
  containerStyle,
  iconStyle,
  hideClose = false,
}: FilterButtonProps) => (
  <Touchable style={[styles.pill, containerStyle]} onPress={onPress}>
    <BrandText style={styles.label}>{label}</BrandText>
    {!hideClose && <Icon icon="close" size={12} style={iconStyle} />}
  </Touchable>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginLeft: 20,
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderRadius: 100,
    backgroundColor: palette.systemBackgroundBanner,
  },
  label: { fontSize: 12 },
});
