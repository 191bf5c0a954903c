import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import type { FormRecord } from '@framework/components/forms/field-kinds';
import { Modal } from '@framework/components/layers/Modal';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { useHandle } from '@framework/components/use-handle';
import { type Ref, useState } from 'react';
import { FeedbackSheet, type FeedbackSheetLook } from './FeedbackSheet';
import { sendFeedback } from './send-feedback';

/** What the owner of the button can do with its sheet. */
export interface FeedbackHandle {
  openModal: () => void;
  closeModal: () => void;
  showSuccess: () => void;
  showError: () => void;
}

interface CMSFeedbackProps extends FeedbackSheetLook {
  ref?: Ref<FeedbackHandle>;
  propertyId?: string | number;
  vid?: string;
  referrer?: string;
  /** Gets the report that is about to be sent. */
  onSubmit?: (report: { vid?: string; referrer?: string; feedback: string }) => void;
  openButtonProps?: Omit<ButtonProps, 'onPress'>;
  modalTitle?: string;
}

/** A button, and behind it a sheet in which shoppers report what is wrong with the site. */
export function CMSFeedback({
  ref,
  propertyId,
  vid,
  referrer,
  onSubmit,
  openButtonProps,
  modalTitle,
  ...look
}: CMSFeedbackProps) {
  useDeprecationNotice('CMSFeedback');
  const { i18n, keys, http } = useEdition();
  const title = i18n.string(keys.tessel.feedback.title);
  const [isOpen, setOpen] = useState(false);
  const [outcome, setOutcome] = useState<'delivered' | 'failed'>();

  const openModal = () => {
    setOutcome(undefined);
    setOpen(true);
  };
  const closeModal = () => setOpen(false);
  const showSuccess = () => setOutcome('delivered');
  const showError = () => setOutcome('failed');
  useHandle(ref, { openModal, closeModal, showSuccess, showError });

  const submitReview = async ({ email, feedback }: FormRecord) => {
    const report = { vid, referrer, feedback: `${email}\n${feedback}` };
    onSubmit?.(report);
    try {
      await sendFeedback(http, { property_id: propertyId, ...report });
      showSuccess();
    } catch (error) {
      console.error('The feedback could not be sent', error);
      showError();
    }
  };
  return (
    <>
      <Modal
        aria-label={modalTitle || title}
        animationType="fade"
        visible={isOpen}
        onRequestClose={closeModal}
      >
        <FeedbackSheet
          {...look}
          title={modalTitle || title}
          outcome={outcome}
          onSubmit={submitReview}
          onClose={closeModal}
        />
      </Modal>
      <Button title={title} {...openButtonProps} onPress={openModal} />
    </>
  );
}
