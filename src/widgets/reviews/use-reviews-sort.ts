/*
 * Keeps the chosen sort order in state and changes it through the sort modal. An applied choice is
 * stored and then told to onSelect.
 */
import { useModals } from '@framework/app-shell/modals';
import type { CommerceSortingOption } from '@framework/commerce/records';
import { noop } from '@src/common/views';
import { useState } from 'react';
import { ReviewsSortByModal, type SortChoice } from './ReviewsSort';

/** The order that reviews are in, and the sheet that changes it. */
export function useReviewsSort(
  { sortItems, selectedItem }: SortChoice,
  onSelect: (option: CommerceSortingOption) => void,
) {
  const { showModal } = useModals();
  const [selected, setSelected] = useState(selectedItem ?? sortItems[0]);
  const choose = async () => {
    const chosen = await showModal(ReviewsSortByModal, { sortItems, selectedItem: selected }).catch(noop);
    // Closing the sheet rejects, which ends here without a value, so the order stays and onSelect
    // isn't called.
    if (!chosen) return;
    setSelected(chosen);
    onSelect(chosen);
  };
  return { selected, choose };
}
