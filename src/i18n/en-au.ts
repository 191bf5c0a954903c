/*
 * Builds the Australian text table from the English one. The shared part is a copy of English
 * without the sections and keys that this locale does not hold itself, and the Australian wording
 * is then merged over it. The result is also the base of the New Zealand table, so a change here
 * can show in both regions.
 */
import { mergeTables } from '@framework/i18n/translation-table';
import { en } from './en';

/**
 * Copies the section first and deletes from the copy, so the English table that other locales use
 * keeps its keys. The copy is shallow: nested sections are still the same objects as in the
 * source.
 */
function without<Section extends object, Name extends keyof Section>(section: Section, ...names: Name[]) {
  const rest: Partial<Section> = { ...section };
  for (const name of names) delete rest[name];
  // The compiler does not follow the deletes, so the cast states which keys are left.
  return rest as Omit<Section, Name>;
}

/** What only the full table holds is left out here, and read there. */
const shared = {
  ...without(
    en,
    'notificationsComponent',
    'locationRequestOverlay',
    'freeGiftModal',
    'stylesByYou',
    'ghostScreen',
    'refine',
    'mixNMatch',
  ),
  screenTitles: without(en.screenTitles, 'mixNMatch'),
  search: without(en.search, 'products', 'categories', 'viewAll'),
  pip: without(en.pip, 'apiError', 'oops', 'goBack', 'retry'),
  cart: without(en.cart, 'orderDiscount', 'freeGiftPill', 'giftRemovedMessage'),
  errors: without(en.errors, 'accountInUse', 'generalForm', 'invalidMasterProduct'),
  signInSection: without(en.signInSection, 'loginForWishlist'),
  storeDetails: without(en.storeDetails, 'pleaseEnter', 'storeSearchLabel', 'NZ_storeSearchLabel'),
  deleteAccount: without(
    en.deleteAccount,
    'enterPassword',
    'deleteCompleteTitle',
    'deleteCompleteDescription',
  ),
};

/**
 * Wording given here wins over the shared English. With a count of 3 the bag title reads "Your Bag
 * [3]", where the United States has "Your Bag (3)".
 */
export const enAu = mergeTables(shared, {
  pdp: {
    click_and_collect: { title: 'Free Click & Collect in 4 hours', subTitle: 'More Information' },
  },
  giftCard: {
    // biome-ignore lint/suspicious/noTemplateCurlyInString: a dollar sign and a placeholder
    denominations: 'Denominations: ${{sum}}',
    datePlaceholder: 'DD/MM/YYYY',
    time: 'Time (Time Zone: Australia/Brisbane)',
  },
  cart: {
    shippingTooltip: 'Delivery fees will be calculated at checkout based on delivery address',
    title: 'Your Bag [{{count}}]',
  },
  tessel: { filterListDefaults: { clearAll: 'Clear All' } },
  inputTitles: { zip: 'Postcode', city: 'City / Suburb' },
  managePassword: { success: 'Changes Saved' },
  signInSection: {
    addToWishlist:
      'In order to add this item to your wishlist, you need a Solvane account, please \n sign in or create an account to continue.',
  },
  storeDetails: { emptySearchError: 'Please enter City, State, Zip Code, or Country' },
  onBoarding: {
    carousel: { subTitles: { freeShipping: 'Free Standard Shipping when you spend $180' } },
  },
  deleteAccount: {
    title: 'Deleting Your Account',
    description:
      'Are you sure you want to delete your account? This is a permanent action and cannot be reversed. Deleting your account in the app will also delete your account on Solvane’s website.',
    confirmCta: 'YES, DELETE MY ACCOUNT',
    declineCta: 'NO, KEEP MY ACCOUNT',
  },
});
