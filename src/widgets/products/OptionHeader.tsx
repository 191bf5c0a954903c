/*
 * Writes the option's name, the chosen value and a complaint as one running text, with room at the
 * right end for either the size chart's button or the sold-out note. It only draws what it is
 * given: the owner decides when there is a complaint, and passing none takes it away again.
 */
import { useAnnouncement } from '@framework/components/use-announcement';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { Touchable } from '@src/widgets/buttons/Touchable';
import { Icon } from '@src/widgets/Icon';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { OutOfStockAlert } from './OutOfStockAlert';

interface OptionHeaderProps {
  /** The name of the option. */
  children: ReactNode;
  /** The name of the chosen value. */
  value?: string;
  /** What is wrong with the choice. */
  complaint?: string;
  /** Without it there is no way to the size chart. */
  onSizeChartPress?: () => void;
  /**
   * Counts only without onSizeChartPress, since the button to the chart takes the place of the
   * note.
   */
  unavailable?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands above the values of an option: "Color: BLACK". */
export function OptionHeader({
  children,
  value,
  complaint,
  onSizeChartPress,
  unavailable = false,
  style,
}: OptionHeaderProps) {
  // Runs on every render, with undefined while nothing is wrong, because a hook may not be called
  // conditionally.
  useAnnouncement(complaint);
  return (
    <View style={[styles.row, style]}>
      <Text style={[styles.name, complaint && styles.faulty]}>
        {children}:{value && <Text style={styles.value}> {value}</Text>}
        {complaint && (
          <Text role="alert" style={styles.value}>
            {` ${complaint} `}
            <Icon icon="warning" size={16} />
          </Text>
        )}
      </Text>
      {onSizeChartPress ? (
        <Touchable reach={10} onPress={onSizeChartPress}>
          <View style={styles.pill}>
            <Icon icon="sizeChart" size={16} />
            <Text style={styles.sizeChart}>{TLi18n.string(keys.pdp.sizeChart)}</Text>
          </View>
        </Touchable>
      ) : (
        <OutOfStockAlert hidden={!unavailable} />
      )}
    </View>
  );
}

/**
 * Nested texts inherit from the name around them. So the value swaps capitals at the start of
 * words for capitals throughout ("color" and "Black" read "Color: BLACK"), and faulty, set on the
 * outer text alone, colours the value and the complaint too. The name may shrink, so that a long
 * one wraps and leaves the pill its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', marginBottom: 14 },
  name: { ...textStyles.common, flexShrink: 1, fontSize: 15, lineHeight: 22, textTransform: 'capitalize' },
  faulty: { color: palette.textError },
  value: { fontFamily: fonts.ghotamMedium, textTransform: 'uppercase' },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 15,
    borderRadius: 100,
    backgroundColor: palette.separatorPrimary,
  },
  sizeChart: {
    color: palette.iconPrimary,
    fontFamily: fonts.bebasNeue,
    fontSize: 13,
    lineHeight: 16,
    textTransform: 'uppercase',
  },
});
