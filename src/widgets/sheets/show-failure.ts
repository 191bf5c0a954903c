import { keys, TLi18n } from '@src/i18n';
import { Toast, toastMessage } from './toast';

/** Tells the shopper that what they wanted hasn't happened. */
export const showFailure = (
  message = TLi18n.string(keys.errors.generic),
  config?: Parameters<typeof Toast.show>[1],
) => Toast.show((onClose) => toastMessage({ type: 'ERROR', message, onClose }), config);
