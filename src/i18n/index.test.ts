/*
 * Checks the assembled translations through the same lookup that the app uses. One test walks the
 * whole key tree in four locales to find missing texts, and the other compares chosen keys with
 * their exact wording. The current locale is shared state in TLi18n, so each case sets it before
 * its first lookup.
 */
import { keys, TLi18n } from './index';

/**
 * Flattens the key tree by recursion: a string is a leaf, and anything else is walked as a nested
 * section.
 */
const leaves = (tree: object): string[] =>
  Object.values(tree).flatMap((node) => (typeof node === 'string' ? [node] : leaves(node)));

test.each(['en-AU', 'en-NZ', 'en-US', 'en-CA'])('every key has a text in %s', (locale) => {
  TLi18n.setLocale(locale);
  // A lookup that gives back its own key counts as missing. Comparing the filtered list with an
  // empty one makes a failure name the missing keys.
  expect(leaves(keys).filter((key) => TLi18n.string(key) === key)).toEqual([]);
});

const { button, cart, giftCard, inputTitles, pdp, reviews, screenTitles, signInSection, tessel } = keys;

test.each([
  // A region's own wording, and what New Zealand has of Australia's.
  ['en-AU', cart.title, { count: 3 }, 'Your Bag [3]'],
  ['en-NZ', cart.title, { count: 3 }, 'Your Bag [3]'],
  ['en-US', cart.title, { count: 3 }, 'Your Bag (3)'],
  ['en-AU', pdp.delivery.title, {}, 'Free delivery for orders over $180'],
  ['en-NZ', pdp.delivery.title, {}, 'Free delivery for orders over $150'],
  ['en-NZ', inputTitles.zip, {}, 'Postcode'],
  ['en-CA', inputTitles.zip, {}, 'ZIP Code'],
  ['en-AU', giftCard.denominations, { sum: 50 }, 'Denominations: $50'],
  ['en-US', giftCard.denominations, { sum: 50, currency: 'USD' }, 'Denominations: $50 USD'],
  // Texts that the locale's own table lacks.
  ['en-AU', keys.mixNMatch.loadMore, { count: 12 }, 'LOAD 12 MORE'],
  ['en-NZ', signInSection.loginForWishlist, {}, 'LOGIN TO MOVE TO WISHLIST'],
  ['en-US', pdp.click_and_collect.title, {}, 'Free Click & Collect in 4 hours'],
  // Numbers and other parameters.
  ['en-US', button.apply, { count: 0 }, 'Apply'],
  ['en-US', button.apply, { count: 1 }, 'Apply: 1 result'],
  ['en-AU', button.apply, { count: 24 }, 'Apply: 24 results'],
  ['en-AU', screenTitles.cart, {}, 'Bag'],
  ['en-AU', reviews.pager, { start: 1, end: 20, total: 45 }, 'Showing 1-20 of 45'],
  ['en-US', pdp.miniCart.freeShipping, { amount: '$12.50' }, 'Spend $12.50 More for Free Shipping'],
  // The framework's texts, some of them replaced by the app.
  ['en-AU', tessel.button.apply, {}, 'Apply'],
  ['en-AU', tessel.search.recentSearches, {}, 'Recent'],
  ['en-AU', tessel.filterListDefaults.clearAll, {}, 'Clear All'],
  ['en-CA', tessel.filterListDefaults.clearAll, {}, 'Clear Filters'],
])('in %s, %s with %o reads "%s"', (locale, key, params, text) => {
  TLi18n.setLocale(locale);
  // The params fill the placeholders and can pick a plural form: a count of 0, 1 or 24 gives
  // "Apply", "Apply: 1 result" or "Apply: 24 results".
  expect(TLi18n.string(key, params)).toBe(text);
});
