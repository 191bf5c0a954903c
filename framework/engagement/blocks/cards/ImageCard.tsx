import { CardContext } from '@framework/engagement/blocks/contexts';
import { mergeCardStyle } from '@framework/engagement/blocks/nesting/card-style';
import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import { PressArea } from '@framework/engagement/blocks/press/PressArea';
import { type CardProps, useCard } from '@framework/engagement/blocks/press/use-card';
import { CTABlock, type CTAProps } from '@framework/engagement/blocks/texts/CTABlock';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { type FilmBlockProps, VideoBlock } from '@framework/engagement/blocks/videos/VideoBlock';
import { known } from '@framework/engagement/records';
import { memo } from 'react';

interface ImageCardProps extends CardProps {
  contents?: { Image?: PictureProps; Video?: FilmBlockProps; Text?: TextProps; CTA?: CTAProps };
}

/** A picture or a film, with a text and a button below it. */
export const ImageCard = memo(function ImageCard({ contents = {}, ...card }: ImageCardProps) {
  const { Image, Video, Text, CTA } = contents;
  const { containerStyle, cardContainerStyle, parentWidth } = card;
  const { value, press } = useCard(card);
  const room = known({
    parentWidth,
    outerContainerStyle: mergeCardStyle(cardContainerStyle, containerStyle),
  });
  return (
    <CardContext value={value}>
      <PressArea holdsBlocks onPress={press} activeOpacity={0.9} style={containerStyle}>
        {Image && <ImageBlock {...Image} {...room} />}
        {Video && <VideoBlock {...Video} {...room} />}
        {Text && <TextBlock {...Text} />}
        {CTA && <CTABlock {...CTA} />}
      </PressArea>
    </CardContext>
  );
});
