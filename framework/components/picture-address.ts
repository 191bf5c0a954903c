import { Image, type ImageSourcePropType } from 'react-native';

/** Where a picture lies that is part of the app. Browsers know it by its address already. */
export function pictureAddress(picture: ImageSourcePropType): string | undefined {
  const source = typeof picture === 'number' ? Image.resolveAssetSource(picture) : picture;
  return source && 'uri' in source ? source.uri : undefined;
}
