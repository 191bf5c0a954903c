import type { CommerceRefinement, CommerceSelectedRefinements } from '@framework/commerce/records';
import { useState } from 'react';

/** A filter as a listing has it, though its values may be missing. */
export type FilterItem = Omit<CommerceRefinement, 'values'> & {
  values?: CommerceRefinement['values'] | null;
};

export type FilterSelection = CommerceSelectedRefinements;

/** How the shopper came to apply or reset: by a button, or in passing. */
export interface ApplyInfo {
  isButtonPress: boolean;
}

export interface FilterSelectionOptions {
  items?: readonly FilterItem[];
  /** The selection in force. Another object replaces what is pending; the same one, drawn again, leaves it. */
  selectedItems?: FilterSelection;
  /** Filters that keep one value at most. */
  singleFilterIds?: readonly string[];
  /** Hands on the pending selection at every choice, or at those of the filters with these ids. */
  applyOnSelect?: boolean | readonly string[];
  onApply?: (selection: FilterSelection, info?: ApplyInfo) => void;
  onReset?: (info?: ApplyInfo) => void;
}

const nothing: FilterSelection = {};

/** What a shopper ticks in a list of filters, until it is applied. Every list of filters is a view of this. */
export function useFilterSelection({
  items = [],
  selectedItems = nothing,
  singleFilterIds = ['cgid'],
  applyOnSelect = false,
  onApply,
  onReset,
}: FilterSelectionOptions) {
  const [given, setGiven] = useState(selectedItems);
  const [selection, setSelection] = useState(selectedItems);
  if (given !== selectedItems) {
    setGiven(selectedItems);
    setSelection(selectedItems);
  }

  const [openId, setOpenId] = useState<string>();
  const openFilter = items.find(({ id }) => id === openId);
  // A filter that the listing loses is closed for good, even if a later listing has it again.
  if (openId !== undefined && !openFilter) setOpenId(undefined);

  /** The last value that is taken back leaves an empty list: the filter still counts as touched. */
  const toggle = (filterId: string, value: string) => {
    const values = selection[filterId];
    const toggled =
      !values || singleFilterIds.includes(filterId)
        ? [value]
        : values.includes(value)
          ? values.filter((one) => one !== value)
          : [...values, value];
    const next = { ...selection, [filterId]: toggled };
    setSelection(next);
    if (typeof applyOnSelect === 'boolean' ? applyOnSelect : applyOnSelect.includes(filterId))
      onApply?.(next);
  };

  return {
    /** The pending selection. */
    selection,
    toggle,
    reset: (...info: [ApplyInfo?]) => {
      setSelection({});
      onReset?.(...info);
    },
    apply: (...info: [ApplyInfo?]) => onApply?.(selection, ...info),
    /** The filter whose values are on show. */
    openFilter,
    open: (filterId: string) => setOpenId(filterId),
    back: () => setOpenId(undefined),
    isChosen: (filterId: string, value: string) => selection[filterId]?.includes(value) ?? false,
    /** Of a filter's chosen values those that it still has, in its own order. One without a name reads as it is. */
    chosenTitles: ({ id, values }: FilterItem) =>
      (values ?? [])
        .filter(({ value }) => selection[id]?.includes(value))
        .map(({ title, value }) => title || value),
  };
}
