// Made by scripts/storefront.ts.

/** Internal type. DO NOT USE DIRECTLY. */
type Exact<T extends { [key: string]: unknown }> = { [K in keyof T]: T[K] };
/** Internal type. DO NOT USE DIRECTLY. */
export type Incremental<T> = T | { [P in keyof T]?: P extends ' $fragmentName' | '__typename' ? T[P] : never };
/**
 * Both parts are required strings when writing. On the read side the same pair comes back with
 * value typed as string | null, so attributes copied from a fetched cart need their nulls handled
 * before they fit this type.
 */
export type AttributeInput = {
  key: string;
  value: string;
};

/**
 * Types acceptedCardBrands in the payment settings query. The brand on a PaymentFragment credit
 * card is a plain nullable string instead, so comparing the two gets no help from the compiler.
 */
export type CardBrand =
  | 'AMERICAN_EXPRESS'
  | 'DINERS_CLUB'
  | 'DISCOVER'
  | 'JCB'
  | 'MASTERCARD'
  | 'VISA';

/**
 * Every field is optional, so an object that sets only customerAccessToken is valid. The same
 * shape feeds cart creation, cartApiBuyerIdentityUpdate and setCartUserToken.
 */
export type CartBuyerIdentityInput = {
  countryCode?: CountryCode | null | undefined;
  /**
   * Goes in but does not come back: the buyerIdentity read through CartApiObjectFragment exposes
   * the resolved customer, not the token, so a caller that needs the token later has to keep it.
   */
  customerAccessToken?: string | null | undefined;
  email?: string | null | undefined;
  phone?: string | null | undefined;
};

/**
 * Appears as the nullable code in the userErrors of the cart mutations below. Code that switches
 * on it needs a branch for null, where message is what remains to show.
 */
export type CartErrorCode =
  | 'INVALID'
  | 'INVALID_MERCHANDISE_LINE'
  | 'LESS_THAN'
  | 'MISSING_DISCOUNT_CODE'
  | 'MISSING_NOTE';

/**
 * An empty object satisfies this type, so a cart can be requested with no lines, buyer or note.
 * Lines given here use CartLineInput, the same shape that cartApiLinesAdd takes afterwards.
 */
export type CartInput = {
  attributes?: Array<AttributeInput> | null | undefined;
  buyerIdentity?: CartBuyerIdentityInput | null | undefined;
  discountCodes?: Array<string> | null | undefined;
  lines?: Array<CartLineInput> | null | undefined;
  note?: string | null | undefined;
};

/**
 * Only merchandiseId is required. There is no line id, because the line does not exist yet; the id
 * appears on CartApiLineFragment once the cart is returned and is what later updates and removals
 * need.
 */
export type CartLineInput = {
  attributes?: Array<AttributeInput> | null | undefined;
  merchandiseId: string;
  quantity?: number | null | undefined;
  sellingPlanId?: string | null | undefined;
};

/**
 * Changes an existing line, so the required field moves from merchandiseId to id. To set a line to
 * three units, send its id with quantity 3; merchandiseId is needed only to switch the line to
 * another variant.
 */
export type CartLineUpdateInput = {
  attributes?: Array<AttributeInput> | null | undefined;
  /**
   * The cart line's own id, as read from CartApiLineFragment. The variant id found under
   * merchandise is also a string, so the compiler will not notice if the two are mixed up.
   */
  id: string;
  merchandiseId?: string | null | undefined;
  quantity?: number | null | undefined;
  sellingPlanId?: string | null | undefined;
};

/**
 * Unlike the cart's buyer identity, this carries nothing but a country, and the country may not be
 * null. To leave it unspecified, omit the whole buyerIdentity from CheckoutCreateInput.
 */
export type CheckoutBuyerIdentityInput = {
  countryCode: CountryCode;
};

/**
 * Checkout counterpart of CartInput with different names for similar parts: lineItems instead of
 * lines, customAttributes instead of attributes, and email at the top level instead of inside
 * buyerIdentity. A CartInput therefore has to be mapped, not passed along.
 */
export type CheckoutCreateInput = {
  allowPartialAddresses?: boolean | null | undefined;
  buyerIdentity?: CheckoutBuyerIdentityInput | null | undefined;
  customAttributes?: Array<AttributeInput> | null | undefined;
  email?: string | null | undefined;
  lineItems?: Array<CheckoutLineItemInput> | null | undefined;
  note?: string | null | undefined;
  presentmentCurrencyCode?: CurrencyCode | null | undefined;
  shippingAddress?: MailingAddressInput | null | undefined;
};

/**
 * One union serves the checkoutUserErrors of all the checkout mutations, so a given mutation's
 * type does not say which codes it can really produce. Keep a default branch, and allow for the
 * null that the code field also permits.
 */
export type CheckoutErrorCode =
  | 'ALREADY_COMPLETED'
  | 'BAD_DOMAIN'
  | 'BLANK'
  | 'CART_DOES_NOT_MEET_DISCOUNT_REQUIREMENTS_NOTICE'
  | 'CUSTOMER_ALREADY_USED_ONCE_PER_CUSTOMER_DISCOUNT_NOTICE'
  | 'DISCOUNT_ALREADY_APPLIED'
  | 'DISCOUNT_DISABLED'
  | 'DISCOUNT_EXPIRED'
  | 'DISCOUNT_LIMIT_REACHED'
  | 'DISCOUNT_NOT_FOUND'
  | 'EMPTY'
  | 'EXPIRED_QUEUE_TOKEN'
  | 'GIFT_CARD_ALREADY_APPLIED'
  | 'GIFT_CARD_CODE_INVALID'
  | 'GIFT_CARD_CURRENCY_MISMATCH'
  | 'GIFT_CARD_DEPLETED'
  | 'GIFT_CARD_DISABLED'
  | 'GIFT_CARD_EXPIRED'
  | 'GIFT_CARD_NOT_FOUND'
  | 'GIFT_CARD_UNUSABLE'
  | 'GREATER_THAN_OR_EQUAL_TO'
  | 'INVALID'
  | 'INVALID_COUNTRY_AND_CURRENCY'
  | 'INVALID_FOR_COUNTRY'
  | 'INVALID_FOR_COUNTRY_AND_PROVINCE'
  | 'INVALID_PROVINCE_IN_COUNTRY'
  | 'INVALID_QUEUE_TOKEN'
  | 'INVALID_REGION_IN_COUNTRY'
  | 'INVALID_STATE_IN_COUNTRY'
  | 'LESS_THAN'
  | 'LESS_THAN_OR_EQUAL_TO'
  | 'LINE_ITEM_NOT_FOUND'
  | 'LOCKED'
  | 'MISSING_PAYMENT_INPUT'
  | 'NOT_ENOUGH_IN_STOCK'
  | 'NOT_SUPPORTED'
  | 'PRESENT'
  | 'SHIPPING_RATE_EXPIRED'
  | 'THROTTLED_DURING_CHECKOUT'
  | 'TOO_LONG'
  | 'TOTAL_PRICE_MISMATCH'
  | 'UNABLE_TO_APPLY';

/**
 * Quantity is mandatory here, while CartLineInput lets it be omitted. The item is named by
 * variantId instead of merchandiseId, so converting a cart line means renaming fields and
 * supplying an explicit quantity.
 */
export type CheckoutLineItemInput = {
  customAttributes?: Array<AttributeInput> | null | undefined;
  quantity: number;
  variantId: string;
};

/**
 * Even id is optional in this type, in contrast to CartLineUpdateInput. The compiler therefore
 * accepts an update that names no line item, and callers cannot rely on type checking to catch a
 * forgotten id.
 */
export type CheckoutLineItemUpdateInput = {
  customAttributes?: Array<AttributeInput> | null | undefined;
  id?: string | null | undefined;
  quantity?: number | null | undefined;
  variantId?: string | null | undefined;
};

/**
 * Two-letter codes used both for input and for reading. Not all country codes in this file use the
 * union: the address of a store location in VariantFragment types countryCode as a plain nullable
 * string, so a value from there needs checking before it is used as a CountryCode.
 */
export type CountryCode =
  | 'AC'
  | 'AD'
  | 'AE'
  | 'AF'
  | 'AG'
  | 'AI'
  | 'AL'
  | 'AM'
  | 'AN'
  | 'AO'
  | 'AR'
  | 'AT'
  | 'AU'
  | 'AW'
  | 'AX'
  | 'AZ'
  | 'BA'
  | 'BB'
  | 'BD'
  | 'BE'
  | 'BF'
  | 'BG'
  | 'BH'
  | 'BI'
  | 'BJ'
  | 'BL'
  | 'BM'
  | 'BN'
  | 'BO'
  | 'BQ'
  | 'BR'
  | 'BS'
  | 'BT'
  | 'BV'
  | 'BW'
  | 'BY'
  | 'BZ'
  | 'CA'
  | 'CC'
  | 'CD'
  | 'CF'
  | 'CG'
  | 'CH'
  | 'CI'
  | 'CK'
  | 'CL'
  | 'CM'
  | 'CN'
  | 'CO'
  | 'CR'
  | 'CU'
  | 'CV'
  | 'CW'
  | 'CX'
  | 'CY'
  | 'CZ'
  | 'DE'
  | 'DJ'
  | 'DK'
  | 'DM'
  | 'DO'
  | 'DZ'
  | 'EC'
  | 'EE'
  | 'EG'
  | 'EH'
  | 'ER'
  | 'ES'
  | 'ET'
  | 'FI'
  | 'FJ'
  | 'FK'
  | 'FO'
  | 'FR'
  | 'GA'
  | 'GB'
  | 'GD'
  | 'GE'
  | 'GF'
  | 'GG'
  | 'GH'
  | 'GI'
  | 'GL'
  | 'GM'
  | 'GN'
  | 'GP'
  | 'GQ'
  | 'GR'
  | 'GS'
  | 'GT'
  | 'GW'
  | 'GY'
  | 'HK'
  | 'HM'
  | 'HN'
  | 'HR'
  | 'HT'
  | 'HU'
  | 'ID'
  | 'IE'
  | 'IL'
  | 'IM'
  | 'IN'
  | 'IO'
  | 'IQ'
  | 'IR'
  | 'IS'
  | 'IT'
  | 'JE'
  | 'JM'
  | 'JO'
  | 'JP'
  | 'KE'
  | 'KG'
  | 'KH'
  | 'KI'
  | 'KM'
  | 'KN'
  | 'KP'
  | 'KR'
  | 'KW'
  | 'KY'
  | 'KZ'
  | 'LA'
  | 'LB'
  | 'LC'
  | 'LI'
  | 'LK'
  | 'LR'
  | 'LS'
  | 'LT'
  | 'LU'
  | 'LV'
  | 'LY'
  | 'MA'
  | 'MC'
  | 'MD'
  | 'ME'
  | 'MF'
  | 'MG'
  | 'MK'
  | 'ML'
  | 'MM'
  | 'MN'
  | 'MO'
  | 'MQ'
  | 'MR'
  | 'MS'
  | 'MT'
  | 'MU'
  | 'MV'
  | 'MW'
  | 'MX'
  | 'MY'
  | 'MZ'
  | 'NA'
  | 'NC'
  | 'NE'
  | 'NF'
  | 'NG'
  | 'NI'
  | 'NL'
  | 'NO'
  | 'NP'
  | 'NR'
  | 'NU'
  | 'NZ'
  | 'OM'
  | 'PA'
  | 'PE'
  | 'PF'
  | 'PG'
  | 'PH'
  | 'PK'
  | 'PL'
  | 'PM'
  | 'PN'
  | 'PS'
  | 'PT'
  | 'PY'
  | 'QA'
  | 'RE'
  | 'RO'
  | 'RS'
  | 'RU'
  | 'RW'
  | 'SA'
  | 'SB'
  | 'SC'
  | 'SD'
  | 'SE'
  | 'SG'
  | 'SH'
  | 'SI'
  | 'SJ'
  | 'SK'
  | 'SL'
  | 'SM'
  | 'SN'
  | 'SO'
  | 'SR'
  | 'SS'
  | 'ST'
  | 'SV'
  | 'SX'
  | 'SY'
  | 'SZ'
  | 'TA'
  | 'TC'
  | 'TD'
  | 'TF'
  | 'TG'
  | 'TH'
  | 'TJ'
  | 'TK'
  | 'TL'
  | 'TM'
  | 'TN'
  | 'TO'
  | 'TR'
  | 'TT'
  | 'TV'
  | 'TW'
  | 'TZ'
  | 'UA'
  | 'UG'
  | 'UM'
  | 'US'
  | 'UY'
  | 'UZ'
  | 'VA'
  | 'VC'
  | 'VE'
  | 'VG'
  | 'VN'
  | 'VU'
  | 'WF'
  | 'WS'
  | 'XK'
  | 'YE'
  | 'YT'
  | 'ZA'
  | 'ZM'
  | 'ZW'
  | 'ZZ';

/**
 * Pays with a vaultId reference; the type has no field for a card number or expiry date. The
 * billing address is required as an object, yet all of its own fields are optional, so an empty
 * address still type-checks.
 */
export type CreditCardPaymentInputV2 = {
  billingAddress: MailingAddressInput;
  /**
   * An idempotency key identifies one payment attempt. Reuse the same key when retrying after a
   * lost response, and make a new one for a new payment; a fresh key on a retry would make it look
   * like a second charge.
   */
  idempotencyKey: string;
  /**
   * The read-side money objects have the same two fields, so a value such as paymentDueV2 from
   * CartFragment can be assigned here without converting the amount to a number.
   */
  paymentAmount: MoneyInput;
  test?: boolean | null | undefined;
  vaultId: string;
};

/**
 * Not each member is a currency in present circulation: XXX is the ISO 4217 code for no currency,
 * and LTL and LVL were replaced by the euro. Code that formats or offers currencies should not
 * treat the union as a menu; PaymentSettingsQuery returns the enabled ones.
 */
export type CurrencyCode =
  | 'AED'
  | 'AFN'
  | 'ALL'
  | 'AMD'
  | 'ANG'
  | 'AOA'
  | 'ARS'
  | 'AUD'
  | 'AWG'
  | 'AZN'
  | 'BAM'
  | 'BBD'
  | 'BDT'
  | 'BGN'
  | 'BHD'
  | 'BIF'
  | 'BMD'
  | 'BND'
  | 'BOB'
  | 'BRL'
  | 'BSD'
  | 'BTN'
  | 'BWP'
  | 'BYN'
  | 'BYR'
  | 'BZD'
  | 'CAD'
  | 'CDF'
  | 'CHF'
  | 'CLP'
  | 'CNY'
  | 'COP'
  | 'CRC'
  | 'CVE'
  | 'CZK'
  | 'DJF'
  | 'DKK'
  | 'DOP'
  | 'DZD'
  | 'EGP'
  | 'ERN'
  | 'ETB'
  | 'EUR'
  | 'FJD'
  | 'FKP'
  | 'GBP'
  | 'GEL'
  | 'GHS'
  | 'GIP'
  | 'GMD'
  | 'GNF'
  | 'GTQ'
  | 'GYD'
  | 'HKD'
  | 'HNL'
  | 'HRK'
  | 'HTG'
  | 'HUF'
  | 'IDR'
  | 'ILS'
  | 'INR'
  | 'IQD'
  | 'IRR'
  | 'ISK'
  | 'JEP'
  | 'JMD'
  | 'JOD'
  | 'JPY'
  | 'KES'
  | 'KGS'
  | 'KHR'
  | 'KID'
  | 'KMF'
  | 'KRW'
  | 'KWD'
  | 'KYD'
  | 'KZT'
  | 'LAK'
  | 'LBP'
  | 'LKR'
  | 'LRD'
  | 'LSL'
  | 'LTL'
  | 'LVL'
  | 'LYD'
  | 'MAD'
  | 'MDL'
  | 'MGA'
  | 'MKD'
  | 'MMK'
  | 'MNT'
  | 'MOP'
  | 'MRU'
  | 'MUR'
  | 'MVR'
  | 'MWK'
  | 'MXN'
  | 'MYR'
  | 'MZN'
  | 'NAD'
  | 'NGN'
  | 'NIO'
  | 'NOK'
  | 'NPR'
  | 'NZD'
  | 'OMR'
  | 'PAB'
  | 'PEN'
  | 'PGK'
  | 'PHP'
  | 'PKR'
  | 'PLN'
  | 'PYG'
  | 'QAR'
  | 'RON'
  | 'RSD'
  | 'RUB'
  | 'RWF'
  | 'SAR'
  | 'SBD'
  | 'SCR'
  | 'SDG'
  | 'SEK'
  | 'SGD'
  | 'SHP'
  | 'SLL'
  | 'SOS'
  | 'SRD'
  | 'SSP'
  | 'STD'
  | 'SYP'
  | 'SZL'
  | 'THB'
  | 'TJS'
  | 'TMT'
  | 'TND'
  | 'TOP'
  | 'TRY'
  | 'TTD'
  | 'TWD'
  | 'TZS'
  | 'UAH'
  | 'UGX'
  | 'USD'
  | 'UYU'
  | 'UZS'
  | 'VEF'
  | 'VES'
  | 'VND'
  | 'VUV'
  | 'WST'
  | 'XAF'
  | 'XCD'
  | 'XOF'
  | 'XPF'
  | 'XXX'
  | 'YER'
  | 'ZAR'
  | 'ZMW';

/**
 * Credentials exchanged for an access token. Other customer operations in this file take that
 * token as a string variable, so the password is needed again only to obtain a new token this way.
 */
export type CustomerAccessTokenCreateInput = {
  email: string;
  password: string;
};

/**
 * Email and password are the only required fields. Creating a customer does not return an access
 * token in CustomerCreateMutation, so signing the new customer in takes a separate
 * customerAccessTokenCreate call with the same two values.
 */
export type CustomerCreateInput = {
  acceptsMarketing?: boolean | null | undefined;
  email: string;
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  password: string;
  phone?: string | null | undefined;
};

/**
 * Found only where customerUserErrors selects code. The results of customerCreate,
 * customerAccessTokenDelete and customerAccessTokenRenew leave code out, so errors from those
 * offer only field and message.
 */
export type CustomerErrorCode =
  | 'ALREADY_ENABLED'
  | 'BAD_DOMAIN'
  | 'BLANK'
  | 'CONTAINS_HTML_TAGS'
  | 'CONTAINS_URL'
  | 'CUSTOMER_DISABLED'
  | 'INVALID'
  | 'INVALID_MULTIPASS_REQUEST'
  | 'NOT_FOUND'
  | 'PASSWORD_STARTS_OR_ENDS_WITH_WHITESPACE'
  | 'TAKEN'
  | 'TOKEN_INVALID'
  | 'TOO_LONG'
  | 'TOO_SHORT'
  | 'UNIDENTIFIED_CUSTOMER';

/**
 * Same fields as CustomerCreateInput but all optional, which permits partial changes: send only
 * phone to describe a phone change. The customer is identified by the access token in the mutation
 * variables, not by anything in this object.
 */
export type CustomerUpdateInput = {
  acceptsMarketing?: boolean | null | undefined;
  email?: string | null | undefined;
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  password?: string | null | undefined;
  phone?: string | null | undefined;
};

/**
 * Lists wallets the shop supports, as returned by PaymentSettingsQuery. It says nothing about
 * whether the buyer's device can use them, which has to be tested separately in the browser.
 */
export type DigitalWallet =
  | 'ANDROID_PAY'
  | 'APPLE_PAY'
  | 'GOOGLE_PAY'
  | 'SHOPIFY_PAY';

/**
 * Tells how a discount's value is spread over its targets. Read it together with value: a MoneyV2
 * of 10.00 means something different when split ACROSS lines than when applied to EACH.
 */
export type DiscountApplicationAllocationMethod =
  | 'ACROSS'
  | 'EACH'
  | 'ONE';

/**
 * Says how the discounted lines were chosen, while DiscountApplicationTargetType says what kind of
 * line is discounted. Both are needed to describe a discount fully.
 */
export type DiscountApplicationTargetSelection =
  | 'ALL'
  | 'ENTITLED'
  | 'EXPLICIT';

/**
 * Separates discounts on goods from discounts on delivery. In CartFragment the shares taken off
 * shipping are listed in shippingDiscountAllocations, apart from the discountAllocations on the
 * items.
 */
export type DiscountApplicationTargetType =
  | 'LINE_ITEM'
  | 'SHIPPING_LINE';

/**
 * All fields are optional and country and province are free strings, so completeness is not
 * checked by the compiler. An AddressFragment should be mapped field by field rather than sent
 * whole: it also holds id, formatted, latitude and others that this input does not define, and
 * GraphQL rejects unknown input fields.
 */
export type MailingAddressInput = {
  address1?: string | null | undefined;
  address2?: string | null | undefined;
  city?: string | null | undefined;
  company?: string | null | undefined;
  country?: string | null | undefined;
  firstName?: string | null | undefined;
  lastName?: string | null | undefined;
  phone?: string | null | undefined;
  province?: string | null | undefined;
  zip?: string | null | undefined;
};

/**
 * Repeats what __typename already tells, but each media fragment types it as the full union.
 * Testing mediaContentType === 'VIDEO' therefore does not narrow the object; test __typename to
 * reach fields such as sources.
 */
export type MediaContentType =
  | 'EXTERNAL_VIDEO'
  | 'IMAGE'
  | 'MODEL_3D'
  | 'VIDEO';

/**
 * Present only on external videos, where it names the site that serves embeddedUrl. Player code
 * can choose its embed parameters from this instead of parsing the URL.
 */
export type MediaHost =
  | 'VIMEO'
  | 'YOUTUBE';

/**
 * The amount is a decimal string, which avoids binary rounding: in JavaScript 0.1 + 0.2 gives
 * 0.30000000000000004. Do sums in minor units or with a decimal helper, and turn the result back
 * into a string.
 */
export type MoneyInput = {
  amount: string;
  currencyCode: CurrencyCode;
};

/**
 * Nullable on OrderFragment, unlike the fulfillment status beside it, so an order can arrive with
 * no payment state to display.
 */
export type OrderFinancialStatus =
  | 'AUTHORIZED'
  | 'PAID'
  | 'PARTIALLY_PAID'
  | 'PARTIALLY_REFUNDED'
  | 'PENDING'
  | 'REFUNDED'
  | 'VOIDED';

/**
 * Independent of payment: an order may be PAID and UNFULFILLED at once. OrderFragment types it
 * without null, so a label lookup needs no empty case, only coverage of these members.
 */
export type OrderFulfillmentStatus =
  | 'FULFILLED'
  | 'IN_PROGRESS'
  | 'ON_HOLD'
  | 'OPEN'
  | 'PARTIALLY_FULFILLED'
  | 'PENDING_FULFILLMENT'
  | 'RESTOCKED'
  | 'SCHEDULED'
  | 'UNFULFILLED';

/**
 * Shares its name with a constant in sort-keys.ts whose values are exactly these strings. Because
 * that object is declared as const, ProductCollectionSortKeys.Created has the literal type
 * 'CREATED' and can be assigned to this union. Only ProductIndexQueryVariables takes it, since
 * MANUAL and COLLECTION_DEFAULT have a meaning only within a collection.
 */
export type ProductCollectionSortKeys =
  | 'BEST_SELLING'
  | 'COLLECTION_DEFAULT'
  | 'CREATED'
  | 'ID'
  | 'MANUAL'
  | 'PRICE'
  | 'RELEVANCE'
  | 'TITLE';

/**
 * Orders the products and search queries, which are not tied to a collection. A shared sort
 * control must translate some choices: newest first is CREATED_AT here but CREATED in the
 * collection union, and both need reverse set to true.
 */
export type ProductSortKeys =
  | 'BEST_SELLING'
  | 'CREATED_AT'
  | 'ID'
  | 'PRICE'
  | 'PRODUCT_TYPE'
  | 'RELEVANCE'
  | 'TITLE'
  | 'UPDATED_AT'
  | 'VENDOR';

/**
 * Describes what the transaction did, not whether it worked. An AUTHORIZATION reserves money and a
 * CAPTURE takes it, so check the kind as well as statusV2 before reporting funds as collected.
 */
export type TransactionKind =
  | 'AUTHORIZATION'
  | 'CAPTURE'
  | 'CHANGE'
  | 'EMV_AUTHORIZATION'
  | 'SALE';

/**
 * PENDING is neither success nor failure, and statusV2 on a payment's transaction can also be
 * null. Testing only for SUCCESS and treating the rest as failed would misreport payments still in
 * progress.
 */
export type TransactionStatus =
  | 'ERROR'
  | 'FAILURE'
  | 'PENDING'
  | 'SUCCESS';

/**
 * Names the dimension being priced, such as VOLUME, while the next union names the actual unit.
 * Both are nullable in the variant's unitPriceMeasurement, so either may be missing even when the
 * measurement object exists.
 */
export type UnitPriceMeasurementMeasuredType =
  | 'AREA'
  | 'LENGTH'
  | 'VOLUME'
  | 'WEIGHT';

/**
 * Units of different dimensions share this union, so nothing in the types stops KG from being
 * paired with VOLUME. With referenceValue 100 and referenceUnit ML, unitPrice is to be read as the
 * price per 100 ML.
 */
export type UnitPriceMeasurementMeasuredUnit =
  | 'CL'
  | 'CM'
  | 'G'
  | 'KG'
  | 'L'
  | 'M'
  | 'M2'
  | 'M3'
  | 'MG'
  | 'ML'
  | 'MM';

/**
 * VariantFragment returns this even when weight is null, so the unit alone is no sign that a
 * weight is known. Convert before adding weights of different variants, as each carries its own
 * unit.
 */
export type WeightUnit =
  | 'GRAMS'
  | 'KILOGRAMS'
  | 'OUNCES'
  | 'POUNDS';

/**
 * Value is a string whatever kind of data it holds, and type tells how to interpret it. Numbers,
 * booleans and JSON must be parsed by the consumer. Namespace and key together name the field, so
 * matching on key alone can pick up one from another namespace.
 */
export type MetafieldFragment = { createdAt: string, description: string | null, id: string, key: string, namespace: string, type: string, updatedAt: string, value: string };

/**
 * Only originalSrc is certain to be present. The id may be null, which makes it unsuitable as a
 * list key without a fallback, and width and height may be null, so guard any aspect ratio
 * calculation against them.
 */
export type ImageFragment = { id: string | null, originalSrc: string, altText: string | null, height: number | null, width: number | null };

/**
 * Distinguishes two kinds of missing data. A question mark, as on quantityAvailable and
 * storeAvailability, means the key can be absent, which goes with the includeInventory and
 * includeStoreAvailability variables; null means the field was returned without a value. An absent
 * quantity must not be shown as zero stock. A null compareAtPriceV2 means there is no earlier
 * price to strike through.
 */
export type VariantFragment = { availableForSale: boolean, currentlyNotInStock: boolean, id: string, quantityAvailable?: number | null, requiresShipping: boolean, sku: string | null, title: string, weight: number | null, weightUnit: WeightUnit, metafields: { edges: Array<{ node: MetafieldFragment }> }, storeAvailability?: { edges: Array<{ node: { available: boolean, pickUpTime: string, location: { id: string, name: string, address: { address1: string | null, address2: string | null, city: string | null, country: string | null, countryCode: string | null, formatted: Array<string>, latitude: number | null, longitude: number | null, phone: string | null, province: string | null, provinceCode: string | null, zip: string | null } } } }> }, compareAtPriceV2: { amount: string, currencyCode: CurrencyCode } | null, image: ImageFragment | null, priceV2: { amount: string, currencyCode: CurrencyCode }, selectedOptions: Array<{ name: string, value: string }>, unitPrice: { amount: string, currencyCode: CurrencyCode } | null, unitPriceMeasurement: { measuredType: UnitPriceMeasurementMeasuredType | null, quantityUnit: UnitPriceMeasurementMeasuredUnit | null, quantityValue: number, referenceUnit: UnitPriceMeasurementMeasuredUnit | null, referenceValue: number } | null, swatch1x: { alt: string | null, uri: string } | null, swatch2x: { alt: string | null, uri: string } | null, swatch3x: { alt: string | null, uri: string } | null };

/**
 * Has an embeddedUrl and host but no sources, so it needs an embedded player instead of a video
 * element.
 */
type Media_ExternalVideo_Fragment = { __typename: 'ExternalVideo', embeddedUrl: string, host: MediaHost, id: string, alt: string | null, mediaContentType: MediaContentType, previewImage: ImageFragment | null };

/**
 * Both image and previewImage may be null, and they are separate selections. Code that displays
 * this member should be ready to find neither.
 */
type Media_MediaImage_Fragment = { __typename: 'MediaImage', id: string, alt: string | null, mediaContentType: MediaContentType, image: ImageFragment | null, previewImage: ImageFragment | null };

/**
 * Each source gives format, mimeType and filesize, but no width or height, unlike the sources of a
 * video. A viewer can use filesize to pick a lighter file.
 */
type Media_Model3d_Fragment = { __typename: 'Model3d', id: string, alt: string | null, mediaContentType: MediaContentType, sources: Array<{ filesize: number, format: string, mimeType: string, url: string }>, previewImage: ImageFragment | null };

/**
 * Sources are alternatives for the same clip. Choose by mimeType for playback support and by width
 * and height for the space available; an empty array is also allowed by the type.
 */
type Media_Video_Fragment = { __typename: 'Video', id: string, alt: string | null, mediaContentType: MediaContentType, sources: Array<{ format: string, height: number, mimeType: string, url: string, width: number }>, previewImage: ImageFragment | null };

/**
 * Discriminated by __typename, so a switch on it gives access to the fields of one member.
 * ProductFragment spells out the same four members in place of this name; the two are structurally
 * the same, and a function taking MediaFragment accepts its media nodes.
 */
export type MediaFragment =
  | Media_ExternalVideo_Fragment
  | Media_MediaImage_Fragment
  | Media_Model3d_Fragment
  | Media_Video_Fragment
;

/**
 * Full product as used on detail pages and in search. Lists come as edges with nodes and must be
 * unwrapped. Only variants brings pageInfo and cursors, so a cut-off variant list can be detected
 * through hasNextPage, while for images, media, collections and metafields the result gives no
 * sign of truncation. Tags and totalInventory may be absent, in step with includeProductTags and
 * includeInventory.
 */
export type ProductFragment = { availableForSale: boolean, createdAt: string, description: string, descriptionHtml: string, handle: string, id: string, onlineStoreUrl: string | null, productType: string, publishedAt: string, tags?: Array<string>, title: string, totalInventory?: number | null, updatedAt: string, vendor: string, collections: { edges: Array<{ node: { id: string, title: string, handle: string } }> }, images: { edges: Array<{ node: ImageFragment }> }, media: { edges: Array<{ node:
        | Media_ExternalVideo_Fragment
        | Media_MediaImage_Fragment
        | Media_Model3d_Fragment
        | Media_Video_Fragment
       }> }, metafields: { edges: Array<{ node: MetafieldFragment }> }, variants: { pageInfo: { hasNextPage: boolean, hasPreviousPage: boolean }, edges: Array<{ cursor: string, node: VariantFragment }> }, compareAtPriceRange: { maxVariantPrice: { amount: string, currencyCode: CurrencyCode }, minVariantPrice: { amount: string, currencyCode: CurrencyCode } }, options: Array<{ id: string, name: string, values: Array<string> }>, priceRange: { maxVariantPrice: { amount: string, currencyCode: CurrencyCode }, minVariantPrice: { amount: string, currencyCode: CurrencyCode } }, seo: { description: string | null, title: string | null } };

/**
 * The three kinds of adjustment put their number in different fields: adjustmentAmount is taken
 * off, price replaces the price, and adjustmentPercentage is a bare number. Narrow on __typename
 * first. For a price of 50.00, a fixed amount of 5.00 gives 45.00, whereas a fixed price of 5.00
 * gives 5.00.
 */
export type SellingPlanFragment = { description: string | null, id: string, name: string, recurringDeliveries: boolean, options: Array<{ name: string | null, value: string | null }>, priceAdjustments: Array<{ orderCount: number | null, adjustmentValue:
      | { __typename: 'SellingPlanFixedAmountPriceAdjustment', adjustmentAmount: { amount: string, currencyCode: CurrencyCode } }
      | { __typename: 'SellingPlanFixedPriceAdjustment', price: { amount: string, currencyCode: CurrencyCode } }
      | { __typename: 'SellingPlanPercentagePriceAdjustment', adjustmentPercentage: number }
     }> };

/**
 * The plan applied to a particular item, with prices already worked out. Prefer these to
 * recomputing them from the plan's adjustments. For a prepaid plan price and perDeliveryPrice can
 * differ, since one purchase may cover several deliveries.
 */
export type SellingPlanAllocationFragment = { priceAdjustments: Array<{ compareAtPrice: { amount: string, currencyCode: CurrencyCode }, perDeliveryPrice: { amount: string, currencyCode: CurrencyCode }, price: { amount: string, currencyCode: CurrencyCode }, unitPrice: { amount: string, currencyCode: CurrencyCode } | null }>, sellingPlan: SellingPlanFragment };

/**
 * A line of a Cart API cart. Both members of the discountAllocations union are identical and carry
 * no __typename, so the amount can be read without narrowing but the kind of discount cannot be
 * told. Merchandise is a variant with its product merged in, which makes merchandise.title the
 * variant's title and merchandise.product.title the product's. The selling plan can be absent,
 * when not requested, or null, when the line has none.
 */
export type CartApiLineFragment = { id: string, quantity: number, attributes: Array<{ key: string, value: string | null }>, discountAllocations: Array<
    | { discountedAmount: { amount: string, currencyCode: CurrencyCode } }
    | { discountedAmount: { amount: string, currencyCode: CurrencyCode } }
  >, estimatedCost: { subtotalAmount: { amount: string, currencyCode: CurrencyCode }, totalAmount: { amount: string, currencyCode: CurrencyCode } }, merchandise: (
    { product: ProductFragment }
    & VariantFragment
  ), sellingPlanAllocation?: SellingPlanAllocationFragment | null };

/**
 * Nearly all parts may be null; only id and the formatted lines are certain. Use formatted for
 * display instead of joining the parts, which would leave gaps. For comparing countries
 * countryCodeV2 is the typed code, while country is a display string.
 */
export type AddressFragment = { address1: string | null, address2: string | null, city: string | null, company: string | null, country: string | null, countryCodeV2: CountryCode | null, firstName: string | null, formatted: Array<string>, formattedArea: string | null, id: string, lastName: string | null, latitude: number | null, longitude: number | null, name: string | null, phone: string | null, province: string | null, provinceCode: string | null, zip: string | null };

/**
 * The default is given only as an id, so it must be looked up in the list: if defaultAddress.id
 * equals edges[1].node.id, the second address is the default. A null defaultAddress means that
 * none is marked. The list has no pageInfo, so the default may also fail to turn up in it.
 */
export type SavedAddressesFragment = { addresses: { edges: Array<{ node: AddressFragment }> }, defaultAddress: { id: string } | null };

/**
 * Joins the profile fields with the saved addresses, so a function that takes
 * SavedAddressesFragment also accepts a customer. Tags may be absent, which corresponds to
 * includeCustomerTags being false, and should then be read as not requested instead of as an empty
 * list.
 */
export type CustomerFragment = (
  { acceptsMarketing: boolean, createdAt: string, displayName: string, email: string | null, firstName: string | null, id: string, lastName: string | null, phone: string | null, tags?: Array<string>, updatedAt: string, metafields: { edges: Array<{ node: MetafieldFragment }> } }
  & SavedAddressesFragment
);

/**
 * Cart as returned by the Cart API, distinct from CartFragment, which is built from a Checkout.
 * Costs are estimates, and tax and duty may be null, which is not the same as zero. A discount
 * code can be listed with applicable false, so its presence does not prove a reduction. Buyers
 * proceed through checkoutUrl.
 */
export type CartApiObjectFragment = { checkoutUrl: string, createdAt: string, id: string, note: string | null, updatedAt: string, lines: { edges: Array<{ node: CartApiLineFragment }> }, attributes: Array<{ key: string, value: string | null }>, buyerIdentity: { countryCode: CountryCode | null, email: string | null, phone: string | null, customer: CustomerFragment | null }, discountCodes: Array<{ applicable: boolean, code: string }>, estimatedCost: { subtotalAmount: { amount: string, currencyCode: CurrencyCode }, totalAmount: { amount: string, currencyCode: CurrencyCode }, totalDutyAmount: { amount: string, currencyCode: CurrencyCode } | null, totalTaxAmount: { amount: string, currencyCode: CurrencyCode } | null } };

/**
 * Applied without the buyer entering anything, so it has a title and no code. The value is either
 * money or a percentage: read amount for MoneyV2 and percentage for PricingPercentageValue after
 * narrowing on value.__typename.
 */
type DiscountApplication_AutomaticDiscountApplication_Fragment = { __typename: 'AutomaticDiscountApplication', title: string, allocationMethod: DiscountApplicationAllocationMethod, targetSelection: DiscountApplicationTargetSelection, targetType: DiscountApplicationTargetType, value:
    | { __typename: 'MoneyV2', amount: string, currencyCode: CurrencyCode }
    | { __typename: 'PricingPercentageValue', percentage: number }
   };

/**
 * The only discount kind with code and applicable in place of title. Reading title across the
 * whole union fails to compile, so a display name needs a branch such as code here and title
 * elsewhere.
 */
type DiscountApplication_DiscountCodeApplication_Fragment = { __typename: 'DiscountCodeApplication', applicable: boolean, code: string, allocationMethod: DiscountApplicationAllocationMethod, targetSelection: DiscountApplicationTargetSelection, targetType: DiscountApplicationTargetType, value:
    | { __typename: 'MoneyV2', amount: string, currencyCode: CurrencyCode }
    | { __typename: 'PricingPercentageValue', percentage: number }
   };

/**
 * Same fields as the automatic kind; only __typename tells them apart. Keep that field when
 * copying or caching the object, otherwise the origin of the discount is lost.
 */
type DiscountApplication_ManualDiscountApplication_Fragment = { __typename: 'ManualDiscountApplication', title: string, allocationMethod: DiscountApplicationAllocationMethod, targetSelection: DiscountApplicationTargetSelection, targetType: DiscountApplicationTargetType, value:
    | { __typename: 'MoneyV2', amount: string, currencyCode: CurrencyCode }
    | { __typename: 'PricingPercentageValue', percentage: number }
   };

/**
 * Shaped like the automatic and manual kinds, so one branch can render all three by title. Only
 * the discount code member needs its own handling.
 */
type DiscountApplication_ScriptDiscountApplication_Fragment = { __typename: 'ScriptDiscountApplication', title: string, allocationMethod: DiscountApplicationAllocationMethod, targetSelection: DiscountApplicationTargetSelection, targetType: DiscountApplicationTargetType, value:
    | { __typename: 'MoneyV2', amount: string, currencyCode: CurrencyCode }
    | { __typename: 'PricingPercentageValue', percentage: number }
   };

/**
 * Describes a discount as a whole. How much it takes off one item is not here but in the
 * allocatedAmount next to it in discountAllocations, so totals should be built from allocations
 * instead of from value.
 */
export type DiscountApplicationFragment =
  | DiscountApplication_AutomaticDiscountApplication_Fragment
  | DiscountApplication_DiscountCodeApplication_Fragment
  | DiscountApplication_ManualDiscountApplication_Fragment
  | DiscountApplication_ScriptDiscountApplication_Fragment
;

/**
 * Line of a checkout-based cart, matching CartApiLineFragment in purpose but not in shape: variant
 * instead of merchandise, customAttributes instead of attributes. The variant can be null, in
 * which case title and quantity are still available on the line itself, so render from those
 * instead of dropping the item.
 */
export type CartItemFragment = { id: string, quantity: number, title: string, customAttributes: Array<{ key: string, value: string | null }>, discountAllocations: Array<{ allocatedAmount: { amount: string, currencyCode: CurrencyCode }, discountApplication:
      | DiscountApplication_AutomaticDiscountApplication_Fragment
      | DiscountApplication_DiscountCodeApplication_Fragment
      | DiscountApplication_ManualDiscountApplication_Fragment
      | DiscountApplication_ScriptDiscountApplication_Fragment
     }>, unitPrice: { amount: string, currencyCode: CurrencyCode } | null, variant: (
    { product: ProductFragment }
    & VariantFragment
  ) | null };

/**
 * The handle is the identifier to send back: pass it as shippingRateHandle to
 * checkoutShippingLineUpdate to choose this rate. The title is for display only.
 */
export type ShippingRateFragment = { handle: string, title: string, priceV2: { amount: string, currencyCode: CurrencyCode } };

/**
 * Despite its name this is the selection made on a Checkout object, as the Checkout member of
 * CartByIdQuery shows. Amounts are kept at separate levels: lineItemsSubtotalPrice for the goods,
 * totalPriceV2 for the whole, and paymentDueV2 for what is still to be paid, with gift cards
 * listed in appliedGiftCards. Charge from paymentDueV2, not from the total. A non-null completedAt
 * marks a finished checkout, and orderStatusUrl may be null before then.
 */
export type CartFragment = { completedAt: string | null, createdAt: string, currencyCode: CurrencyCode, email: string | null, id: string, note: string | null, orderStatusUrl: string | null, ready: boolean, requiresShipping: boolean, taxExempt: boolean, taxesIncluded: boolean, updatedAt: string, webUrl: string, discountApplications: { edges: Array<{ cursor: string, node:
        | DiscountApplication_AutomaticDiscountApplication_Fragment
        | DiscountApplication_DiscountCodeApplication_Fragment
        | DiscountApplication_ManualDiscountApplication_Fragment
        | DiscountApplication_ScriptDiscountApplication_Fragment
       }> }, lineItems: { edges: Array<{ node: CartItemFragment }> }, appliedGiftCards: Array<{ id: string, lastCharacters: string, amountUsedV2: { amount: string, currencyCode: CurrencyCode }, balanceV2: { amount: string, currencyCode: CurrencyCode }, presentmentAmountUsed: { amount: string, currencyCode: CurrencyCode } }>, buyerIdentity: { countryCode: CountryCode | null }, customAttributes: Array<{ key: string, value: string | null }>, lineItemsSubtotalPrice: { amount: string, currencyCode: CurrencyCode }, paymentDueV2: { amount: string, currencyCode: CurrencyCode }, shippingAddress: AddressFragment | null, shippingDiscountAllocations: Array<{ allocatedAmount: { amount: string, currencyCode: CurrencyCode }, discountApplication:
      | DiscountApplication_AutomaticDiscountApplication_Fragment
      | DiscountApplication_DiscountCodeApplication_Fragment
      | DiscountApplication_ManualDiscountApplication_Fragment
      | DiscountApplication_ScriptDiscountApplication_Fragment
     }>, shippingLine: ShippingRateFragment | null, subtotalPriceV2: { amount: string, currencyCode: CurrencyCode }, totalDuties: { amount: string, currencyCode: CurrencyCode } | null, totalPriceV2: { amount: string, currencyCode: CurrencyCode }, totalTaxV2: { amount: string, currencyCode: CurrencyCode } };

/**
 * Outcome of a payment attempt, to be read in steps. While ready is false the result is not final;
 * a nextActionUrl means that the buyer has to be sent there to continue; errorMessage and
 * transaction.statusV2 tell how it ended. Transaction may be null, so its absence must not be
 * taken for success. Card details are limited to partial digits and a masked number.
 */
export type PaymentFragment = { errorMessage: string | null, id: string, idempotencyKey: string | null, nextActionUrl: string | null, ready: boolean, test: boolean, amountV2: { amount: string, currencyCode: CurrencyCode }, billingAddress: AddressFragment | null, checkout: { id: string }, creditCard: { brand: string | null, expiryMonth: number | null, expiryYear: number | null, firstDigits: string | null, firstName: string | null, lastDigits: string | null, lastName: string | null, maskedNumber: string | null } | null, transaction: { kind: TransactionKind, statusV2: TransactionStatus | null, test: boolean, amountV2: { amount: string, currencyCode: CurrencyCode } } | null };

/**
 * Keeps the ordered quantity beside currentQuantity, which can be lower after the order was
 * edited: ordered 3 with 1 removed gives quantity 3 and currentQuantity 2. The variant is a
 * reduced inline shape without prices and is not assignable to VariantFragment; take prices from
 * the line's totals. Variant and product metafields may each be absent, matching the two metadata
 * variables.
 */
export type OrderItemFragment = { currentQuantity: number, quantity: number, title: string, customAttributes: Array<{ key: string, value: string | null }>, discountAllocations: Array<{ allocatedAmount: { amount: string, currencyCode: CurrencyCode }, discountApplication:
      | DiscountApplication_AutomaticDiscountApplication_Fragment
      | DiscountApplication_DiscountCodeApplication_Fragment
      | DiscountApplication_ManualDiscountApplication_Fragment
      | DiscountApplication_ScriptDiscountApplication_Fragment
     }>, discountedTotalPrice: { amount: string, currencyCode: CurrencyCode }, originalTotalPrice: { amount: string, currencyCode: CurrencyCode }, variant: { availableForSale: boolean, currentlyNotInStock: boolean, id: string, requiresShipping: boolean, sku: string | null, title: string, weightUnit: WeightUnit, metafields?: { edges: Array<{ node: MetafieldFragment }> }, image: ImageFragment | null, selectedOptions: Array<{ name: string, value: string }>, product: { description: string, descriptionHtml: string, handle: string, id: string, onlineStoreUrl: string | null, productType: string, tags?: Array<string>, title: string, vendor: string, images: { edges: Array<{ node: ImageFragment }> }, metafields?: { edges: Array<{ node: MetafieldFragment }> }, options: Array<{ id: string, name: string, values: Array<string> }> } } | null };

/**
 * One shipment of an order. The node's quantity is the number sent in this shipment, while
 * lineItem.quantity is the number ordered: 2 of 5 means a partial delivery. The variant holds only
 * an id, so images and options come from matching that id against the order's own line items.
 * Tracking entries can lack a number or a URL.
 */
export type FulfillmentFragment = { trackingCompany: string | null, trackingInfo: Array<{ number: string | null, url: string | null }>, fulfillmentLineItems: { edges: Array<{ node: { quantity: number, lineItem: { currentQuantity: number, quantity: number, title: string, customAttributes: Array<{ key: string, value: string | null }>, discountAllocations: Array<{ allocatedAmount: { amount: string, currencyCode: CurrencyCode }, discountApplication:
              | DiscountApplication_AutomaticDiscountApplication_Fragment
              | DiscountApplication_DiscountCodeApplication_Fragment
              | DiscountApplication_ManualDiscountApplication_Fragment
              | DiscountApplication_ScriptDiscountApplication_Fragment
             }>, discountedTotalPrice: { amount: string, currencyCode: CurrencyCode }, originalTotalPrice: { amount: string, currencyCode: CurrencyCode }, variant: { id: string } | null } } }> } };

/**
 * Offers two sets of amounts: those beginning with current reflect later changes to the order,
 * while originalTotalPrice keeps the initial figure. Choose one set and do not mix them in a
 * single sum. LineItems may be absent, in step with includeLineItems, so code that lists orders
 * should not read absence as an empty order. SuccessfulFulfillments may be null as well as empty.
 */
export type OrderFragment = { canceledAt: string | null, currencyCode: CurrencyCode, customerLocale: string | null, customerUrl: string | null, edited: boolean, email: string | null, financialStatus: OrderFinancialStatus | null, fulfillmentStatus: OrderFulfillmentStatus, id: string, name: string, orderNumber: number, phone: string | null, processedAt: string, statusUrl: string, discountApplications: { edges: Array<{ cursor: string, node:
        | DiscountApplication_AutomaticDiscountApplication_Fragment
        | DiscountApplication_DiscountCodeApplication_Fragment
        | DiscountApplication_ManualDiscountApplication_Fragment
        | DiscountApplication_ScriptDiscountApplication_Fragment
       }> }, lineItems?: { edges: Array<{ node: OrderItemFragment }> }, metafields: { edges: Array<{ node: MetafieldFragment }> }, currentSubtotalPrice: { amount: string, currencyCode: CurrencyCode }, currentTotalDuties: { amount: string, currencyCode: CurrencyCode } | null, currentTotalPrice: { amount: string, currencyCode: CurrencyCode }, currentTotalTax: { amount: string, currencyCode: CurrencyCode }, originalTotalDuties: { amount: string, currencyCode: CurrencyCode } | null, originalTotalPrice: { amount: string, currencyCode: CurrencyCode }, shippingAddress: AddressFragment | null, subtotalPriceV2: { amount: string, currencyCode: CurrencyCode } | null, successfulFulfillments: Array<FulfillmentFragment> | null, totalPriceV2: { amount: string, currencyCode: CurrencyCode }, totalRefundedV2: { amount: string, currencyCode: CurrencyCode }, totalShippingPriceV2: { amount: string, currencyCode: CurrencyCode }, totalTaxV2: { amount: string, currencyCode: CurrencyCode } | null };

/**
 * Selected from a Collection, the schema's term for what is called a category here. It contains no
 * products; ProductIndexFragment adds them.
 */
export type CategoryFragment = { description: string, descriptionHtml: string, handle: string, id: string, title: string, updatedAt: string, metafields: { edges: Array<{ node: MetafieldFragment }> }, image: ImageFragment | null };

/**
 * Slim variant for listings: enough to match selected options and show swatches, but with no
 * price, stock count or image. Prices in a listing come from the product's ranges.
 */
export type BasicVariantFragment = { id: string, availableForSale: boolean, selectedOptions: Array<{ name: string, value: string }>, swatch1x: { alt: string | null, uri: string } | null, swatch2x: { alt: string | null, uri: string } | null, swatch3x: { alt: string | null, uri: string } | null };

/**
 * Light product for lists, without description, media or SEO data. Five fields can be absent:
 * tags, totalInventory, metafields, options and variants, each corresponding to an include
 * variable of the list queries. Unlike ProductFragment, where options and variants are required, a
 * card must cope without them. Equal minVariantPrice and maxVariantPrice amounts mean a single
 * price can be shown instead of a range.
 */
export type BasicProductFragment = { availableForSale: boolean, handle: string, id: string, onlineStoreUrl: string | null, productType: string, tags?: Array<string>, title: string, totalInventory?: number | null, vendor: string, images: { edges: Array<{ node: ImageFragment }> }, metafields?: { edges: Array<{ node: MetafieldFragment }> }, compareAtPriceRange: { maxVariantPrice: { amount: string, currencyCode: CurrencyCode }, minVariantPrice: { amount: string, currencyCode: CurrencyCode } }, options?: Array<{ id: string, name: string, values: Array<string> }>, priceRange: { maxVariantPrice: { amount: string, currencyCode: CurrencyCode }, minVariantPrice: { amount: string, currencyCode: CurrencyCode } }, variants?: { edges: Array<{ node: BasicVariantFragment }> } };

/**
 * Merges a page of products into the category itself, so one response supplies both the heading
 * and the grid. Cursors and pageInfo are under products and allow paging in both directions.
 */
export type ProductIndexFragment = (
  { products: { pageInfo: { hasNextPage: boolean, hasPreviousPage: boolean }, edges: Array<{ cursor: string, node: BasicProductFragment }> } }
  & CategoryFragment
);

/**
 * Beyond its own input, this repeats a set of selection variables found on the other mutations
 * that return the full cart. They decide what comes back, not what is changed, so callers should
 * send the same values throughout; otherwise a returned cart may lack fields that an earlier one
 * had.
 */
export type CartApiAttributesUpdateMutationVariables = Exact<{
  /**
   * A single item is accepted as well as an array because GraphQL coerces a lone value for a list
   * variable into a list of one. Passing { key, value } has the same effect as passing [{ key,
   * value }].
   */
  attributes: Array<AttributeInput> | AttributeInput;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  /**
   * The include variables are required booleans with no default in the type, so each caller has to
   * decide. False leads to an absent key in the result, which is why the matching fragment fields
   * carry a question mark.
   */
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Failure can show at three levels: the payload itself may be null, cart may be null inside it,
 * and userErrors may be filled although the request succeeded. Check userErrors before using the
 * cart. Field is a path to the offending input and may be null. The other cart mutations that
 * return a cart follow the same layout.
 */
export type CartApiAttributesUpdateMutation = { cartAttributesUpdate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Replaces buyer details and brings back the whole cart, which matters because the country can
 * change prices and duties. Use setCartUserToken when the refreshed cart is not needed.
 */
export type CartApiBuyerIdentityUpdateMutationVariables = Exact<{
  buyerIdentity: CartBuyerIdentityInput;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * The returned buyerIdentity.customer may be null even when userErrors is empty, for instance when
 * only a country was sent. Check it before treating the cart as belonging to a signed-in customer.
 */
export type CartApiBuyerIdentityUpdateMutation = { cartBuyerIdentityUpdate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CartApiDiscountCodesUpdateMutationVariables = Exact<{
  /**
   * Optional, unlike the list inputs of the neighbouring mutations. It stands for the cart's set
   * of codes, not one to add, so to keep existing codes read them first, for example with
   * getCartApiDiscountCodes, and send them together: with A present and B new, pass both A and B.
   */
  discountCodes?: Array<string> | string | null | undefined;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * An empty userErrors does not prove that a code took effect. Look it up in cart.discountCodes and
 * test applicable, which can be false for a code the cart has accepted.
 */
export type CartApiDiscountCodesUpdateMutation = { cartDiscountCodesUpdate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Takes CartLineInput entries without line ids. The ids of the new lines are found only in the
 * returned cart, so store that cart before offering to change or remove them.
 */
export type CartApiLinesAddMutationVariables = Exact<{
  lines: Array<CartLineInput> | CartLineInput;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Take quantities from the returned cart instead of adding the requested number locally, since the
 * server has the final say on what a line holds.
 */
export type CartApiLinesAddMutation = { cartLinesAdd: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CartApiLinesRemoveMutationVariables = Exact<{
  /**
   * Line ids from CartApiLineFragment, not variant ids. Several lines can be removed in one call,
   * and a single id may be passed without wrapping it.
   */
  ids: Array<string> | string;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Returns the remaining cart, whose lines.edges may be empty. An emptied cart is still an object
 * with an id, so test the length of the list instead of testing cart for null.
 */
export type CartApiLinesRemoveMutation = { cartLinesRemove: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Identifies lines inside each CartLineUpdateInput, while cartId selects the cart. Updates to
 * several lines can go in one request, which avoids rendering a half-updated cart between calls.
 */
export type CartApiLinesUpdateMutationVariables = Exact<{
  lines: Array<CartLineUpdateInput> | CartLineUpdateInput;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Read the resulting lines afresh after an update. Local copies of costs and discount allocations
 * are outdated once a quantity changes, as the cart-level estimates depend on all lines.
 */
export type CartApiLinesUpdateMutation = { cartLinesUpdate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CartApiNoteUpdateMutationVariables = Exact<{
  /**
   * May be omitted or null in the type, so the compiler does not insist on a text. In
   * CartApiObjectFragment the note is nullable too, and a display should treat null like no note.
   */
  note?: string | null | undefined;
  cartId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Uses the full cart selection even though only a note changes, so one handler can process this
 * result and those of the line mutations.
 */
export type CartApiNoteUpdateMutation = { cartNoteUpdate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * The only full-cart mutation without a cartId, since the id is created by the call. Keep cart.id
 * from the result: the other cart operations need it.
 */
export type CartApiObjectCreateMutationVariables = Exact<{
  input: CartInput;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Until a non-null cart is returned there is no id to save. If userErrors is filled and cart is
 * null, nothing should be stored as the shopper's cart.
 */
export type CartApiObjectCreateMutation = { cartCreate: { cart: CartApiObjectFragment | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Sends the same input to the same cartBuyerIdentityUpdate field as the buyer identity mutation
 * above, but needs no include variables because it asks for so little in return.
 */
export type SetCartUserTokenMutationVariables = Exact<{
  buyerIdentity: CartBuyerIdentityInput;
  cartId: string;
}>;


/**
 * Returns only the cart id, enough to confirm the change. Anything that depends on the buyer, such
 * as prices or customer data, has to be fetched again with cartApiObjectById.
 */
export type SetCartUserTokenMutation = { cartBuyerIdentityUpdate: { cart: { id: string } | null, userErrors: Array<{ code: CartErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * The include variables shape the order in the response, not the payment. With includeLineItems
 * false the order comes without lineItems, which is enough for a page that needs just the order
 * number.
 */
export type CheckoutCompleteWithCreditCardV2MutationVariables = Exact<{
  checkoutId: string;
  payment: CreditCardPaymentInputV2;
  includeProductTags: boolean;
  includeLineItems: boolean;
  includeProductMetadata: boolean;
  includeVariantMetadata: boolean;
}>;


/**
 * Completion may not be settled when the call returns: checkout.order can be null while payment is
 * present. Read checkoutUserErrors first, then the payment's ready, nextActionUrl and
 * errorMessage; the order can be fetched later with orderDetailsByCheckoutId.
 */
export type CheckoutCompleteWithCreditCardV2Mutation = { checkoutCompleteWithCreditCardV2: { checkout: { order: OrderFragment | null } | null, payment: PaymentFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CheckoutCreateMutationVariables = Exact<{
  input: CheckoutCreateInput;
  /**
   * Pairs with the queueToken in the result. When creation is throttled, send the token just
   * received with the next attempt so the request keeps its place; starting again without it gives
   * that up.
   */
  queueToken?: string | null | undefined;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * A null checkout with a queueToken and a THROTTLED_DURING_CHECKOUT code calls for another attempt
 * instead of an error page. Other codes point to the input and will not be cured by repeating the
 * same request.
 */
export type CheckoutCreateMutation = { checkoutCreate: { queueToken: string | null, checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Links an existing checkout to the customer behind the token. Both values are plain strings, so
 * pass them by name and take care not to swap them.
 */
export type CheckoutCustomerAssociateV2MutationVariables = Exact<{
  checkoutId: string;
  customerAccessToken: string;
}>;


/**
 * Returns ids only. Reload the checkout with cartById if the address or prices shown should
 * reflect the customer.
 */
export type CheckoutCustomerAssociateV2Mutation = { checkoutCustomerAssociateV2: { checkout: { id: string } | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }>, customer: { id: string } | null } | null };

export type CheckoutCustomerDisassociateV2MutationVariables = Exact<{
  checkoutId: string;
}>;


/**
 * Selects nothing but errors, so an empty checkoutUserErrors in a non-null payload is the sole
 * sign of success, and the caller's copy of the checkout is not refreshed.
 */
export type CheckoutCustomerDisassociateV2Mutation = { checkoutCustomerDisassociateV2: { checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CheckoutDiscountCodeApplyV2MutationVariables = Exact<{
  /**
   * Exactly one code, unlike the list that the Cart API mutation takes. It is applied to the
   * checkout instead of describing a complete set.
   */
  discountCode: string;
  checkoutId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Rejected codes are reported in checkoutUserErrors, for example as DISCOUNT_EXPIRED or
 * DISCOUNT_NOT_FOUND. An accepted one appears in the returned discountApplications as a
 * DiscountCodeApplication, whose applicable flag still needs checking.
 */
export type CheckoutDiscountCodeApplyV2Mutation = { checkoutDiscountCodeApplyV2: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Takes no code, only the checkout, so a caller cannot choose among discounts here. The refreshed
 * totals come back with the result.
 */
export type CheckoutDiscountCodeRemoveMutationVariables = Exact<{
  checkoutId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


export type CheckoutDiscountCodeRemoveMutation = { checkoutDiscountCodeRemove: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Changes only the contact email on the checkout. It does not attach a customer account;
 * checkoutCustomerAssociateV2 does that with an access token.
 */
export type CheckoutEmailUpdateV2MutationVariables = Exact<{
  checkoutId: string;
  email: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Returns the full checkout, so the caller can replace its copy whole instead of patching the
 * email into an older one.
 */
export type CheckoutEmailUpdateV2Mutation = { checkoutEmailUpdateV2: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Adds CheckoutLineItemInput entries, each with an explicit quantity. CartLineInput values do not
 * fit, because their field names differ.
 */
export type CheckoutLineItemsAddMutationVariables = Exact<{
  lineItems: Array<CheckoutLineItemInput> | CheckoutLineItemInput;
  checkoutId: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Stock problems surface as codes such as NOT_ENOUGH_IN_STOCK in checkoutUserErrors, not as a
 * failed request. Show them next to the item by following the field path when it is not null.
 */
export type CheckoutLineItemsAddMutation = { checkoutLineItemsAdd: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CheckoutLineItemsRemoveMutationVariables = Exact<{
  checkoutId: string;
  /**
   * Ids of CartItemFragment lines. These belong to a checkout and are not interchangeable with the
   * line ids of a Cart API cart, although both are strings.
   */
  lineItemIds: Array<string> | string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


export type CheckoutLineItemsRemoveMutation = { checkoutLineItemsRemove: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CheckoutLineItemsUpdateMutationVariables = Exact<{
  checkoutId: string;
  /**
   * Set id on each entry even though its type leaves it optional, because that is what ties the
   * new quantity to a line. Entries that change the variant use variantId along with the same id.
   */
  lineItems: Array<CheckoutLineItemUpdateInput> | CheckoutLineItemUpdateInput;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Line ids should be taken from this returned checkout for the next change, as the caller's older
 * copy may no longer match the lines on the server.
 */
export type CheckoutLineItemsUpdateMutation = { checkoutLineItemsUpdate: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * Sends the address by itself with no selection variables. Shipping rates depend on the
 * destination, so this step comes before availableShippingMethods and before choosing a rate.
 */
export type CheckoutShippingAddressUpdateV2MutationVariables = Exact<{
  shippingAddress: MailingAddressInput;
  checkoutId: string;
}>;


/**
 * Only the checkout id is returned, so neither the stored address nor new totals are visible here.
 * Continue with availableShippingMethods for rates, or cartById for the complete checkout.
 */
export type CheckoutShippingAddressUpdateV2Mutation = { checkoutShippingAddressUpdateV2: { checkout: { id: string } | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CheckoutShippingLineUpdateMutationVariables = Exact<{
  checkoutId: string;
  /**
   * A handle obtained from ShippingRateFragment for this checkout. If the address changes
   * afterwards, ask for the rates again instead of reusing an old handle; SHIPPING_RATE_EXPIRED is
   * among the possible codes.
   */
  shippingRateHandle: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * The chosen rate is shown in checkout.shippingLine, and the returned totals are the ones to use
 * for payment, since figures read before this step lack the shipping price.
 */
export type CheckoutShippingLineUpdateMutation = { checkoutShippingLineUpdate: { checkout: CartFragment | null, checkoutUserErrors: Array<{ code: CheckoutErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerAccessTokenCreateMutationVariables = Exact<{
  input: CustomerAccessTokenCreateInput;
}>;


/**
 * A null customerAccessToken means sign-in did not succeed, with the reasons in
 * customerUserErrors. Store expiresAt with the token: it is a date string and must be parsed
 * before comparing it with the current time.
 */
export type CustomerAccessTokenCreateMutation = { customerAccessTokenCreate: { customerAccessToken: { accessToken: string, expiresAt: string } | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerAccessTokenDeleteMutationVariables = Exact<{
  customerAccessToken: string;
}>;


/**
 * These errors have no code, so handling can depend only on field and message. A returned
 * deletedAccessToken confirms what was removed; the local copy must be cleared by the caller.
 */
export type CustomerAccessTokenDeleteMutation = { customerAccessTokenDelete: { deletedAccessToken: string | null, deletedCustomerAccessTokenId: string | null, userErrors: Array<{ field: Array<string> | null, message: string }> } | null };

export type CustomerAccessTokenRenewMutationVariables = Exact<{
  customerAccessToken: string;
}>;


/**
 * Replace the stored token and its expiry together with the pair returned here. If
 * customerAccessToken is null there is nothing to extend, and signing in again through
 * customerAccessTokenCreate is the remaining way.
 */
export type CustomerAccessTokenRenewMutation = { customerAccessTokenRenew: { userErrors: Array<{ field: Array<string> | null, message: string }>, customerAccessToken: { accessToken: string, expiresAt: string } | null } | null };

/**
 * The owner is determined by the access token, so the address itself carries no customer id.
 * Adding an address does not mark it as default; that is a separate mutation.
 */
export type CustomerAddressCreateMutationVariables = Exact<{
  customerAccessToken: string;
  address: MailingAddressInput;
}>;


/**
 * The new id is in customerAddress. Pass it as addressId to customerDefaultAddressUpdate when the
 * address should also become the default.
 */
export type CustomerAddressCreateMutation = { customerAddressCreate: { customerAddress: AddressFragment | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerAddressDeleteMutationVariables = Exact<{
  id: string;
  customerAccessToken: string;
}>;


/**
 * Gives back only the id, which the caller can use to remove the entry from a cached list. Fetch
 * the saved addresses again if the removed one was the default.
 */
export type CustomerAddressDeleteMutation = { customerAddressDelete: { deletedCustomerAddressId: string | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

/**
 * The id is separate because MailingAddressInput has none. It names the address to change, while
 * the token establishes whose address book it is in.
 */
export type CustomerAddressUpdateMutationVariables = Exact<{
  customerAccessToken: string;
  id: string;
  address: MailingAddressInput;
}>;


/**
 * Use the id of the returned address from then on instead of assuming that it equals the one sent.
 */
export type CustomerAddressUpdateMutation = { customerAddressUpdate: { customerAddress: AddressFragment | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerCreateMutationVariables = Exact<{
  input: CustomerCreateInput;
  includeCustomerTags: boolean;
}>;


/**
 * Selects two error lists, and neither includes code here, so a taken email cannot be recognised
 * by comparing with TAKEN. Check both lists as well as a null customer before reporting success.
 */
export type CustomerCreateMutation = { customerCreate: { userErrors: Array<{ field: Array<string> | null, message: string }>, customer: CustomerFragment | null, customerUserErrors: Array<{ field: Array<string> | null, message: string }> } | null };

export type CustomerDefaultAddressUpdateMutationVariables = Exact<{
  customerAccessToken: string;
  addressId: string;
}>;


/**
 * Confirms with the customer's id only. The new default shows up through defaultAddress when
 * savedAddresses is queried again.
 */
export type CustomerDefaultAddressUpdateMutation = { customerDefaultAddressUpdate: { customer: { id: string } | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerRecoverMutationVariables = Exact<{
  email: string;
}>;


/**
 * Returns no data besides errors. A non-null payload with an empty list says the request was
 * accepted, not that a message has reached the customer.
 */
export type CustomerRecoverMutation = { customerRecover: { customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type CustomerUpdateMutationVariables = Exact<{
  customerAccessToken: string;
  customer: CustomerUpdateInput;
  includeCustomerTags: boolean;
}>;


/**
 * A non-null customerAccessToken should replace the stored one: after a password change the
 * earlier token may no longer work. When it is null, keep using the current token.
 */
export type CustomerUpdateMutation = { customerUpdate: { customer: CustomerFragment | null, customerAccessToken: { accessToken: string, expiresAt: string } | null, customerUserErrors: Array<{ code: CustomerErrorCode | null, field: Array<string> | null, message: string }> } | null };

export type AddressByIdQueryVariables = Exact<{
  id: string;
}>;


/**
 * The id is resolved through the generic node field, so any kind of object could come back. Only
 * the MailingAddress member has address fields; test for null, then for __typename ===
 * 'MailingAddress'. An id of another type gives an object holding just its __typename, not an
 * error.
 */
export type AddressByIdQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout' }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | (
      { __typename: 'MailingAddress' }
      & AddressFragment
    )
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

/**
 * Pages forward only. For example, with first 2 and returned cursors a and b, hasNextPage true
 * means the next call passes after b. Leave after unset for the first page.
 */
export type AllCategoriesQueryVariables = Exact<{
  after?: string | null | undefined;
  first?: number | null | undefined;
}>;


/**
 * The cursor belongs to the edge, not to the category node, so keep the last edge's cursor before
 * unwrapping the nodes. Stop when hasNextPage is false.
 */
export type AllCategoriesQuery = { collections: { pageInfo: { hasNextPage: boolean }, edges: Array<{ cursor: string, node: CategoryFragment }> } };

export type CartApiObjectByIdQueryVariables = Exact<{
  id: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
  includeCustomerTags: boolean;
  includeSellingPlans: boolean;
}>;


/**
 * Uses the typed cart field, so no narrowing is needed. A null cart means that a stored id no
 * longer leads to a cart, and a new one has to be created.
 */
export type CartApiObjectByIdQuery = { cart: CartApiObjectFragment | null };

export type GetCartApiDiscountCodesQueryVariables = Exact<{
  id: string;
}>;


/**
 * Fetches only the codes, without applicable, as a cheap read before sending a changed list to
 * cartApiDiscountCodesUpdate.
 */
export type GetCartApiDiscountCodesQuery = { cart: { discountCodes: Array<{ code: string }> } | null };

export type CategoryQueryVariables = Exact<{
  id: string;
}>;


/**
 * Same pattern as AddressByIdQuery, with Collection as the member that carries data. An id of some
 * other object yields a non-null node, so a null check alone does not establish that a category
 * was found.
 */
export type CategoryQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout' }
    | { __typename: 'CheckoutLineItem' }
    | (
      { __typename: 'Collection' }
      & CategoryFragment
    )
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

export type CategoryByHandleQueryVariables = Exact<{
  handle: string;
}>;


/**
 * A handle lookup can yield only a collection, hence no union over node types: a null check
 * suffices. The __typename is still selected, which keeps the object compatible with the
 * Collection member of CategoryQuery.
 */
export type CategoryByHandleQuery = { collectionByHandle: (
    { __typename: 'Collection' }
    & CategoryFragment
  ) | null };

export type AvailableShippingMethodsQueryVariables = Exact<{
  id: string;
}>;


/**
 * Expects a checkout id. Rates may still be in preparation: with ready false, ask again after a
 * pause. Only when ready is true does an empty list mean that nothing can be delivered to the
 * address. Both availableShippingRates and shippingRates can be null and need their own checks.
 */
export type AvailableShippingMethodsQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout', availableShippingRates: { ready: boolean, shippingRates: Array<ShippingRateFragment> | null } | null }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

export type CartByIdQueryVariables = Exact<{
  id: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Confirms that a cart in this naming is a Checkout: only that member includes CartFragment. The
 * id of a Cart API cart would come back as the bare Cart member without lines, so such ids belong
 * in cartApiObjectById instead.
 */
export type CartByIdQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | (
      { __typename: 'Checkout' }
      & CartFragment
    )
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

/**
 * Finds the checkout through the customer instead of by id, which allows a signed-in shopper to
 * pick up an earlier cart when no id is stored locally.
 */
export type CustomerCartQueryVariables = Exact<{
  customerAccessToken: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * The two nulls differ: a null customer points to a token that is not accepted, while a null
 * lastIncompleteCheckout means the customer is known but has no open checkout.
 */
export type CustomerCartQuery = { customer: { lastIncompleteCheckout: CartFragment | null } | null };

export type CustomerCartIdQueryVariables = Exact<{
  customerAccessToken: string;
}>;


/**
 * Fetches just the id, which suffices for comparing with a locally stored one before deciding
 * whether to load the full checkout through customerCart.
 */
export type CustomerCartIdQuery = { customer: { lastIncompleteCheckout: { id: string } | null } | null };

export type OrderDetailsByCheckoutIdQueryVariables = Exact<{
  checkoutId: string;
  includeProductTags: boolean;
  includeLineItems: boolean;
  includeProductMetadata: boolean;
  includeVariantMetadata: boolean;
}>;


/**
 * Leads from a checkout to its order. The Checkout member can have order null, meaning there is no
 * order yet, which differs from a null node. After payment this can be repeated until the order
 * appears.
 */
export type OrderDetailsByCheckoutIdQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout', order: OrderFragment | null }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

export type CustomerQueryVariables = Exact<{
  customerAccessToken: string;
  includeCustomerTags: boolean;
}>;


/**
 * A null customer is the answer to a token that does not resolve, so treat it as signed out
 * instead of as a failed request.
 */
export type CustomerQuery = { customer: CustomerFragment | null };

/**
 * Lists orders of the token's owner, paging forward with first and after. Leaving includeLineItems
 * false keeps a summary list small; details can then be loaded with orderDetailsById.
 */
export type CustomerOrderHistoryQueryVariables = Exact<{
  customerAccessToken: string;
  after?: string | null | undefined;
  first?: number | null | undefined;
  includeProductTags: boolean;
  includeLineItems: boolean;
  includeProductMetadata: boolean;
  includeVariantMetadata: boolean;
}>;


/**
 * Returns the name along with the orders so that the page heading needs no second query. With a
 * null customer there is no orders object to read.
 */
export type CustomerOrderHistoryQuery = { customer: { firstName: string | null, lastName: string | null, orders: { pageInfo: { hasNextPage: boolean }, edges: Array<{ cursor: string, node: OrderFragment }> } } | null };

export type ProductsByIdsQueryVariables = Exact<{
  ids: Array<string> | string;
  includeInventory: boolean;
  includeProductTags: boolean;
  includeProductOptions: boolean;
  includeProductMetadata: boolean;
  includeProductVariants: boolean;
}>;


/**
 * The array may contain nulls and members of other types besides products. Filter with a check
 * such as node?.__typename === 'Product' before reading fields. If order or gaps matter, match on
 * id instead of assuming that the filtered list still lines up with the ids sent.
 */
export type ProductsByIdsQuery = { nodes: Array<
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout' }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | (
      { __typename: 'Product' }
      & BasicProductFragment
    )
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null> };

export type OrderDetailsByIdQueryVariables = Exact<{
  id: string;
  includeProductTags: boolean;
  includeLineItems: boolean;
  includeProductMetadata: boolean;
  includeVariantMetadata: boolean;
}>;


/**
 * Only the Order member contains OrderFragment. Unlike OrderDetailsByCheckoutIdQuery the order is
 * the node itself, not a property of it, so the two results need different unwrapping.
 */
export type OrderDetailsByIdQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout' }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | (
      { __typename: 'Order' }
      & OrderFragment
    )
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | { __typename: 'Product' }
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

/**
 * An index signature of never means no variable can be set: an empty object fits, and an object
 * with any ordinary property fails to compile.
 */
export type PaymentSettingsQueryVariables = Exact<{ [key: string]: never; }>;


/**
 * Shop-wide settings with no customer data. The currencyCode is the shop's own currency, while
 * enabledPresentmentCurrencies lists those in which prices can be offered. Card details are
 * exchanged at cardVaultUrl for the vaultId that a card payment needs. The accountId may be null,
 * so wallet code depending on it must check first.
 */
export type PaymentSettingsQuery = { shop: { paymentSettings: { cardVaultUrl: string, acceptedCardBrands: Array<CardBrand>, shopifyPaymentsAccountId: string | null, supportedDigitalWallets: Array<DigitalWallet>, currencyCode: CurrencyCode, enabledPresentmentCurrencies: Array<CurrencyCode>, countryCode: CountryCode } } };

export type ProductQueryVariables = Exact<{
  id: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Loads the full ProductFragment by id, again narrowed through __typename. The ids of variants are
 * strings as well, but lead to the bare ProductVariant member, not to the product that contains
 * them.
 */
export type ProductQuery = { node:
    | { __typename: 'AppliedGiftCard' }
    | { __typename: 'Article' }
    | { __typename: 'Blog' }
    | { __typename: 'Cart' }
    | { __typename: 'CartLine' }
    | { __typename: 'Checkout' }
    | { __typename: 'CheckoutLineItem' }
    | { __typename: 'Collection' }
    | { __typename: 'Comment' }
    | { __typename: 'ExternalVideo' }
    | { __typename: 'Location' }
    | { __typename: 'MailingAddress' }
    | { __typename: 'MediaImage' }
    | { __typename: 'Metafield' }
    | { __typename: 'Model3d' }
    | { __typename: 'Order' }
    | { __typename: 'Page' }
    | { __typename: 'Payment' }
    | (
      { __typename: 'Product' }
      & ProductFragment
    )
    | { __typename: 'ProductOption' }
    | { __typename: 'ProductVariant' }
    | { __typename: 'ShopPolicy' }
    | { __typename: 'Video' }
   | null };

export type ProductByHandleQueryVariables = Exact<{
  handle: string;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Returns the same fragment as the id lookup, directly and without other node types. Use it when
 * starting from a URL, where the handle is known but the id is not.
 */
export type ProductByHandleQuery = { productByHandle: (
    { __typename: 'Product' }
    & ProductFragment
  ) | null };

/**
 * Both id and handle are optional, so the type permits sending neither; provide one to select the
 * collection. Page forward with first and after, or backward with last and before, and do not
 * combine the two pairs.
 */
export type ProductIndexQueryVariables = Exact<{
  id?: string | null | undefined;
  handle?: string | null | undefined;
  after?: string | null | undefined;
  before?: string | null | undefined;
  first?: number | null | undefined;
  last?: number | null | undefined;
  reverse?: boolean | null | undefined;
  sortKey?: ProductCollectionSortKeys | null | undefined;
  includeInventory: boolean;
  includeProductTags: boolean;
  includeProductOptions: boolean;
  includeProductMetadata: boolean;
  includeProductVariants: boolean;
}>;


/**
 * A null collection means that none matched, whereas an existing but empty one has products.edges
 * of length zero. The first calls for a not-found page, the second for an empty listing.
 */
export type ProductIndexQuery = { collection: (
    { __typename: 'Collection' }
    & ProductIndexFragment
  ) | null };

/**
 * Covers products across the shop, so there is neither a collection id nor a handle, and sortKey
 * uses ProductSortKeys. It has no free-text filter; search adds that.
 */
export type ProductsQueryVariables = Exact<{
  after?: string | null | undefined;
  before?: string | null | undefined;
  first?: number | null | undefined;
  last?: number | null | undefined;
  reverse?: boolean | null | undefined;
  sortKey?: ProductSortKeys | null | undefined;
  includeInventory: boolean;
  includeProductTags: boolean;
  includeProductOptions: boolean;
  includeProductMetadata: boolean;
  includeProductVariants: boolean;
}>;


/**
 * To page backward, pass the first edge's cursor as before together with last; to go forward, pass
 * the last edge's cursor as after with first. The matching pageInfo flag tells whether the step is
 * possible.
 */
export type ProductsQuery = { products: { pageInfo: { hasNextPage: boolean, hasPreviousPage: boolean }, edges: Array<{ cursor: string, node: BasicProductFragment }> } };

export type SavedAddressesQueryVariables = Exact<{
  customerAccessToken: string;
}>;


/**
 * The customer holds only the addresses, so it cannot stand in for a CustomerFragment. Use the
 * customer query when profile fields are needed too.
 */
export type SavedAddressesQuery = { customer: SavedAddressesFragment | null };

/**
 * Extends the product listing with a query text and image size limits. It has no switches for
 * options, metadata or variants, because the full ProductFragment it returns includes those
 * unconditionally.
 */
export type SearchQueryVariables = Exact<{
  after?: string | null | undefined;
  before?: string | null | undefined;
  first?: number | null | undefined;
  last?: number | null | undefined;
  reverse?: boolean | null | undefined;
  sortKey?: ProductSortKeys | null | undefined;
  /**
   * Optional in the type, so a blank search box has to be handled by the caller before sending;
   * omitting it leaves a request with no text filter.
   */
  query?: string | null | undefined;
  imageMaxHeight?: number | null | undefined;
  imageMaxWidth?: number | null | undefined;
  includeInventory: boolean;
  includeStoreAvailability: boolean;
  includeProductTags: boolean;
}>;


/**
 * Reads the same products field as ProductsQuery but with full products as nodes. These are
 * heavier per item, so a smaller first keeps the response manageable.
 */
export type SearchQuery = { products: { pageInfo: { hasNextPage: boolean, hasPreviousPage: boolean }, edges: Array<{ cursor: string, node: ProductFragment }> } };


/**
 * Maps each operation name to its variables and result, which lets one generic request function be
 * typed by name: for a key K, Operations[K]['variables'] is what it accepts and
 * Operations[K]['data'] what it returns. A wrong pairing then fails to compile. These are types
 * only and vanish at run time, so they neither validate a response nor supply query text.
 */
export interface Operations {
  cartApiAttributesUpdate: { variables: CartApiAttributesUpdateMutationVariables; data: CartApiAttributesUpdateMutation };
  cartApiBuyerIdentityUpdate: { variables: CartApiBuyerIdentityUpdateMutationVariables; data: CartApiBuyerIdentityUpdateMutation };
  cartApiDiscountCodesUpdate: { variables: CartApiDiscountCodesUpdateMutationVariables; data: CartApiDiscountCodesUpdateMutation };
  cartApiLinesAdd: { variables: CartApiLinesAddMutationVariables; data: CartApiLinesAddMutation };
  cartApiLinesRemove: { variables: CartApiLinesRemoveMutationVariables; data: CartApiLinesRemoveMutation };
  cartApiLinesUpdate: { variables: CartApiLinesUpdateMutationVariables; data: CartApiLinesUpdateMutation };
  cartApiNoteUpdate: { variables: CartApiNoteUpdateMutationVariables; data: CartApiNoteUpdateMutation };
  cartApiObjectCreate: { variables: CartApiObjectCreateMutationVariables; data: CartApiObjectCreateMutation };
  /**
   * Shares its underlying field with cartApiBuyerIdentityUpdate but has a different data type, so
   * a handler written for one result cannot be reused for the other when it reads more than
   * cart.id.
   */
  setCartUserToken: { variables: SetCartUserTokenMutationVariables; data: SetCartUserTokenMutation };
  checkoutCompleteWithCreditCardV2: { variables: CheckoutCompleteWithCreditCardV2MutationVariables; data: CheckoutCompleteWithCreditCardV2Mutation };
  checkoutCreate: { variables: CheckoutCreateMutationVariables; data: CheckoutCreateMutation };
  checkoutCustomerAssociateV2: { variables: CheckoutCustomerAssociateV2MutationVariables; data: CheckoutCustomerAssociateV2Mutation };
  checkoutCustomerDisassociateV2: { variables: CheckoutCustomerDisassociateV2MutationVariables; data: CheckoutCustomerDisassociateV2Mutation };
  checkoutDiscountCodeApplyV2: { variables: CheckoutDiscountCodeApplyV2MutationVariables; data: CheckoutDiscountCodeApplyV2Mutation };
  checkoutDiscountCodeRemove: { variables: CheckoutDiscountCodeRemoveMutationVariables; data: CheckoutDiscountCodeRemoveMutation };
  checkoutEmailUpdateV2: { variables: CheckoutEmailUpdateV2MutationVariables; data: CheckoutEmailUpdateV2Mutation };
  checkoutLineItemsAdd: { variables: CheckoutLineItemsAddMutationVariables; data: CheckoutLineItemsAddMutation };
  checkoutLineItemsRemove: { variables: CheckoutLineItemsRemoveMutationVariables; data: CheckoutLineItemsRemoveMutation };
  checkoutLineItemsUpdate: { variables: CheckoutLineItemsUpdateMutationVariables; data: CheckoutLineItemsUpdateMutation };
  checkoutShippingAddressUpdateV2: { variables: CheckoutShippingAddressUpdateV2MutationVariables; data: CheckoutShippingAddressUpdateV2Mutation };
  checkoutShippingLineUpdate: { variables: CheckoutShippingLineUpdateMutationVariables; data: CheckoutShippingLineUpdateMutation };
  customerAccessTokenCreate: { variables: CustomerAccessTokenCreateMutationVariables; data: CustomerAccessTokenCreateMutation };
  customerAccessTokenDelete: { variables: CustomerAccessTokenDeleteMutationVariables; data: CustomerAccessTokenDeleteMutation };
  customerAccessTokenRenew: { variables: CustomerAccessTokenRenewMutationVariables; data: CustomerAccessTokenRenewMutation };
  customerAddressCreate: { variables: CustomerAddressCreateMutationVariables; data: CustomerAddressCreateMutation };
  customerAddressDelete: { variables: CustomerAddressDeleteMutationVariables; data: CustomerAddressDeleteMutation };
  customerAddressUpdate: { variables: CustomerAddressUpdateMutationVariables; data: CustomerAddressUpdateMutation };
  customerCreate: { variables: CustomerCreateMutationVariables; data: CustomerCreateMutation };
  customerDefaultAddressUpdate: { variables: CustomerDefaultAddressUpdateMutationVariables; data: CustomerDefaultAddressUpdateMutation };
  customerRecover: { variables: CustomerRecoverMutationVariables; data: CustomerRecoverMutation };
  customerUpdate: { variables: CustomerUpdateMutationVariables; data: CustomerUpdateMutation };
  addressById: { variables: AddressByIdQueryVariables; data: AddressByIdQuery };
  allCategories: { variables: AllCategoriesQueryVariables; data: AllCategoriesQuery };
  /**
   * Looks up a Cart API cart, whereas cartById further down looks up a Checkout. Both take a
   * string id, so only the choice of key keeps the two kinds apart.
   */
  cartApiObjectById: { variables: CartApiObjectByIdQueryVariables; data: CartApiObjectByIdQuery };
  getCartApiDiscountCodes: { variables: GetCartApiDiscountCodesQueryVariables; data: GetCartApiDiscountCodesQuery };
  category: { variables: CategoryQueryVariables; data: CategoryQuery };
  categoryByHandle: { variables: CategoryByHandleQueryVariables; data: CategoryByHandleQuery };
  availableShippingMethods: { variables: AvailableShippingMethodsQueryVariables; data: AvailableShippingMethodsQuery };
  cartById: { variables: CartByIdQueryVariables; data: CartByIdQuery };
  customerCart: { variables: CustomerCartQueryVariables; data: CustomerCartQuery };
  customerCartId: { variables: CustomerCartIdQueryVariables; data: CustomerCartIdQuery };
  orderDetailsByCheckoutId: { variables: OrderDetailsByCheckoutIdQueryVariables; data: OrderDetailsByCheckoutIdQuery };
  customer: { variables: CustomerQueryVariables; data: CustomerQuery };
  customerOrderHistory: { variables: CustomerOrderHistoryQueryVariables; data: CustomerOrderHistoryQuery };
  productsByIds: { variables: ProductsByIdsQueryVariables; data: ProductsByIdsQuery };
  orderDetailsById: { variables: OrderDetailsByIdQueryVariables; data: OrderDetailsByIdQuery };
  /**
   * Needs no input, yet variables is still a required property here, so generic code can treat
   * this entry like the others and pass an empty object.
   */
  paymentSettings: { variables: PaymentSettingsQueryVariables; data: PaymentSettingsQuery };
  product: { variables: ProductQueryVariables; data: ProductQuery };
  productByHandle: { variables: ProductByHandleQueryVariables; data: ProductByHandleQuery };
  productIndex: { variables: ProductIndexQueryVariables; data: ProductIndexQuery };
  products: { variables: ProductsQueryVariables; data: ProductsQuery };
  savedAddresses: { variables: SavedAddressesQueryVariables; data: SavedAddressesQuery };
  search: { variables: SearchQueryVariables; data: SearchQuery };
}
