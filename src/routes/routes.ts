import type { Route } from '@framework/app-shell/router';
import { accountPaths, cartPaths, giftCardPaths, shopPaths, wishlistPaths } from '@src/common/paths';
import { keys, TLi18n } from '@src/i18n';
import {
  checkoutWebviewTopBar,
  defaultTopBar,
  headerNoDivider,
  navWebView,
  topBarHidden,
  webviewTopBar,
} from '@src/widgets/frame/top-bars';
import { Account, Cart, Discover, Shop, Wishlist } from './tabs';
import {
  dataTitle,
  externalTitle,
  helpTitle,
  listingTitle,
  orderTitle,
  paymentTitle,
  personalDetailsTitle,
} from './titles';

const text = TLi18n.string;
const noDivider = { ...defaultTopBar, ...headerNoDivider };

/** For development and tests. In a build without the setting neither the route nor its code is there. */
const gallery: Route[] = process.env.EXPO_PUBLIC_GALLERY
  ? [
      {
        path: 'gallery',
        title: 'Gallery',
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/gallery.portal')).GalleryPortal,
      },
    ]
  : [];

const discover = async () => (await import('@src/portals/discover.portal')).Discover;

const product = async () => (await import('@src/portals/product-details.portal')).ProductDetails;

const listing = async () => (await import('@src/portals/listing.portal')).PIP;

const category = async () => (await import('@src/portals/category.portal')).Category;

const shop = async () => (await import('@src/portals/shop.portal')).Shop;

const wishlist = async () => (await import('@src/portals/wishlist.portal')).Wishlist;

const signIn = async () => (await import('@src/portals/sign-in.portal')).SignInScreen;

const join = async () => (await import('@src/portals/join.portal')).Join;

const webPage = async () => (await import('@src/portals/web-view.portal')).WebView;

/** Every screen that is opened by a path. The first entry that matches a whole path wins. */
export const routes: Route[] = [
  {
    initialPath: '',
    exact: true,
    tab: Discover,
    children: [
      { path: '/', exact: true, topBarStyle: topBarHidden, loadComponent: discover },
      {
        path: 'discover/:id',
        exact: true,
        title: text(keys.screenTitles.discover),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/discover-story.portal')).DiscoverStory,
      },
      {
        path: '/onboarding-webviews/:helpId',
        title: helpTitle,
        topBarStyle: webviewTopBar,
        loadComponent: webPage,
      },
    ],
  },
  {
    initialPath: shopPaths.root,
    tab: Shop,
    children: [
      {
        path: `${shopPaths.category}/:categoryId`,
        title: dataTitle,
        topBarStyle: topBarHidden,
        loadComponent: category,
      },
      {
        path: `${shopPaths.product}/:productId/sizeChart`,
        title: text(keys.pdp.sizeChart),
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/size-chart.portal')).SizeChart,
      },
      {
        path: `${shopPaths.product}/:productId/reviews`,
        title: text(keys.screenTitles.reviews, { count: 0 }),
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/reviews.portal')).Reviews,
      },
      {
        path: `${shopPaths.product}/:productId/description`,
        title: text(keys.pdp.description),
        topBarStyle: noDivider,
        loadComponent: async () =>
          (await import('@src/portals/product-description.portal')).ProductDescription,
      },
      {
        path: `${shopPaths.product}/:productId`,
        title: '',
        topBarStyle: topBarHidden,
        loadComponent: product,
      },
      {
        path: `${shopPaths.pindex}/:categoryId`,
        title: listingTitle,
        topBarStyle: topBarHidden,
        loadComponent: listing,
      },
      {
        path: shopPaths.root,
        topBarStyle: topBarHidden,
        loadComponent: shop,
      },
    ],
  },
  {
    initialPath: cartPaths.root,
    tab: Cart,
    children: [
      {
        path: cartPaths.checkout,
        title: text(keys.cart.checkoutModalTitle),
        topBarStyle: checkoutWebviewTopBar,
        loadComponent: async () => (await import('@src/portals/checkout.portal')).Checkout,
      },
      {
        path: cartPaths.orderReview,
        title: text(keys.screenTitles.orderReview),
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/order-review.portal')).OrderReview,
      },
      {
        path: cartPaths.root,
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/cart.portal')).CartPortal,
      },
    ],
  },
  {
    initialPath: wishlistPaths.root,
    tab: Wishlist,
    children: [
      {
        path: wishlistPaths.root,
        title: text(keys.wishlist.tabTitle),
        topBarStyle: topBarHidden,
        loadComponent: wishlist,
      },
      {
        path: wishlistPaths.signIn,
        title: text(keys.signInSection.signIn),
        topBarStyle: defaultTopBar,
        loadComponent: signIn,
      },
      {
        path: wishlistPaths.join,
        title: text(keys.screenTitles.createAccount),
        topBarStyle: defaultTopBar,
        loadComponent: join,
      },
    ],
  },
  {
    initialPath: accountPaths.root,
    tab: Account,
    children: [
      {
        path: accountPaths.signIn,
        title: text(keys.signInSection.signIn),
        topBarStyle: topBarHidden,
        loadComponent: signIn,
      },
      {
        path: accountPaths.join,
        title: text(keys.screenTitles.createAccount),
        topBarStyle: defaultTopBar,
        loadComponent: join,
      },
      {
        path: accountPaths.managePassword,
        title: text(keys.managePassword.title),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/manage-password.portal')).ManagePassword,
      },
      {
        path: accountPaths.details,
        title: text(keys.screenTitles.accountDetails),
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/account-details.portal')).AccountDetailsScreen,
      },
      {
        path: accountPaths.storeLocator,
        title: text(keys.screenTitles.findStore),
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/store-locator.portal')).StoreLocatorScreen,
      },
      {
        path: accountPaths.giftCardMenu,
        title: text(keys.screenTitles.giftCardMenu),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/gift-card-menu.portal')).GiftCardMenuPortal,
      },
      {
        // Openers put the store's id behind the constant, which holds a parameter of its own.
        path: `${accountPaths.storeDetails}/:storeId`,
        title: text(keys.screenTitles.findStore),
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/store-details.portal')).StoreDetailsScreen,
      },
      {
        path: accountPaths.personalDetails,
        title: personalDetailsTitle,
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/personal-details.portal')).PersonalDetails,
      },
      {
        path: accountPaths.addressBook,
        title: text(keys.addressBookComponent.title),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/address-book.portal')).AddressBook,
      },
      {
        path: accountPaths.notifications,
        title: text(keys.notificationsComponent.title),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/notifications.portal')).Notifications,
      },
      {
        path: accountPaths.addAddress,
        title: dataTitle,
        privateData: ['address'],
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/address-form.portal')).AddAddress,
      },
      {
        path: accountPaths.orders,
        title: text(keys.screenTitles.myOrders),
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/orders.portal')).Orders,
      },
      {
        path: `${accountPaths.orders}/:orderId`,
        title: orderTitle,
        topBarStyle: noDivider,
        loadComponent: async () => (await import('@src/portals/order-details.portal')).OrderDetails,
      },
      {
        path: accountPaths.payment,
        title: text(keys.screenTitles.paymentMethods).toUpperCase(),
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/account-payment.portal')).AccountPaymentScreen,
      },
      {
        path: `${accountPaths.editPayment}/:paymentId`,
        title: paymentTitle,
        topBarStyle: defaultTopBar,
        loadComponent: async () =>
          (await import('@src/portals/account-add-payment.portal')).AccountAddPayment,
      },
      {
        path: accountPaths.help,
        title: text(keys.screenTitles.help),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/help.portal')).Help,
      },
      {
        path: `${accountPaths.help}/:helpId`,
        title: helpTitle,
        topBarStyle: defaultTopBar,
        loadComponent: webPage,
      },
      {
        path: accountPaths.delete,
        title: text(keys.screenTitles.delete),
        topBarStyle: defaultTopBar,
        loadComponent: async () => (await import('@src/portals/account-delete.portal')).AccountDeleteScreen,
      },
      {
        path: accountPaths.root,
        title: text(keys.screenTitles.account),
        topBarStyle: topBarHidden,
        loadComponent: async () => (await import('@src/portals/account.portal')).AccountScreen,
      },
    ],
  },
  { path: 'external', title: externalTitle, topBarStyle: navWebView, loadComponent: webPage },
  {
    path: giftCardPaths.buyGiftCard,
    title: text(keys.screenTitles.buyGiftCard),
    topBarStyle: defaultTopBar,
    loadComponent: async () => (await import('@src/portals/buy-gift-card.portal')).BuyGiftCardPortal,
  },
  { path: giftCardPaths.giftCard, redirect: giftCardPaths.buyGiftCard },
  {
    path: accountPaths.mixNMatch,
    title: text(keys.screenTitles.mixNMatch),
    topBarStyle: topBarHidden,
    loadComponent: async () => (await import('@src/portals/mix-n-match.portal')).MixNMatchPortal,
  },
  ...gallery,
  { path: '', exact: true, redirect: shopPaths.root },
  {
    title: text(keys.screenTitles.notFound),
    topBarStyle: defaultTopBar,
    loadComponent: async () => (await import('@src/widgets/frame/NotFound')).NotFound,
  },
];
