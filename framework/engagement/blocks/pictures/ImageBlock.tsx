/*
 * Draws a single picture, which can be pressed if it has a link. Its size is worked out from its
 * own props, the width of the window and the boxes around it, so it follows when the window
 * changes.
 */
import { descriptionOf } from '@framework/engagement/blocks/accessible';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { useLinkPress } from '@framework/engagement/blocks/press/use-press';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { useAppWindow } from '@platform/app-window';
import { memo } from 'react';
import { Image, type ImageProps, type ImageStyle, StyleSheet, View, type ViewStyle } from 'react-native';
import { pictureSize, type SizedPicture } from './picture-size';

export interface PictureProps
  extends BlockProps,
    SizedPicture,
    Partial<Pick<ImageProps, 'source' | 'resizeMode' | 'resizeMethod'>> {
  imageStyle?: ImageStyle;
  /** Of the box that the picture's own stands in. */
  outerContainerStyle?: ViewStyle;
  link?: string;
}

export const ImageBlock = memo(function ImageBlock({ link, tag, ...props }: PictureProps) {
  const { source, imageStyle, resizeMode = 'cover', resizeMethod = 'resize', activeOpacity } = props;
  const { containerStyle, outerContainerStyle, cardContainerStyle } = props;
  const { width } = useAppWindow();
  const press = useLinkPress({ link, tag });
  // Stands after the hooks, which have to run whether there is a picture or not.
  if (!source) return <View />;
  // Without a link no handler is passed on. The computed size comes last among the picture's
  // styles, so it wins over imageStyle wherever it sets the same value.
  return (
    <PressArea onPress={link ? press : undefined} activeOpacity={activeOpacity} style={containerStyle}>
      <Image
        {...descriptionOf(props)}
        source={source}
        resizeMode={resizeMode}
        resizeMethod={resizeMethod}
        style={[
          styles.picture,
          imageStyle,
          pictureSize(props, width, [containerStyle, outerContainerStyle, cardContainerStyle]),
        ]}
      />
    </PressArea>
  );
});

/**
 * The height holds only until imageStyle or the computed size names another.
 */
const styles = StyleSheet.create({ picture: { height: 200 } });
