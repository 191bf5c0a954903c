import type { ImageSourcePropType } from 'react-native';

/** Pictures for buttons, for published screens and their scripts. */
export const Icons = {
  close: require('./assets/close.png'),
  decrease: require('./assets/decrease.png'),
  delete: require('./assets/delete.png'),
  filter: require('./assets/filter.png'),
  increase: require('./assets/increase.png'),
  paypal: require('./assets/paypal.png'),
} satisfies Record<string, ImageSourcePropType>;
