/*
 * Draws one row per item and settles when a press counts. Without an apply button, or in an
 * edition that doesn't mark before applying, a press goes straight to `onChange` and the mark
 * follows `selectedId`. Otherwise the press only changes the list's own mark, and `apply` reports
 * it later. New props from the owner overwrite that mark.
 */
import { Button } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import { forgiving } from '@framework/components/forgiving';
import { keyOf } from '@framework/components/scrolling/key-of';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { SelectableRow, type SelectableRowProps } from './SelectableRow';

export interface SelectableListItem {
  id: string;
  title: string;
}

export interface SelectableListProps<Item extends SelectableListItem> {
  items?: readonly Item[];
  /** The choice in force. */
  selectedId?: string;
  onChange?: (item: Item) => void;
  /** Marks the rows with rings and dots instead of ticks. */
  radioButton?: boolean;
  /** Settings of every row, over the list's own. */
  selectableRow?: SelectableRowProps;
  /** True for the kit's button. Without it a choice counts at once. */
  applyButton?: boolean | ((apply: () => void, marked: Item | undefined) => ReactNode);
  /**
   * Serves the kit's button only; an empty text falls back to the edition's.
   */
  applyButtonText?: string;
  applyButtonStyle?: StyleProp<ViewStyle>;
  applyButtonTextStyle?: StyleProp<TextStyle>;
  /** Over `applyButtonStyle` while there is nothing to apply. */
  applyDisabledStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/**
 * One shared array, because `items` is compared by identity below: a fresh `[]` as default would
 * differ at every render and set state without end.
 */
const noItems: readonly never[] = [];

/** Rows of which one is chosen, such as the ways to sort a listing. */
export const SelectableList = forgiving(function SelectableList<Item extends SelectableListItem>({
  items = noItems,
  selectedId,
  onChange,
  radioButton,
  selectableRow,
  applyButton = false,
  applyButtonText,
  applyButtonStyle,
  applyButtonTextStyle,
  applyDisabledStyle,
  style,
}: SelectableListProps<Item>) {
  const { i18n, keys, markBeforeApply } = useEdition();
  // Undefined when no item has the id; then no row is marked and there is nothing to apply.
  const chosen = items.find(({ id }) => id === selectedId);
  const [marked, setMarked] = useState(chosen);
  const [given, setGiven] = useState({ items, selectedId });
  // State is set during the render, so the old mark never reaches the screen. Another array counts
  // as new even with the same rows in it, and takes a pending mark back to `selectedId`.
  if (given.items !== items || given.selectedId !== selectedId) {
    setGiven({ items, selectedId });
    setMarked(chosen);
  }

  const marksFirst = markBeforeApply && Boolean(applyButton);
  const current = marksFirst ? marked : chosen;
  // Reports the mark or, where presses count at once, the owner's choice again. The dimmed button
  // still takes presses, and this check makes them harmless.
  const apply = () => {
    if (current) onChange?.(current);
  };
  // `selectableRow` is spread last, so an `onPress` or `selected` in it replaces the list's for
  // every row.
  return (
    <View style={[styles.container, style]}>
      {items.map((item, index) => (
        <SelectableRow
          key={keyOf(item, index)}
          title={item.title}
          selected={item.id === current?.id}
          radioButton={radioButton}
          onPress={() => (marksFirst ? setMarked(item) : onChange?.(item))}
          {...selectableRow}
        />
      ))}
      {typeof applyButton === 'function' && applyButton(apply, current)}
      {applyButton === true && (
        <Button
          title={applyButtonText || i18n.string(keys.tessel.button.apply)}
          onPress={apply}
          style={[styles.apply, applyButtonStyle, !current && [styles.dimmed, applyDisabledStyle]]}
          titleStyle={[styles.applyText, applyButtonTextStyle]}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  container: { flex: 1, flexBasis: 'auto' },
  apply: { position: 'absolute', left: 20, right: 20, bottom: 15, paddingVertical: 17, zIndex: 1 },
  applyText: { fontSize: 18, letterSpacing: 1, lineHeight: 21, textAlign: 'center' },
  dimmed: { opacity: 0.5 },
});
