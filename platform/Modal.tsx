import { Modal as DeviceModal, type ModalProps as DeviceModalProps } from 'react-native';
import { useHasArrived } from './navigation/arrival';

export interface ModalProps extends Omit<DeviceModalProps, 'onRequestClose'> {
  /** The system's way back, and in a browser also Escape and a press beside the app, ask the owner to close it. */
  onRequestClose?: () => void;
}

/** A layer over all screens. It stays until its owner takes `visible` back. */
export function Modal({ visible = true, ...props }: ModalProps) {
  const hasArrived = useHasArrived();
  return <DeviceModal {...props} visible={visible && hasArrived} />;
}
