/*
 * Draws a small picture with a title and a subtitle beside it, through IconColumn and TextBlock.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { IconColumn, type IconPart } from './IconColumn';
import { TextBlock, type TextProps } from './TextBlock';

interface TextWithIconProps extends BlockProps {
  contents?: { Image?: IconPart; Title?: TextProps; Subtitle?: TextProps };
}

export const TextWithIconBlock = memo(function TextWithIconBlock({
  contents = {},
  containerStyle,
}: TextWithIconProps) {
  // IconColumn keeps its default gap at the right, towards the texts. Without an Image it still
  // stands there, with a width of 0.
  return (
    <View style={containerStyle}>
      <View style={styles.row}>
        <IconColumn icon={contents.Image} />
        <View style={styles.texts}>
          <TextBlock {...contents.Title} />
          <TextBlock {...contents.Subtitle} />
        </View>
      </View>
    </View>
  );
});

/**
 * The texts take the width that the icon leaves, so long lines wrap.
 */
const styles = StyleSheet.create({ row: { flexDirection: 'row' }, texts: { flex: 1 } });
