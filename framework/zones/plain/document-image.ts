import { type Binding, textBinding } from '@framework/data-binding/bindings';
import { withBindings } from '@framework/data-binding/with-data';
import { getDataRoots, isBound } from '@framework/query-language/tools';
import { toSecureAddress } from '@platform/secure-address';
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

/** An address that follows the data of a page may tell of the shopper: nobody on the way shall read it. */
const pictureBinding: Binding = {
  ...textBinding,
  bind: (given, contexts) => {
    const address = textBinding.bind(given, contexts);
    const tellsData = isBound(given) && getDataRoots(given).length > 0;
    return tellsData && typeof address === 'string' ? toSecureAddress(address) : address;
  },
};

export const withPictureAddress = withBindings(new Map([['source', pictureBinding]]));
