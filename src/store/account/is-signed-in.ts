import { commerceDataSource } from '@src/data/shop/instances';
import { accountSelectors } from './selectors';

type State = Parameters<typeof accountSelectors.isLoggedIn>[0];

/**
 * Whether the shopper is a customer. The store hears of one only some time after the app has started, while the
 * session knows at once. Rejects when there is no session to ask.
 */
export const askSession = async (state: State): Promise<boolean> =>
  accountSelectors.isLoggedIn(state) || commerceDataSource.sessionManager.isCustomer();

/** The same, for where a shopper who can't be told from a guest may be taken for one. */
export const isSignedIn = (state: State): Promise<boolean> => askSession(state).catch(() => false);
