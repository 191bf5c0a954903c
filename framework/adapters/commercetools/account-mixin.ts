/*
 * Adds the customer's side of the shop to a base class: signing in and out, the account, its
 * addresses and its orders. Signing in and out goes to the token manager, and the rest goes
 * through the client, mostly to paths under /me with the shopper flag set. A change to an existing
 * account passes through writeAccount, which first calls fetchAccount for the current version and
 * then hands that version to the request. Answers are normalized and offered to the middleware
 * hook before they are returned. What this adapter has no request for ends in unsupported().
 */
import type {
  Customer,
  CustomerSignInResult,
  Order,
  OrderPagedQueryResponse,
} from '@commercetools/platform-sdk';
import type { TokenInfo } from '@commercetools/sdk-auth';
import { path } from '@framework/adapters/paths';
import { type Constructor, type NewAccount, runMiddleware } from '@framework/commerce';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
  CommercePaymentMethod,
  CommerceSessionToken,
} from '@framework/commerce/records';
import type { Base } from './base';
import * as denormalizers from './denormalizers';
import { bodyOf, failingWith, unsupported } from './failures';
import * as normalizers from './normalizers';
import { versionedWrite, type WriteTexts } from './versioned-write';

/** As many orders as the shop gives in one answer. */
const PAGE_SIZE = 250;

const missing = 'Version must be provided';

/**
 * With satisfies the shape is checked while the exact keys stay known, so
 * texts.updatePassword.failure can be passed on as a text that is surely there. An annotation as a
 * plain Record would lose that.
 */
const texts = {
  updatePassword: { missing: 'No Version Number!', failure: 'Issue updating password' },
  updateAccount: { missing, failure: 'An error occurred while updating the account' },
  deleteAccount: { missing: 'No account version provided!' },
  addSavedAddress: { missing },
  editSavedAddress: { missing, failure: 'An error occurred while updating a saved address' },
  deleteSavedAddress: { missing, failure: 'An error occurred while deleting the address' },
} satisfies Record<string, WriteTexts>;

/**
 * The base class has to bring the client, the token manager, the locale settings and the hooks,
 * since everything here reads them from this.
 */
export const AccountMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    /**
     * register sends a sign-up and does nothing with the token manager, so a new customer is
     * signed in by a separate call of login.
     */
    readonly registersOnly = true;

    /**
     * Nothing is wrapped here, so a refusal reaches the caller with the token manager's own error.
     */
    async login(
      email: string,
      password: string,
      _options?: unknown,
    ): Promise<CommerceSessionToken<TokenInfo>> {
      const token = await this.tokenManager.login(email, password);
      // A token without an expiry, or with 0 as its expiry, counts as expiring right now rather
      // than at an invalid date.
      return { token, expiresAt: new Date(token.expires_at || Date.now()) };
    }

    logout(): Promise<true> {
      return this.tokenManager.logout();
    }

    async register(
      account: NewAccount & Partial<CommerceCustomerAccount>,
      password: string,
    ): Promise<CommerceCustomerAccount> {
      // This is built outside failingWith, so an error in the conversion keeps its own message
      // instead of the one about registration.
      const body = denormalizers.account(account, password);
      return failingWith('There was an issue during registration', async () => {
        const { data } = await this.client.send<CustomerSignInResult>('post', '/me/signup', { body });
        return this.deliver(data.customer, normalizers.accountNormalized, 'register');
      });
    }

    forgotPassword(_email: string): Promise<boolean> {
      return unsupported();
    }

    /**
     * The current password goes along with the new one, and the shop refuses the change when it is
     * wrong. The caller gets true and not the changed customer.
     */
    updatePassword(currentPassword: string, newPassword: string): Promise<boolean> {
      return this.writeAccount(texts.updatePassword, async (version) => {
        const body = { version, currentPassword, newPassword };
        const answer = await this.client.send('post', '/me/password', { body, shopper: true });
        // Called for its check alone: what it returns is dropped.
        bodyOf(answer, texts.updatePassword.failure);
        return true;
      });
    }

    /**
     * Besides giving the account to callers, this is the read before each account change. The
     * version is put beside the normalized fields before the hook runs, so a hook that leaves it
     * out makes those changes fail for want of a version.
     */
    fetchAccount(): Promise<CommerceCustomerAccount> {
      return failingWith('Error fetching account', async () => {
        const { data } = await this.client.send<Customer>('get', '/me', { shopper: true });
        const account = normalizers.accountNormalized(this.locale, this.variantOptions, data);
        return runMiddleware(
          data,
          normalizers.accountNormalizedWithVersion(account, data.version),
          this.middleware.fetchAccount,
        );
      });
    }

    /** Takes only what is to be changed. */
    updateAccount(changes: Partial<CommerceCustomerAccount>): Promise<CommerceCustomerAccount> {
      return this.writeAccount(texts.updateAccount, async (version) => {
        // The version is the one that was read just before. If something else has changed the
        // customer since, the shop refuses the update instead of overwriting that change.
        const answer = await this.updateCustomer(version, denormalizers.updateAccount(changes));
        const customer = bodyOf(answer, texts.updateAccount.failure);
        return this.deliver(customer, normalizers.accountNormalized, 'updateAccount');
      });
    }

    /**
     * The outer failingWith also covers the read of the version, so a missing version is reported
     * with the text about deleting and not with the one in texts.
     */
    deleteAccount(): Promise<boolean> {
      return failingWith('An error has occurred deleting your account', () =>
        this.writeAccount(texts.deleteAccount, async (version) => {
          const { data } = await this.client.send('delete', '/me', { query: { version }, shopper: true });
          // An answer without a body is taken as a failure, although the request itself went
          // through.
          if (!data) throw new Error('The shop names no account that it has deleted');
          return true;
        }),
      );
    }

    /**
     * Reads the whole customer, as the addresses are part of that record, and gives the hook the
     * raw addresses rather than the customer.
     */
    fetchSavedAddresses(): Promise<CommerceCustomerAddress[]> {
      const failure = 'An Error has occurred fetching saved addresses';
      const read = async () => {
        const answer = await this.client.send<Customer>('get', '/me', { shopper: true });
        const { addresses } = bodyOf(answer, failure);
        const saved = normalizers.addressesNormalized(addresses);
        return runMiddleware(addresses, saved, this.middleware.fetchSavedAddresses);
      };
      return failingWith(failure, read, { isLogged: false });
    }

    addSavedAddress(address: CommerceCustomerAddress): Promise<CommerceCustomerAddress> {
      return this.writeAccount(texts.addSavedAddress, async (version) => {
        const action = { action: 'addAddress', address: denormalizers.denormalizeAddress(address) };
        const answer = await this.updateCustomer(version, [action]);
        // The shop answers with the whole customer and puts a new address at the end of the list.
        // With two saved before, the new one is the third, and at(-1) picks it together with the
        // id that the shop gave it.
        const added = bodyOf(answer, 'An error has occurred adding your address').addresses.at(-1);
        if (!added) throw new Error('No recently added address found.');
        return runMiddleware(added, normalizers.addressNormalized(added), this.middleware.addSavedAddress);
      });
    }

    /**
     * The id is taken out of the form values because it names the address in the action and is no
     * part of the address itself.
     */
    editSavedAddress({ id: addressId, ...address }: AddressFormValues): Promise<CommerceCustomerAddress> {
      return this.writeAccount(texts.editSavedAddress, async (version) => {
        const changed = denormalizers.denormalizeAddress(address);
        const action = { action: 'changeAddress', addressId, address: changed };
        const { data } = await this.updateCustomer(version, [action]);
        // Looked up by id, since a changed address can stand anywhere in the list. When the id
        // isn't there, the edit counts as failed.
        const edited = data.addresses.find(({ id }) => id === addressId);
        if (!edited) throw new Error('Unable to save edited address');
        return runMiddleware(edited, normalizers.addressNormalized(edited), this.middleware.editSavedAddress);
      });
    }

    deleteSavedAddress(addressId: string): Promise<boolean> {
      return this.writeAccount(texts.deleteSavedAddress, async (version) => {
        const answer = await this.updateCustomer(version, [{ action: 'removeAddress', addressId }]);
        // The remaining addresses are in this answer but are not returned, so a caller who shows
        // the list has to fetch it again.
        bodyOf(answer, 'Something went wrong');
        return true;
      });
    }

    fetchSavedPayments(_paymentMethodId?: string): Promise<CommercePaymentMethod[]> {
      return unsupported();
    }

    addSavedPayment(_payment: unknown): Promise<CommercePaymentMethod> {
      return unsupported();
    }

    deleteSavedPayment(_paymentId: string): Promise<boolean> {
      return unsupported();
    }

    /**
     * The offset counts orders and not pages: 0 gives the first 250, and 250 gives those after
     * them. One call makes one request, so a longer history takes several calls.
     */
    fetchOrders(offset = 0): Promise<CommerceOrder[]> {
      const failure = 'An error has occurred fetching orders';
      return failingWith(failure, async () => {
        const answer = await this.client.send<OrderPagedQueryResponse>('get', '/me/orders', {
          query: { limit: PAGE_SIZE, offset },
          shopper: true,
        });
        const page = bodyOf(answer, failure);
        const orders = page.results.map((order) =>
          normalizers.order(this.locale, this.variantOptions, order),
        );
        // The hook gets the whole raw page, with its totals, next to the list of normalized
        // orders.
        return runMiddleware(page, orders, this.middleware.fetchOrders);
      });
    }

    fetchOrder(orderId: string): Promise<CommerceOrder> {
      const failure = 'An Error has occurred fetching your order';
      const read = async () => {
        const answer = await this.client.send<Order>('get', path`/me/orders/${orderId}`, { shopper: true });
        return this.deliver(bodyOf(answer, failure), normalizers.order, 'fetchOrder');
      };
      return failingWith(failure, read, { isLogged: false });
    }

    /**
     * Each change costs a read before its write. The read goes through this.fetchAccount and thus
     * through its hook, and the version isn't kept between calls, so two changes in a row each
     * start from a fresh one.
     */
    private writeAccount<Result>(write: WriteTexts, send: (version: number) => Promise<Result>) {
      return versionedWrite({ ...write, send, read: async () => (await this.fetchAccount()).version });
    }

    /**
     * All actions of one call go in one request under one version. The answer is the customer as
     * it is after them.
     */
    private updateCustomer(version: number, actions: readonly object[]) {
      return this.client.send<Customer>('post', '/me', { body: { version, actions }, shopper: true });
    }
  };
