// Makes the app's records of what the shop answers.
export {
  cart,
  cartItem,
  lineItem,
  normalizeShippingMethodSet,
  payment,
  shippingMethod,
} from './mapping/carts';
export { category } from './mapping/categories';
export {
  accountNormalized,
  accountNormalizedWithVersion,
  address,
  addressesNormalized,
  addressNormalized,
} from './mapping/customers';
export { price, typedMoney } from './mapping/money';
export { order } from './mapping/orders';
export { image, options, product, productIndex, productVariant } from './mapping/products';
export { localizedString } from './mapping/texts';
