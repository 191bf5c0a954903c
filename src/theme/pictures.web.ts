import { type ImageSourcePropType, PixelRatio } from 'react-native';

// PNGs are drawn at three densities; a browser is told the address of the first alone.
const density = Math.min(Math.ceil(PixelRatio.get()), 3);

function sharp(picture: ImageSourcePropType): ImageSourcePropType {
  if (density === 1 || typeof picture !== 'object' || !('uri' in picture)) return picture;
  const { uri, width, height } = picture;
  return { uri: uri?.replace(/\.png$/, `@${density}x.png`), width, height };
}

export function pictures<Name extends string>(
  files: Record<Name, ImageSourcePropType>,
): Readonly<Record<Name, ImageSourcePropType>> {
  const sharpened = { ...files };
  for (const name in files) sharpened[name] = sharp(files[name]);
  return sharpened;
}
