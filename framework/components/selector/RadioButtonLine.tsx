import { chosenState } from '@framework/components/chosen-state';
import { palette } from '@framework/components/theme';
import { memo, type ReactNode } from 'react';
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { RadioMark } from './RadioMark';

export interface RadioButtonLineProps
  extends Pick<TouchableOpacityProps, 'onPress' | 'disabled' | 'activeOpacity'> {
  text?: string;
  active?: boolean;
  /** Stands beside the mark. */
  label?: ReactNode;
  /** Draws the mark in place of the ring and its dot. */
  renderMark?: () => ReactNode;
  styleContainer?: StyleProp<ViewStyle>;
  styleText?: StyleProp<TextStyle>;
  styleTextActive?: StyleProp<TextStyle>;
}

/** A row to choose, as wide as there is room, with a radio mark at its end. */
export const RadioButtonLine = memo(function RadioButtonLine({
  text,
  active = false,
  label,
  renderMark,
  activeOpacity = 0,
  styleContainer,
  styleText,
  styleTextActive,
  ...touchable
}: RadioButtonLineProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...chosenState(active)}
      activeOpacity={activeOpacity}
      style={[styles.row, styleContainer]}
      {...touchable}
    >
      <Text style={[styles.text, styleText, active && styleTextActive]}>{text}</Text>
      {label}
      <View style={styles.mark}>
        {renderMark ? renderMark() : <RadioMark active={active} style={styles.ring} dotStyle={styles.dot} />}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 25,
    paddingLeft: 20,
    paddingRight: 18,
    borderBottomWidth: 1,
    borderBottomColor: palette.secondary,
  },
  text: {
    flex: 1,
    color: palette.secondary,
    fontSize: 15,
    letterSpacing: 0.5,
    lineHeight: 30,
    textTransform: 'capitalize',
  },
  mark: { marginLeft: 15 },
  ring: { borderColor: palette.secondary, backgroundColor: palette.background },
  dot: { backgroundColor: palette.secondary },
});
