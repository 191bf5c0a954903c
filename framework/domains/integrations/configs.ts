/*
 * Translates the editors' records into one `setConfig` action for each record whose domain the
 * state knows. Each action also carries getters through which a data source can reach the
 * instances of other domains.
 */
import { type Action, getDefaultedEntity } from '@framework/cellary';
import type { DomainState } from '@framework/domains/machinery/domain-state';
import { mapEach } from '@framework/map-each';
import { type BuilderIntegration, domainNameOf, settingsOf } from './builder-integration';
import type { IntegrationState } from './state';

interface Known {
  readonly integrations: readonly BuilderIntegration[];
  readonly state: IntegrationState;
}

export function createInstanceGetters({ state }: Known) {
  // Reads the `state` given at the start, not a store. Without an id a default instance is taken;
  // an id that is not there gives undefined.
  const getFrom = (domainName: string) => (instanceId?: string | null) =>
    getDefaultedEntity(instanceId)(state.domainResources[domainName])?.instance;
  return {
    getAccountInstance: getFrom('account'),
    getAnalyticsInstance: getFrom('analytics'),
    getProductInstance: getFrom('product'),
    getReviewInstance: getFrom('review'),
    getSearchInstance: getFrom('search'),
  };
}

export const createInstanceOptions = (known: Known) => ({ instanceGetters: createInstanceGetters(known) });

/** Tells each domain which services it is connected with. */
export const createIntegrationConfigs = (known: Known): Action[] =>
  mapEach(known.integrations, (record) => {
    const domains: Readonly<Record<string, DomainState | undefined>> = known.state.domains;
    // A type such as "pigeon-domain" names a domain that is not in the state. Its empty list
    // vanishes in `flat`, so the record is passed over quietly.
    const domain = domains[domainNameOf(record) ?? ''];
    if (!domain) return [];
    return domain.domainActionCreators.setConfig.create(
      String(record.id),
      record.integration.value,
      settingsOf(record),
      createInstanceOptions(known),
    );
  }).flat();
