import { keyOf } from '@framework/components/scrolling/key-of';
import { Fragment, type ReactNode } from 'react';
import { type StyleProp, Text, type TextStyle, TouchableHighlight, type ViewStyle } from 'react-native';
import { highlightStr } from './highlight-str';
import { SearchScreenStyles } from './SearchScreenStyles';

export interface SearchRowsProps<Item> {
  items: readonly Item[];
  /** What the shopper typed. It stands out in the titles. */
  inputValue: string;
  onPress: (item: Item) => void;
  /** Draws an item in place of its row. */
  renderResultItem?: (item: Item, index: number, inputValue: string) => ReactNode;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  /** Of the letters that stand out. */
  highlightStyle?: StyleProp<TextStyle>;
}

/** Things to search for: results, or earlier searches. */
export function SearchRows<Item extends { title?: string }>({
  items,
  inputValue,
  onPress,
  renderResultItem,
  itemStyle,
  itemTextStyle,
  highlightStyle,
}: SearchRowsProps<Item>) {
  const renderRow = (item: Item) => (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityLabel={`Search ${item.title ?? ''}`}
      underlayColor="#f8f8f8"
      onPress={() => onPress(item)}
      style={[SearchScreenStyles.resultItem, itemStyle]}
    >
      <Text style={[SearchScreenStyles.suggestionTitle, itemTextStyle]}>
        {highlightStr(item.title ?? '', inputValue).map((part, index) => (
          <Text
            key={keyOf(part, index)}
            style={part.isHighlight && [SearchScreenStyles.suggestionHighlight, highlightStyle]}
          >
            {part.str}
          </Text>
        ))}
      </Text>
    </TouchableHighlight>
  );
  return items.map((item, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: only some items have an id, and titles may come twice.
    <Fragment key={index}>
      {renderResultItem ? renderResultItem(item, index, inputValue) : renderRow(item)}
    </Fragment>
  ));
}
