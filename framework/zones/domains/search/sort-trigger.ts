/*
 * Builds a trigger that picks a sorting option, for whichever kind of list the object passed in
 * stands for.
 */
import { textBinding } from '@framework/data-binding/bindings';
import { trigger } from '@framework/zones/trigger';
import type { RefinedList, RefinedListProps } from './refined-lists';

interface SortTriggerProps extends RefinedListProps {
  sortId?: string;
}

export const sortTrigger = ({ bindings, useList }: RefinedList) =>
  trigger({ ...bindings, sortId: textBinding }, ({ sortId, ...props }: SortTriggerProps) => {
    const { list, willFetch } = useList(props);
    // Just a missing list or an undefined sortId leaves the trigger without a handler.
    return list && sortId !== undefined ? () => list.selectSortOption(sortId, willFetch) : undefined;
  });
