import { fetchScript } from '@framework/builder/scripts/fetch-script';
import { runScript } from '@framework/builder/scripts/run-script';
import type { AppBuilderService } from '@framework/builder/service/app-builder-service';
import type { Integration } from '@framework/builder/service/documents';
import { PAGE_SUPPORT_TOKEN } from '@framework/builder/tokens';
import { type Constructor, registerDataSource, registerDataSources } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { domainNameOf } from '@framework/domains/integrations/builder-integration';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import { type IntegrationEntry, planSources } from './plans';
import { TesselBuilderDataSource } from './tessel-builder-data-source';

async function loadClass(service: AppBuilderService, link: string) {
  try {
    return (await runScript(await fetchScript(service.downloads, link, 'integration'))) as
      | Constructor
      | undefined;
  } catch (error) {
    console.warn('An integration goes without its own script', error);
    return undefined;
  }
}

async function toEntry(service: AppBuilderService, record: Integration): Promise<IntegrationEntry> {
  const { value: type, name, integration_version } = record.integration;
  const link = integration_version?.web_bundle?.link;
  const settings = record.integration_setting_values.map((setting) => [
    setting.integration_setting_option.value,
    setting.value,
  ]);
  return {
    id: String(record.id),
    type,
    name,
    settings: Object.fromEntries(settings),
    versionBundle: link ? await loadClass(service, link) : undefined,
  };
}

async function buildDataSources(service: AppBuilderService): Promise<DataSourceTable> {
  const { dataSources = {}, ...app } = (await Injector.get(PAGE_SUPPORT_TOKEN)?.()) ?? {};
  registerDataSource('layoutDataSource', 'tesselBuilder', TesselBuilderDataSource);
  registerDataSources(app.dataSourceDefinitions ?? {});
  const integrations = (await service.loadIntegrations()).filter((record) => !domainNameOf(record));
  const entries = await Promise.all(integrations.map((record) => toEntry(service, record)));
  const { network } = service.downloads;
  const builder = { id: 'tesselBuilder', type: 'tesselBuilder', name: 'Bravix' };
  const plans = planSources(
    [...entries, { ...builder, settings: { network, ...service.property } }],
    app.dataSourceMiddlewares,
  );
  const built = plans
    // Built again, a source of the app would have a session of its own, and another bag.
    .filter(({ id }) => !(id in dataSources))
    .map(({ id, type, name = type, settings, applicableTo, Source }) => {
      const record = { id, name, type, applicableTo, implementation: new Source(settings) };
      return [id, record] as const;
    });
  return { ...Object.fromEntries(built), ...dataSources };
}

const tables = new Map<string, () => Promise<DataSourceTable>>();

/** What the screens of a property read from, built once for all of them. */
export function getDataSources(service: AppBuilderService): Promise<DataSourceTable> {
  const { appId } = service.property;
  const load =
    tables.get(appId) ??
    loadOnce(() =>
      buildDataSources(service).catch((cause) => {
        throw new Error('INTEGRATION_FETCH_FAIL', { cause });
      }),
    );
  tables.set(appId, load);
  return load();
}
