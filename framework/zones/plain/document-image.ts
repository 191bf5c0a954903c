import { type ReactNode, useMemo } from 'react';
import type { ImageProps, ImageURISource } from 'react-native';

type DataAttributes = Record<string, string>;

export interface DocumentImageProps extends Omit<ImageProps, 'source' | 'children'> {
  /** The address, or a record with it and the size of the picture. */
  source?: string | ImageURISource;
  /** Data attributes of the outer and of the inner view, in a browser. */
  hostDataSet?: DataAttributes;
  containerDataSet?: DataAttributes;
  children?: ReactNode;
}

export const useSource = (source?: string | ImageURISource): ImageURISource =>
  useMemo(() => (typeof source === 'object' ? source : { uri: source }), [source]);
