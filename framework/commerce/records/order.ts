import type { CommerceCartItem, CommerceShipment } from './basket';
import type { CommerceProduct } from './catalogue';
import type { CommerceAddress, CommerceCustomerAccount } from './customer';
import type { CommerceCurrency } from './money';
import type { CommercePayment } from './payment';

export interface CommerceOrderItem extends CommerceCartItem {
  giftMessage?: string;
  shippingItemId?: string;
  /** Only in an order that was fetched with its products. */
  product?: CommerceProduct;
}

export interface CommerceOrder {
  /** What the shop finds the order by, where that isn't its number. */
  id?: string;
  orderId: string;
  orderToken?: string;
  siteId?: string;
  channelType?: string;
  status?: string;
  confirmationStatus?: string;
  paymentStatus?: string;
  creationDate?: Date;
  currency?: string;
  customerName?: string;
  customerInfo?: Partial<CommerceCustomerAccount> & { customerName?: string };
  productItems: CommerceOrderItem[];
  shipments?: CommerceShipment[];
  billingAddress?: CommerceAddress;
  payments: CommercePayment[];

  // A list of orders tells these two sums, a single order the four below.
  orderTax?: CommerceCurrency;
  orderTotal?: CommerceCurrency;
  subtotal?: CommerceCurrency;
  shipping?: CommerceCurrency;
  tax?: CommerceCurrency;
  total?: CommerceCurrency;
}
