import { Touchable } from '@src/widgets/buttons/Touchable';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export interface FieldIconProps {
  iconUrl?: ImageSourcePropType;
  /** Makes the icon a button, which needs its label. */
  iconPress?: () => void;
  iconPressDisable?: boolean;
  iconLabel?: string;
  imageStyles?: StyleProp<ImageStyle>;
  imageWrapperStyle?: StyleProp<ViewStyle>;
}

/** A picture at the end of a field. */
export function FieldIcon({
  iconUrl,
  iconPress,
  iconPressDisable,
  iconLabel,
  imageStyles,
  imageWrapperStyle,
}: FieldIconProps) {
  if (!iconUrl) return null;
  const style = [styles.wrapper, imageWrapperStyle];
  const icon = <Image source={iconUrl} resizeMode="contain" style={[styles.icon, imageStyles]} />;
  if (!iconPress) return <View style={style}>{icon}</View>;
  return (
    <Touchable
      reach={10}
      aria-label={iconLabel}
      disabled={iconPressDisable}
      style={style}
      onPress={iconPress}
    >
      {icon}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  wrapper: { marginRight: 15 },
  icon: { width: 20, height: 20 },
});
