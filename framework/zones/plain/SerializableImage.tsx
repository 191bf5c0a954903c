import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { Image } from 'react-native';
import { type DocumentImageProps, useSource, withPictureAddress } from './document-image';
import { LinkedImage } from './LinkedImage';

interface SerializableImageProps extends DocumentImageProps {
  /** Makes a link of the picture. */
  href?: string;
}

function BaseSerializableImage({
  source,
  href,
  hostDataSet,
  containerDataSet,
  children,
  ...props
}: SerializableImageProps) {
  const image = { ...props, dataSet: hostDataSet, source: useSource(source) };
  return href ? <LinkedImage {...image} href={href} /> : <Image {...image} />;
}

export const SerializableImage = pipe(
  BaseSerializableImage,
  withMediaQuery,
  withPictureAddress,
  withDataText('href'),
  withConditional(),
);
