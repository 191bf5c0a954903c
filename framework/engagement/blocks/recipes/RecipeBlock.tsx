/*
 * Draws the lines of a list from top to bottom, each through RecipeRow, and hands the same text
 * style to them.
 */
import type { BlockProps } from '@framework/engagement/blocks/props';
import type { TextProps } from '@framework/engagement/blocks/texts/TextBlock';
import { memo } from 'react';
import { View } from 'react-native';
import { type RecipeItem, RecipeRow } from './RecipeRow';

interface RecipeBlockProps extends BlockProps, Pick<TextProps, 'textStyle'> {
  items?: RecipeItem[];
}

/** What is needed for something, line by line. */
export const RecipeBlock = memo(function RecipeBlock({ items, textStyle, containerStyle }: RecipeBlockProps) {
  // Keys are places in the list, because items have no required id. Without items an empty box
  // remains.
  return (
    <View style={containerStyle}>
      {items?.map((item, index) => (
        <RecipeRow key={String(index)} item={item} textStyle={textStyle} />
      ))}
    </View>
  );
});
