/*
 * Draws an option's label beside a pill with the current value, and leaves the choosing to
 * onPress. The label and the pill are one touch target, so disabled switches off both.
 */
import type { CommerceOptionValue } from '@framework/commerce/records';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import { StyleSheet, View } from 'react-native';

interface OptionPillProps {
  label: string;
  /**
   * Missing while nothing is chosen: the pill then holds just the arrow. The dot needs a swatch
   * that is a string, since it is used directly as a background colour.
   */
  chosen?: CommerceOptionValue;
  disabled?: boolean;
  onPress: () => void;
}

/** What is chosen of an option, and the way to its other values. */
export const OptionPill = ({ label, chosen, disabled, onPress }: OptionPillProps) => (
  <Touchable disabled={disabled} style={styles.line} onPress={onPress}>
    <BrandText style={styles.text}>{label}</BrandText>
    <View style={styles.pill}>
      {typeof chosen?.swatch === 'string' && (
        <View style={[styles.dot, { backgroundColor: chosen.swatch }]} />
      )}
      <BrandText numberOfLines={1} style={[styles.text, styles.name]}>
        {chosen?.name}
      </BrandText>
      <Icon icon="chevronDown" size={12} />
    </View>
  </Touchable>
);

/**
 * A pill that does not fit beside its label wraps below it. Its width ends at that of the line,
 * and there the name shrinks to one cut line, so the arrow keeps its place.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 32 },
  text: { fontSize: 13, lineHeight: 18 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 6,
    minWidth: 60,
    maxWidth: '100%',
    height: 30,
    paddingHorizontal: 10,
    borderRadius: 100,
    backgroundColor: palette.buttonTertiary,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
  name: { flexShrink: 1 },
});
