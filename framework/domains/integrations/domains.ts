/*
 * Pairs the reducer and the effect of each domain and gives both the same lens, so that an effect
 * reads where its reducer writes. The record is keyed by `DomainName`, which makes the compiler
 * ask for an entry when a domain is added to that type. The hub calls this once for the reducers
 * and once for the effects, so a pair must not count on sharing anything but the state.
 */
import type { ActionReducer, ComposableLens, Effect } from '@framework/cellary';
import { createAccountDomainStateManager } from '@framework/domains/account';
import { createAnalyticsDomainEffect, createAnalyticsDomainReducer } from '@framework/domains/analytics';
import { createCartDomainEffect, createCartDomainReducer } from '@framework/domains/cart';
import { createContentDomainEffect, createContentDomainReducer } from '@framework/domains/content';
import { createProductDomainEffect, createProductDomainReducer } from '@framework/domains/product';
import { createReviewDomainEffect, createReviewDomainReducer } from '@framework/domains/review';
import { createSearchDomainEffect, createSearchDomainReducer } from '@framework/domains/search';
import type { DomainName, IntegrationState } from './state';

interface DomainStateManager<Root> {
  readonly reducer: ActionReducer<Root>;
  readonly effect: Effect<Root>;
}

/** What runs each domain at its place among the others. */
export function createIntegrationDomainStateManagers<Root>({
  lens,
}: {
  /**
   * Points at the whole integration state; the domains lie one level deeper, under `domains`.
   */
  lens: ComposableLens<Root, IntegrationState>;
}): Record<DomainName, DomainStateManager<Root>> {
  // The last part of the path has to be the domain's key in the state. With the app's lens this
  // one ends at `integrations.domains.analytics`; a wrong key would let two domains write over
  // each other.
  const analytics = { lens: lens.extendWithPath('domains', 'analytics') };
  const content = { lens: lens.extendWithPath('domains', 'content') };
  const cart = { lens: lens.extendWithPath('domains', 'cart') };
  const product = { lens: lens.extendWithPath('domains', 'product') };
  const review = { lens: lens.extendWithPath('domains', 'review') };
  const search = { lens: lens.extendWithPath('domains', 'search') };
  return {
    account: createAccountDomainStateManager({ lens: lens.extendWithPath('domains', 'account') }),
    analytics: {
      reducer: createAnalyticsDomainReducer(analytics),
      effect: createAnalyticsDomainEffect(analytics),
    },
    cart: { reducer: createCartDomainReducer(cart), effect: createCartDomainEffect(cart) },
    content: { reducer: createContentDomainReducer(content), effect: createContentDomainEffect(content) },
    product: { reducer: createProductDomainReducer(product), effect: createProductDomainEffect(product) },
    review: { reducer: createReviewDomainReducer(review), effect: createReviewDomainEffect(review) },
    search: { reducer: createSearchDomainReducer(search), effect: createSearchDomainEffect(search) },
  };
}
