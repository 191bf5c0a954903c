// Makes the app's records of what the shop answers.
export { cart, cartApi, shipment, shippingMethod, shippingMethods } from './mapping/carts';
export {
  customer,
  customerAddress,
  mailingAddressInputToAddress,
  savedAddresses,
  sessionToken,
} from './mapping/customers';
export { cartApiLine, cartItem, orderItem } from './mapping/lines';
export { category, productIndex, search } from './mapping/listings';
export { order, payment, paymentCard, paymentSettings } from './mapping/orders';
export { getPrice, makeCurrency, validateOriginalPrice } from './mapping/prices';
export { basicProduct, getOptions, imageFromNode, product, variant } from './mapping/products';
