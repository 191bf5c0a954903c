import { path, queryString } from '@framework/adapters/paths';
import {
  type Constructor,
  type LoginOptions,
  type NewAccount,
  type QueryRecord,
  runMiddleware,
} from '@framework/commerce';
import { isSameCard } from '@framework/commerce/is-same-card';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
  CommercePaymentMethod,
  CommerceProductList,
  CommerceProductListItem,
  CommerceSessionToken,
  SavedPaymentInput,
} from '@framework/commerce/records';
import type { NetworkResponse } from '@framework/network';
import type { DemandwareBase } from './demandware-base';
import { DemandwareDenormalizer } from './denormalizer';
import { addOnce, holds, once, unexpected } from './failures';
import type {
  AddressDocument,
  AuthenticationDocument,
  CustomerDocument,
  ListDocument,
  OrderDocument,
  PaymentInstrumentDocument,
  ProductListDocument,
  ProductListItemDocument,
} from './mapping/documents';
import { listOf } from './mapping/list-of';
import { DemandwareNormalizer } from './normalizer';
import { customerPath, type Path } from './paths';
import { isGuestWithToken } from './session-manager';

export const toNewCustomer = ({ email, firstName, lastName }: NewAccount): Partial<CustomerDocument> => ({
  email,
  login: email,
  first_name: firstName,
  last_name: lastName,
});

const isDone = ({ status }: NetworkResponse) => status === 204;

function toAccount(response: NetworkResponse<CustomerDocument>): CommerceCustomerAccount {
  if (response.status !== 200) throw unexpected(response);
  const account = DemandwareNormalizer.customerAccount(response.data);
  if (!account) throw new Error('cannot get customer account');
  return account;
}

export const AccountMixin = <Base extends Constructor<DemandwareBase>>(base: Base) =>
  class extends base {
    login(email: string, password: string, options?: LoginOptions): Promise<CommerceSessionToken> {
      // A turn of its own, for a change of the bag must not fall between the guest's session and the customer's.
      return this.basketTurns.run(async () => {
        const before = await this.sessionManager.get();
        await this.planCarryOver(before, options);
        // Nobody changes the guest's bag in this turn: it can be read while the shop looks who they are.
        const preparation = this.prepareCarryOver();
        const after = await this.sessionManager.login(email, password).finally(() => preparation);
        await this.runCarryOver(after);
        return after;
      });
    }

    async logout(): Promise<true> {
      await this.sessionManager.logout();
      return true;
    }

    /** Signs the new customer in. */
    register(account: NewAccount, password: string): Promise<CommerceCustomerAccount> {
      return this.basketTurns.run(async () => {
        const before = await this.sessionManager.get();
        const response = await this.authRequest<CustomerDocument & AuthenticationDocument>(
          'post',
          '/customers',
          {
            data: { password, customer: toNewCustomer(account) },
          },
        );
        const customer = toAccount(response);
        const after = DemandwareNormalizer.sessionToken(response);
        if (!after) throw new Error('cannot get user token');
        await this.sessionManager.set(after);
        await this.updateUserCartWithGuestCart(before, after, { shouldMergeCart: true });
        return customer;
      });
    }

    async forgotPassword(email: string): Promise<true> {
      await this.post('/customers/password_reset', { identification: email, type: 'email' });
      return true;
    }

    async updatePassword(currentPassword: string, newPassword: string): Promise<boolean> {
      const data = { current_password: currentPassword, password: newPassword };
      return once(
        async () => isDone(await this.authRequest('put', customerPath('/password'), { data })),
        async () => this.canSignIn((await this.fetchAccount()).login, newPassword),
      );
    }

    /** Whether the shop takes these credentials. Nobody is signed in: the token that it answers with is not kept. */
    canSignIn(username: string, password: string): Promise<boolean> {
      return this.post('/customers/auth', { type: 'credentials' }, { auth: { username, password } }).then(
        () => true,
        () => false,
      );
    }

    async fetchAccount(): Promise<CommerceCustomerAccount> {
      // A guest has no account to ask for.
      const path = (session: CommerceSessionToken) =>
        isGuestWithToken(session) ? '' : customerPath()(session);
      const response = await this.authRequest<CustomerDocument>('get', path);
      return runMiddleware(response.data, toAccount(response), this.middleware.fetchAccount);
    }

    async updateAccount({
      firstName,
      lastName,
    }: Partial<CommerceCustomerAccount>): Promise<CommerceCustomerAccount> {
      const data = { first_name: firstName, last_name: lastName };
      return toAccount(await this.changeCustomer(customerPath(), data));
    }

    protected changeCustomer(
      path: Path,
      changes: Partial<CustomerDocument>,
    ): Promise<NetworkResponse<CustomerDocument>> {
      return once(
        () => this.authRequest<CustomerDocument>('patch', path, { data: changes }),
        async () => {
          const response = await this.authRequest<CustomerDocument>('get', path);
          return holds(response.data, changes) && response;
        },
      );
    }

    async fetchSavedAddresses(): Promise<CommerceCustomerAddress[]> {
      const data = await this.readAddresses();
      const addresses = DemandwareNormalizer.customerAddresses(data);
      return runMiddleware(data, addresses, this.middleware.fetchSavedAddresses);
    }

    addSavedAddress(address: CommerceCustomerAddress): Promise<CommerceCustomerAddress> {
      return this.saveAddress('add', address);
    }

    editSavedAddress(address: AddressFormValues, _customerId?: string): Promise<unknown> {
      return this.saveAddress('edit', address);
    }

    deleteSavedAddress(addressId: string): Promise<boolean> {
      return this.deleteEntry('/addresses', addressId, () => this.fetchSavedAddresses());
    }

    async fetchSavedPayments(paymentMethodId?: string): Promise<CommercePaymentMethod[]> {
      const query = queryString({ payment_method_id: paymentMethodId });
      const { data } = await this.authRequest<ListDocument<PaymentInstrumentDocument>>(
        'get',
        customerPath(`/payment_instruments${query}`),
      );
      return DemandwareNormalizer.paymentMethods(data);
    }

    async addSavedPayment(payment: SavedPaymentInput): Promise<CommercePaymentMethod> {
      const add = async () => {
        const { data } = await this.authRequest<PaymentInstrumentDocument>(
          'post',
          customerPath('/payment_instruments'),
          { data: DemandwareDenormalizer.paymentMethod(payment) },
        );
        return DemandwareNormalizer.paymentMethod(data);
      };
      const findSame = async () =>
        (await this.fetchSavedPayments()).filter((saved) =>
          isSameCard(payment.paymentCard, saved.paymentCard),
        );
      return addOnce(add, findSame, ({ id }) => this.deleteSavedPayment(id));
    }

    deleteSavedPayment(paymentId: string): Promise<boolean> {
      return this.deleteEntry('/payment_instruments', paymentId, () => this.fetchSavedPayments());
    }

    async fetchOrders(): Promise<CommerceOrder[] | Record<string, CommerceOrder>> {
      return this.listOrders();
    }

    protected async listOrders(): Promise<CommerceOrder[]> {
      const response = await this.readWhole<OrderDocument>('/orders');
      const { total, data } = response.data ?? {};
      if (response.status !== 200 || (total !== 0 && !data)) throw unexpected(response);
      return DemandwareNormalizer.orders(data, this.storeCurrencyCode);
    }

    async fetchOrder(orderId: string): Promise<CommerceOrder | undefined> {
      const response = await this.authRequest<OrderDocument>('get', path`/orders/${orderId}`);
      if (response.status !== 200) throw unexpected(response);
      return DemandwareNormalizer.order(response.data, this.storeCurrencyCode);
    }

    async createProductList(list: CommerceProductList): Promise<CommerceProductList> {
      const response = await this.authRequest<ProductListDocument>('post', customerPath('/product_lists'), {
        data: DemandwareDenormalizer.externalProductList(list),
      });
      if (response.status !== 200) throw unexpected(response);
      const created = DemandwareNormalizer.customerProductList(response.data);
      if (!created) throw new Error('cannot create new customer product list');
      return runMiddleware(response.data, created, this.middleware.createProductList);
    }

    async fetchProductLists(query?: QueryRecord): Promise<CommerceProductList[]> {
      const { data } = await this.authRequest<ListDocument<ProductListDocument>>(
        'get',
        customerPath(`/product_lists${queryString(query)}`),
      );
      const lists = DemandwareNormalizer.customerProductLists(data);
      return runMiddleware(data, lists, this.middleware.fetchCustomerProductLists);
    }

    /** A browser may have repeated the request by itself: whoever reads the list finds what is there twice. */
    async addItemToProductList(listId: string, item: object): Promise<CommerceProductListItem> {
      const items = customerPath(path`/product_lists/${listId}/items`);
      const document = await once(
        async () => (await this.authRequest<ProductListItemDocument>('post', items, { data: item })).data,
        async () => (await this.readItems(listId)).find((one) => holds(one, item)),
      );
      const added = DemandwareNormalizer.productListItem(document);
      return runMiddleware(document, added, this.middleware.addItemToProductList);
    }

    async deleteItemFromProductList(listId: string, itemId: string): Promise<void> {
      await this.deleteEntry(path`/product_lists/${listId}/items`, itemId, () => this.readItems(listId));
    }

    private async readItems(listId: string): Promise<ProductListItemDocument[]> {
      const { data } = await this.authRequest<ListDocument<ProductListDocument>>(
        'get',
        customerPath('/product_lists'),
      );
      return listOf(listOf(data.data).find(({ id }) => id === listId)?.customer_product_list_items);
    }

    private async readAddresses(): Promise<ListDocument<AddressDocument>> {
      return (await this.readWhole<AddressDocument>('/addresses')).data;
    }

    /** A list of the customer's. The shop tells it in pages, whose size the first one shows. */
    private async readWhole<Entry>(list: string): Promise<NetworkResponse<ListDocument<Entry>>> {
      const read = (params?: { start: number; count: number }) =>
        this.authRequest<ListDocument<Entry>>('get', customerPath(list), { params });
      const first = await read();
      const entries = listOf(first.data.data);
      const count = entries.length;
      const { total = count } = first.data;
      if (count === 0 || count >= total) return first;
      const starts = Array.from({ length: Math.ceil(total / count) - 1 }, (_, page) => (page + 1) * count);
      const others = await Promise.all(starts.map((start) => read({ start, count })));
      const data = [...entries, ...others.flatMap((page) => listOf(page.data.data))];
      return { ...first, data: { ...first.data, count: data.length, data } };
    }

    /** Deletes an entry of one of the customer's lists. */
    private deleteEntry(
      list: string,
      id: string,
      readList: () => Promise<Array<{ id?: string }>>,
    ): Promise<boolean> {
      return once(
        async () => isDone(await this.authRequest('delete', customerPath(list + path`/${id}`))),
        async () => (await readList()).every((entry) => entry.id !== id),
      );
    }

    protected sendAddress(method: string, path: Path, data: AddressDocument): Promise<AddressDocument> {
      return once(
        async () => (await this.authRequest<AddressDocument>(method, path, { data })).data,
        async () => listOf((await this.readAddresses()).data).find((address) => holds(address, data)),
      );
    }

    private async saveAddress(
      action: 'add' | 'edit',
      address: CommerceCustomerAddress,
    ): Promise<CommerceCustomerAddress> {
      const body = DemandwareDenormalizer.customerAddress(address);
      if (!body) throw new Error(`Unable to ${action} address`);
      const [method, part] =
        action === 'add' ? ['post', '/addresses'] : ['patch', path`/addresses/${address.id ?? ''}`];
      const data = await runMiddleware(address, body, this.middleware[`${action}SavedAddress`]);
      const saved = DemandwareNormalizer.customerAddress(
        await this.sendAddress(method, customerPath(part), data),
      );
      if (!saved) throw new Error('cannot get customer address');
      return saved;
    }
  };
