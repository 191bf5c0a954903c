/*
 * Draws one titled box, which is a plain view until the step is completed and a button after that.
 * The same title element goes into whichever of the two applies, and the caller's styles come
 * last, so they win over the defaults.
 */
import { useEdition } from '@framework/components/edition';
import { memo } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';

interface StepProps {
  title: string;
  /** Only a completed step can be pressed. */
  completed?: boolean;
  completedIcon?: ImageSourcePropType;
  completedIconStyle?: StyleProp<ImageStyle>;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A step of several, in a box. */
export const Step = memo(function Step({
  title,
  completed = false,
  completedIcon,
  completedIconStyle,
  titleStyle,
  style,
  onPress,
}: StepProps) {
  // Stands above the early return because hooks must run in the same order on each render, also
  // when `completed` changes.
  const { i18n, keys } = useEdition();
  const text = <Text style={[styles.title, titleStyle]}>{title}</Text>;
  // Here `onPress` and the icon are dropped, so a caller may pass them regardless of the state.
  if (!completed) return <View style={[styles.box, style]}>{text}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={`${title}, ${i18n.string(keys.tessel.step.announcements.stepCompleted)}`}
      style={[styles.box, style]}
      onPress={onPress}
    >
      {text}
      {completedIcon && <Image source={completedIcon} style={[styles.icon, completedIconStyle]} />}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  box: { flex: 1, flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: 'black' },
  title: { flex: 1, padding: 5 },
  icon: { width: 32, height: 32 },
});
