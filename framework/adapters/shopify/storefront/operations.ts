/**
 * An operation's own variables, its root field, and what it reads there. A root field that is written without arguments
 * takes the variables of its own by their names. What its fragments need is declared by the script that makes the
 * documents.
 */
type Operation = readonly [variables: string, field: string, selection: string];

/**
 * The shop reports refused input in this list and not as an error of the request, so a mutation
 * whose selection lacks such a list would let a refusal look like success.
 */
const userErrors = 'userErrors { code field message }';
/**
 * Checkout mutations answer under this name and not under `userErrors`, so a caller has to look
 * for refusals by the kind of mutation.
 */
const checkoutErrors = 'checkoutUserErrors { code field message }';
const customerErrors = 'customerUserErrors { code field message }';
/**
 * Read after creating, renewing and updating a customer. The expiry comes along, so that a caller
 * can store both together and renew in time.
 */
const token = 'customerAccessToken { accessToken expiresAt }';

/**
 * Gives the whole cart back after a change, so that the caller needs no second request.
 * `setCartUserToken` has a shorter selection of its own because it asks for the id alone.
 */
const cart = `cart { ...CartApiObject } ${userErrors}`;
/**
 * The `Cart` fragment stands on a checkout here, while `CartApiObject` stands on a cart. The two
 * belong to different types of the schema and can't be swapped.
 */
const checkout = `checkout { ...Cart } ${checkoutErrors}`;
/**
 * For changes after which the checkout's content isn't read. A caller that needs new totals has to
 * ask for the checkout again.
 */
const checkoutId = `checkout { id } ${checkoutErrors}`;
const address = `customerAddress { ...Address } ${customerErrors}`;

/**
 * Declares the variables for paging, none of them required. `sortKey` is missing on purpose of its
 * type: collections sort by `ProductCollectionSortKeys` and products by `ProductSortKeys`, so the
 * operation adds the right one itself.
 */
const page = 'after: String, before: String, first: Int, last: Int, reverse: Boolean';
/**
 * Passes on what `page` declares, and `sortKey` as well. An operation that uses this text must
 * therefore declare `sortKey` next to `page`, since GraphQL refuses a variable that isn't
 * declared.
 */
const pageArguments =
  'after: $after, before: $before, first: $first, last: $last, reverse: $reverse, sortKey: $sortKey';
/**
 * With 'BasicProduct' the nodes read `node { ...BasicProduct }`. The cursor beside a node is what
 * a caller gives back as `after` or `before` to reach the neighbouring page.
 */
const products = (fragment: string) =>
  `pageInfo { hasNextPage hasPreviousPage } edges { cursor node { ...${fragment} } }`;

/**
 * A key is the name of the operation and may differ from its root field, so two keys can share
 * one: `cartApiBuyerIdentityUpdate` and `setCartUserToken` both call `cartBuyerIdentityUpdate` and
 * differ in what they read. For `cartApiLinesAdd` the field becomes `cartLinesAdd(lines: $lines,
 * cartId: $cartId)`. `cartApiLinesRemove` has to write its arguments out, because its variable
 * `ids` feeds an argument called `lineIds`. `satisfies` checks the triples and still keeps the
 * exact keys in the type.
 */
export const mutations = {
  cartApiAttributesUpdate: ['attributes: [AttributeInput!]!, cartId: ID!', 'cartAttributesUpdate', cart],
  cartApiBuyerIdentityUpdate: [
    'buyerIdentity: CartBuyerIdentityInput!, cartId: ID!',
    'cartBuyerIdentityUpdate',
    cart,
  ],
  cartApiDiscountCodesUpdate: ['discountCodes: [String!], cartId: ID!', 'cartDiscountCodesUpdate', cart],
  cartApiLinesAdd: ['lines: [CartLineInput!]!, cartId: ID!', 'cartLinesAdd', cart],
  cartApiLinesRemove: ['ids: [ID!]!, cartId: ID!', 'cartLinesRemove(lineIds: $ids, cartId: $cartId)', cart],
  cartApiLinesUpdate: ['lines: [CartLineUpdateInput!]!, cartId: ID!', 'cartLinesUpdate', cart],
  cartApiNoteUpdate: ['note: String, cartId: ID!', 'cartNoteUpdate', cart],
  cartApiObjectCreate: ['input: CartInput!', 'cartCreate', cart],
  setCartUserToken: [
    'buyerIdentity: CartBuyerIdentityInput!, cartId: ID!',
    'cartBuyerIdentityUpdate',
    `cart { id } ${userErrors}`,
  ],

  checkoutCompleteWithCreditCardV2: [
    'checkoutId: ID!, payment: CreditCardPaymentInputV2!',
    'checkoutCompleteWithCreditCardV2',
    `checkout { order { ...Order } } payment { ...Payment } ${checkoutErrors}`,
  ],
  checkoutCreate: [
    'input: CheckoutCreateInput!, queueToken: String',
    'checkoutCreate',
    `queueToken ${checkout}`,
  ],
  checkoutCustomerAssociateV2: [
    'checkoutId: ID!, customerAccessToken: String!',
    'checkoutCustomerAssociateV2',
    `${checkoutId} customer { id }`,
  ],
  checkoutCustomerDisassociateV2: ['checkoutId: ID!', 'checkoutCustomerDisassociateV2', checkoutErrors],
  checkoutDiscountCodeApplyV2: [
    'discountCode: String!, checkoutId: ID!',
    'checkoutDiscountCodeApplyV2',
    checkout,
  ],
  checkoutDiscountCodeRemove: ['checkoutId: ID!', 'checkoutDiscountCodeRemove', checkout],
  checkoutEmailUpdateV2: ['checkoutId: ID!, email: String!', 'checkoutEmailUpdateV2', checkout],
  checkoutLineItemsAdd: [
    'lineItems: [CheckoutLineItemInput!]!, checkoutId: ID!',
    'checkoutLineItemsAdd',
    checkout,
  ],
  checkoutLineItemsRemove: ['checkoutId: ID!, lineItemIds: [ID!]!', 'checkoutLineItemsRemove', checkout],
  checkoutLineItemsUpdate: [
    'checkoutId: ID!, lineItems: [CheckoutLineItemUpdateInput!]!',
    'checkoutLineItemsUpdate',
    checkout,
  ],
  checkoutShippingAddressUpdateV2: [
    'shippingAddress: MailingAddressInput!, checkoutId: ID!',
    'checkoutShippingAddressUpdateV2',
    checkoutId,
  ],
  checkoutShippingLineUpdate: [
    'checkoutId: ID!, shippingRateHandle: String!',
    'checkoutShippingLineUpdate',
    checkout,
  ],

  customerAccessTokenCreate: [
    'input: CustomerAccessTokenCreateInput!',
    'customerAccessTokenCreate',
    `${token} ${customerErrors}`,
  ],
  customerAccessTokenDelete: [
    'customerAccessToken: String!',
    'customerAccessTokenDelete',
    'deletedAccessToken deletedCustomerAccessTokenId userErrors { field message }',
  ],
  customerAccessTokenRenew: [
    'customerAccessToken: String!',
    'customerAccessTokenRenew',
    `userErrors { field message } ${token}`,
  ],
  customerAddressCreate: [
    'customerAccessToken: String!, address: MailingAddressInput!',
    'customerAddressCreate',
    address,
  ],
  customerAddressDelete: [
    'id: ID!, customerAccessToken: String!',
    'customerAddressDelete',
    `${customerErrors} deletedCustomerAddressId`,
  ],
  customerAddressUpdate: [
    'customerAccessToken: String!, id: ID!, address: MailingAddressInput!',
    'customerAddressUpdate',
    address,
  ],
  customerCreate: [
    'input: CustomerCreateInput!',
    'customerCreate',
    'userErrors { field message } customer { ...Customer } customerUserErrors { field message }',
  ],
  customerDefaultAddressUpdate: [
    'customerAccessToken: String!, addressId: ID!',
    'customerDefaultAddressUpdate',
    `customer { id } ${customerErrors}`,
  ],
  customerRecover: ['email: String!', 'customerRecover', customerErrors],
  customerUpdate: [
    'customerAccessToken: String!, customer: CustomerUpdateInput!',
    'customerUpdate',
    `customer { ...Customer } ${token} ${customerErrors}`,
  ],
} satisfies Record<string, Operation>;

/**
 * `node` and `nodes` can answer with different types, so these entries read `__typename`, and a
 * fragment for another type adds no fields. Arguments are written out where names or places
 * differ: `orderDetailsByCheckoutId` passes `$checkoutId` as `id`, and in `customerOrderHistory`
 * `after` and `first` belong to the nested `orders`, not to `customer`. `productIndex` gives its
 * root `id` and `handle` alone, so its paging variables have to be used inside the `ProductIndex`
 * fragment, as GraphQL refuses unused ones. An empty first text, as in `paymentSettings`, means a
 * field without arguments.
 */
export const queries = {
  addressById: ['id: ID!', 'node', '__typename ...Address'],
  allCategories: [
    'after: String, first: Int',
    'collections',
    'pageInfo { hasNextPage } edges { cursor node { ...Category } }',
  ],
  cartApiObjectById: ['id: ID!', 'cart', '...CartApiObject'],
  getCartApiDiscountCodes: ['id: ID!', 'cart', 'discountCodes { code }'],
  category: ['id: ID!', 'node', '__typename ...Category'],
  categoryByHandle: ['handle: String!', 'collectionByHandle', '__typename ...Category'],
  availableShippingMethods: [
    'id: ID!',
    'node',
    '__typename ... on Checkout { availableShippingRates { ready shippingRates { ...ShippingRate } } }',
  ],
  cartById: ['id: ID!', 'node', '__typename ...Cart'],
  customerCart: ['customerAccessToken: String!', 'customer', 'lastIncompleteCheckout { ...Cart }'],
  customerCartId: ['customerAccessToken: String!', 'customer', 'lastIncompleteCheckout { id }'],
  orderDetailsByCheckoutId: [
    'checkoutId: ID!',
    'node(id: $checkoutId)',
    '__typename ... on Checkout { order { ...Order } }',
  ],
  customer: ['customerAccessToken: String!', 'customer', '...Customer'],
  customerOrderHistory: [
    'customerAccessToken: String!, after: String, first: Int',
    'customer(customerAccessToken: $customerAccessToken)',
    `firstName lastName
    orders(after: $after, first: $first) { pageInfo { hasNextPage } edges { cursor node { ...Order } } }`,
  ],
  productsByIds: ['ids: [ID!]!', 'nodes', '__typename ...BasicProduct'],
  orderDetailsById: ['id: ID!', 'node', '__typename ...Order'],
  paymentSettings: [
    '',
    'shop',
    `paymentSettings {
      cardVaultUrl
      acceptedCardBrands
      shopifyPaymentsAccountId
      supportedDigitalWallets
      currencyCode
      enabledPresentmentCurrencies
      countryCode
    }`,
  ],
  product: ['id: ID!', 'node', '__typename ...Product'],
  productByHandle: ['handle: String!', 'productByHandle', '__typename ...Product'],
  productIndex: [
    `id: ID, handle: String, ${page}, sortKey: ProductCollectionSortKeys`,
    'collection(id: $id, handle: $handle)',
    '__typename ...ProductIndex',
  ],
  products: [`${page}, sortKey: ProductSortKeys`, `products(${pageArguments})`, products('BasicProduct')],
  savedAddresses: ['customerAccessToken: String!', 'customer', '...SavedAddresses'],
  search: [
    `${page}, sortKey: ProductSortKeys, query: String`,
    `products(${pageArguments}, query: $query)`,
    products('Product'),
  ],
} satisfies Record<string, Operation>;
