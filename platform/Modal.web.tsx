import { Modal as PageModal, StyleSheet, View } from 'react-native';
import { columnStyle } from './app-window.web';
import type { ModalProps } from './Modal';
import { useLayer } from './navigation/layers';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./Modal'), typeof import('./Modal.web')>;

/** It covers the whole page, and the app has only a column of it. */
export function Modal({ visible = true, transparent, onRequestClose, children, ...props }: ModalProps) {
  useLayer(visible, () => onRequestClose?.());
  return (
    // A closed one still fades, and nobody should find its buttons meanwhile.
    <PageModal {...props} visible={visible} aria-hidden={!visible} transparent>
      {transparent && (
        <View
          style={styles.margin}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onRequestClose}
        />
      )}
      <View style={[columnStyle, !transparent && styles.opaque]}>{children}</View>
    </PageModal>
  );
}

const styles = StyleSheet.create({
  margin: StyleSheet.absoluteFill,
  opaque: { backgroundColor: 'white' },
});
