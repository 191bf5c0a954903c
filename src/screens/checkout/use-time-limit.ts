import { getMillisecconds } from '@src/common/values';
import { keys, TLi18n } from '@src/i18n';
import { Toast, toastMessage } from '@src/widgets/sheets/toast';
import { useEffect, useEffectEvent } from 'react';

const TIME_LIMIT = getMillisecconds(30);

/** Ends a checkout that the shopper has left open, whatever its page does. */
export function useTimeLimit(close: () => void): void {
  const end = useEffectEvent(() => {
    const message = TLi18n.string(keys.checkout.sessionTimeoutMessage);
    Toast.show((onClose) => toastMessage({ message, onClose }));
    close();
  });
  useEffect(() => {
    const timer = setTimeout(() => end(), TIME_LIMIT);
    return () => clearTimeout(timer);
  }, []);
}
