import type { RouteTab } from '@framework/app-shell/router';
import { keys, TLi18n } from '@src/i18n';
import { tabIcons } from '@src/theme/images';

export const Discover: RouteTab = {
  id: 'DISCOVER_TAB',
  text: TLi18n.string(keys.screenTitles.home),
  icon: tabIcons.home,
};
export const Shop: RouteTab = {
  id: 'SHOP_TAB',
  text: TLi18n.string(keys.screenTitles.shop),
  icon: tabIcons.shop,
};
export const Cart: RouteTab = {
  id: 'CART_TAB',
  text: TLi18n.string(keys.screenTitles.cart, { count: 0 }),
  icon: tabIcons.bag,
};
export const Wishlist: RouteTab = {
  id: 'WISH_TAB',
  text: TLi18n.string(keys.screenTitles.wishlist),
  icon: tabIcons.wishlist,
};
export const Account: RouteTab = {
  id: 'ACCOUNT_TAB',
  text: TLi18n.string(keys.tabTitles.account),
  icon: tabIcons.profile,
};

export const tabIds = [Discover, Wishlist, Shop, Cart, Account].map(({ id }) => id);
