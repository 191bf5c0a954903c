import type { CommerceRefinementValue } from '@framework/commerce/records';
import { TextButton } from '@framework/commerce-widgets/TextButton';
import { useEdition } from '@framework/components/edition';
import { elementRef } from '@framework/components/element-ref';
import { forgivingMemo } from '@framework/components/forgiving';
import { pictures } from '@framework/components/pictures';
import { toldSize } from '@framework/components/told-size';
import { useDialogTitle } from '@platform/dialog-title';
import { useStepBack } from '@platform/navigation/step-back';
import { Fragment, type ReactNode, useEffect, useRef } from 'react';
import {
  FlatList,
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { SelectableRow, type SelectableRowProps } from './SelectableRow';
import { type FilterItem, type FilterSelectionOptions, useFilterSelection } from './use-filter-selection';

interface Row<Item> {
  item: Item;
  index: number;
}

/** The list's own drawing, for renderers that replace only some of its parts. They ask for it with `true`. */
type OwnRenderer<Subject, Result = ReactNode> = (subject: Subject, own: true) => Result;

export interface FilterListDrilldownProps extends FilterSelectionOptions {
  /** Puts a way to close the list in place of the done button, and floating buttons at its foot. */
  onClose?: () => void;
  /** With null there is no way to close, and the done button stays. */
  closeIcon?: ImageSourcePropType | null;
  /** Clear-all floats over the foot of the list, instead of standing in its header. */
  floatingReset?: boolean;
  /** Tells the number of chosen values after a filter's title. */
  showSelectedCount?: boolean;
  /** Says "All" under a filter without chosen values. */
  showUnselected?: boolean;
  /** Filters that look the same with chosen values as without. */
  ignoreActiveStyleIds?: readonly string[];
  /** Stands above the values of every filter, in place of the filter's own title. */
  secondLevelTitle?: string;
  secondLevelShowClose?: boolean;
  secondLevelShowApply?: boolean;
  refineText?: string;
  applyText?: string;
  resetText?: string;
  renderFilterItem?: (
    filter: FilterItem,
    index: number,
    chosenValues: string[],
    open: () => void,
    renderOwn: OwnRenderer<Row<FilterItem>>,
  ) => ReactNode;
  renderFilterItemValue?: (
    filter: FilterItem,
    index: number,
    value: CommerceRefinementValue,
    select: () => void,
    selected: boolean,
    renderOwn: OwnRenderer<FilterItem, (row: Row<CommerceRefinementValue>) => ReactNode>,
  ) => ReactNode;
  renderSecondLevel?: (filter: FilterItem, back: () => void, renderOwn: OwnRenderer<FilterItem>) => ReactNode;
  selectableRowProps?: SelectableRowProps;
  style?: StyleProp<ViewStyle>;
  filterHeader?: StyleProp<ViewStyle>;
  filterTitleStyle?: StyleProp<TextStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  /** Over `itemTextStyle` while the filter has chosen values. */
  itemTextSelectedStyle?: StyleProp<TextStyle>;
  /** Of the line that tells the chosen values. */
  selectedValueStyle?: StyleProp<TextStyle>;
  secondLevelHeaderStyle?: StyleProp<ViewStyle>;
  secondLevelTitleStyle?: StyleProp<TextStyle>;
  closeButtonStyle?: StyleProp<ViewStyle>;
  closeButtonImageStyle?: StyleProp<ImageStyle>;
  applyButtonStyle?: StyleProp<ViewStyle>;
  applyButtonTextStyle?: StyleProp<TextStyle>;
  resetButtonStyle?: StyleProp<ViewStyle>;
  resetButtonTextStyle?: StyleProp<TextStyle>;
  /** Of the room that the floating buttons need below the last row. */
  optionsFooterStyles?: StyleProp<ViewStyle>;
}

const byButton = { isButtonPress: true };

/** A browser drops the focus when what was pressed is hidden. */
const takeFocus = elementRef((element) => element.focus());

/** The filters of a listing on two levels: the filters with what is chosen in each, then the values of one. */
export const FilterListDrilldown = forgivingMemo(function FilterListDrilldown({
  items = [],
  selectedItems,
  singleFilterIds,
  applyOnSelect,
  onApply,
  onReset,
  onClose,
  closeIcon = pictures.clear,
  floatingReset = false,
  showSelectedCount = true,
  showUnselected = true,
  ignoreActiveStyleIds = [],
  secondLevelTitle,
  secondLevelShowClose = false,
  secondLevelShowApply = false,
  refineText,
  applyText,
  resetText,
  renderFilterItem,
  renderFilterItemValue,
  renderSecondLevel,
  selectableRowProps,
  style,
  filterHeader,
  filterTitleStyle,
  itemStyle,
  itemTextStyle,
  itemTextSelectedStyle,
  selectedValueStyle,
  secondLevelHeaderStyle,
  secondLevelTitleStyle,
  closeButtonStyle,
  closeButtonImageStyle,
  applyButtonStyle,
  applyButtonTextStyle,
  resetButtonStyle,
  resetButtonTextStyle,
  optionsFooterStyles,
}: FilterListDrilldownProps) {
  const { i18n, keys } = useEdition();
  const texts = keys.tessel.filterListDefaults;
  const titleId = useDialogTitle();
  const { selection, toggle, reset, apply, openFilter, open, back, isChosen, chosenTitles } =
    useFilterSelection({ items, selectedItems, singleFilterIds, applyOnSelect, onApply, onReset });
  useStepBack(openFilter && back);
  const canReset = Object.keys(selection).length > 0;
  /** The filter that was open before this drawing: its row has the focus again. */
  const lastOpenId = useRef<string>(undefined);
  useEffect(() => {
    lastOpenId.current = openFilter?.id;
  });

  const resetButton = (place: StyleProp<ViewStyle>, textStyle?: StyleProp<TextStyle>) => (
    <TextButton
      label={i18n.string(texts.clearAll)}
      text={resetText}
      onPress={() => reset(byButton)}
      style={[place, resetButtonStyle]}
      textStyle={[textStyle, resetButtonTextStyle]}
    />
  );
  const floatingApplyButton = (
    <TextButton
      label={i18n.string(texts.apply)}
      text={applyText}
      onPress={() => apply(byButton)}
      style={[styles.floating, styles.apply, applyButtonStyle]}
      textStyle={[styles.applyText, applyButtonTextStyle]}
    />
  );
  const doneButton = (
    <TextButton
      label={i18n.string(texts.done)}
      text={applyText}
      onPress={() => apply(byButton)}
      style={[styles.control, applyButtonStyle]}
      textStyle={applyButtonTextStyle}
    />
  );
  const closeButton = onClose && closeIcon && (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={i18n.string(texts.done)}
      onPress={onClose}
      style={[styles.control, closeButtonStyle]}
    >
      <Image source={closeIcon} resizeMode="contain" style={[styles.closeIcon, closeButtonImageStyle]} />
    </TouchableOpacity>
  );
  const roomForButtons = <View style={[styles.footer, optionsFooterStyles]} />;

  const renderOwnFilter = ({ item: filter }: Row<FilterItem>) => {
    const titles = chosenTitles(filter);
    const isActive = titles.length > 0;
    const hasActiveStyle = !ignoreActiveStyleIds.includes(filter.id);
    return (
      <TouchableOpacity
        ref={elementRef((row) => {
          if (!openFilter && lastOpenId.current === filter.id) row.focus();
        })}
        // Without a label: a screen reader reads what is chosen, too.
        accessibilityRole="button"
        accessibilityHint={i18n.string(texts.hintToggle)}
        onPress={() => open(filter.id)}
        style={[styles.filter, itemStyle]}
      >
        <View style={styles.filterTexts}>
          <Text
            style={[
              styles.filterTitle,
              isActive && styles.activeTitle,
              itemTextStyle,
              isActive && hasActiveStyle && itemTextSelectedStyle,
            ]}
          >
            {filter.title}
            {isActive && showSelectedCount && ` (${titles.length})`}
          </Text>
          {(isActive || showUnselected) && (
            <Text numberOfLines={1} style={[styles.chosenTitles, hasActiveStyle && selectedValueStyle]}>
              {isActive ? titles.join(', ') : i18n.string(texts.all)}
            </Text>
          )}
        </View>
        <View style={[styles.chevron, styles.forward]} />
      </TouchableOpacity>
    );
  };

  const renderOwnValue =
    (filter: FilterItem) =>
    ({ item }: Row<CommerceRefinementValue>) => (
      <SelectableRow
        title={item.title}
        selected={isChosen(filter.id, item.value)}
        onPress={() => toggle(filter.id, item.value)}
        {...selectableRowProps}
      />
    );

  const renderOwnSecondLevel = (filter: FilterItem) => (
    <View style={styles.level}>
      <View>
        <TouchableOpacity
          ref={takeFocus}
          accessibilityRole="button"
          // Begins with what is written there, and tells which filter it is.
          accessibilityLabel={secondLevelTitle ? `${secondLevelTitle} ${filter.title}` : filter.title}
          accessibilityHint={i18n.string(texts.hintBack)}
          onPress={back}
          style={[styles.header, toldSize(secondLevelHeaderStyle)]}
        >
          <View style={[styles.chevron, styles.back]} />
          <Text numberOfLines={2} style={[styles.secondLevelTitle, secondLevelTitleStyle]}>
            {secondLevelTitle || filter.title}
          </Text>
        </TouchableOpacity>
        {/* Over the way back, not in it: a button can't hold another. */}
        {secondLevelShowClose && <View style={styles.overHeader}>{closeButton}</View>}
      </View>
      <FlatList
        data={filter.values ?? []}
        extraData={selection}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item, index }) => (
          <>
            {renderFilterItemValue
              ? renderFilterItemValue(
                  filter,
                  index,
                  item,
                  () => toggle(filter.id, item.value),
                  isChosen(filter.id, item.value),
                  renderOwnValue,
                )
              : renderOwnValue(filter)({ item, index })}
          </>
        )}
        ListFooterComponent={secondLevelShowApply ? roomForButtons : undefined}
      />
      {secondLevelShowApply && floatingApplyButton}
    </View>
  );

  return (
    <View style={[styles.level, style]}>
      {/* Only hidden while the values of a filter are on show, so that it keeps its place. */}
      <View style={[styles.level, openFilter && styles.hidden]}>
        <View style={[styles.header, toldSize(filterHeader)]}>
          <View style={styles.side}>{canReset && !floatingReset && resetButton(styles.control)}</View>
          <Text id={titleId} role="heading" style={[styles.refineTitle, filterTitleStyle]}>
            {refineText || i18n.string(keys.tessel.sort.actions.refine.actionBtn)}
          </Text>
          <View style={[styles.side, styles.rightSide]}>{closeButton || doneButton}</View>
        </View>
        <ScrollView>
          {items.map((item, index) => (
            <Fragment key={item.id}>
              {renderFilterItem
                ? renderFilterItem(
                    item,
                    index,
                    selection[item.id] ?? [],
                    () => open(item.id),
                    renderOwnFilter,
                  )
                : renderOwnFilter({ item, index })}
            </Fragment>
          ))}
          {onClose && roomForButtons}
        </ScrollView>
        {onClose && floatingApplyButton}
        {floatingReset &&
          canReset &&
          resetButton([styles.floating, styles.reset, onClose && styles.aboveApply], styles.resetText)}
      </View>
      {openFilter &&
        (renderSecondLevel
          ? renderSecondLevel(openFilter, back, renderOwnSecondLevel)
          : renderOwnSecondLevel(openFilter))}
    </View>
  );
}, 'closeIcon');

const styles = StyleSheet.create({
  level: { flex: 1 },
  hidden: { display: 'none' },
  header: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderBottomWidth: 1,
    borderBottomColor: '#aaa',
  },
  side: { flex: 1 },
  rightSide: { alignItems: 'flex-end' },
  overHeader: { position: 'absolute', top: 0, right: 10, bottom: 0, justifyContent: 'center' },
  control: { padding: 5 },
  closeIcon: { width: 16, height: 16 },
  refineTitle: { fontSize: 20 },
  // Between the chevron and the close button.
  secondLevelTitle: { marginHorizontal: 30, fontWeight: 'bold', textAlign: 'center' },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ccc',
  },
  filterTexts: { flex: 1 },
  filterTitle: { fontSize: 15, fontWeight: 'bold' },
  activeTitle: { fontWeight: '800' },
  chosenTitles: { color: '#999', fontSize: 13, marginTop: 3, maxWidth: 300 },
  // A square of which two sides are drawn, turned.
  chevron: { width: 14, height: 14, borderLeftWidth: 1, borderBottomWidth: 1, borderColor: '#555' },
  forward: { transform: [{ rotate: '-135deg' }] },
  back: { position: 'absolute', left: 15, transform: [{ rotate: '45deg' }] },
  footer: { height: 100 },
  floating: { position: 'absolute', left: 20, right: 20, bottom: 15, alignItems: 'center' },
  apply: { paddingVertical: 17, backgroundColor: '#333132' },
  applyText: { color: '#fff' },
  reset: { paddingVertical: 16, backgroundColor: '#fff', borderWidth: 1, borderColor: '#565555' },
  aboveApply: { bottom: 80 },
  resetText: { color: '#333132' },
});
