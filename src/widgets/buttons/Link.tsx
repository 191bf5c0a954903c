import { getLabel } from '@src/common/views';
import { palette } from '@src/theme';
import { BrandText } from '@src/widgets/BrandText';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface LinkProps {
  /** The label, in one of three ways. A view is drawn as it is. */
  text?: ReactNode;
  children?: ReactNode;
  title?: ReactNode;
  onPress?: () => void;
  /** Stands after the label. */
  closedIconImage?: ImageSourcePropType;
  /** Of the line. */
  style?: StyleProp<ViewStyle>;
  /** Of the box around the label. */
  titleStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A line across the screen that leads on. */
export function Link({ onPress, closedIconImage, style, titleStyle, labelStyle, ...labels }: LinkProps) {
  const label = getLabel(labels);
  return (
    <View style={[styles.line, style]}>
      <Pressable role="button" style={styles.button} onPress={onPress}>
        <View style={[styles.label, titleStyle]}>
          {typeof label === 'string' ? <BrandText style={labelStyle}>{label}</BrandText> : label}
        </View>
        {closedIconImage && <Image source={closedIconImage} style={styles.icon} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { width: '100%', borderBottomWidth: 1, borderBottomColor: palette.textPrimary },
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  icon: { width: 15, height: 15, marginRight: 20 },
});
