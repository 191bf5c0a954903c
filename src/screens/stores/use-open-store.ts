import type { CommerceStore } from '@framework/commerce/records';
import { accountPaths } from '@src/common/paths';
import { useOpen } from '@src/widgets/frame/use-open';

/** Gives the function that opens the page of a store, which takes over what is known of it. */
export function useOpenStore() {
  const open = useOpen();
  return (store: CommerceStore) => open(`${accountPaths.storeDetails}/${store.id}`, { store });
}
