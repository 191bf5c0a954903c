import { pipe } from '@framework/cellary/functions';
import { fillingPicture } from '@framework/components/filling-picture';
import { withConditional } from '@framework/data-binding';
import { withMediaQuery } from '@framework/responsive';
import { useMemo } from 'react';
import { Image, type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type DocumentImageProps, useSource, withPictureAddress } from './document-image';

interface BackgroundImageProps extends Omit<DocumentImageProps, 'style'> {
  style?: StyleProp<ViewStyle>;
}

/** The picture has the round corners of the view that it fills. */
const cornersOf = (style: StyleProp<ViewStyle>): ImageStyle =>
  Object.fromEntries(
    Object.entries(StyleSheet.flatten(style) ?? {}).filter(([name]) => name.endsWith('Radius')),
  );

function BaseSerializableBackgroundImage({
  source,
  style,
  hostDataSet,
  containerDataSet,
  children,
  ...props
}: BackgroundImageProps) {
  const pictureStyle = useMemo(() => [styles.picture, cornersOf(style)], [style]);
  const outer = { dataSet: hostDataSet };
  const inner = { dataSet: containerDataSet };
  return (
    <View style={style} {...outer}>
      <Image {...props} {...inner} source={useSource(source)} style={pictureStyle} />
      {children}
    </View>
  );
}

export const SerializableBackgroundImage = pipe(
  BaseSerializableBackgroundImage,
  withMediaQuery,
  withPictureAddress,
  withConditional(),
);

const styles = StyleSheet.create({
  picture: { ...fillingPicture, zIndex: -1 },
});
