import type { CommerceDataSource, LayoutDataSource, ReviewDataSource } from '@framework/commerce';
import { type CustomerSession, createAccountSource } from './account/commerce-source';
import type { AnalyticsSource } from './analytics/records';
import { createCartSource } from './cart/commerce-source';
import { createContentSource } from './content/commerce-source';
import type { IntegrationContainer } from './machinery/integration-container';
import { createProductSource } from './product/commerce-source';
import { createReviewSource } from './review/commerce-source';
import { createSearchSource } from './search/commerce-source';

interface CommerceSources {
  /** What the editors' integrations call the shop. */
  name: string;
  shop: CommerceDataSource;
  /** Where its web shop sells the shopper's bag, if the bag itself doesn't tell. */
  checkoutUrl?: string;
  reviews: ReviewDataSource;
  analytics: AnalyticsSource;
  /** Where the editors keep their texts, if not in the shop. */
  layouts?: LayoutDataSource;
  session?: CustomerSession;
}

/** Serves the domains with what an app has as its data sources. */
export function commerceContainer({
  name,
  shop,
  checkoutUrl,
  reviews,
  analytics,
  layouts,
  session,
}: CommerceSources): IntegrationContainer {
  const sources = new Map<string, () => unknown>([
    ['product', () => createProductSource(shop)],
    ['account', () => createAccountSource(shop, session)],
    ['analytics', () => analytics],
    ['content', () => createContentSource(shop, layouts)],
    ['review', () => createReviewSource(reviews)],
    ['search', () => createSearchSource(shop)],
    ['cart', () => createCartSource(shop, checkoutUrl)],
  ]);
  return {
    name,
    domains: [...sources.keys()],
    createInstance: (domainName) => sources.get(domainName)?.(),
  };
}
