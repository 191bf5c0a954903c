import { forgiving } from '@framework/components/forgiving';
import { usePictureSize } from '@framework/components/use-picture-size';
import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type ImageURISource,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

export interface ProductItemImageProps {
  /** The first one with an address is shown. */
  images?: readonly ImageURISource[];
  /** Shown when there is none. */
  image?: ImageSourcePropType;
  /** Without it, the picture is as wide as its place and as high as its proportions ask. */
  imageStyle?: StyleProp<ImageStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  renderImage?: () => ReactNode;
}

const remote = (source: ImageSourcePropType | undefined): ImageURISource =>
  typeof source === 'object' && 'uri' in source ? source : {};

export const ProductItemImage = forgiving(function ProductItemImage({
  images,
  image,
  imageStyle,
  imageContainerStyle,
  renderImage,
}: ProductItemImageProps) {
  const source = images?.find(({ uri }) => uri) ?? image;
  const { uri, width, height } = remote(source);
  const size = usePictureSize(imageStyle || renderImage ? {} : { uri, width, height });
  if (renderImage) return renderImage();
  if (!source) return null;
  return (
    <View style={[styles.container, imageContainerStyle]}>
      <Image
        // Without its natural size, which would count where a style tells none.
        source={uri ? { uri } : source}
        resizeMode="contain"
        style={[styles.image, size && { width: '100%', aspectRatio: size.width / size.height }, imageStyle]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  image: { marginBottom: 10 },
});
