import { AsyncStorageKeys, getStorageValue, setStorageValue } from '@src/common/device-entries';
import { logError } from '@src/common/log-error';
import { useEffect, useState } from 'react';

export const getPreferredStoreId = () => getStorageValue(AsyncStorageKeys.PreferredStore);

/** The id of the store that the shopper prefers, which the device keeps, and the function that changes it. */
export function usePreferredStore() {
  const [preferredId, setPreferredId] = useState<string>();
  useEffect(() => {
    getPreferredStoreId()
      .then((kept) => setPreferredId((chosen) => chosen ?? kept))
      .catch(logError);
  }, []);
  const prefer = (storeId: string) => {
    setPreferredId(storeId);
    void setStorageValue(AsyncStorageKeys.PreferredStore, storeId);
  };
  return { preferredId, prefer };
}
