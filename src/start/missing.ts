import type { TLAppBeta } from '@framework/app-shell';
import { accountPaths } from '@src/common/paths';
import { isSignedIn } from '@src/store/account/is-signed-in';
import { fetchAccount, fetchOrdersWithDetails } from '@src/store/account/thunks';
import type { AppStoreState } from '@src/store/reducers';

/** Lets the Account tab read what the launch tasks have missed: the first that fails skips those that follow it. */
export function readWhatIsMissing({ store, router }: TLAppBeta): void {
  if (!store) return;
  const { dispatch } = store;
  const readAccount = async () => {
    const { account } = store.getState() as AppStoreState;
    if (!(await isSignedIn({ account }))) return;
    if (!account.data.value) await fetchAccount(dispatch);
    if (!account.orders.value) await fetchOrdersWithDetails(dispatch);
  };
  const read = ({ pathname }: { pathname: string }) => {
    if (pathname === `/${accountPaths.root}`) void readAccount();
  };
  router.history.listen(read);
  read(router.history.location);
}
