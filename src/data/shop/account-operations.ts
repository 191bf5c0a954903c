import type { CommerceCloudDataSource } from '@framework/adapters/commerce-cloud';
import { toNewCustomer } from '@framework/adapters/commerce-cloud/account-mixin';
import { isMissing, once, unexpected } from '@framework/adapters/commerce-cloud/failures';
import { toProductList } from '@framework/adapters/commerce-cloud/mapping/customer';
import type {
  AddressDocument,
  CustomerDocument,
  OrderDocument,
  ProductListDocument,
} from '@framework/adapters/commerce-cloud/mapping/documents';
import { readTimes, toSessionToken } from '@framework/adapters/commerce-cloud/mapping/session';
import { customerPath } from '@framework/adapters/commerce-cloud/paths';
import { path } from '@framework/adapters/paths';
import type { Constructor, NewAccount as NewCustomer } from '@framework/commerce';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceOrder,
  CommerceProduct,
  CommerceProductList,
  CommerceProductListItem,
} from '@framework/commerce/records';
import { TaskQueue } from '@framework/task-queue';
import { logError } from '@src/common/log-error';
import { sfDenormalizer, sfNormalizer } from './mapping';

const SECOND = 1000;
const HOUR = 60 * 60 * SECOND;

export interface NewAccount extends NewCustomer {
  password: string;
  /** Whether the customer wants marketing e-mails. */
  subscribe?: boolean;
}

/** What a customer may change about themselves. */
export interface AccountDetailsEdit {
  firstName?: string;
  lastName?: string;
  birthday?: string;
  phoneMobile?: string;
  country?: string;
  /** Id of the store that the customer likes to shop in. */
  c_mystore?: string;
  signupToEmailList?: boolean;
}

/** Adds the whole product to each line of a list or an order. */
const withProducts = <Line extends { productId: string }>(lines: Line[], products: CommerceProduct[]) =>
  lines.map((line) => ({ ...line, product: products.find(({ id }) => id === line.productId) }));

export const AccountOperationsMixin = <Base extends Constructor<CommerceCloudDataSource>>(base: Base) =>
  class extends base {
    /** The new customer isn't signed in yet. */
    async createAccount({
      password,
      subscribe,
      ...account
    }: NewAccount): Promise<CommerceCustomerAccount | undefined> {
      const customer = { ...toNewCustomer(account), c_signupToEmailList: subscribe };
      const data = { password, customer };
      const document = await once(
        async () => (await this.authRequest<CustomerDocument>('post', '/customers', { data })).data,
        () => this.findNewCustomer(account.email, password),
      );
      return sfNormalizer.customerAccount(document);
    }

    /**
     * Who has made an account with an earlier press may not know of it. An older one isn't given: for its customer it
     * would be a sign-in that nobody has asked for.
     */
    private async findNewCustomer(username: string, password: string): Promise<CustomerDocument | undefined> {
      const signIn = { type: 'credentials' };
      const session = toSessionToken(
        await this.post('/customers/auth', signIn, { auth: { username, password } }),
      );
      if (!session) return undefined;
      const { data } = await this.send<CustomerDocument>(session, 'get', customerPath());
      const { iat = Date.now() / SECOND } = readTimes(session.token.authorization);
      const age = iat * SECOND - Date.parse(data.creation_date ?? '');
      return age < HOUR ? data : undefined;
    }

    async deleteAccount(customerId: string, password: string): Promise<void> {
      const data = { c_confirmPassword: password, c_deleteAccount: true };
      const isDeleted = await once(
        async () => {
          const answer = await this.authRequest<CustomerDocument>('patch', path`/customers/${customerId}`, {
            data,
          });
          return answer.data.c_deleteAccount === true;
        },
        () => this.fetchAccount().then(() => false, isMissing),
      );
      if (!isDeleted) throw new Error('THE ACCOUNT COULD NOT BE DELETED.');
    }

    async fetchAccountDetails(
      customerId: string,
      expand = 'addresses,paymentinstruments',
    ): Promise<CommerceCustomerAccount> {
      const response = await this.authRequest<CustomerDocument>(
        'get',
        `${path`/customers/${customerId}`}?expand=${expand}`,
      );
      if (response.status !== 200) throw unexpected(response);
      const account = sfNormalizer.customerAccount(response.data);
      if (!account) throw 'ERROR FETCHING ACCOUNT DETAILS';
      return account;
    }

    /** Nothing when the shop hasn't made the change. */
    async editAccountDetails(
      customerId: string,
      details: AccountDetailsEdit,
    ): Promise<CommerceCustomerAccount | undefined> {
      try {
        const { data } = await this.changeCustomer(path`/customers/${customerId}`, {
          first_name: details.firstName,
          last_name: details.lastName,
          c_country: details.country,
          birthday: details.birthday,
          phone_mobile: details.phoneMobile,
          c_mystore: details.c_mystore,
          c_signupToEmailList: details.signupToEmailList,
        });
        return sfNormalizer.customerAccount(data);
      } catch (error) {
        logError(error);
        return undefined;
      }
    }

    /** Nothing when the shop hasn't made the change. */
    override async editSavedAddress(
      address: AddressFormValues,
      customerId: string,
    ): Promise<AddressDocument | undefined> {
      try {
        return await this.sendAddress(
          'patch',
          path`/customers/${customerId}/addresses/${address.oldId ?? ''}`,
          sfDenormalizer.getNormalizeAddress(address),
        );
      } catch (error) {
        logError(error);
        return undefined;
      }
    }

    override async fetchOrders(): Promise<Record<string, CommerceOrder>> {
      return sfNormalizer.orders(await this.listOrders());
    }

    /** With the products that were ordered; nothing for an order that can't be read. */
    override async fetchOrder(orderId: string): Promise<CommerceOrder | undefined> {
      try {
        const { data } = await this.authRequest<OrderDocument>('get', path`/orders/${orderId}`);
        const order = sfNormalizer.fetchNormalizedOrder(data);
        const products = await this.fetchProducts(order.productItems.map(({ productId }) => productId));
        return { ...order, productItems: withProducts(order.productItems, products) };
      } catch (error) {
        logError(error);
        return undefined;
      }
    }

    private readonly wishlistTurns = new TaskQueue();
    private listedProducts: CommerceProduct[] = [];

    /**
     * The customer's wishlist, which is made when there is none. After a change, the products that were on it can stay as
     * they were read before.
     */
    fetchWishlistData({ keepsProducts = false } = {}): Promise<CommerceProductList> {
      // Several parts of the app ask after a sign-in. At once, each would make a list of its own.
      return this.wishlistTurns.run(async () => {
        const wishlist = (await this.findWishlist()) ?? (await this.openWishlist());
        const items = this.removeRepeated(wishlist);
        const known = keepsProducts ? this.listedProducts : [];
        const ids = items.flatMap(({ productId }) => productId || []);
        const unknown = ids.filter((id) => !known.some((product) => product.id === id));
        this.listedProducts = [...known, ...(await this.fetchProducts(unknown))];
        return { ...wishlist, items: withProducts(items, this.listedProducts) };
      });
    }

    private async openWishlist(): Promise<CommerceProductList> {
      const created = await once(
        () => this.createWishlist(),
        () => this.findWishlist(),
      );
      // Of two, made by a request that was sent again, it is the first one that will be found.
      return (await this.findWishlist()) ?? created;
    }

    /** A product is there twice when a browser has sent it again by itself. Nobody waits for the second one to go. */
    private removeRepeated({ id: listId = '', items }: CommerceProductList): CommerceProductListItem[] {
      const isFirst = ({ productId }: CommerceProductListItem, index: number) =>
        !productId || items.findIndex((item) => item.productId === productId) === index;
      const kept = items.filter(isFirst);
      for (const { id } of items.filter((item) => !kept.includes(item))) {
        this.deleteItemFromProductList(listId, id).catch(logError);
      }
      return kept;
    }

    private async findWishlist(): Promise<CommerceProductList | undefined> {
      const lists = await this.fetchProductLists({ expand: 'product,images,availability' });
      return lists.find(({ type }) => type === 'wish_list');
    }

    async createWishlist(): Promise<CommerceProductList> {
      const { data } = await this.authRequest<ProductListDocument>('post', customerPath('/product_lists'), {
        data: { type: 'wish_list', public: false },
      });
      return toProductList(data);
    }
  };
