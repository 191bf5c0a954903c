/*
 * Gathers the app's bundled pictures into named tables, and turns a single picture into the image
 * record that shop data uses. Each file is required by a literal path, because the bundler
 * collects files from the source text and can't follow a path put together at run time. What
 * `require` gives passes through `pictures` before it gets into a table. The main table comes
 * first: its keys make up the type of picture names, by which the icons for paying later are
 * listed for each region, and the navigation icons borrow two of its entries.
 */
import type { CommerceImage } from '@framework/commerce/records';
import type { Region } from '@src/environment/regions';
import { Image, type ImageSourcePropType } from 'react-native';
import { pictures } from './pictures';

/** The app's pictures by name. `scripts/draw-pictures.ts` draws their files. */
export const assetsImages = pictures({
  afterpay: require('@src/assets/icons/afterpay.png'),
  afterPayLogIn: require('@src/assets/icons/afterPayLogIn.png'),
  afterPayCheckout: require('@src/assets/icons/afterPayCheckout.png'),
  afterPayCart: require('@src/assets/icons/afterPayCart.png'),
  afterPaySplit: require('@src/assets/icons/afterPaySplit.png'),
  onboardingExclusive: require('@src/assets/icons/onboardingExclusive.png'),
  imagePlaceholder: require('@src/assets/images/ImagePlaceholder.png'),
  imagePlaceholder2: require('@src/assets/images/default-carousel-image.png'),
  sizeChart: require('@src/assets/icons/sizeChart.png'),
  heart: require('@src/assets/icons/favorite.png'),
  heartBlack: require('@src/assets/icons/favorite-black.png'),
  fillPaypal: require('@src/assets/icons/fillPaypal.png'),
  applePay: require('@src/assets/images/ApplePay.png'),
  check: require('@src/assets/icons/check.png'),
  help: require('@src/assets/icons/help.png'),
  arrow: require('@src/assets/icons/Arrow.png'),
  arrowRight: require('@src/assets/icons/iconArrow.png'),
  arrowBack: require('@src/assets/icons/iconArrowBack.png'),
  titleCheck: require('@src/assets/icons/titleCheck.png'),
  warning: require('@src/assets/icons/warning.png'),
  alert: require('@src/assets/icons/alert.png'),
  close: require('@src/assets/icons/iconClose.png'),
  closeBlack: require('@src/assets/icons/closeBlack.png'),
  ghostStar: require('@src/assets/icons/ghostStar.png'),
  arrowLeft: require('@src/assets/icons/arrow-left.png'),
  arrowDown: require('@src/assets/icons/arrowDown.png'),
  plus: require('@src/assets/icons/plus.png'),
  minus: require('@src/assets/icons/minus.png'),
  lock: require('@src/assets/icons/lock.png'),
  masterCard: require('@src/assets/icons/masterCard.png'),
  amexCard: require('@src/assets/icons/amexCard.png'),
  visaCard: require('@src/assets/icons/visaCard.png'),
  applePayWhite: require('@src/assets/icons/applePayWhite.png'),
  paypalWhite: require('@src/assets/images/PayPal.png'),
  locationPermissionsBanner: require('@src/assets/images/locationPermissionsBanner.jpg'),
  loaderWhite: require('@src/assets/icons/loaderWhite.png'),
  loaderBlack: require('@src/assets/icons/loaderBlack.png'),
  apple: require('@src/assets/icons/apple-pay.png'),
  paypal: require('@src/assets/icons/paypal.png'),
  alertIcon: require('@src/assets/icons/alertIcon.png'),
  error: require('@src/assets/icons/error.png'),
  whiteError: require('@src/assets/icons/whiteError.png'),
  blackError: require('@src/assets/icons/blackError.png'),
  whiteClose: require('@src/assets/icons/whiteClose.png'),
  whiteCheck: require('@src/assets/icons/whiteCheck.png'),
  greenCheckmark: require('@src/assets/icons/greenCheckmark.png'),
  remove: require('@src/assets/icons/removeIcon.png'),
  activeStepper: require('@src/assets/icons/activeStepper.png'),
  activeStepperValidated: require('@src/assets/icons/activeStepperValidated.png'),
  orders: require('@src/assets/icons/orders.png'),
  calendar: require('@src/assets/icons/Vector.png'),
  tooltip: require('@src/assets/icons/tooltip.png'),
  star: require('@src/assets/icons/star.png'),
  helpLarge: require('@src/assets/icons/helpLarge.png'),
  nounProfile: require('@src/assets/icons/ad-Account.png'),
  cardHolder: require('@src/assets/icons/ad-Payment.png'),
  notebook: require('@src/assets/icons/ad-AddressBook.png'),
  lockBlack: require('@src/assets/icons/ad-Lock.png'),
  envelope: require('@src/assets/icons/ad-Email.png'),
  hanger: require('@src/assets/icons/hanger.png'),
  hangersv: require('@src/assets/images/hangersv.png'),
  helpOutline: require('@src/assets/icons/helpOutline.png'),
  afterpayLogo: require('@src/assets/icons/afterpayLogo.png'),
  afterpayLogoBlack: require('@src/assets/icons/afterpayLogoBlack.png'),
  zip: require('@src/assets/icons/zip.png'),
  klarna: require('@src/assets/icons/klarna.png'),
  delete: require('@src/assets/icons/Trash.png'),
  logo: require('@src/assets/images/logo.png'),
  chevronRightBold: require('@src/assets/icons/chevronRightBold.png'),
  chevronRight: require('@src/assets/icons/chevronRight.png'),
  mapPinPink: require('@src/assets/icons/mapPinPink.png'),
  mapPinBlack: require('@src/assets/icons/mapPinBlack.png'),
  wishlistHero: require('@src/assets/images/wishlistHero.png'),
  closeOutlineWhite: require('@src/assets/icons/closeOutlineWhite.png'),
  starEmpty: require('@src/assets/icons/starEmpty.png'),
  starFilled: require('@src/assets/icons/starFilled.png'),
  starWhite: require('@src/assets/icons/starWhite.png'),
  freeDelivery: require('@src/assets/icons/freeDelivery.png'),
  click_and_collect: require('@src/assets/icons/click_and_collect.png'),
  returns: require('@src/assets/icons/returns.png'),
  logoGuest: require('@src/assets/images/logoGuest.png'),
  filter: require('@src/assets/icons/filter.png'),
  verified: require('@src/assets/icons/verified.png'),
  helpful: require('@src/assets/icons/helpful.png'),
  gift: require('@src/assets/icons/gift.png'),
  barcode: require('@src/assets/icons/barcode.png'),
  wishlistArrow: require('@src/assets/icons/wishlistArrow.png'),
  accountFavorite: require('@src/assets/icons/favoriteAccount.png'),
  clear: require('@src/assets/icons/clear.png'),
  bagIcon: require('@src/assets/icons/bagIcon.png'),
  shareWish: require('@src/assets/icons/shareWish.png'),
  favoriteWhite: require('@src/assets/icons/favoriteWhite.png'),
  digitalGiftCard: require('@src/assets/images/digitalGiftCard.png'),
  chatIcon: require('@src/assets/icons/StickyChat.png'),
  successLarge: require('@src/assets/icons/successLarge.png'),
  navigationBlack: require('@src/assets/icons/navigationBlack.png'),
  phoneOutlineBlack: require('@src/assets/icons/phoneOutlineBlack.png'),
  physicalGiftCard: require('@src/assets/images/physicalGiftCards.png'),
  cartFavoriteIcon: require('@src/assets/icons/cartButtonFavorite.png'),
  selectGift: require('@src/assets/icons/selectGift.png'),
  selectOptions: require('@src/assets/icons/selectOptions.png'),
  ctlHeader: require('@src/assets/images/ctlHeader.png'),
  chevronDown: require('@src/assets/icons/chevronDown.png'),
});

/**
 * Follows the keys of the table above, as far as `pictures` keeps them in its type, so a picture
 * that is added or renamed there changes this type as well. A name is the key and not that of the
 * file: `calendar` is one, although its file is `Vector.png`. The pictures of the other tables
 * don't count, so `search` or `home` is no `ImageName`. The record below needs a row for each
 * region, which is why one without such offers has an empty list instead of being left out.
 */
export type ImageName = keyof typeof assetsImages;

/** Whose offers to pay later a price line shows, in this order. */
export const payLaterIcons: Record<Region, readonly ImageName[]> = {
  au: ['zip', 'afterpayLogoBlack', 'klarna'],
  nz: ['afterpayLogoBlack'],
  us: ['afterpayLogoBlack', 'klarna'],
  ca: [],
};

/** Full-width pictures that a screen lays its content on. */
export const background = pictures({
  account: require('@src/assets/images/account.jpg'),
  feeds: require('@src/assets/images/feeds.jpg'),
  guest: require('@src/assets/images/guest.jpg'),
  wishlistNotSignIn: require('@src/assets/images/wishlistNotSignIn.jpg'),
  emptyWishListBG: require('@src/assets/images/emptyWishListBG.jpg'),
  footerEmptyWishListBG: require('@src/assets/images/footerEmptyWishListBG.jpg'),
  emptyBag: require('@src/assets/images/emptyBag.jpg'),
  toastBackgroundGradient: require('@src/assets/images/toastBackgroundGradient.jpg'),
});

/**
 * The arrow and the cross are taken from `assetsImages` and not required a second time, so another
 * file given to `arrowLeft` or `closeBlack` there shows up here too. Mind the names: `close` here
 * is the `closeBlack` of that table, whose own `close` is a different file. The two lines after
 * the spread would also win over entries of the same name inside it. Since these values are read
 * while the module loads, `assetsImages` has to be defined further up.
 */
export const navIcons = {
  ...pictures({
    search: require('@src/assets/icons/Search.png'),
    share: require('@src/assets/icons/share.png'),
  }),
  backArrow: assetsImages.arrowLeft,
  close: assetsImages.closeBlack,
};

/**
 * A set of names of its own, apart from `ImageName`: `bag` is known only here, while the main
 * table has a `bagIcon` from another file. A new tab's picture therefore goes into this table, and
 * code that takes an `ImageName` can't be given one of these keys.
 */
export const tabIcons = pictures({
  home: require('@src/assets/tab-icons/home.png'),
  shop: require('@src/assets/tab-icons/shop.png'),
  bag: require('@src/assets/tab-icons/bag.png'),
  wishlist: require('@src/assets/tab-icons/wishlist.png'),
  profile: require('@src/assets/tab-icons/profile.png'),
});

/** One of the app's own pictures, like one that the shop sends. */
export function toCommerceImage(picture: ImageSourcePropType): CommerceImage {
  // React Native stands for a bundled picture with a number, which means nothing outside the app's
  // asset registry. `resolveAssetSource` looks it up and gives an object with the address and the
  // size. A source that is an object already is used as it is.
  const source = typeof picture === 'number' ? Image.resolveAssetSource(picture) : picture;
  // A source may also be a list, such as `[{ uri: 'a.png' }, { uri: 'b.png' }]`. The list itself
  // has no `uri`, so it gets the fallback and not its first entry, as does an object without an
  // address. `source` is tested first because `in` throws on null and undefined. Only the address
  // is carried over: `{ uri: 'a.png', width: 24, height: 24 }` becomes `{ uri: 'a.png' }`, so
  // whoever draws the result has to know the size from elsewhere.
  return { uri: (source && 'uri' in source && source.uri) || '' };
}
