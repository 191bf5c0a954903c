/*
 * Stacks a picture, a film, a text and a button, as far as the contents have them, in a frame that
 * handles the press. The picture and the film also learn the card's width and merged style, so
 * that they can fit themselves to it.
 */
import { mergeCardStyle } from '@framework/engagement/blocks/nesting/card-style';
import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import type { CardProps } from '@framework/engagement/blocks/press/use-card';
import { CTABlock, type CTAProps } from '@framework/engagement/blocks/texts/CTABlock';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { type FilmBlockProps, VideoBlock } from '@framework/engagement/blocks/videos/VideoBlock';
import { withoutUndefined } from '@framework/without-undefined';
import { memo } from 'react';
import { CardFrame } from './CardFrame';

interface ImageCardProps extends CardProps {
  contents?: { Image?: PictureProps; Video?: FilmBlockProps; Text?: TextProps; CTA?: CTAProps };
  isOnlyForStory?: boolean;
}

/** A picture or a film, with a text and a button below it. */
export const ImageCard = memo(function ImageCard({ contents = {}, isOnlyForStory, ...card }: ImageCardProps) {
  const { Image, Video, Text, CTA } = contents;
  const { containerStyle, cardContainerStyle, parentWidth } = card;
  // Spread after the block's own props, so what is in here wins. A key holding undefined would win
  // as well and wipe out the block's own value, hence withoutUndefined.
  const room = withoutUndefined({
    parentWidth,
    outerContainerStyle: mergeCardStyle(cardContainerStyle, containerStyle),
  });
  // The frame itself gets only containerStyle; the merged style is for the picture and the film.
  return (
    <CardFrame card={card} isOnlyForStory={isOnlyForStory} style={containerStyle}>
      {Image && <ImageBlock {...Image} {...room} />}
      {Video && <VideoBlock {...Video} {...room} />}
      {Text && <TextBlock {...Text} />}
      {CTA && <CTABlock {...CTA} />}
    </CardFrame>
  );
});
