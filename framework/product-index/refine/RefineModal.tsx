import { Loading } from '@framework/components/Loading';
import { Modal, type ModalProps } from '@framework/components/layers/Modal';
import { ModalHalfScreen } from '@framework/components/layers/ModalHalfScreen';
import { ProductIndexStyles } from '@framework/product-index/ProductIndexStyles';
import type { ReactNode } from 'react';
import { View } from 'react-native';

export interface RefineModalProps {
  /** "half-screen" for a sheet over the lower half; anything else covers the screen. */
  modalType?: string;
  /** Of a modal that covers the screen. */
  modalAnimationType?: ModalProps['animationType'];
  /** Lies over the list while another listing is on its way. */
  renderModalLoading?: () => ReactNode;
}

interface OpenedModalProps extends RefineModalProps {
  title: string;
  isLoading: boolean;
  onClose: () => void;
  children: ReactNode;
}

const LoadingLayer = () => (
  <View style={ProductIndexStyles.modelLoadingContainer}>
    <Loading />
  </View>
);

/** The layer in which a listing is sorted or filtered. It is there only while it is open. */
export function RefineModal({
  modalType,
  modalAnimationType = 'slide',
  renderModalLoading = () => <LoadingLayer />,
  title,
  isLoading,
  onClose,
  children,
}: OpenedModalProps) {
  const content = (
    <>
      {children}
      {isLoading && renderModalLoading()}
    </>
  );
  const layer = { visible: true, 'aria-label': title, onRequestClose: onClose };
  return modalType === 'half-screen' ? (
    <ModalHalfScreen {...layer}>{content}</ModalHalfScreen>
  ) : (
    <Modal {...layer} animationType={modalAnimationType}>
      {content}
    </Modal>
  );
}
