import type { CommerceImage } from '@framework/commerce/records';
import { assetsImages } from '@src/theme';
import { Image, type ImageProps } from 'react-native';

/** The number of the pictures that show a garment by itself. */
const ALONE = '_8_';

interface GarmentPictureProps extends Omit<ImageProps, 'source'> {
  /** All pictures of the product. */
  images?: readonly CommerceImage[];
}

/** A piece of an outfit without the person in it, if there is such a picture. */
export function GarmentPicture({ images = [], ...props }: GarmentPictureProps) {
  const { uri, alt } = images.find((image) => image.uri.includes(ALONE)) ?? images[0] ?? {};
  const source = uri ? { uri } : assetsImages.imagePlaceholder;
  return <Image accessible role="img" aria-label={alt} source={source} {...props} />;
}
