import { BrandText } from '@src/widgets/BrandText';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

interface SwitchRowProps extends ComponentProps<typeof ToggleSwitch> {
  title: string;
}

/** A question of a form that is answered with yes or no. */
export const SwitchRow = ({ title, ...props }: SwitchRowProps) => (
  <View style={styles.row}>
    <BrandText style={styles.title}>{title}</BrandText>
    <ToggleSwitch accessibilityLabel={title} {...props} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 28 },
  title: { width: '75%', fontSize: 13, lineHeight: 18 },
});
