import { keys, TLi18n } from '@src/i18n';
import { Toast, toastMessage } from './toast';

/** Tells the shopper that what they wanted hasn't happened. */
export const showFailure = (message = TLi18n.string(keys.errors.generic)) =>
  Toast.show((onClose) => toastMessage({ type: 'ERROR', message, onClose }));
