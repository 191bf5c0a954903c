import { chosenState } from '@framework/components/chosen-state';
import { useEffect, useEffectEvent, useRef } from 'react';
import {
  FlatList,
  type StyleProp,
  Text,
  type TextStyle,
  TouchableHighlight,
  type ViewStyle,
} from 'react-native';
import { SelectorStyles } from './SelectorStyles';

export interface SelectorItem {
  label: string;
  /** Tells the items apart. */
  value: string;
  disabled?: boolean;
}

/** The look of the rows. */
export interface SelectorRowStyles {
  itemHeight?: number;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  selectedItemStyle?: StyleProp<ViewStyle>;
  selectedItemTextStyle?: StyleProp<TextStyle>;
  disabledItemStyle?: StyleProp<ViewStyle>;
}

interface SelectorListProps extends SelectorRowStyles {
  items: readonly SelectorItem[];
  selectedValue?: string;
  /** Gives what a press on the row of a value does. */
  onSelectChange: (value: string) => () => void;
}

/** Below the chosen row there is room for two more. */
const ROWS_TO_THE_END = 3;

/** Rows of which one is chosen. At first it moves to that one. */
export function SelectorList({
  items,
  selectedValue,
  onSelectChange,
  itemHeight = 50,
  itemStyle,
  itemTextStyle,
  selectedItemStyle,
  selectedItemTextStyle,
  disabledItemStyle,
}: SelectorListProps) {
  const list = useRef<FlatList<SelectorItem>>(null);
  const scrollToSelected = useEffectEvent(() => {
    const selected = items.findIndex(({ value }) => value === selectedValue);
    const index = Math.min(selected, items.length - ROWS_TO_THE_END);
    if (index >= 0) list.current?.scrollToIndex({ index });
  });
  useEffect(() => {
    const frame = requestAnimationFrame(() => scrollToSelected());
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <FlatList
      ref={list}
      data={items}
      keyExtractor={({ value }) => value}
      getItemLayout={(_, index) => ({ length: itemHeight, offset: index * itemHeight, index })}
      style={SelectorStyles.itemsContainer}
      renderItem={({ item: { label, value, disabled = false } }) => {
        const selected = value === selectedValue;
        return (
          <TouchableHighlight
            accessibilityRole="button"
            {...chosenState(selected)}
            underlayColor="#D0D0D0"
            disabled={disabled}
            style={[
              { height: itemHeight },
              SelectorStyles.item,
              itemStyle,
              selected && [SelectorStyles.selectedItem, selectedItemStyle],
              disabled && [SelectorStyles.disabledItem, disabledItemStyle],
            ]}
            onPress={onSelectChange(value)}
          >
            <Text
              numberOfLines={1}
              style={[
                SelectorStyles.itemText,
                itemTextStyle,
                selected && [SelectorStyles.selectedItemText, selectedItemTextStyle],
              ]}
            >
              {label}
            </Text>
          </TouchableHighlight>
        );
      }}
    />
  );
}
