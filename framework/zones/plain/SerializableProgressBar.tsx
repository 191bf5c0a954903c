import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataNumber } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useAnchorRef } from '@framework/zones/use-anchors';
import {
  type ColorValue,
  type DimensionValue,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';

interface ProgressBarProps extends ViewProps {
  min?: number;
  max?: number;
  value?: number;
  barWidth?: DimensionValue;
  barHeight?: DimensionValue;
  barBackgroundColor?: ColorValue;
  barBorderColor?: ColorValue;
  barBorderWidth?: number;
  progressColor?: ColorValue;
}

/** More than the whole bar for a value beyond the range, and nothing of a bar without a range. */
const calculateColorBarPercentage = (min = 0, max = 0, value = 0): `${number}%` =>
  `${max === min ? 0 : (value / (max - min)) * 100}%`;

function BaseSerializableProgressBar({
  min,
  max,
  value,
  barWidth,
  barHeight,
  barBackgroundColor,
  barBorderColor = '#777',
  barBorderWidth = 2,
  progressColor,
  style,
  ...props
}: ProgressBarProps) {
  const bar: ViewStyle = {
    width: barWidth,
    height: barHeight,
    backgroundColor: barBackgroundColor,
    borderColor: barBorderColor,
    borderWidth: barBorderWidth,
  };
  const filled: ViewStyle = {
    width: calculateColorBarPercentage(min, max, value),
    height: barHeight ?? 10,
    backgroundColor: progressColor,
  };
  return (
    <View {...props} ref={useAnchorRef(props.nativeID)} style={[styles.bar, bar, style]}>
      <View style={[styles.filled, filled]} />
    </View>
  );
}

export const SerializableProgressBar = pipe(
  BaseSerializableProgressBar,
  withMediaQuery,
  withDataNumber('max', 'min', 'value'),
  withConditional(),
);

const styles = StyleSheet.create({
  bar: { alignSelf: 'center', borderRadius: 10 },
  filled: {
    flex: 1,
    flexBasis: 'auto',
    flexDirection: 'row',
    padding: 0,
    borderColor: '#000',
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
  },
});
