/*
 * Lays out a post from top to bottom: the avatar beside name and date, then the text, the picture,
 * and a row for sharing and the button. It uses a plain View where the other cards use CardFrame,
 * so it neither handles a press nor tells its blocks of a card around them.
 */
import { ShareBlock, type ShareProps } from '@framework/engagement/blocks/notices/ShareBlock';
import { ImageBlock, type PictureProps } from '@framework/engagement/blocks/pictures/ImageBlock';
import type { BlockProps } from '@framework/engagement/blocks/props';
import { CTABlock, type CTAProps } from '@framework/engagement/blocks/texts/CTABlock';
import { TextBlock, type TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface SimpleCardProps extends BlockProps {
  contents?: {
    Avatar?: PictureProps;
    Username?: TextProps;
    Date?: TextProps;
    Text?: TextProps;
    /**
     * A parentWidth of its own goes before the card's, as it is spread later, but its
     * outerContainerStyle is always replaced by the card's containerStyle.
     */
    Image?: PictureProps;
    Share?: ShareProps;
    CTA?: CTAProps;
  };
}

/** Looks like a post of a social network. Only what stands in it can be pressed. */
export const SimpleCard = memo(function SimpleCard({
  contents = {},
  containerStyle,
  parentWidth,
}: SimpleCardProps) {
  // Date is renamed so that it doesn't hide the built-in Date.
  const { Avatar, Username, Date: Day, Text, Image, Share, CTA } = contents;
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        {Avatar && <ImageBlock {...Avatar} />}
        <View style={styles.writer}>
          {Username && <TextBlock {...Username} />}
          {Day && <TextBlock {...Day} />}
        </View>
      </View>
      {Text && <TextBlock {...Text} />}
      {Image && <ImageBlock parentWidth={parentWidth} {...Image} outerContainerStyle={containerStyle} />}
      <View style={styles.row}>
        {Share && <ShareBlock {...Share} />}
        {CTA && <CTABlock {...CTA} />}
      </View>
    </View>
  );
});

/**
 * The writer column takes the width the avatar leaves, so long names wrap instead of running out
 * of the row.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, writer: { flex: 1, marginLeft: 10 } });
