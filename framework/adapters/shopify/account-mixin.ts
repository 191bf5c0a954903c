/*
 * Adds sign-in, account, address and order operations to a class that already has the shop's API,
 * the stored token and the bag's id. Whatever reads or changes a signed-in customer's records
 * starts with `demandToken`, sends its request, turns the answer into the app's record and passes
 * it through the configured middleware. `login` and `updatePassword` store the token that later
 * calls read, and `logout` removes it together with the bag's id. Refusals become errors where a
 * record is expected, and false where the answer is only yes or no.
 */
import { type Constructor, type NewAccount, runMiddleware } from '@framework/commerce';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
  CommercePaymentMethod,
} from '@framework/commerce/records';
import { assertSuccess } from './assert-success';
import type { Base } from './base';
import * as denormalizers from './denormalizers';
import type { CustomerToken } from './mapping/customers';
import { wholeName } from './mapping/orders';
import * as normalizers from './normalizers';
import { AccessScopeMap, customerFlagsOf, orderFlagsOf } from './scopes';
import { ShopifyAPIError } from './shopify-api-error';
import type { AddressFragment, OrderFragment } from './storefront/generated/types';

/** As many orders as the shop gives in one answer. */
const PAGE_SIZE = 250;

/** Whether the shop has done what is only done or not. */
const isDone = (payload: { customerUserErrors: readonly object[] } | null) =>
  payload?.customerUserErrors.length === 0;

/**
 * It takes a class and gives a class, so other mixins can go on top. `Base` has to supply
 * `getCartId`, `setCartId`, `giveCart`, `getCustomerToken` and `hasEnded`.
 */
export const AccountMixin = <Source extends Constructor<Base>>(base: Source) =>
  class extends base {
    readonly registersOnly = true;

    async login(email: string, password: string, _options?: unknown): Promise<CustomerToken> {
      const answer = await this.sdk.customerAccessTokenCreate({ input: { email, password } });
      const payload = answer.customerAccessTokenCreate;
      const created = assertSuccess(payload, {
        root: 'customerAccessToken',
        errors: 'customerUserErrors',
        message: 'Unable to login',
      });
      // What the middleware gives back is what gets stored, returned and used for the bag, not the
      // token as the shop sent it.
      const token = await runMiddleware(payload, normalizers.sessionToken(created), this.middleware.login);
      await this.persistentStorage.setToken(token);
      // `false` asks for the bag of this device. Otherwise the customer's own bag would go first,
      // and the one filled as a guest would be left behind.
      const cartId = await this.getCartId(false);
      // `giveCart` notes a refused request instead of throwing it, so the sign-in holds even if
      // the bag can't be handed over yet. The token is passed along to spare another look into the
      // storage.
      if (cartId) await this.giveCart(cartId, token.token);
      return token;
    }

    async logout(): Promise<boolean> {
      // Reads the storage directly, because `getCustomerToken` might renew a token that is about
      // to be deleted.
      const token = (await this.persistentStorage.getToken())?.token;
      // Nobody is signed in, which counts as success. A guest's bag stays untouched.
      if (!token) return true;
      // The shop deletes no token that has ended already. Its customer can leave all the same.
      if (!(await this.deleteToken(token)) && !(await this.hasEnded(token))) return false;
      // Comes only after the shop has let go of the token, so a refused sign-out leaves the
      // customer signed in with their bag. The bag's id goes as well, or the next shopper on this
      // device would find it.
      await this.persistentStorage.deleteToken();
      await this.setCartId();
      return true;
    }

    /**
     * Creates the account but stores no token, so `login` has to follow before anything that
     * demands one.
     */
    async register(account: NewAccount, password: string): Promise<CommerceCustomerAccount> {
      const { customerCreate: payload } = await this.sdk.customerCreate({
        input: denormalizers.register(account, password),
        ...customerFlagsOf(this.extraAccessScopes),
      });
      // A null payload becomes an empty object here and ends in the same error as a missing
      // customer.
      const { customer, customerUserErrors, userErrors } = payload ?? {};
      if (!customer || customerUserErrors?.length || userErrors?.length) {
        throw new ShopifyAPIError('Unable to create account', { customerUserErrors, userErrors });
      }
      return runMiddleware(payload, normalizers.customer(customer), this.middleware.register);
    }

    /**
     * False for a refusal and also for an answer without a payload.
     */
    async forgotPassword(email: string): Promise<boolean> {
      return isDone((await this.sdk.customerRecover({ email })).customerRecover);
    }

    async fetchSavedAddresses(): Promise<CommerceCustomerAddress[]> {
      const customerAccessToken = await this.demandToken();
      const { customer } = await this.sdk.savedAddresses({ customerAccessToken });
      if (!customer) throw new ShopifyAPIError('Unable to fetch account details');
      // Addresses have no middleware of their own. The one of `fetchAccount` therefore gets a list
      // here, a single address from `finishAddress` and an account from `fetchAccount` itself, and
      // has to cope with all three.
      return runMiddleware(customer, normalizers.savedAddresses(customer), this.middleware.fetchAccount);
    }

    async addSavedAddress(address: CommerceCustomerAddress): Promise<CommerceCustomerAddress> {
      const customerAccessToken = await this.demandToken();
      const { customerAddressCreate } = await this.sdk.customerAddressCreate({
        customerAccessToken,
        address: denormalizers.address(address),
      });
      return this.finishAddress(customerAccessToken, customerAddressCreate, address);
    }

    async editSavedAddress(address: AddressFormValues): Promise<CommerceCustomerAddress> {
      const customerAccessToken = await this.demandToken();
      const { id } = address;
      // Checked after the token, so a shopper who isn't signed in hears of that first.
      if (!id) throw new Error('Cannot edit unspecified address');
      const { customerAddressUpdate } = await this.sdk.customerAddressUpdate({
        customerAccessToken,
        id,
        address: denormalizers.address(address),
      });
      return this.finishAddress(customerAccessToken, customerAddressUpdate, address);
    }

    async deleteSavedAddress(id: string): Promise<boolean> {
      const customerAccessToken = await this.demandToken();
      return isDone(
        (await this.sdk.customerAddressDelete({ customerAccessToken, id })).customerAddressDelete,
      );
    }

    fetchSavedPayments(_paymentMethodId?: string): Promise<CommercePaymentMethod[]> {
      return Promise.reject('Not implemented yet');
    }

    addSavedPayment(_payment: unknown): Promise<CommercePaymentMethod> {
      return Promise.reject('Not implemented yet');
    }

    deleteSavedPayment(_paymentId: string): Promise<boolean> {
      return Promise.reject('Not implemented yet');
    }

    async fetchAccount(): Promise<CommerceCustomerAccount> {
      const customer = await this.readCustomer(await this.demandToken());
      if (!customer) throw new ShopifyAPIError('Unable to fetch account');
      return runMiddleware(customer, normalizers.customer(customer), this.middleware.fetchAccount);
    }

    async updateAccount(account: Partial<CommerceCustomerAccount>): Promise<CommerceCustomerAccount> {
      const customerAccessToken = await this.demandToken();
      const { customerUpdate: payload } = await this.sdk.customerUpdate({
        customer: denormalizers.customerAccount(account),
        customerAccessToken,
        ...customerFlagsOf(this.extraAccessScopes),
      });
      const customer = assertSuccess(payload, {
        root: 'customer',
        errors: 'customerUserErrors',
        message: 'Unable to update account',
      });
      return runMiddleware(payload, normalizers.customer(customer), this.middleware.updateAccount);
    }

    /** The shop doesn't ask for the old password, but whoever holds the phone may not be its owner. */
    async updatePassword(currentPassword: string, newPassword: string): Promise<true> {
      const customerAccessToken = await this.demandToken();
      // Shared by the steps below, so a wrong current password and a refused new one fail with the
      // same message. `as const` keeps `root` and `errors` literal, as `assertSuccess` needs keys
      // of the payload.
      const refusal = {
        root: 'customerAccessToken',
        errors: 'customerUserErrors',
        message: 'Unable to change password',
      } as const;
      // Checking the current password takes a sign-in, and that needs the email, which is read by
      // the token.
      const email = (await this.readCustomer(customerAccessToken))?.email;
      if (!email) throw new ShopifyAPIError(refusal.message);
      const input = { email, password: currentPassword };
      const check = await this.sdk.customerAccessTokenCreate({ input });
      // Throws before anything has changed if the current password is wrong. The token that this
      // sign-in creates is not stored.
      assertSuccess(check.customerAccessTokenCreate, refusal);
      const { customerUpdate: payload } = await this.sdk.customerUpdate({
        customerAccessToken,
        customer: { password: newPassword },
        ...customerFlagsOf(this.extraAccessScopes),
      });
      // A new password ends the tokens made before it. The change brings a fresh one, and unless
      // it replaced the stored one, the customer would be signed out in effect.
      const token = normalizers.sessionToken(assertSuccess(payload, refusal));
      await this.persistentStorage.setToken(
        await runMiddleware(payload, token, this.middleware.updatePassword),
      );
      return true;
    }

    async fetchOrders(): Promise<CommerceOrder[]> {
      const history = await this._fetchAllOrders(await this.demandToken());
      // One name is read for the whole history and handed to each order. The middleware gets the
      // pair of name and documents as its raw answer.
      const [name, documents] = history;
      const orders = documents.map((document) => normalizers.order(document, undefined, name));
      return runMiddleware(history, orders, this.middleware.fetchOrders);
    }

    async fetchOrder(id: string): Promise<CommerceOrder> {
      await this.demandToken();
      const { node } = await this.sdk.orderDetailsById({ id, ...orderFlagsOf(this.extraAccessScopes) });
      // An id can lead to a record of another type or to none. Past this check, `node` is known to
      // be an order.
      if (node?.__typename !== 'Order') throw new ShopifyAPIError('Unable to fetch order details');
      return runMiddleware(node, normalizers.order(node), this.middleware.fetchOrder);
    }

    /**
     * Getting the token may renew it and store the new one on the way, so an operation asks once
     * and hands the token on to its helpers.
     */
    private async demandToken(): Promise<string> {
      const token = await this.getCustomerToken();
      if (token) return token;
      throw new Error('Not logged in.');
    }

    /**
     * An answer without a payload counts as not deleted. `logout` then asks `hasEnded` whether the
     * token was of any use still.
     */
    private async deleteToken(customerAccessToken: string): Promise<boolean> {
      const answer = await this.sdk.customerAccessTokenDelete({ customerAccessToken });
      return answer.customerAccessTokenDelete?.userErrors.length === 0;
    }

    /**
     * Gives null when the shop knows no customer by the token. The callers turn that into their
     * own errors.
     */
    private async readCustomer(customerAccessToken: string) {
      const flags = customerFlagsOf(this.extraAccessScopes);
      return (await this.sdk.customer({ customerAccessToken, ...flags })).customer;
    }

    /** What comes after an address was saved, whether it is new or changed. */
    private async finishAddress(
      customerAccessToken: string,
      payload: { customerAddress: AddressFragment | null; customerUserErrors: object[] } | null,
      { preferred }: CommerceCustomerAddress,
    ): Promise<CommerceCustomerAddress> {
      // Throws on a refusal, so a rejected address never gets as far as becoming the default.
      const saved = assertSuccess(payload, {
        root: 'customerAddress',
        errors: 'customerUserErrors',
        message: 'Unable to add address',
      });
      // Becoming the default takes a request of its own, which needs the id that the shop gave to
      // the saved address.
      if (preferred) {
        await this.sdk.customerDefaultAddressUpdate({ customerAccessToken, addressId: saved.id });
      }
      // The second argument names the default address. Passing the address's own id is what marks
      // it as preferred in the result.
      const address = normalizers.customerAddress(saved, preferred ? saved.id : undefined);
      if (!address) throw new Error('Missing required address fields');
      return runMiddleware(payload, address, this.middleware.fetchAccount);
    }

    /** Reads page after page of the customer's orders, and the name that they go by. */
    protected async _fetchAllOrders(
      customerAccessToken: string,
      cursor?: string,
    ): Promise<[string, OrderFragment[]]> {
      const { extraAccessScopes, expansions } = this;
      // Product tags need the access scope as well as the setting; the others follow the setting
      // alone. With no expansions configured, orders come without their line items.
      const flags = {
        includeProductTags:
          extraAccessScopes.has(AccessScopeMap.ProductTags) && expansions.orderList.has('productTags'),
        includeLineItems: expansions.orderList.has('products'),
        includeProductMetadata: expansions.orderList.has('productMetadata'),
        includeVariantMetadata: expansions.orderList.has('variantMetadata'),
      };
      const orders: OrderFragment[] = [];
      let name: string | undefined;
      // Undefined begins with the first page, a given cursor right after the order it belongs to.
      let after = cursor;
      for (;;) {
        const page = { customerAccessToken, first: PAGE_SIZE, after };
        const { customer } = await this.sdk.customerOrderHistory({ ...page, ...flags });
        // Set with the first page and kept for the others. An empty object stands for a customer
        // that the shop doesn't know.
        name ??= wholeName(customer ?? {});
        // Without a customer there are no edges and no `pageInfo`, so the loop ends at once with
        // an empty list.
        const { edges = [], pageInfo } = customer?.orders ?? {};
        orders.push(...edges.map(({ node }) => node));
        if (!pageInfo?.hasNextPage) return [name, orders];
        // The last cursor of a page opens the next one: 600 orders come in three requests of 250,
        // 250 and 100.
        after = edges.at(-1)?.cursor;
      }
    }
  };
