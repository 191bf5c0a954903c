/*
 * Shows messages in the system's dialog. A plain text goes straight through, while options are
 * first turned into buttons, with translated captions where none are given.
 */
import { TLi18n, translationKeys } from '@framework/i18n';
import { type AlertButton, alert as showAlert } from '@platform/alert';

interface AlertOptions {
  title: string;
  text?: string;
  confirmButtonText?: string;
  onConfirm?: () => void;
  showCancelButton?: boolean;
  cancelButtonText?: string;
  onCancel?: () => void;
}

/**
 * Only the keys are read at loading. The captions are looked up each time a dialog is shown.
 */
const { ok, cancel } = translationKeys.tessel.alertDefaults;

function showDialog({ title, text, showCancelButton, ...options }: AlertOptions) {
  // An empty caption counts as none, so the button always has a text to show if the translation
  // has one.
  const buttons: AlertButton[] = [
    { text: options.confirmButtonText || TLi18n.string(ok), onPress: options.onConfirm },
  ];
  // Without this flag, `cancelButtonText` and `onCancel` have no effect.
  if (showCancelButton) {
    const cancelText = options.cancelButtonText || TLi18n.string(cancel);
    buttons.unshift({ text: cancelText, style: 'cancel', onPress: options.onCancel });
  }
  showAlert(title, text, buttons);
}

export const Alert = {
  /** A text alone is shown with the system's own button. */
  alert: (message: string | AlertOptions): void =>
    typeof message === 'string' ? showAlert(message) : showDialog(message),
};
