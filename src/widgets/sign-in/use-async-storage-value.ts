import { getStorageValue, setStorageValue } from '@src/common/device-entries';
import { logError } from '@src/common/log-error';
import { useEffect, useState } from 'react';

/** An entry of the device as it was at first: nothing until it has been read, and empty when there is none. */
export function useAsyncStorageValue(key: string) {
  const [asyncStorageData, setAsyncStorageData] = useState<string>();
  useEffect(() => {
    getStorageValue(key)
      .catch(logError)
      .then((text) => setAsyncStorageData(text ?? ''));
  }, [key]);
  return {
    asyncStorageData,
    updateAsyncStorageData: (text: string) => setStorageValue(key, text),
  };
}
