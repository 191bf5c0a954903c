import type { ToggleHandle } from '@framework/components/ToggleButton';
import { BrandText } from '@src/widgets/BrandText';
import { ToggleSwitch } from '@src/widgets/choices/ToggleSwitch';
import { type ComponentProps, useRef } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface SwitchRowProps extends Omit<ComponentProps<typeof ToggleSwitch>, 'ref'> {
  title: string;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

/** A question of a form that is answered with yes or no, also by a press on its words. */
export function SwitchRow({ title, style, titleStyle, ...props }: SwitchRowProps) {
  const toggle = useRef<ToggleHandle>(null);
  return (
    <View style={[styles.row, style]}>
      <BrandText style={[styles.title, titleStyle]} onPress={() => toggle.current?.press()}>
        {title}
      </BrandText>
      <ToggleSwitch ref={toggle} accessibilityLabel={title} {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 28 },
  title: { width: '75%', fontSize: 13, lineHeight: 18 },
});
