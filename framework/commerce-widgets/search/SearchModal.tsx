import { Modal } from '@framework/components/layers/Modal';
import { SearchScreen, type SearchScreenProps } from './SearchScreen';
import type { SearchHistoryEntry } from './search-history';

interface SearchModalProps<Item> extends SearchScreenProps<Item> {
  visible?: boolean;
}

/** The search screen in a layer over the current one. Its owner closes it. */
export const SearchModal = <Item extends SearchHistoryEntry>({
  visible,
  ...props
}: SearchModalProps<Item>) => (
  <Modal animationType="fade" visible={visible} onRequestClose={props.onClose}>
    <SearchScreen {...props} />
  </Modal>
);
