import { type Action, getDefaultedEntity } from '@framework/cellary';
import type { DomainState } from '@framework/domains/machinery/domain-state';
import { type BuilderIntegration, domainNameOf } from './builder-integration';
import type { IntegrationState } from './state';

interface Known {
  readonly integrations: readonly BuilderIntegration[];
  readonly state: IntegrationState;
}

export function createInstanceGetters({ state }: Known) {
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
  known.integrations.flatMap((record) => {
    const domains: Readonly<Record<string, DomainState | undefined>> = known.state.domains;
    const domain = domains[domainNameOf(record) ?? ''];
    if (!domain) return [];
    const configData = Object.fromEntries(
      record.integration_setting_values.map((setting) => [
        setting.integration_setting_option.value,
        setting.value,
      ]),
    );
    return domain.domainActionCreators.setConfig.create(
      String(record.id),
      record.integration.value,
      configData,
      createInstanceOptions(known),
    );
  });
