// What the wallet's checkout reads. Each text is a list of fields, to stand inside a selection.

export const MailingAddress = `
  id address1 address2 city company country firstName formatted lastName latitude longitude phone province zip name
  countryCode provinceCode`;

/**
 * GraphQL lets one field stand several times with different arguments only under different
 * aliases. Scale 2 gives `swatch2x: image { alt: altText uri: transformedSrc(scale: 2, maxWidth:
 * 36, maxHeight: 36) }`.
 */
const swatch = (scale: number) =>
  `swatch${scale}x: image { alt: altText uri: transformedSrc(scale: ${scale}, maxWidth: 36, maxHeight: 36) }`;

export const Variant = `
  id title price compareAtPrice weight available
  image { src: originalSrc altText }
  ${[1, 2, 3].map(swatch).join(' ')}
  selectedOptions { name value }`;

/** Lines of a checkout have an id, those of an order don't. */
const lineItems = (id = '') => `
  lineItems(first: 250) {
    pageInfo { hasNextPage hasPreviousPage }
    edges { cursor node { ${id} title variant { ${Variant} } quantity customAttributes { key value } } }
  }`;

/**
 * Stands inside `Checkout` too, and through it inside `Payment`, so a field added here makes those
 * answers larger as well.
 */
export const Order = `
  id processedAt orderNumber subtotalPrice totalShippingPrice totalTax totalPrice currencyCode totalRefunded customerUrl
  shippingAddress { ${MailingAddress} }
  ${lineItems()}`;

export const Checkout = `
  id email ready requiresShipping note paymentDue webUrl orderStatusUrl taxExempt taxesIncluded currencyCode totalTax
  subtotalPrice totalPrice completedAt createdAt updatedAt
  shippingAddress { ${MailingAddress} }
  shippingLine { handle price title }
  customAttributes { key value }
  order { ${Order} }
  ${lineItems('id')}`;

/**
 * Kept out of `Checkout`, so that a request asks for rates only where it needs them.
 */
export const shippingRatesFragment = 'availableShippingRates { ready shippingRates { handle price title } }';

/**
 * Brings the checkout with its order along, which is where `orderResolver` finds the order's id
 * once the payment has succeeded.
 */
export const Payment = `
  id amount ready test
  transaction { status }
  billingAddress { ${MailingAddress} }
  errorMessage
  checkout { ${Checkout} }
  creditCard { firstName lastName expiryMonth expiryYear lastDigits }`;
