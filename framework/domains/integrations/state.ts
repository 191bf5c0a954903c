import { EMPTY_ENTITY_STATE, type EntityState } from '@framework/cellary';
import { accountDomainInitialState } from '@framework/domains/account/records';
import { analyticsDomainInitialState } from '@framework/domains/analytics/records';
import { cartDomainInitialState } from '@framework/domains/cart/records';
import { contentDomainInitialState } from '@framework/domains/content/records';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import { productDomainInitialState } from '@framework/domains/product/records';
import { reviewDomainInitialState } from '@framework/domains/review/records';
import { searchDomainInitialState } from '@framework/domains/search/records';

// The records alone: the app's store holds this from its start, long before what runs the domains is loaded.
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

/** The domains whose data sources others may ask for. */
export const sharedDomains = ['account', 'analytics', 'product', 'review', 'search'];

export interface IntegrationState {
  readonly domains: typeof domainsInitialState;
  /** Data sources by domain. They stay when their instances go. */
  readonly domainResources: Readonly<Record<string, EntityState<InstanceContext>>>;
  readonly isReady: boolean;
}

export const integrationDomainInitialState: IntegrationState = {
  domains: domainsInitialState,
  domainResources: Object.fromEntries(sharedDomains.map((name) => [name, EMPTY_ENTITY_STATE])),
  isReady: false,
};

export const createInitialGlobalState = () => ({ integrations: integrationDomainInitialState });
