import { EMPTY_ENTITY_STATE, type EntityState } from '@framework/cellary';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import { domainsInitialState } from './domains';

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
