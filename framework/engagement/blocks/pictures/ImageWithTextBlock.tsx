/*
 * Draws a picture with a text after it, each from its own part of `contents`. The width, the card
 * style and the accessibility fields of the block go to the picture alone; the text gets nothing
 * but its own fields.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { memo } from 'react';
import { View } from 'react-native';
import { ImageBlock, type PictureProps } from './ImageBlock';

interface ImageWithTextProps extends BlockProps {
  contents?: { Image?: PictureProps; Text?: TextProps };
}

export const ImageWithTextBlock = memo(function ImageWithTextBlock(props: ImageWithTextProps) {
  const { contents = {}, containerStyle, cardContainerStyle, parentWidth } = props;
  // Only a fallback, like `parentWidth`: `contents.Image` is spread after them and wins. The two
  // styles come after that spread, so there the block wins.
  const { accessibilityLabel, accessibilityRole } = props;
  return (
    <View style={containerStyle}>
      <ImageBlock
        parentWidth={parentWidth}
        accessibilityLabel={accessibilityLabel}
        accessibilityRole={accessibilityRole}
        {...contents.Image}
        outerContainerStyle={containerStyle}
        cardContainerStyle={cardContainerStyle}
      />
      <TextBlock {...contents.Text} />
    </View>
  );
});
