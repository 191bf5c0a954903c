import { pipe } from '@framework/cellary/functions';
import { withConditional, withDataText } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { Image } from 'react-native';
import { type DocumentImageProps, useSource } from './document-image';

function BaseSerializableImage({
  source,
  hostDataSet,
  containerDataSet,
  children,
  ...props
}: DocumentImageProps) {
  const attributes = { dataSet: hostDataSet };
  return <Image {...props} {...attributes} source={useSource(source)} />;
}

export const SerializableImage = pipe(
  BaseSerializableImage,
  withMediaQuery,
  withDataText('source'),
  withConditional(),
);
