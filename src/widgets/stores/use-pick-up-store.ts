import { AsyncStorageKeys, getStorageValue, setStorageValue } from '@src/common/device-entries';
import { logError } from '@src/common/log-error';
import { useEffect, useState } from 'react';

export const getPickUpStoreId = () => getStorageValue(AsyncStorageKeys.PreferredStore);

/**
 * The id of the store in which the shopper picks up, which the device keeps, and the function that changes it. “My store”
 * is another one: that of the account.
 */
export function usePickUpStore() {
  const [storeId, setStoreId] = useState<string>();
  useEffect(() => {
    getPickUpStoreId()
      .then((kept) => setStoreId((chosen) => chosen ?? kept))
      .catch(logError);
  }, []);
  const chooseStore = (id: string) => {
    setStoreId(id);
    void setStorageValue(AsyncStorageKeys.PreferredStore, id);
  };
  return { storeId, chooseStore };
}
