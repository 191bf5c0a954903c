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
  account: accountDomainInitialState,
  analytics: analyticsDomainInitialState,
  review: reviewDomainInitialState,
  search: searchDomainInitialState,
  product: productDomainInitialState,
  cart: cartDomainInitialState,
  content: contentDomainInitialState,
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
