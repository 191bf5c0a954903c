/**
 * Draws the app's pictures anew: `npx node scripts/draw-pictures.ts`, or with the names of some after it to draw
 * only those. To add one, give its file a line in a table below, and its name one in `src/theme/images.ts`.
 */

import { mkdir, readFile } from 'node:fs/promises';
import { basename, dirname } from 'node:path';
import { launchBrowser } from '../journeys/browser.ts';
import * as appIcons from './drawings/app-icons.ts';
import * as backgrounds from './drawings/backgrounds.ts';
import {
  afterpay,
  afterpayBadge,
  amex,
  applePay,
  klarna,
  masterCard,
  paypal,
  paypalTitle,
  visa,
  wordmark,
  zip,
} from './drawings/brand-marks.ts';
import { colors, type Drawing, svg } from './drawings/drawing.ts';
import * as illustrations from './drawings/illustrations.ts';
import { cropped, disc, line, mapPin, wideChevron } from './drawings/line-icons.ts';

/** By file below `src/assets`. Each becomes a PNG in three densities. */
const icons: Record<string, Drawing> = {
  // Arrows and signs
  'icons/Arrow': line('arrow-right', { size: 20 }),
  'icons/arrow-left': line('arrow-left'),
  'icons/wishlistArrow': line('arrow-right', { size: 16 }),
  'icons/iconArrow': line('chevron-right', { size: 16, trim: 4 }),
  'icons/iconArrowBack': line('chevron-left', { size: 16, trim: 4 }),
  'icons/chevronRight': line('chevron-right', { size: 16, trim: 4 }),
  'icons/chevronRightBold': line('chevron-right', { size: 16, trim: 4, lineWidth: 2.2 }),
  'icons/chevronDown': line('chevron-down', { size: 16, trim: 4 }),
  'icons/arrowDown': wideChevron,
  'icons/iconClose': line('x', { size: 20, trim: 3 }),
  'icons/closeBlack': line('x', { size: 16, trim: 4 }),
  'icons/whiteClose': line('x', { size: 16, trim: 4, color: colors.white }),
  'icons/closeOutlineWhite': line('circle-x', { color: colors.white }),
  'icons/clear': disc('x', { size: 16, color: colors.midGrey }),
  'icons/plus': line('plus', { size: 16, trim: 4 }),
  'icons/minus': line('minus', { size: 16, trim: 4 }),
  'icons/Trash': line('trash-2', { trim: 1 }),
  'icons/removeIcon': line('circle-x'),
  'icons/check': line('check', { trim: 2 }),
  'icons/whiteCheck': line('check', { trim: 2, color: colors.white, lineWidth: 2 }),
  'icons/greenCheckmark': line('check', { trim: 2, color: colors.success, lineWidth: 2 }),
  'icons/titleCheck': disc('check', { color: colors.success }),
  'icons/activeStepper': disc('check'),
  'icons/activeStepperValidated': disc('check', { color: colors.success }),
  'icons/successLarge': disc('check', { size: 165, color: colors.success, share: 0.5, lineWidth: 6 }),

  // Messages
  'icons/warning': line('triangle-alert', { color: colors.error, trim: 1 }),
  'icons/alert': line('circle-alert', { size: 16, color: colors.error, trim: 1 }),
  'icons/alertIcon': line('triangle-alert', { color: colors.error }),
  'icons/error': line('circle-alert', { size: 16, color: colors.error, trim: 1 }),
  'icons/whiteError': line('triangle-alert', { color: colors.white, trim: 1 }),
  'icons/blackError': line('circle-alert', { size: 60, lineWidth: 2.5 }),
  'icons/help': line('circle-question-mark'),
  'icons/helpOutline': line('circle-question-mark', { size: 20, trim: 1 }),
  'icons/helpLarge': line('circle-question-mark', { size: 48 }),
  'icons/tooltip': line('info'),
  'icons/loaderWhite': line('loader-circle', { color: colors.white, lineWidth: 2 }),
  'icons/loaderBlack': line('loader-circle', { lineWidth: 2 }),

  // Wishlist and ratings
  'icons/favorite': line('heart', { trim: 1 }),
  'icons/favorite-black': line('heart', { trim: 1, fill: colors.ink }),
  'icons/favoriteAccount': line('heart', { size: 30, fill: colors.ink }),
  'icons/favoriteWhite': line('heart', { size: 30, fill: colors.white }),
  'icons/cartButtonFavorite': line('heart', { size: 20, trim: 1 }),
  'icons/star': line('star', { trim: 1, fill: colors.ink }),
  // Stands for the empty places of a rating: filled, but pale.
  'icons/starFilled': line('star', { trim: 1, fill: colors.grey, color: colors.grey }),
  'icons/starEmpty': line('star', { trim: 1 }),
  'icons/starWhite': line('star', { trim: 1, fill: colors.white, color: colors.white }),
  'icons/ghostStar': line('star', { trim: 1, color: colors.grey }),
  'icons/verified': line('badge-check', { trim: 1 }),
  'icons/helpful': line('thumbs-up', { size: 16, trim: 1 }),

  // Shopping
  'icons/Search': line('search'),
  'icons/search-black': line('search', { color: '#000' }),
  'icons/share': line('share'),
  'icons/shareWish': line('share'),
  'icons/filter': line('sliders-horizontal'),
  'icons/sizeChart': line('ruler', { size: 16, trim: 1 }),
  'icons/selectOptions': line('list-checks'),
  'icons/selectGift': line('gift'),
  'icons/gift': line('gift'),
  'icons/barcode': line('scan-barcode'),
  'icons/bagIcon': line('shopping-bag'),
  'icons/hanger': line('hanger'),
  'icons/lock': line('lock', { size: 20, color: colors.white }),
  'icons/freeDelivery': line('truck', { size: 48 }),
  'icons/click_and_collect': line('store', { size: 48 }),
  'icons/returns': line('package-arrow-bend-up-left', { size: 48 }),
  'icons/onboardingExclusive': line('badge-percent', { size: 48 }),

  // Account and stores
  'icons/orders': line('package'),
  'icons/Vector': line('calendar', { size: 20, trim: 1 }),
  'icons/ad-Account': line('user-round'),
  'icons/ad-Payment': line('credit-card'),
  'icons/ad-AddressBook': line('book-user'),
  'icons/ad-Lock': line('lock'),
  'icons/ad-Email': line('mail'),
  'icons/StickyChat': disc('message-circle-more', { size: 56, share: 0.5 }),
  'icons/navigationBlack': line('navigation', { trim: 1 }),
  'icons/phoneOutlineBlack': line('phone', { trim: 1 }),

  // Ways to pay
  'icons/visaCard': visa,
  'icons/masterCard': masterCard,
  'icons/amexCard': amex,
  'icons/apple-pay': applePay(42, '#000'),
  'images/ApplePay': applePay(63, '#000'),
  'icons/applePayWhite': applePay(63, colors.white),
  'icons/paypal': paypal(colors.white),
  'images/PayPal': paypal(colors.white),
  'icons/fillPaypal': paypal('#002991', '#008CFF'),
  'icons/afterpay': afterpayBadge,
  'icons/afterpayLogo': afterpay(colors.white),
  'icons/afterpayLogoBlack': afterpay('#000'),
  'icons/klarna': klarna,
  'icons/zip': zip,
  'icons/afterPayCart': line('shopping-bag', { size: 48 }),
  'icons/afterPayCheckout': line('credit-card', { size: 48 }),
  'icons/afterPayLogIn': line('user-round', { size: 48 }),
  'icons/afterPaySplit': line('quarters', { size: 48 }),

  // The house
  'images/logo': wordmark(160),
  'images/logoGuest': wordmark(220),
  'icons/mapPinBlack': mapPin(32, colors.ink),
  'icons/mapPinPink': mapPin(48, colors.rose),
  'images/wishlistHero': illustrations.wishlistHero,
  'images/hangersv': illustrations.hangers,
  'images/ctlHeader': illustrations.completeTheLook,
  'images/digitalGiftCard': illustrations.digitalGiftCard,
  'images/physicalGiftCards': illustrations.physicalGiftCard,
  'images/ImagePlaceholder': illustrations.productPlaceholder,
  'images/default-carousel-image': illustrations.carouselPlaceholder,

  'tab-icons/home': line('house'),
  'tab-icons/shop': line('hanger', { trim: 1 }),
  'tab-icons/bag': line('shopping-bag'),
  'tab-icons/wishlist': line('heart'),
  'tab-icons/profile': line('user-round'),

  // The kit's
  '../../framework/components/assets/images/cart': line('shopping-cart', { size: 25, trim: 1 }),
  '../../framework/components/assets/images/check': line('check', { size: 16, trim: 2 }),
  '../../framework/components/assets/images/error': line('circle-alert', {
    size: 16,
    color: '#d0021b',
    trim: 1,
  }),
  '../../framework/components/assets/images/paypal-logo-blue': paypalTitle('#002991', '#008CFF'),
  '../../framework/components/assets/images/paypal-logo-white': paypalTitle(colors.white),

  // For published screens
  '../../framework/zones/assets/close': line('x', { trim: 3 }),
  '../../framework/zones/assets/decrease': line('minus', { trim: 3 }),
  '../../framework/zones/assets/delete': line('trash-2', { trim: 1 }),
  '../../framework/zones/assets/filter': line('sliders-horizontal', { trim: 1 }),
  '../../framework/zones/assets/increase': line('plus', { trim: 3 }),
  '../../framework/zones/assets/paypal': paypal('#002991', '#008CFF'),

  // Beside an event of the feed
  '../../framework/engagement/assets/when': line('calendar', { size: 20, trim: 2 }),
  '../../framework/engagement/assets/time': line('clock', { size: 20, trim: 1 }),
  '../../framework/engagement/assets/where': cropped(line('map-pin', { size: 22 }), 16, 22),
  '../../framework/engagement/assets/why': cropped(line('heart', { size: 22, trim: 1 }), 22, 20),
};

/** Full-width pictures with soft light in them, which a JPEG keeps small. */
const photos: Record<string, Drawing> = {
  'images/account': backgrounds.account,
  'images/feeds': backgrounds.feeds,
  'images/guest': backgrounds.guest,
  'images/wishlistNotSignIn': backgrounds.wishlistNotSignIn,
  'images/emptyWishListBG': backgrounds.emptyWishList,
  'images/footerEmptyWishListBG': backgrounds.footerEmptyWishList,
  'images/emptyBag': backgrounds.emptyBag,
  'images/toastBackgroundGradient': backgrounds.toastGradient,
  'images/locationPermissionsBanner': backgrounds.locationPermissions,
};

/** What stands for the app before it runs, in pixels; `app.config.ts` names them. */
const outside: Record<string, Drawing> = {
  '../../app-icon/ios': appIcons.ios,
  '../../app-icon/android': appIcons.android,
  '../../app-icon/android-monochrome': appIcons.androidMonochrome,
  '../../app-icon/favicon': appIcons.favicon,
  // Lies beside the web page, which shows it like a phone does.
  '../../public/start': appIcons.start,
};

/**
 * One variable file serves the weights from 100 to 900 that the rule below declares. It holds
 * Latin letters alone: others in a drawing would come from a font of the machine.
 */
const montserrat = '@fontsource-variable/montserrat/files/montserrat-latin-wght-normal.woff2';
/**
 * Resolved as an import from this script, so it is found wherever the package is installed. If it
 * is missing, the script ends here, before a browser has started. Base64, because the font goes
 * into a data URL.
 */
const fontData = await readFile(new URL(import.meta.resolve(montserrat)), 'base64');

/**
 * The font travels inside the styles, since a page filled by `setContent` has no folder from which
 * to load a file. The second rule matters because the viewport is just as large as the drawing:
 * the usual margin of 8 pixels would push the drawing right and down and cut off its far edges,
 * and an inline `svg` can leave a gap for the line of text below it.
 */
const styles = [
  `@font-face { font-family: Montserrat; font-weight: 100 900; src: url(data:font/woff2;base64,${fontData}) }`,
  'body { margin: 0 } svg { display: block }',
].join('\n');

/**
 * Names in the tables start from this folder, and its closing slash lets them be appended as they
 * are. Those with `../../` climb out of it to the project's root.
 */
const assets = new URL('../src/assets/', import.meta.url).pathname;
/**
 * The first two arguments are Node and this script. The rest are names without folder or ending,
 * such as `heart`.
 */
const asked = process.argv.slice(2);
/**
 * Without names it gives the whole table. Otherwise only the last piece of each key is compared,
 * with upper and lower case told apart: `check` draws both the app's `icons/check` and the kit's
 * picture of that name, while `icons/check` as an argument matches nothing. Each table is filtered
 * by itself, so a name needn't say in which one it is.
 */
const chosen = (table: Record<string, Drawing>) =>
  Object.entries(table).filter(([name]) => asked.length === 0 || asked.includes(basename(name)));

/**
 * One browser for all calls of `render`, which take it from here rather than as an argument.
 */
const browser = await launchBrowser();

async function render(table: Record<string, Drawing>, scale: number, ending: string) {
  // The density is fixed when a page is made, so each call has a page of its own and uses it for
  // all its drawings. Sizes stay in CSS pixels: a drawing 20 wide comes out 20, 40 or 60 pixels
  // wide at a scale of 1, 2 or 3.
  const page = await browser.newPage({ deviceScaleFactor: scale });
  for (const [name, drawing] of chosen(table)) {
    // For example, `../../app-icon/ios` with `.png` leads from `src/assets/` up two folders, to
    // `app-icon/ios.png` in the root.
    const path = `${assets}${name}${ending}`;
    // With `recursive`, folders that exist already are no error, and missing ones above are made
    // too.
    await mkdir(dirname(path), { recursive: true });
    // The screenshot covers the viewport, so this sets the picture's size. Viewports take whole
    // pixels, and rounding up cuts nothing off: a width of 22.4 gives 23, with a narrow strip left
    // empty at the edge.
    await page.setViewportSize({ width: Math.ceil(drawing.width), height: Math.ceil(drawing.height) });
    // Replaces the whole document, the drawing before it included, which is why the styles are
    // written again each time.
    await page.setContent(`<style>${styles}</style>${svg(drawing)}`);
    // Browsers load a font only once some text needs it, even from a data URL. Without this wait,
    // words could be missing from the picture or stand in another font. Drawings without text pass
    // at once.
    await page.evaluate(() => document.fonts.ready);
    await page.screenshot(
      ending.endsWith('png') ? { path, omitBackground: true } : { path, type: 'jpeg', quality: 82 },
    );
  }
  // The page came from the browser directly, so the context made for it goes too.
  await page.close();
}

// The three calls draw the same icons at three densities. React Native takes the file that suits
// the screen by its suffix, while code names the one without, so all three have to be drawn from
// the same table.
await render(icons, 1, '.png');
await render(icons, 2, '@2x.png');
await render(icons, 3, '@3x.png');
// Twice the density, but in one file without a suffix: a drawing 390 wide becomes a picture of 780
// pixels, and its name doesn't tell.
await render(photos, 2, '.jpg');
// These drawings are measured in the pixels of the finished file, so any scale but 1 would give
// icons of the wrong size.
await render(outside, 1, '.png');
// Comes after the last `render`, since closing takes all pages along. A browser left open would
// keep the script from ending.
await browser.close();
