import type { ActionReducer, ComposableLens, Effect } from '@framework/cellary';
import { accountDomainInitialState, createAccountDomainStateManager } from '@framework/domains/account';
import {
  analyticsDomainInitialState,
  createAnalyticsDomainEffect,
  createAnalyticsDomainReducer,
} from '@framework/domains/analytics';
import {
  cartDomainInitialState,
  createCartDomainEffect,
  createCartDomainReducer,
} from '@framework/domains/cart';
import {
  contentDomainInitialState,
  createContentDomainEffect,
  createContentDomainReducer,
} from '@framework/domains/content';
import {
  createProductDomainEffect,
  createProductDomainReducer,
  productDomainInitialState,
} from '@framework/domains/product';
import {
  createReviewDomainEffect,
  createReviewDomainReducer,
  reviewDomainInitialState,
} from '@framework/domains/review';
import {
  createSearchDomainEffect,
  createSearchDomainReducer,
  searchDomainInitialState,
} from '@framework/domains/search';
import type { IntegrationState } from './state';

export const domainsInitialState = {
  analytics: analyticsDomainInitialState,
  review: reviewDomainInitialState,
  account: accountDomainInitialState,
  product: productDomainInitialState,
  content: contentDomainInitialState,
  search: searchDomainInitialState,
  cart: cartDomainInitialState,
};

export type DomainName = keyof typeof domainsInitialState;

interface DomainStateManager<Root> {
  readonly reducer: ActionReducer<Root>;
  readonly effect: Effect<Root>;
}

/** What runs each domain at its place among the others. */
export function createIntegrationDomainStateManagers<Root>({
  lens,
}: {
  lens: ComposableLens<Root, IntegrationState>;
}): Record<DomainName, DomainStateManager<Root>> {
  const analytics = { lens: lens.extendWithPath('domains', 'analytics') };
  const content = { lens: lens.extendWithPath('domains', 'content') };
  const cart = { lens: lens.extendWithPath('domains', 'cart') };
  const product = { lens: lens.extendWithPath('domains', 'product') };
  const review = { lens: lens.extendWithPath('domains', 'review') };
  const search = { lens: lens.extendWithPath('domains', 'search') };
  return {
    analytics: {
      reducer: createAnalyticsDomainReducer(analytics),
      effect: createAnalyticsDomainEffect(analytics),
    },
    content: { reducer: createContentDomainReducer(content), effect: createContentDomainEffect(content) },
    account: createAccountDomainStateManager({ lens: lens.extendWithPath('domains', 'account') }),
    cart: { reducer: createCartDomainReducer(cart), effect: createCartDomainEffect(cart) },
    product: { reducer: createProductDomainReducer(product), effect: createProductDomainEffect(product) },
    review: { reducer: createReviewDomainReducer(review), effect: createReviewDomainEffect(review) },
    search: { reducer: createSearchDomainReducer(search), effect: createSearchDomainEffect(search) },
  };
}
