import { toDate } from '@framework/adapters/dates';
import type {
  CommerceAddress,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceProductList,
  CommerceProductListItem,
  CommerceProductListLink,
  CommerceProductListRegistrant,
} from '@framework/commerce/records';
import { toProduct } from './catalogue';
import type {
  AddressDocument,
  CustomerDocument,
  ListDocument,
  ProductListDocument,
  ProductListItemDocument,
  ProductListLinkDocument,
  RegistrantDocument,
} from './documents';
import { listOf } from './list-of';

export const toAddress = (document: AddressDocument): CommerceAddress => ({
  id: document.address_id ?? document.id,
  salutation: document.salutation,
  title: document.title,
  firstName: document.first_name ?? '',
  secondName: document.second_name ?? '',
  lastName: document.last_name,
  fullName: document.full_name,
  suffix: document.suffix,
  companyName: document.company_name,
  jobTitle: document.job_title,
  address1: document.address1 ?? '',
  address2: document.address2,
  suite: document.suite,
  postBox: document.post_box,
  postalCode: document.postal_code ?? '',
  city: document.city ?? '',
  stateCode: document.state_code ?? '',
  countryCode: document.country_code,
  phone: document.phone,
});

export const toCustomerAddress = (document: AddressDocument): CommerceCustomerAddress => ({
  ...toAddress(document),
  preferred: document.preferred ?? false,
});

export const toCustomerAddresses = ({ data }: ListDocument<AddressDocument>) =>
  listOf(data).map(toCustomerAddress);

export const toCustomerAccount = (document: CustomerDocument): CommerceCustomerAccount => ({
  customerId: document.customer_id,
  customerNumber: document.customer_no,
  enabled: document.enabled,
  email: document.email ?? '',
  login: document.login ?? '',
  firstName: document.first_name ?? '',
  lastName: document.last_name ?? '',
  creationDate: toDate(document.creation_date),
  lastModified: toDate(document.last_modified),
});

const toLink = (document: ProductListLinkDocument): CommerceProductListLink => ({
  id: document.address_id,
  link: document.link ?? '',
  title: document.title ?? '',
});

const toRegistrant = (document: RegistrantDocument): CommerceProductListRegistrant => ({
  email: document.email ?? '',
  firstName: document.first_name ?? '',
  lastName: document.last_name ?? '',
  role: document.role,
});

export const toProductListItem = (document: ProductListItemDocument): CommerceProductListItem => ({
  id: document.id,
  productId: document.product_id,
  type: document.type,
  quantity: document.quantity || 1,
  purchasedQuantity: document.purchased_quantity ?? 0,
  priority: document.priority,
  public: document.public ?? false,
  product: document.product && toProduct(document.product, ''),
  productDetailsLink: document.product_details_link && toLink(document.product_details_link),
});

export function toProductList(document: ProductListDocument): CommerceProductList {
  const {
    items_link,
    registrant,
    co_registrant,
    event,
    product_list_shipping_address: address,
    shipping_address_link,
    current_shipping_address_link,
    post_event_shipping_address_link,
  } = document;
  return {
    id: document.id,
    type: document.type,
    name: document.name ?? '',
    description: document.description ?? '',
    public: document.public ?? false,
    creationDate: toDate(document.creation_date),
    modifiedDate: toDate(document.last_modified),
    items: listOf(document.customer_product_list_items).map(toProductListItem),
    itemsLink: items_link && toLink(items_link),
    registrant: registrant && toRegistrant(registrant),
    coRegistrant: co_registrant && toRegistrant(co_registrant),
    event: event && {
      date: toDate(event.date),
      type: event.type ?? '',
      city: event.city ?? '',
      state: event.state ?? '',
      country: event.country ?? '',
    },
    shippingAddress: address && {
      id: address.address_id,
      firstName: address.first_name ?? '',
      lastName: address.last_name ?? '',
      city: address.city ?? '',
    },
    shippingAddressLink: shipping_address_link && toLink(shipping_address_link),
    currentShippingAddressLink: current_shipping_address_link && toLink(current_shipping_address_link),
    postEventShippingAddressLink:
      post_event_shipping_address_link && toLink(post_event_shipping_address_link),
  };
}

export const toProductLists = ({ data }: ListDocument<ProductListDocument>) =>
  listOf(data).map(toProductList);
