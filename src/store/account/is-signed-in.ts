import { isGuestWithToken } from '@framework/adapters/commerce-cloud/session-manager';
import { noop } from '@src/common/views';
import { commerceDataSource } from '@src/data/shop/instances';
import { accountSelectors } from './selectors';

/** The store hears of a customer only some time after the app has started, while the session knows at once. */
export async function isSignedIn(state: Parameters<typeof accountSelectors.isLoggedIn>[0]): Promise<boolean> {
  if (accountSelectors.isLoggedIn(state)) return true;
  const session = await commerceDataSource.sessionManager.get().catch(noop);
  return !isGuestWithToken(session || undefined);
}
