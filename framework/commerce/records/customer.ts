import type { CommerceProduct } from './catalogue';
import type { CommercePaymentMethod } from './payment';

export interface CommerceAddress {
  /** For a saved address, the name that the customer gave it. */
  id?: string;
  salutation?: string;
  title?: string;
  firstName: string;
  secondName?: string;
  lastName?: string;
  fullName?: string;
  suffix?: string;
  companyName?: string;
  jobTitle?: string;
  address1: string;
  address2?: string;
  suite?: string;
  postBox?: string;
  postalCode: string;
  city: string;
  stateCode?: string;
  countryCode?: string;
  phone?: string;
}

export interface CommerceCustomerAddress extends CommerceAddress {
  /** The customer's default address. */
  preferred?: boolean;
}

/** An address as its form hands it over. */
export interface AddressFormValues extends CommerceCustomerAddress {
  /** The address's name before the customer changed it. */
  oldId?: string;
}

export interface CommerceCustomerAccount {
  customerId: string;
  customerNumber?: string;
  /** Number of the account's last change, where the shop wants it back with the next one. */
  version?: number;
  authType?: string;
  enabled?: boolean;
  /** Empty for a guest. */
  email: string;
  login: string;
  firstName: string;
  lastName: string;
  salutation?: string;
  title?: string;
  companyName?: string;
  phoneMobile?: string;
  phoneHome?: string;
  /** Year, month and day as text in the retailer's shop. */
  birthday?: string | Date;
  preferredLocale?: string;
  creationDate?: Date;
  lastModified?: Date;
  addresses?: CommerceCustomerAddress[];
  paymentInstruments?: CommercePaymentMethod[];
  /** Whether the customer gets marketing e-mails. */
  signupToEmailList?: boolean;
  /** True for each group that the customer is in. */
  customerGroups?: Record<string, boolean>;
}

/** The shop API's answer to a sign-in (a guest's too), with the header that authorises requests. */
export interface CustomerAuthentication {
  customer_id: string;
  /** "guest" or "registered". */
  auth_type: string;
  authorization: string;
}

/** What a source needs to act for a customer; each platform has a token of its own kind. */
export interface CommerceSessionToken<Token = CustomerAuthentication> {
  token: Token;
  /** A text once the token comes back from the device's storage. */
  expiresAt: Date | string;
}

export interface CommerceProductListLink {
  id: string;
  link: string;
  title: string;
}

export interface CommerceProductListRegistrant {
  email: string;
  firstName: string;
  lastName: string;
  role?: string;
}

export interface CommerceProductListItem {
  id: string;
  productId: string;
  type: string;
  quantity: number;
  purchasedQuantity: number;
  priority?: number;
  public: boolean;
  product?: CommerceProduct;
  productDetailsLink?: CommerceProductListLink;
}

/** A customer's list of products; the wishlist is the one of the type "wish_list". */
export interface CommerceProductList {
  id: string;
  type: string;
  name: string;
  description: string;
  public: boolean;
  creationDate?: Date;
  modifiedDate?: Date;
  items: CommerceProductListItem[];
  itemsLink?: CommerceProductListLink;
  registrant?: CommerceProductListRegistrant;
  coRegistrant?: CommerceProductListRegistrant;
  event?: { date?: Date; type: string; city: string; state: string; country: string };
  shippingAddress?: { id: string; firstName: string; lastName: string; city: string };
  shippingAddressLink?: CommerceProductListLink;
  currentShippingAddressLink?: CommerceProductListLink;
  postEventShippingAddressLink?: CommerceProductListLink;
}
