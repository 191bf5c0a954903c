import type { DataSourceMiddleware } from './middleware';
import type {
  AddressFormValues,
  CommerceAddress,
  CommerceApplicablePayment,
  CommerceCart,
  CommerceCategory,
  CommerceContentResource,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
  CommercePayment,
  CommercePaymentMethod,
  CommerceProduct,
  CommerceProductIndex,
  CommerceProductList,
  CommerceProductListItem,
  CommerceProductQuery,
  CommercePromotion,
  CommerceSearchSuggestion,
  CommerceSessionToken,
  CommerceShippingMethodResponse,
  SavedPaymentInput,
} from './records';

/** Parameters of a request's query, by name. */
export type QueryRecord = Readonly<Record<string, string | number | undefined>>;

export interface FetchCartOptions {
  /** Becomes the current basket as it is, without a request. */
  updatedCart?: CommerceCart;
  /** The last basket will do, if there is one. */
  noNewRequest?: boolean;
  /** Leaves out the products behind the lines. */
  noExtraData?: boolean;
}

/** What a shop answers that has no basket for the shopper yet. */
export interface NoCart {
  items: [];
}

/** An address itself, or the id of one that the customer has saved. */
interface AddressChoice {
  cartId?: string;
  address?: CommerceAddress;
  addressId?: string;
}

export interface ShipmentAddressRequest extends AddressChoice {
  shipmentId: string;
  useAsBilling?: boolean;
}

export interface BillingAddressRequest extends AddressChoice {
  useAsShipping?: boolean;
}

export interface ShipmentMethodRequest {
  cartId?: string;
  shipmentId: string;
  methodId: string;
}

export interface CustomerInfoRequest {
  cartId?: string;
  email: string;
}

export interface GiftOptions {
  shipmentId: string;
  gift: boolean;
  giftMessage?: string;
}

export interface OrderUpdate {
  orderId: string;
  status?: string;
}

export interface LoginOptions {
  /** Adds the guest's bag to the customer's, instead of putting it in its place. */
  shouldMergeCart?: boolean;
}

export type NewAccount = Pick<CommerceCustomerAccount, 'email' | 'firstName' | 'lastName'>;

/** A shop platform, as the app sees it. Every backend answers in the records of `./records`. */
export interface CommerceDataSource {
  middleware?: DataSourceMiddleware;
  /** Filters that every listing has. The shopper has chosen one when there are more. */
  minRefinements: number;
  /** The number of a listing's first page, if it isn't 1. */
  firstPage?: number;
  /** The same for `search`, if that counts otherwise than listings do. */
  firstSearchPage?: number;
  /** Whether `register` signs nobody in. */
  registersOnly?: boolean;

  fetchProduct(productId: string): Promise<CommerceProduct>;
  /** Not every platform can. */
  fetchProducts?(productIds: readonly string[]): Promise<CommerceProduct[]>;
  fetchProductIndex(query: CommerceProductQuery): Promise<CommerceProductIndex>;
  search(keyword: string, query?: CommerceProductQuery): Promise<CommerceProductIndex>;
  searchSuggestion(text: string): Promise<CommerceSearchSuggestion>;
  /** Without an id, the root of all categories. */
  fetchCategory(categoryId?: string, query?: QueryRecord): Promise<CommerceCategory>;
  fetchProductRecommendations(productId: string): Promise<CommerceProduct[]>;
  fetchProductPromotion?(promotionId: string): Promise<CommercePromotion>;
  fetchContentResources?(contentIds: readonly string[], locale?: string): Promise<CommerceContentResource[]>;

  fetchCart(options?: FetchCartOptions): Promise<CommerceCart | NoCart>;
  /** Not every shop knows a variant without its product. */
  addToCart(
    productId: string,
    quantity?: number,
    product?: Pick<CommerceProduct, 'id' | 'master'>,
  ): Promise<CommerceCart>;
  removeCartItem(itemId: string): Promise<CommerceCart>;
  updateCartItemQty(itemId: string, quantity: number): Promise<CommerceCart>;
  applyPromo(code: string): Promise<CommerceCart>;
  removePromo(promoId: string): Promise<CommerceCart>;
  setShipmentAddress(request: ShipmentAddressRequest): Promise<CommerceCart | NoCart>;
  setBillingAddress(request: BillingAddressRequest): Promise<CommerceCart | NoCart>;
  setShipmentMethod(request: ShipmentMethodRequest): Promise<CommerceCart>;
  setCustomerInfo(request: CustomerInfoRequest): Promise<CommerceCart>;
  updateGiftOptions(options: GiftOptions): Promise<CommerceCart>;
  fetchShippingMethods(cartId: string, shipmentId: string): Promise<CommerceShippingMethodResponse>;
  fetchPaymentMethods(cartId: string): Promise<CommerceApplicablePayment[]>;
  /** The payment alone, where the shop takes it only with the order. */
  addPayment(cartId: string, payment: CommercePayment): Promise<CommerceCart | NoCart | CommercePayment>;
  updatePayment(
    cartId: string,
    paymentId: string,
    payment: CommercePayment,
  ): Promise<CommerceCart | NoCart | CommercePayment>;
  destroyCart(): Promise<unknown>;

  submitOrder(cartId: string): Promise<CommerceOrder>;
  updateOrder(update: OrderUpdate): Promise<CommerceOrder>;
  updateOrderPayment(orderId: string, paymentId: string, payment: CommercePayment): Promise<CommerceOrder>;
  /** A list, or a record by order id. */
  fetchOrders(): Promise<CommerceOrder[] | Record<string, CommerceOrder>>;
  fetchOrder(orderId: string): Promise<CommerceOrder | undefined>;

  login(email: string, password: string, options?: LoginOptions): Promise<CommerceSessionToken<unknown>>;
  /** Whether nobody is signed in any longer. */
  logout(): Promise<boolean>;
  register(account: NewAccount, password: string): Promise<CommerceCustomerAccount>;
  /** Whether the shop has sent the e-mail. */
  forgotPassword(email: string): Promise<boolean>;
  /** Whether the password was changed. */
  updatePassword(currentPassword: string, newPassword: string): Promise<boolean>;
  fetchAccount(): Promise<CommerceCustomerAccount>;
  updateAccount(account: Partial<CommerceCustomerAccount>): Promise<CommerceCustomerAccount>;
  deleteAccount?(customerId: string, password: string): Promise<unknown>;

  fetchSavedAddresses(): Promise<CommerceCustomerAddress[]>;
  addSavedAddress(address: CommerceCustomerAddress): Promise<CommerceCustomerAddress>;
  editSavedAddress(address: AddressFormValues, customerId?: string): Promise<unknown>;
  deleteSavedAddress(addressId: string): Promise<boolean>;

  fetchSavedPayments(paymentMethodId?: string): Promise<CommercePaymentMethod[]>;
  addSavedPayment(payment: SavedPaymentInput): Promise<CommercePaymentMethod>;
  deleteSavedPayment(paymentId: string): Promise<boolean>;

  createProductList?(list: CommerceProductList): Promise<CommerceProductList>;
  fetchProductLists?(query?: QueryRecord): Promise<CommerceProductList[]>;
  addItemToProductList?(listId: string, item: object): Promise<CommerceProductListItem>;
  deleteItemFromProductList?(listId: string, itemId: string): Promise<void>;
}
