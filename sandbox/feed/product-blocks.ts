import { text } from './looks.ts';

export const withIds = (...ids: string[]) => ids.map((productId) => ({ productId }));

/** How the magazine shows products, and where it finds them. */
export const productLooks = {
  baseUrl: '/product-service',
  deepLinkUrl: 'solvane://shop/product/',
  containerStyle: {},
  titleStyle: { ...text, fontSize: 14, lineHeight: 18 },
  priceStyle: { ...text, fontFamily: 'Gotham-Medium', fontSize: 14, lineHeight: 18 },
};
