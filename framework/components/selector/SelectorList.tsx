import { chosenState } from '@framework/components/chosen-state';
import { forgiving } from '@framework/components/forgiving';
import { type ComponentRef, useEffect, useEffectEvent, useRef } from 'react';
import {
  ScrollView,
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
  items?: readonly SelectorItem[];
  selectedValue?: string;
  /** Gives what a press on the row of a value does. */
  onSelectChange?: (value: string) => () => void;
}

/** Rows of which one is chosen. At first it moves to that one. */
export const SelectorList = forgiving(function SelectorList({
  items = [],
  selectedValue,
  onSelectChange,
  itemHeight = 50,
  itemStyle,
  itemTextStyle,
  selectedItemStyle,
  selectedItemTextStyle,
  disabledItemStyle,
}: SelectorListProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const scrollToSelected = useEffectEvent(() => {
    const index = items.findIndex(({ value }) => value === selectedValue);
    if (index >= 0) list.current?.scrollTo({ y: index * itemHeight });
  });
  useEffect(() => {
    const frame = requestAnimationFrame(() => scrollToSelected());
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <ScrollView ref={list} style={SelectorStyles.itemsContainer}>
      {items.map(({ label, value, disabled = false }) => {
        const selected = value === selectedValue;
        return (
          <TouchableHighlight
            key={value}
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
            onPress={onSelectChange?.(value)}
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
      })}
    </ScrollView>
  );
});
