import { assetsImages, type ImageName } from '@src/theme/images';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

const sizes = { small: 10, medium: 25, large: 35 };

interface IconProps {
  icon: ImageName;
  size?: number | keyof typeof sizes;
  /** In place of the picture's own colours. */
  color?: string;
  style?: StyleProp<ImageStyle>;
}

/** A picture of the app, fitted into a square. */
export function Icon({ icon, size = 'medium', color, style }: IconProps) {
  const side = typeof size === 'number' ? size : sizes[size];
  return (
    <Image
      source={assetsImages[icon]}
      resizeMode="contain"
      tintColor={color}
      style={[{ width: side, height: side }, style]}
    />
  );
}
