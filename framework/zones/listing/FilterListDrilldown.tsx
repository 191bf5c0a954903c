/*
 * Translates the builder's style names into the props of the kit's filter list and passes
 * everything else through. It also derives the type of those props that only concern looks, for
 * callers that accept styles alone.
 */
import {
  FilterListDrilldown as KitFilterList,
  type FilterListDrilldownProps as KitProps,
} from '@framework/commerce-widgets/filters/FilterListDrilldown';
import type { SelectableRowProps } from '@framework/commerce-widgets/filters/SelectableRow';
import { builderEdition } from '@framework/components/builder-edition';
import { inEdition } from '@framework/components/edition';

/**
 * Made once at module level: wrapping during a render would give a new component type each time
 * and lose the list's state.
 */
const BuilderFilterList = inEdition(builderEdition, KitFilterList);

type RenamedStyle = 'itemStyle' | 'itemTextStyle' | 'selectableRowProps';
/** The framework has a text for each place, so that nothing need stand in for one. */
type StandIn = 'refineText' | 'applyText' | 'resetText';

/**
 * Renamed props are left out of the kit's and declared again below under the builder's names, so a
 * caller can't set one style by two names.
 */
interface FilterListDrilldownProps
  extends Omit<KitProps, RenamedStyle | StandIn>,
    Pick<SelectableRowProps, 'markerIconStyle' | 'selectedTextStyle'> {
  filterItemStyle?: KitProps['itemStyle'];
  categoryTextStyle?: KitProps['itemTextStyle'];
  selectableRowStyle?: SelectableRowProps['style'];
  selectableTextStyle?: SelectableRowProps['textStyle'];
}

/**
 * Keeps the keys that end in "Style", and filterHeader: filterItemStyle stays, while items and
 * closeIcon fall away.
 */
export type FilterListStyles = {
  [Name in keyof FilterListDrilldownProps as Name extends `${string}Style` | 'filterHeader'
    ? Name
    : never]?: FilterListDrilldownProps[Name];
};

/** The kit's filters on two levels, with their styles named as the builder's pages do. */
export const FilterListDrilldown = ({
  filterItemStyle,
  categoryTextStyle,
  markerIconStyle,
  selectableRowStyle,
  selectableTextStyle,
  selectedTextStyle,
  closeIcon = null,
  ...props
}: FilterListDrilldownProps) => (
  <BuilderFilterList
    {...props}
    closeIcon={closeIcon}
    itemStyle={filterItemStyle}
    itemTextStyle={categoryTextStyle}
    selectableRowProps={{
      markerIconStyle,
      style: selectableRowStyle,
      textStyle: selectableTextStyle,
      selectedTextStyle,
    }}
  />
);
