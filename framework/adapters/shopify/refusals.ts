/** What is said of a change of the bag that the shop refuses. */
export const refusals = {
  addToCart: 'Unable to add to cart',
  removeCartItem: 'Unable to update cart item quantity',
  updateCartItemQty: 'Unable to update cart item quantity',
  applyPromo: 'Unable to apply promo code',
  removePromo: 'Unable to remove promo codes',
  setCustomerInfo: 'Unable to update customer info',
  setShipmentMethod: 'Unable to set shipping method',
} as const;
