import { Button, type ButtonProps } from '@framework/components/buttons/Button';
import { useEdition } from '@framework/components/edition';
import type { FormRecord } from '@framework/components/forms/field-kinds';
import { Modal } from '@framework/components/layers/Modal';
import { useDeprecationNotice } from '@framework/components/use-deprecation-notice';
import { useState } from 'react';
import { FeedbackSheet, type FeedbackSheetLook } from './FeedbackSheet';
import { sendFeedback } from './send-feedback';

interface CMSFeedbackProps extends FeedbackSheetLook {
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
  const submitReview = async ({ email, feedback }: FormRecord) => {
    const report = { vid, referrer, feedback: `${email}\n${feedback}` };
    onSubmit?.(report);
    try {
      await sendFeedback(http, { property_id: propertyId, ...report });
      setOutcome('delivered');
    } catch (error) {
      console.error('The feedback could not be sent', error);
      setOutcome('failed');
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
