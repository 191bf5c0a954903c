/*
 * Opens the sort modal with the options found in the surrounding data, and dispatches a sort
 * action if one was applied. Page settings pass through untouched.
 */
import { useActionCreator } from '@framework/cellary';
import type { CommerceProductIndex } from '@framework/commerce/records';
import { useData } from '@framework/data-binding';
import { trigger } from '@framework/zones/trigger';
import { useShowModal } from '@framework/zones/use-show-modal';
import { ProductIndexSort } from './actions';
import { SortByModal, type SortListSettings } from './SortByModal';

function useSortModal(settings: SortListSettings) {
  const showModal = useShowModal();
  const sort = useActionCreator(ProductIndexSort);
  const { sortingOptions, selectedSortingOption } = (useData() ?? {}) as Partial<CommerceProductIndex>;
  return async () => {
    // Closed without a choice, it rejects.
    const options = { ...settings, sortingOptions, selectedSortingOption };
    // Where no modal can be shown, the optional call skips the catch as well, and chosen is
    // undefined, just as after closing.
    const chosen = await showModal?.(SortByModal, options).catch(() => undefined);
    if (chosen) sort(chosen);
  };
}

/** Opens the orders of the listing around it. */
export const SortTrigger = trigger({}, useSortModal);
