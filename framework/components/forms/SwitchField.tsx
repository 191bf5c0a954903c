/*
 * Shows a label above a switch and keeps no state: a press only calls onChange, and the owner has
 * to hand back the new isOn for the switch to stay moved.
 */
import { grays, palette } from '@framework/components/theme';
import { StyleSheet, Switch, Text, View } from 'react-native';
import type { FieldOptions } from './field-options';

interface SwitchFieldProps {
  name: string;
  /**
   * Only the label and the two styles count here. Without a label the name is shown and read out.
   */
  options: FieldOptions;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const SwitchField = ({
  name,
  options: { label = name, containerStyle, labelStyle },
  isOn,
  onChange,
}: SwitchFieldProps) => (
  <View style={[styles.field, containerStyle]}>
    <Text style={labelStyle}>{label}</Text>
    <Switch
      aria-label={label}
      trackColor={{ false: grays.five, true: palette.primary }}
      value={isOn}
      onValueChange={onChange}
    />
  </View>
);

const styles = StyleSheet.create({ field: { marginBottom: 20 } });
