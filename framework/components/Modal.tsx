import { Modal as DeviceModal, type ModalProps } from '@platform/Modal';

export type { ModalProps };

/** A layer over the current screen. It stays until its owner takes `visible` back. */
export const Modal = ({ visible = false, ...props }: ModalProps) => (
  <DeviceModal visible={visible} {...props} />
);
