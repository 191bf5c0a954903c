import type { ImageScaleOption } from './products';

/** Milliseconds after which the sheet that confirms a change of the bag closes by itself. */
export const MINI_CART_SHOW_DURATION = 4000;
/** How long a message about gift cards stays, in milliseconds. */
export const GIFT_CARD_NOTICE_DURATION = 4000;
/** The same for two products added at once. */
export const MINI_CART_SHOW_EXTENDED_DURATION = 8000;
/** Milliseconds. */
export const TOOLTIP_DURATION = 4000;

/** The most of one product that the app offers to order at once. */
export const MAX_ORDER_AMOUNT = 10;
/** The most products that one more page of a listing brings. */
export const MAX_ALLOWED_PRODUCTS = 24;

export const GIFTCARD_DENOMINATION_MIN = 20;
export const GIFTCARD_DENOMINATION_MAX = 300;
export const GiftCardPriceButtons = [
  { title: '$20.00', id: '20', productId: 'PHYGC_GLD_20' },
  { title: '$50.00', id: '50', productId: 'PHYGC_GLD_50' },
  { title: '$100.00', id: '100', productId: 'PHYGC_GLD_100' },
  { title: '$200.00', id: '200', productId: 'PHYGC_GLD_200' },
] as const;

export const ImageScaleOptions = {
  pdp: { scaleWidth: '600' },
  carousel: { scaleWidth: '600' },
  pip: { scaleWidth: '600' },
} satisfies Record<string, ImageScaleOption>;

/** Added to the app's user agent, it makes the brochure's site send its page for phones. */
export const MOBILE_USER_AGENT =
  ' (iPhone; CPU iPhone OS 17_3_1 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/17.3.1 Mobile/15E148 Safari/604.1';

/** The version in package.json, which the app's configuration hands to the bundler. */
export const version = process.env.EXPO_PUBLIC_APP_VERSION ?? '';
