import type { Page } from '../page.ts';

/** Where each app that embeds the screen puts what it knows of its shopper. */
const outlets = [
  'feeds-mybag-portal',
  'feeds-pushbanner-portal',
  'feeds-wishlist-portal',
  'feeds-recommended-portal',
  'feeds-myorders-portal',
  'feeds-completethelook-portal',
  'feeds-recentlyviewed-portal',
];

export const page: Page = {
  name: 'For you',
  root: { safeArea: false, scroll: false },
  parts: outlets.map((name) => ({ type: 'PortalOutletV1', props: { name } })),
};
