/*
 * Shows either the list of filters or the values of one open filter, inside the same sheet. The
 * selection being edited lives in the hook, apart from the one in force, and reaches the caller
 * only through onApply. Comparing the two decides which actions the sheet offers and whether a
 * result count can be named.
 */
import { SelectableRow, type SelectableRowProps } from '@framework/commerce-widgets/filters/SelectableRow';
import {
  type ApplyInfo,
  type FilterItem,
  type FilterSelection,
  useFilterSelection,
} from '@framework/commerce-widgets/filters/use-filter-selection';
import { keys, TLi18n } from '@src/i18n';
import { fonts, palette, textStyles } from '@src/theme';
import { MenuList } from '@src/widgets/MenuList';
import { ChoiceSheet } from '@src/widgets/refine/ChoiceSheet';
import equal from 'fast-deep-equal';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { resultCount } from './result-count';

/**
 * Tells onApply that a button was pressed, in contrast to the false that goes with leaving a
 * filter.
 */
const byButton = { isButtonPress: true };
/**
 * One object for all renders; a literal as the default would be a new one each time.
 */
const nothing: FilterSelection = {};

export interface FilterListProps {
  items?: readonly FilterItem[];
  /** The selection in force. */
  selectedItems?: FilterSelection;
  /** Filters that keep one value at most. */
  singleFilterIds?: readonly string[];
  /** Also applies when the shopper goes back from the values of a filter. */
  applyOnBack?: boolean;
  /** Clearing all filters applies an empty selection, without saying how. */
  onApply: (selection: FilterSelection, info?: ApplyInfo) => void;
  /**
   * Called by the cancel action too, without applying anything.
   */
  onClose: () => void;
  title?: string;
  /** Laid over the settings of every value's row. */
  selectableRowProps?: SelectableRowProps;
}

/** The filters of a listing with what is chosen in each, and the values of the one that is open. */
export function FilterList({
  items = [],
  selectedItems = nothing,
  singleFilterIds,
  applyOnBack = false,
  onApply,
  onClose,
  title = TLi18n.string(keys.screenTitles.filter),
  selectableRowProps,
}: FilterListProps) {
  // The reset path calls onApply with an empty selection and no info, so a handler must cope with
  // a missing second argument.
  const { selection, toggle, reset, apply, openFilter, open, back, isChosen, chosenTitles } =
    useFilterSelection({ items, selectedItems, singleFilterIds, onApply, onReset: () => onApply({}) });
  // Looks at the keys alone: a selection such as { Size: [] } still counts as not empty.
  const isEmpty = Object.keys(selection).length === 0;
  // Compares contents, not identity. The order inside a filter matters: ['S', 'M'] and ['M', 'S']
  // count as different.
  const isUnchanged = equal(selection, selectedItems);
  const texts = keys.tessel.filterListDefaults;

  // Without applyOnBack the ticks simply stay in the selection and wait for the button.
  const leaveFilter = () => {
    if (applyOnBack) apply({ isButtonPress: false });
    back();
  };
  // Inside a filter the text carries the count for a single ticked value. Where resultCount gives
  // undefined, as for two values, the text has no number.
  const applyText = openFilter
    ? TLi18n.string(keys.button.apply, { count: resultCount(openFilter, selection, selectedItems) })
    : TLi18n.string(applyOnBack ? keys.button.done : texts.apply);
  const applyAction = { text: applyText, onPress: () => apply(byButton) };
  const clearAction = { text: TLi18n.string(texts.clearAll), onPress: () => reset() };
  const cancelAction = { text: TLi18n.string(keys.button.cancel), onPress: onClose };

  // The actions follow from the selection. With nothing chosen and nothing in force there is only
  // cancel, or no action at all with applyOnBack. If Black is in force and untouched, clear and
  // apply join it. If the selection has become {} while Black is still in force, clear alone is
  // left, and it is what applies the empty selection. An open filter shows just apply, and its
  // back action goes through leaveFilter.
  return (
    <ChoiceSheet
      title={title}
      headerStyle={!openFilter && styles.header}
      onBack={openFilter && leaveFilter}
      onClose={onClose}
      clear={!openFilter && !(isEmpty && isUnchanged) ? clearAction : undefined}
      cancel={!openFilter && isUnchanged && !applyOnBack ? cancelAction : undefined}
      apply={openFilter || !isEmpty ? applyAction : undefined}
    >
      {/* Only hidden while a filter is open, so that it keeps its place. */}
      <ScrollView style={openFilter && styles.hidden}>
        <MenuList
          items={items.map((filter) => ({ ...filter, label: filter.title }))}
          onPress={({ id }) => open(id)}
          itemContainerStyle={styles.filter}
          renderLabel={(filter) => {
            // Two ticked values read as "Black, Rose". With none the joined text is empty, and the
            // second line is left out.
            const chosen = chosenTitles(filter).join(', ');
            return (
              <View style={styles.filterTexts}>
                <Text style={styles.filterTitle}>{filter.title}</Text>
                {chosen ? (
                  <Text numberOfLines={1} style={styles.chosenTitles}>
                    {chosen}
                  </Text>
                ) : null}
              </View>
            );
          }}
        />
      </ScrollView>
      {openFilter && (
        <ScrollView>
          {openFilter.values?.map(({ value, title: name }) => (
            <SelectableRow
              key={value}
              title={name || value}
              selected={isChosen(openFilter.id, value)}
              onPress={() => toggle(openFilter.id, value)}
              filterItemId={openFilter.id}
              style={styles.value}
              textStyle={styles.valueText}
              selectedTextStyle={styles.chosenValueText}
              {...selectableRowProps}
            />
          ))}
        </ScrollView>
      )}
    </ChoiceSheet>
  );
}

/**
 * The shared text style is spread first, so that the font, colour and sizes after it take
 * precedence.
 */
const styles = StyleSheet.create({
  // The first filter has a line above it.
  header: { borderBottomWidth: 0 },
  hidden: { display: 'none' },
  filter: { minHeight: 80 },
  filterTexts: { flexShrink: 1 },
  filterTitle: { ...textStyles.common, fontFamily: fonts.ghotamMedium, fontSize: 16, lineHeight: 23 },
  chosenTitles: { ...textStyles.common, color: palette.textSecondary, fontSize: 13, lineHeight: 18 },
  value: { minHeight: 80, paddingLeft: 20 },
  valueText: { ...textStyles.common, lineHeight: 22 },
  chosenValueText: { fontFamily: fonts.ghotamMedium },
});
