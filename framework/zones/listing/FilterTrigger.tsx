/*
 * Opens the filter modal with the refinements of the nearest product index and dispatches a filter
 * action with what was chosen. While the modal is open the trigger is dimmed and takes no press.
 */
import { useActionCreator } from '@framework/cellary';
import type { CommerceProductIndex } from '@framework/commerce/records';
import { useProductIndex } from '@framework/data-binding';
import { asMember } from '@framework/zones/as-member';
import { PressView } from '@framework/zones/PressView';
import { useShowModal } from '@framework/zones/use-show-modal';
import { useState } from 'react';
import { StyleSheet, type ViewProps } from 'react-native';
import { ProductIndexFilter } from './actions';
import { FilterModal } from './FilterModal';

function useFilterModal() {
  const showModal = useShowModal();
  const filter = useActionCreator(ProductIndexFilter);
  // Outside a listing there is no index, and both values are simply undefined.
  const { refinements, selectedRefinements } = (useProductIndex() ?? {}) as Partial<CommerceProductIndex>;
  const [isOpen, setIsOpen] = useState(false);
  const open = async () => {
    // Returns before isOpen is set, as nothing would ever set it back.
    if (!showModal) return;
    setIsOpen(true);
    // Closed without a choice, it rejects.
    const chosen = await showModal(FilterModal, { refinements, selectedRefinements }).catch(() => undefined);
    setIsOpen(false);
    // A reset gives an empty object, which is truthy, so the action goes out with undefined
    // refinements and clears them. Closing gives undefined and dispatches nothing.
    if (chosen) filter(chosen.refinements);
  };
  return { isOpen, open };
}

/** Opens the filters of the nearest listing. */
function BaseFilterTrigger({ style, ...props }: ViewProps) {
  const { isOpen, open } = useFilterModal();
  // Without a handler, a second press can't open another modal over the first.
  return <PressView {...props} onPress={isOpen ? undefined : open} style={[style, isOpen && styles.open]} />;
}

export const FilterTrigger = asMember(BaseFilterTrigger, {});

const styles = StyleSheet.create({ open: { opacity: 0.5 } });
