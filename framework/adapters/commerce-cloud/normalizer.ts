import { ifAny } from '@framework/adapters/if-any';
import * as basket from './mapping/basket';
import * as catalogue from './mapping/catalogue';
import * as customer from './mapping/customer';
import * as listing from './mapping/listing';
import * as order from './mapping/order';
import * as payment from './mapping/payment';
import { toSessionToken } from './mapping/session';

/**
 * Makes the app's records of the shop API's documents. Amounts of a document that names no currency are in
 * the one that the caller adds.
 */
export const DemandwareNormalizer = {
  product: catalogue.toProduct,
  productSearchHit: catalogue.toProductOfHit,
  variant: catalogue.toVariant,
  option: catalogue.toOption,
  images: catalogue.toImages,
  category: catalogue.toCategory,
  productPromotion: catalogue.toPromotion,
  contentResources: catalogue.toContentResources,
  productIndex: listing.toProductIndex,
  refinements: listing.toRefinements,
  searchSuggestion: listing.toSearchSuggestion,

  cart: ifAny(basket.toCart),
  shippingMethodResponse: ifAny(basket.toShippingMethodResponse),
  applicablePayments: payment.toApplicablePayments,
  payment: payment.toPayment,
  paymentCard: payment.toPaymentCard,
  paymentBankAccount: payment.toPaymentBankAccount,
  order: order.toOrder,
  orders: order.toOrders,

  sessionToken: toSessionToken,
  customerAccount: ifAny(customer.toCustomerAccount),
  customerAddress: ifAny(customer.toCustomerAddress),
  customerAddresses: customer.toCustomerAddresses,
  paymentMethod: payment.toPaymentMethod,
  paymentMethods: payment.toPaymentMethods,
  customerProductList: ifAny(customer.toProductList),
  customerProductLists: customer.toProductLists,
  productListItem: customer.toProductListItem,
};
