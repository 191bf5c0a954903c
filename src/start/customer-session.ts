import type { CustomerSession } from '@framework/domains/account/commerce-source';
import { commerceDataSource } from '@src/data/shop/instances';
import { keys, TLi18n } from '@src/i18n';
import { createAccount, login, logout, updatePassword } from '@src/store/account/thunks';
import type { Dispatch } from '@src/store/requests/async-action';

const somethingWentWrong = () => TLi18n.string(keys.errors.generic);

/** The thunks reject with the shop's words, or with nothing when it hasn't answered. */
const inWords = <Answer>(request: Promise<Answer>): Promise<Answer> =>
  request.catch((reason) => {
    throw reason ?? somethingWentWrong();
  });

/** Lets screens of the builder change the session as the app's own do, which keep the credentials and the bag. */
export const createCustomerSession = (dispatch: Dispatch): CustomerSession => ({
  login: (email, password) => inWords(login(dispatch, email, password)),
  logout: () => logout(dispatch),
  async register(account, password) {
    const isSignedIn = await inWords(createAccount(dispatch, { ...account, password }));
    // Asked again, the shop signs in to the account that it has made.
    if (!isSignedIn) throw somethingWentWrong();
    return commerceDataSource.fetchAccount();
  },
  updatePassword: (current, next) => inWords(updatePassword(dispatch, current, next)),
});
