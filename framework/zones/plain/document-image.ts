import { type ReactNode, useMemo } from 'react';
import type { ImageProps } from 'react-native';

type DataAttributes = Record<string, string>;

export interface DocumentImageProps extends Omit<ImageProps, 'source' | 'children'> {
  /** The address. */
  source?: string;
  /** Data attributes of the outer and of the inner view, in a browser. */
  hostDataSet?: DataAttributes;
  containerDataSet?: DataAttributes;
  children?: ReactNode;
}

export const useSource = (address?: string) => useMemo(() => ({ uri: address }), [address]);
