import type {
  CommerceImage,
  CommerceInventory,
  CommerceOption,
  CommerceProduct,
  CommerceVariant,
} from './catalogue';
import type { CommerceAddress, CommerceCustomerAccount } from './customer';
import type { CommerceCurrency } from './money';
import type { CommercePayment } from './payment';

export interface CommerceCartItem {
  itemId: string;
  productId: string;
  title: string;
  handle: string;
  quantity: number;
  /** Price of one. */
  price?: CommerceCurrency;
  originalPrice?: CommerceCurrency;
  /** Price of the whole line. */
  totalPrice?: CommerceCurrency;
  priceAfterOrderDiscount?: CommerceCurrency;
  promotions?: { id: string; text?: string; price?: CommerceCurrency }[];
  itemText?: string;
  description?: string;
  brand?: string;
  images?: CommerceImage[];
  options?: CommerceOption[];
  variants?: CommerceVariant[];
  available?: boolean;
  inventory?: CommerceInventory;
  masterID?: string;
  isMarketplace?: boolean;

  /** A line with one of these two marks is a free gift. */
  gift?: boolean;
  bonusProductLineItem?: boolean;
  /** The free-gift offer that the line was chosen from. */
  bonusDiscountLineItemId?: string;
  isGiftCertificateItem?: boolean;
  isPhysicalGiftCard?: boolean;

  shipmentId?: string;
  /** Store that the line is picked up from. */
  fromStoreId?: string;
  deliveryOption?: unknown;
  ispuStatus?: unknown;
  availableInStore?: unknown;
}

/** A coupon, or a discount that the shop gives by itself. */
export interface CommercePromo {
  id: string;
  code: string;
  valid: boolean;
  value?: CommerceCurrency;
  status?: string;
  title?: string;
}

/** A coupon as the shop API sends it. */
export interface CommerceCouponItem {
  coupon_item_id?: string;
  code: string;
  valid?: boolean;
  status_code?: string;
}

/** An offer to choose free products. */
export interface CommerceBonusDiscountLineItem {
  id: string;
  promotionId: string;
  maxBonusItems: number;
  bonusProducts: { id: string; title: string }[];
}

/** A discount that the basket comes close to. */
export interface CommerceApproachingDiscount {
  /** What is still to be spent. */
  amount?: CommerceCurrency;
  promotionMessage?: string;
}

export interface CommerceShippingPromotion {
  id: string;
  name: string;
  calloutMessage?: string;
  link?: string;
}

export interface CommerceShippingMethod {
  id: string;
  name: string;
  description?: string;
  /** The carrier's reference. */
  externalShippingMethod?: string;
  price?: CommerceCurrency;
  shippingPromotions?: CommerceShippingPromotion[];
}

export interface CommerceShippingMethodResponse {
  defaultMethodId: string;
  shippingMethods: CommerceShippingMethod[];
}

export interface CommerceShipment {
  /** "me" for the shipment that every basket has. */
  id: string;
  shipmentNumber?: string;
  address?: CommerceAddress;
  shippingMethod?: CommerceShippingMethod;
  gift: boolean;
  giftMessage?: string;
  /** The shopper picks it up in a store. */
  isShipToStore?: boolean;
}

export interface CommerceCart {
  id: string;
  /** Number of the basket's last change, where the shop wants it back with the next one. */
  version?: number;
  customerInfo?: CommerceCustomerAccount;
  items: CommerceCartItem[];
  /** Pieces, not lines. */
  itemCount?: number;
  /** The products behind the lines and the free-gift offers. */
  productDetails?: CommerceProduct[];
  subtotal?: CommerceCurrency;
  /** Shown in place of `subtotal` where it is set. */
  subTotalBeforePromo?: CommerceCurrency;
  shipping?: CommerceCurrency;
  tax?: CommerceCurrency;
  total?: CommerceCurrency;
  promos?: CommercePromo[];
  couponItems?: CommerceCouponItem[];
  bonusDiscountLineItems?: CommerceBonusDiscountLineItem[];
  shipments?: CommerceShipment[];
  billingAddress?: CommerceAddress;
  payments?: CommercePayment[];
  /** Page on which the shop does the checkout itself. */
  webviewCheckoutUrl?: string;
}
