/*
 * Builds a trigger that sets or clears one value of a filter. The list object passed in supplies
 * the bindings and the hook that finds the list, so one factory serves listings and searches.
 */
import { booleanBinding, textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import type { RefinedList, RefinedListProps } from './refined-lists';

interface RefinementTriggerProps extends RefinedListProps {
  /** Of the filter. */
  refinementId?: string;
  value?: string;
  /** What the value is from then on. */
  isSelected?: boolean;
}

export const refinementTrigger = ({ bindings, useList }: RefinedList) =>
  trigger(
    { ...bindings, refinementId: textBinding, value: textBinding, isSelected: booleanBinding },
    ({ refinementId, value, isSelected = false, ...props }: RefinementTriggerProps) => {
      const { list, willFetch } = useList(props);
      if (!list || refinementId === undefined || value === undefined) return undefined;
      // Refinement color with value red becomes { color: ['red'] }. Without isSelected, the value
      // is cleared.
      return () => list.toggleRefinement({ [refinementId]: [value] }, isSelected, willFetch);
    },
  );
