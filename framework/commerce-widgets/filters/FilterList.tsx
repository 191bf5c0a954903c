import type { CommerceRefinementValue } from '@framework/commerce/records';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { Accordion } from '@framework/components/Accordion';
import { useEdition } from '@framework/components/edition';
import { forgivingMemo } from '@framework/components/forgiving';
import { toldSize } from '@framework/components/told-size';
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { SelectableRow, type SelectableRowProps } from './SelectableRow';
import { type FilterItem, type FilterSelection, useFilterSelection } from './use-filter-selection';

export interface FilterListProps {
  items?: readonly FilterItem[];
  /** The selection in force. */
  selectedItems?: FilterSelection;
  /** Filters that keep one value at most; that of the category where nothing is told. */
  singleFilterIds?: readonly string[];
  onApply?: (selection: FilterSelection) => void;
  onReset?: () => void;
  /** Draws a filter's header; where it gives nothing, the list does. */
  renderFilterTitle?: (filter: FilterItem, chosenValues: string[]) => ReactNode;
  renderFilterItemValue?: (
    filter: FilterItem,
    value: CommerceRefinementValue,
    select: () => void,
    selected: boolean,
  ) => ReactNode;
  accordionProps?: Partial<ComponentProps<typeof Accordion>>;
  selectableRowProps?: SelectableRowProps;
  applyText?: string;
  resetText?: string;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  buttonContainerStyle?: StyleProp<ViewStyle>;
  applyButtonStyle?: StyleProp<ViewStyle>;
  applyButtonTextStyle?: StyleProp<TextStyle>;
  resetButtonStyle?: StyleProp<ViewStyle>;
  resetButtonTextStyle?: StyleProp<TextStyle>;
}

/** The filters of a listing on one screen, each a section that opens. */
export const FilterList = forgivingMemo(function FilterList({
  items = [],
  selectedItems,
  singleFilterIds,
  onApply,
  onReset,
  renderFilterTitle,
  renderFilterItemValue,
  accordionProps,
  selectableRowProps,
  applyText,
  resetText,
  style,
  itemStyle,
  itemTextStyle,
  buttonContainerStyle,
  applyButtonStyle,
  applyButtonTextStyle,
  resetButtonStyle,
  resetButtonTextStyle,
}: FilterListProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.filterListDefaults;
  const { selection, toggle, reset, apply, isChosen, chosenTitles } = useFilterSelection({
    items,
    selectedItems,
    singleFilterIds,
    onApply,
    onReset,
  });

  const renderTitle = (filter: FilterItem) => (
    <View style={[styles.title, itemStyle]}>
      <Text style={[styles.titleText, itemTextStyle]} numberOfLines={2}>
        {filter.title}
      </Text>
      <Text style={styles.chosenTitles} numberOfLines={1}>
        {chosenTitles(filter).join(', ')}
      </Text>
    </View>
  );

  const renderValue = (filter: FilterItem, item: CommerceRefinementValue) => {
    const select = () => toggle(filter.id, item.value);
    const selected = isChosen(filter.id, item.value);
    if (renderFilterItemValue) return renderFilterItemValue(filter, item, select, selected);
    return <SelectableRow title={item.title} selected={selected} onPress={select} {...selectableRowProps} />;
  };

  return (
    <View style={[styles.container, style]}>
      <ScrollView>
        {items.map((filter) => (
          <Accordion
            key={filter.id}
            title={renderFilterTitle?.(filter, selection[filter.id] ?? []) || renderTitle(filter)}
            {...accordionProps}
          >
            {filter.values?.map((item) => (
              <Fragment key={item.value}>{renderValue(filter, item)}</Fragment>
            ))}
          </Accordion>
        ))}
      </ScrollView>
      <View style={[styles.buttons, buttonContainerStyle]}>
        <TextButton
          label={i18n.string(texts.reset)}
          text={resetText}
          onPress={() => reset()}
          style={[styles.button, toldSize(resetButtonStyle)]}
          textStyle={resetButtonTextStyle}
        />
        <TextButton
          label={i18n.string(texts.apply)}
          text={applyText}
          onPress={() => apply()}
          style={[styles.button, toldSize(applyButtonStyle)]}
          textStyle={applyButtonTextStyle}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  container: { flex: 1, flexBasis: 'auto' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, marginRight: 10 },
  // However long it is, there is room for what is chosen.
  titleText: { maxWidth: '70%', fontSize: 15, fontWeight: 'bold' },
  chosenTitles: { flex: 1, color: '#999', fontSize: 13, textAlign: 'right' },
  buttons: { flexDirection: 'row' },
  button: {
    flex: 1,
    minHeight: 40,
    margin: 10,
    marginRight: 0,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#eee',
  },
});
