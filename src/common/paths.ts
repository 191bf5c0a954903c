/** Paths as screens open them. Where the route has a parameter, its value comes behind. */
export const accountPaths = {
  root: 'account',
  signIn: 'account/sign-in',
  join: 'account/join',
  managePassword: 'account/manage-password',
  details: 'account/details',
  personalDetails: 'account/personal-details',
  addressBook: 'account/address-book',
  orders: 'account/orders',
  payment: 'account/payment',
  editPayment: 'account/edit-payment',
  notifications: 'account/notifications',
  storeLocator: 'account/store-locator',
  giftCardMenu: 'account/gift-card',
  mixNMatch: 'account/mix-n-match',
  storeDetails: 'account/store-locator/:storeId',
  help: 'account/help',
  name: 'account/name',
  email: 'account/email',
  phone: 'account/phone',
  birthday: 'account/birthday',
  delete: 'account/delete',
  addAddress: 'account/address-form',
} as const;

/** In the place of a saved card's id, for the one that is to be added. */
export const NEW_PAYMENT_ID = 'new';

export const shopPaths = {
  root: 'shop',
  category: 'shop/category',
  product: 'shop/product',
  pindex: 'shop/pindex',
} as const;

export const cartPaths = {
  root: 'cart',
  checkout: 'cart/checkout',
  orderReview: 'cart/order-review',
} as const;

export const wishlistPaths = {
  root: 'wishlist',
  signIn: 'wishlist/sign-in',
  join: 'wishlist/join',
} as const;

export const giftCardPaths = { buyGiftCard: 'buyGiftCard', giftCard: 'giftCard' } as const;
