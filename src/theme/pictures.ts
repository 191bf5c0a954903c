import type { ImageSourcePropType } from 'react-native';

/** A table of required picture files. Phones choose the file for their screen's density by themselves. */
export const pictures = <Name extends string>(
  files: Record<Name, ImageSourcePropType>,
): Readonly<Record<Name, ImageSourcePropType>> => files;
