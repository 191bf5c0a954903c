import { Image } from 'expo-image';
import type { ImageStyle } from 'react-native';

export interface PhotoViewProps {
  uri: string;
  style: ImageStyle;
}

/** Shows a photo of the device or of the web. React Native's own `Image` can't look into the library of iPhones. */
export const PhotoView = ({ uri, style }: PhotoViewProps) => <Image source={{ uri }} style={style} />;
