/*
 * Names the actions that thunks send and slices answer to. An async entry holds the three types of
 * one request, a value entry is a single type for a change that is told at once. A thunk and a
 * slice that use the same entry are tied together by it: cartActions.add, for example, stands for
 * CART_ADD_START, CART_ADD_DONE and CART_ADD_FAIL.
 */
import { actionTypeGenerator } from './async-action';

const account = actionTypeGenerator('ACCOUNT');
/**
 * A key and its text may differ: saveAddress sends ACCOUNT_ADD_ADDRESSES_START.
 * removePreferredStore is a plain string, so it can't be given to a helper that expects the three
 * types of a request.
 */
export const accountActions = {
  login: account.async('LOGIN'),
  createAccount: account.async('CREATE_ACCOUNT'),
  logout: account.async('LOGOUT'),
  fetchAccount: account.async('FETCH_ACCOUNT'),
  editAccount: account.async('EDIT_ACCOUNT'),
  forgotPassword: account.async('FORGOT_PASSWORD'),
  updatePassword: account.async('UPDATE_PASSWORD'),

  fetchSavedAddresses: account.async('FETCH_ADDRESSES'),
  saveAddress: account.async('ADD_ADDRESSES'),
  updateAddress: account.async('UPDATE_ADDRESS'),
  deleteAddress: account.async('DELETE_ADDRESS'),

  fetchSavedPayments: account.async('FETCH_PAYMENTS'),
  addSavedPayment: account.async('ADD_PAYMENT'),
  deleteSavedPayment: account.async('DELETE_PAYMENT'),

  fetchOrders: account.async('FETCH_ORDERS'),
  fetchOrder: account.async('FETCH_ORDER'),
  fetchOrderDetail: account.async('FETCH_ORDER_DETAIL'),

  fetchPreferredStore: account.async('FETCH_PREFERRED_STORE'),
  removePreferredStore: account.value('REMOVE_PREFERRED_STORE'),
  fetchSiteData: account.async('FETCH_SITE_DATA'),
};

const cart = actionTypeGenerator('CART');
/**
 * Reading and changing have types of their own, which lets the slice show a change as loading but
 * not another read.
 */
export const cartActions = {
  get: cart.async('GET'),
  changed: cart.value('CHANGED'),
  add: cart.async('ADD'),
  remove: cart.async('REMOVE'),
  update: cart.async('UPDATE'),
  updateShippingAddress: cart.async('UPDATE_SHIPPING_ADDRESS'),
};

/**
 * The types are the same for every category; the id on the action tells which one is meant.
 */
export const categoryActions = { get: actionTypeGenerator('CATEGORY').async('GET') };

const wishlist = actionTypeGenerator('WISHLIST');
/**
 * These names are also used for the bag; only the prefix keeps the two apart.
 */
export const wishlistActions = {
  get: wishlist.async('GET'),
  changed: wishlist.value('CHANGED'),
  add: wishlist.async('ADD'),
  remove: wishlist.async('REMOVE'),
};

export const productActions = { get: actionTypeGenerator('PRODUCT').async('GET') };

const recommendedProduct = actionTypeGenerator('RECOMMENDED_PRODUCT');
export const recommendedProductActions = {
  get: recommendedProduct.async('GET'),
  getBestSellers: recommendedProduct.async('GET_BEST_SELLERS'),
  getNewIn: recommendedProduct.async('GET_NEW_IN'),
  setFocus: recommendedProduct.value('SET_CURRENT_FOCUS'),
};

const recentlyViewed = actionTypeGenerator('RECENTLY_VIEWED');
export const recentlyViewedActions = {
  load: recentlyViewed.async('LOAD'),
  add: recentlyViewed.async('ADD'),
};

export const bopisActions = { findStore: actionTypeGenerator('BOPIS').async('FIND_STORE') };
