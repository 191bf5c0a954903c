import { maxAppWidth } from '@platform/app-window';
import { type ModalProps, Modal as NativeModal, StyleSheet, View } from 'react-native';

export type { ModalProps };

/** A layer over the current screen. It stays until its owner takes `visible` back. */
export const Modal = ({ children, visible = false, ...props }: ModalProps) => (
  <NativeModal visible={visible} {...props}>
    <View style={styles.content}>{children}</View>
  </NativeModal>
);

const styles = StyleSheet.create({
  content: { flex: 1, width: '100%', maxWidth: maxAppWidth, marginHorizontal: 'auto' },
});
