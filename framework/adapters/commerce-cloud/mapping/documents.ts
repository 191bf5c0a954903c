import type { CommerceCouponItem, CustomerAuthentication } from '@framework/commerce/records';

// What the shop API sends and takes, as far as the app reads or writes it. A document has more fields than
// these, and a field marked as optional really is missing at times. Names that begin with "c_" are attributes
// that the retailer has added to the platform's own.

/** A number, or the same as text. */
export type Amount = number | string;

/** Fields that a retailer adds are open: which there are is told where a document names them. */
interface CustomAttributes {
  [name: `c_${string}`]: unknown;
}

/** Without entries, a list is missing or null: `listOf` reads it. */
export type List<Entry> = Entry[] | null;

export interface ListDocument<Entry> {
  count?: number;
  total?: number;
  data?: List<Entry>;
}

/** The body of every answer that tells of a failure. */
export interface FaultDocument {
  fault?: {
    type?: string;
    message?: string;
    arguments?: {
      /** Why an account wasn't deleted. */
      statusMessage?: string;
    };
  };
}

// Catalogue

export interface ImageDocument {
  link?: string;
  /** The same picture at the image server, which scales it. */
  dis_base_link?: string;
  alt?: string;
}

export interface ImageGroupDocument {
  /** "hi-res", "large" and smaller ones. */
  view_type?: string;
  images?: List<ImageDocument>;
}

export interface VariationAttributeDocument {
  /** "color" or "size". */
  id: string;
  name?: string;
  values?: List<{ value: string; name?: string; orderable?: boolean }>;
}

export interface VariantDocument {
  product_id: string;
  price?: Amount;
  orderable?: boolean;
  /** Values by the id of their variation attribute. */
  variation_values?: Record<string, string>;
}

export interface InventoryDocument {
  orderable?: boolean;
  backorderable?: boolean;
  preorderable?: boolean;
  stock_level?: number;
}

export interface PriceDocument {
  value?: Amount;
  currency?: string;
}

export interface ProductDocument {
  id: string;
  name?: string;
  brand?: string;
  long_description?: string;
  primary_category_id?: string;
  currency?: string;
  price?: Amount;
  /** Amounts by price book. */
  prices?: Record<string, Amount>;
  image_groups?: List<ImageGroupDocument>;
  variation_attributes?: List<VariationAttributeDocument>;
  variation_values?: Record<string, string>;
  variation_groups?: List<{ product_id: string }>;
  variants?: List<VariantDocument>;
  inventory?: InventoryDocument;
  master?: { master_id: string; orderable?: boolean; price?: Amount };
  product_promotions?: List<{ callout_msg?: string }>;
  min_order_quantity?: number;
  type?: { set?: boolean };

  c_price?: {
    /** "range" when the variants differ in price. */
    type?: string;
    list?: PriceDocument;
    sales?: PriceDocument;
    min?: { sales?: PriceDocument };
    max?: { sales?: PriceDocument };
  };
  c_styleCode?: string;
  /** Value of the product's own colour. */
  c_color?: string;
  c_colourCode?: string;
  /** Id of the product's colour group. */
  c_colourProductCode?: string;
  /** Without the "#". */
  c_hexColor?: string;
  /** The same for each colour of the style. */
  c_hexColors?: Record<string, string>;
  /** Such as "A Sports Bra". */
  c_productSubTypeName?: string;
  c_productSpecification?: unknown;
  c_bvAverageRating?: number;
  c_bvReviewCount?: number;
}

export interface RecommendationsDocument {
  recommendations?: List<{ recommended_item_id?: string }>;
}

export interface CategoryDocument {
  id: string;
  name?: string;
  parent_category_id?: string;
  page_title?: string;
  page_description?: string;
  categories?: List<CategoryDocument>;
  c_showInMenu?: boolean;
}

export interface ProductSearchHitDocument {
  product_id: string;
  product_name?: string;
  currency?: string;
  price?: Amount;
  prices?: Record<string, Amount>;
  image?: ImageDocument;
  variation_attributes?: List<VariationAttributeDocument>;
  product_type?: { set?: boolean };
}

export interface RefinementDocument {
  attribute_id: string;
  label?: string;
  values?: List<{ value?: string; label?: string; hit_count?: number }>;
}

export interface ProductSearchDocument {
  count?: number;
  start?: number;
  total?: number;
  hits?: List<ProductSearchHitDocument>;
  /** The phrase that was searched for. */
  query?: string;
  sorting_options?: List<{ id?: string; label?: string }>;
  selected_sorting_option?: string;
  refinements?: List<RefinementDocument>;
  /** Chosen values by attribute, joined by "|". */
  selected_refinements?: Record<string, string | null>;
  /** Addresses of the pages after and before. */
  next?: string;
  previous?: string;
}

export interface SearchSuggestionDocument {
  query?: string;
  brand_suggestions?: { brands?: List<string> };
  category_suggestions?: { categories?: List<{ id?: string; name?: string }> };
  product_suggestions?: { products?: List<{ product_id?: string; product_name?: string }> };
}

export interface PromotionDocument extends CustomAttributes {
  id: string;
  name?: string;
  callout_msg?: string;
  details?: string;
  image?: string;
  start_date?: string;
  end_date?: string;
}

export interface ContentDocument extends CustomAttributes {
  id: string;
  name?: string;
  description?: string;
  page_title?: string;
  page_description?: string;
  page_keywords?: string;
}

// Customer

/** Body of an answer to a sign-in. The token itself is in the header `authorization`. */
export type AuthenticationDocument = Omit<CustomerAuthentication, 'authorization'>;

export interface AddressDocument {
  /** The name that the customer gave the address. */
  address_id?: string;
  id?: string;
  salutation?: string;
  title?: string;
  first_name?: string;
  second_name?: string;
  last_name?: string;
  full_name?: string;
  suffix?: string;
  company_name?: string;
  job_title?: string;
  address1?: string;
  address2?: string;
  suite?: string;
  post_box?: string;
  postal_code?: string;
  city?: string;
  state_code?: string;
  country_code?: string;
  phone?: string;
  /** Only in a customer's saved address. */
  preferred?: boolean;
}

export interface PaymentCardDocument {
  card_type?: string;
  holder?: string;
  expiration_month?: number;
  expiration_year?: number;
  valid_from_month?: number;
  valid_from_year?: number;
  issue_number?: string;
  credit_card_token?: string;
  credit_card_expired?: boolean;
  masked_number?: string;
  number_last_digits?: string;
  /** Only sent, never answered. */
  number?: string;
  security_code?: string;
}

export interface BankAccountDocument {
  holder?: string;
  masked_number?: string;
  number_last_digits?: string;
  masked_drivers_license?: string;
  drivers_license_last_digits?: string;
  drivers_license_state_code?: string;
  /** Only sent, never answered. */
  number?: string;
  drivers_license?: string;
}

/** What pays a basket or an order, or what a customer has saved to pay with. */
export interface PaymentInstrumentDocument {
  payment_instrument_id?: string;
  payment_method_id?: string;
  amount?: Amount;
  payment_card?: PaymentCardDocument;
  payment_bank_account?: BankAccountDocument;
  bank_routing_number?: string;
  gift_certificate_code?: string;
  masked_gift_certificate_code?: string;
  creation_date?: string;
  last_modified?: string;
  /** Only sent: the saved instrument to pay with. */
  customer_payment_instrument_id?: string;

  c_paypalMerchUrl?: string;
  c_paypalRequestID?: string;
  c_paypalToken?: string;
  c_paypalTransactionID?: string;
  c_afterPayRedirectUrl?: string;
  c_afterPayToken?: string;
  c_cybersourcePasswordDigest?: string;
}

export interface CustomerDocument {
  customer_id: string;
  customer_no?: string;
  /** Only in the customer of an order. */
  customer_name?: string;
  email?: string;
  login?: string;
  first_name?: string;
  last_name?: string;
  enabled?: boolean;
  creation_date?: string;
  last_modified?: string;
  phone_mobile?: string;
  /** Year, month and day. */
  birthday?: string;
  addresses?: List<AddressDocument>;
  payment_instruments?: List<PaymentInstrumentDocument>;

  c_signupToEmailList?: boolean;
  c_customer_groups?: List<string>;
  c_country?: string;
  /** Id of the store that the customer likes to shop in. */
  c_mystore?: string;
  /** The answer to a request to delete the account. */
  c_deleteAccount?: boolean;
}

export interface ProductListLinkDocument {
  address_id: string;
  link?: string;
  title?: string;
}

export interface RegistrantDocument {
  email?: string;
  first_name?: string;
  last_name?: string;
  role?: string;
}

export interface ProductListItemDocument {
  id: string;
  product_id: string;
  type: string;
  quantity?: number;
  purchased_quantity?: number;
  priority?: number;
  public?: boolean;
  product?: ProductDocument;
  product_details_link?: ProductListLinkDocument;
}

export interface ProductListDocument {
  id: string;
  /** "wish_list" for the wishlist. */
  type: string;
  name?: string;
  description?: string;
  public?: boolean;
  creation_date?: string;
  last_modified?: string;
  customer_product_list_items?: List<ProductListItemDocument>;
  items_link?: ProductListLinkDocument;
  registrant?: RegistrantDocument;
  co_registrant?: RegistrantDocument;
  event?: { date?: string; type?: string; city?: string; state?: string; country?: string };
  product_list_shipping_address?: {
    address_id: string;
    first_name?: string;
    last_name?: string;
    city?: string;
  };
  shipping_address_link?: ProductListLinkDocument;
  current_shipping_address_link?: ProductListLinkDocument;
  post_event_shipping_address_link?: ProductListLinkDocument;
}

// Basket and order

/** A line of a basket or an order. */
export interface ProductItemDocument {
  item_id?: string;
  product_id?: string;
  product_name?: string;
  quantity?: number;
  /** Price of one. */
  base_price?: Amount;
  /** Price of the whole line; the discounts of the line and of the basket come off it in turn. */
  price?: Amount;
  price_after_item_discount?: Amount;
  price_after_order_discount?: Amount;
  price_adjustments?: List<{ promotion_id?: string; item_text?: string; price?: Amount }>;
  item_text?: string;
  shipment_id?: string;
  gift?: boolean;
  bonus_product_line_item?: boolean;
  bonus_discount_line_item_id?: string;
  gift_message?: string;
  /** Only in an order. */
  shipping_item_id?: string;

  images?: List<{ uri: string; alt?: string }>;
  c_delivery_option?: unknown;
  c_fromStoreId?: string;
  c_ispuStatus?: unknown;
  c_availableInStore?: unknown;
  /** Only sent: the amount of a gift card of the shopper's own choice. */
  c_denomination?: Amount;
}

export interface GiftCertificateItemDocument {
  gift_certificate_item_id?: string;
  amount?: Amount;
  recipient_email?: string;
  recipient_name?: string;
  sender_name?: string;
  message?: string;
  /** Id of the product that the certificate is sold as. */
  c_pid?: string;
  c_sendDate?: string;
  c_sendTime?: string;
}

export interface BonusDiscountLineItemDocument {
  id: string;
  promotion_id: string;
  max_bonus_items?: number;
  bonus_products?: List<{ product_id?: string; title?: string }>;
}

export interface ShippingMethodDocument {
  id: string;
  name?: string;
  description?: string;
  external_shipping_method?: string;
  price?: Amount;
  shipping_promotions?: List<{
    promotion_id?: string;
    promotion_name?: string;
    callout_msg?: string;
    link?: string;
  }>;
}

export interface ShippingMethodsDocument {
  default_shipping_method_id?: string;
  applicable_shipping_methods?: List<ShippingMethodDocument>;
}

export interface ShipmentDocument {
  /** "me" for the shipment that every basket has. */
  shipment_id?: string;
  shipment_no?: string;
  shipping_address?: AddressDocument;
  shipping_method?: ShippingMethodDocument;
  gift?: boolean;
  gift_message?: string;
  /** "instore" when the shopper picks it up. */
  c_shipmentType?: string;
}

export interface BasketDocument {
  basket_id: string;
  currency?: string;
  customer_info?: CustomerDocument;
  product_items?: List<ProductItemDocument>;
  gift_certificate_items?: List<GiftCertificateItemDocument>;
  product_sub_total?: Amount;
  product_total?: Amount;
  shipping_total?: Amount;
  tax_total?: Amount;
  order_total?: Amount;
  coupon_items?: List<CommerceCouponItem>;
  /** What the coupons take off the whole basket. */
  order_price_adjustments?: List<{ coupon_code?: string; price?: Amount }>;
  bonus_discount_line_items?: List<BonusDiscountLineItemDocument>;
  shipments?: List<ShipmentDocument>;
  billing_address?: AddressDocument;
  payment_instruments?: List<PaymentInstrumentDocument>;
  product_details?: List<{ id?: string; masterID?: string; isMarketplace?: boolean }>;
  /** What the shopper should know about the last change; the details are texts by type. */
  _flash?: List<{ type?: string; details?: Record<string, string> }>;
}

export interface CustomerBasketsDocument {
  total?: number;
  baskets?: List<BasketDocument>;
}

export interface PaymentMethodsDocument {
  applicable_payment_methods?: List<{
    id: string;
    name?: string;
    description?: string;
    image?: string;
    cards?: List<{
      card_type?: string;
      name?: string;
      description?: string;
      image?: string;
      checksum_verification_enabled?: boolean;
      number_lengths?: List<number>;
      number_prefixes?: List<string>;
      security_code_length?: number;
    }>;
  }>;
}

export interface ApproachingDiscountsDocument {
  approaching_discounts?: List<{
    condition_threshold: Amount;
    merchandise_total: Amount;
    promotion_link?: { name?: string; callout_msg?: string };
  }>;
}

export interface OrderDocument {
  order_no?: string;
  order_token?: string;
  site_id?: string;
  channel_type?: string;
  status?: string;
  confirmation_status?: string;
  payment_status?: string;
  creation_date?: string;
  currency?: string;
  customer_name?: string;
  customer_info?: CustomerDocument;
  product_items?: List<ProductItemDocument>;
  shipments?: List<ShipmentDocument>;
  billing_address?: AddressDocument;
  payment_instruments?: List<PaymentInstrumentDocument>;
  product_sub_total?: Amount;
  product_total?: Amount;
  shipping_total?: Amount;
  tax_total?: Amount;
  order_total?: Amount;
}

// Shops and site

export interface StoreDocument {
  id: string;
  name: string;
  address1?: string;
  address2?: string;
  city?: string;
  state_code?: string;
  postal_code?: string;
  country_code?: string;
  phone?: string;
  latitude?: number;
  longitude?: number;
  /** From the place that was searched. */
  distance?: number;
  /** "km" or "mi". */
  distance_unit?: string;
  /** A fragment of HTML with a line for each entry. */
  store_hours?: string;
}

export interface SiteDocument {
  timezone_offset?: number;
}
