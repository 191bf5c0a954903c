import { DialogTitleContext } from '@platform/dialog-title';
import { Modal as DeviceModal, type ModalProps } from '@platform/Modal';
import { useState } from 'react';

export type { ModalProps };

/** A layer over the current screen. It stays until its owner takes `visible` back. */
export function Modal({ children, visible = false, ...props }: ModalProps) {
  const [titleId, setTitleId] = useState<string>();
  return (
    <DeviceModal aria-labelledby={titleId} visible={visible} {...props}>
      <DialogTitleContext value={setTitleId}>{children}</DialogTitleContext>
    </DeviceModal>
  );
}
