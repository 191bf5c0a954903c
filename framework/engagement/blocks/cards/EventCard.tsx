/*
 * Lays out an event as a column of texts with a picture placed at its left, inside a frame that
 * handles the press. Each part appears only if the contents have it, and the date, time and place
 * go through EventLine to get an icon.
 */
import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import type { CardProps } from '@framework/engagement/blocks/press/use-card';
import { CTABlock, type CTAProps } from '@framework/engagement/blocks/texts/CTABlock';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardFrame } from './CardFrame';
import { EventLine } from './EventLine';

interface EventCardProps extends CardProps {
  contents?: {
    Title?: TextProps;
    /** The other texts stand for its own. */
    When?: TextProps & { textDate?: string; textTime?: string };
    Where?: TextProps;
    CTA?: CTAProps;
    Image?: PictureProps;
  };
}

/** What there is to know of an event, beside a picture. */
export const EventCard = memo(function EventCard({ contents = {}, ...card }: EventCardProps) {
  const { Title, When, Where, CTA, Image } = contents;
  // The date and time are taken out so that the rest can serve as the shared look of both lines.
  // With textDate "4 May" and no textTime, one line shows "4 May" in the style of When; its own
  // text shows only if both are missing or empty.
  const { textDate, textTime, ...when } = When ?? {};
  return (
    <CardFrame card={card} isOnlyForStory isUncounted>
      <View style={[card.containerStyle, styles.texts]}>
        {Title && <TextBlock {...Title} />}
        {When && !textDate && !textTime && <EventLine icon="when" text={when} />}
        {textDate && <EventLine icon="when" text={{ ...when, text: textDate }} />}
        {textTime && <EventLine icon="time" text={{ ...when, text: textTime }} />}
        {Where && <EventLine icon="where" text={Where} />}
        {CTA && <CTABlock {...CTA} />}
      </View>
      {Image && (
        <View style={styles.picture}>
          <ImageBlock {...Image} />
        </View>
      )}
    </CardFrame>
  );
});

/**
 * The picture is positioned absolutely and takes no room, so the texts must leave it free: 50 +
 * 100 starts them 150 from the left, 120 beyond the picture's left edge at 30. These values come
 * after containerStyle and win over it.
 */
const styles = StyleSheet.create({
  texts: { marginLeft: 50, paddingLeft: 100 },
  picture: { position: 'absolute', top: 40, left: 30 },
});
