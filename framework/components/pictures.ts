import type { ImageSourcePropType } from 'react-native';

type Picture =
  | 'arrow'
  | 'cart'
  | 'check'
  | 'clear'
  | 'decrease'
  | 'error'
  | 'heart'
  | 'heartFilled'
  | 'close'
  | 'increase'
  | 'paypalBlue'
  | 'paypalWhite'
  | 'search'
  | 'share';

/** The kit's own pictures. Some are larger than they are drawn: a component that shows one tells its size. */
export const pictures: Record<Picture, ImageSourcePropType> = {
  arrow: require('./assets/images/arrow.png'),
  cart: require('./assets/images/cart.png'),
  check: require('./assets/images/check.png'),
  clear: require('./assets/images/clear.png'),
  decrease: require('./assets/images/decreaseImage.png'),
  error: require('./assets/images/error.png'),
  heart: require('./assets/images/heartIcon.png'),
  heartFilled: require('./assets/images/heartFilled.png'),
  close: require('./assets/images/iconClose.png'),
  increase: require('./assets/images/increaseImage.png'),
  paypalBlue: require('./assets/images/paypal-logo-blue.png'),
  paypalWhite: require('./assets/images/paypal-logo-white.png'),
  search: require('./assets/images/search.png'),
  share: require('./assets/images/share.png'),
};
