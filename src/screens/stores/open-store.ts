import type { History } from '@framework/app-shell/router';
import type { CommerceStore } from '@framework/commerce/records';
import { logError } from '@src/common/log-error';
import { accountPaths } from '@src/common/paths';

/** Opens the page of a store, which takes over what is known of it. */
export const openStore = (navigator: Pick<History, 'open'>, store: CommerceStore): void => {
  navigator.open(`/${accountPaths.storeDetails}/${store.id}`, { store }).catch(logError);
};
