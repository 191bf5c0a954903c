import type { Action } from '@framework/cellary';
import type { DomainState } from '@framework/domains/machinery/domain-state';
import { getDefaultedEntity } from '@framework/domains/machinery/facade';
import type { IntegrationState } from './state';

/** A service that the editors have connected with an app. */
export interface BuilderIntegration {
  readonly id: number | string;
  readonly integration: {
    readonly value: string;
    /** Those of domains are called like "product-domain". */
    readonly integration_type?: { readonly name: string };
  };
  readonly integration_setting_values: ReadonlyArray<{
    readonly integration_setting_option: { readonly value: string };
    readonly value: unknown;
  }>;
}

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

/** Tells each domain which services it is connected with. What is no domain's belongs to others. */
export const createIntegrationConfigs = (known: Known): Action[] =>
  known.integrations.flatMap(({ id, integration, integration_setting_values: settings }) => {
    const type = integration.integration_type?.name ?? '';
    const domains: Readonly<Record<string, DomainState | undefined>> = known.state.domains;
    const domain = type.includes('-domain') ? domains[type.replace('-domain', '')] : undefined;
    if (!domain) return [];
    const configData = Object.fromEntries(
      settings.map(({ integration_setting_option: option, value }) => [option.value, value]),
    );
    const { setConfig } = domain.domainActionCreators;
    return setConfig.create(String(id), integration.value, configData, createInstanceOptions(known));
  });
