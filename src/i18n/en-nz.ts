/*
 * Lays New Zealand's own wording over the Australian table, so a text not replaced here, such as
 * the "Postcode" label, is the Australian one.
 */
import { mergeTables } from '@framework/i18n/translation-table';
import { enAu } from './en-au';

export const enNz = mergeTables(enAu, {
  pdp: { delivery: { title: 'Free delivery for orders over $150' } },
  giftCard: { time: 'Time (Time Zone: NZ))' },
  signInSection: { hide: 'HIde' },
  storeDetails: { emptySearchError: 'Please enter City, State, Postal Code, or Country' },
  onBoarding: {
    carousel: {
      subTitles: { freeShipping: 'Free Standard Shipping in New Zealand for all orders over $150' },
    },
  },
});
