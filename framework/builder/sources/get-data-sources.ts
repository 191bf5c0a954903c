import { fetchScript } from '@framework/builder/scripts/fetch-script';
import { runScript } from '@framework/builder/scripts/run-script';
import type { AppBuilderService } from '@framework/builder/service/app-builder-service';
import type { Integration } from '@framework/builder/service/documents';
import { PAGE_SUPPORT_TOKEN } from '@framework/builder/tokens';
import { type Constructor, registerDataSource, registerDataSources } from '@framework/commerce';
import type { DataSourceRecord, DataSourceTable } from '@framework/commerce/data-source-table';
import { domainNameOf, settingsOf } from '@framework/domains/integrations/builder-integration';
import { Injector } from '@framework/injector';
import { loadOnce } from '@framework/load-once';
import { mapEach } from '@framework/map-each';
import { oncePer } from '@framework/once-per';
import { type IntegrationEntry, isKnownType, planSources, type SourcePlan } from './plans';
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

const toEntry = (record: Integration) => ({
  id: String(record.id),
  type: record.integration.value,
  name: record.integration.name,
  settings: settingsOf(record),
  link: record.integration.integration_version?.web_bundle?.link,
});

/** Most integrations of a domain are nothing else, and no source was meant by them. */
const isSource = (record: Integration) => !domainNameOf(record) || isKnownType(record.integration.value);

async function loadEntries(service: AppBuilderService): Promise<IntegrationEntry[]> {
  const entries = mapEach(await service.loadIntegrations(), (record) =>
    isSource(record) ? toEntry(record) : [],
  ).flat();
  return Promise.all(
    entries.map(async ({ link, ...entry }) => ({
      ...entry,
      versionBundle: link ? await loadClass(service, link) : undefined,
    })),
  );
}

/** Apps that register no shop of their own have this one, so that also their posts can show its products. */
async function provideShopify(entries: readonly IntegrationEntry[]) {
  if (isKnownType('shopify') || !entries.some(({ type }) => type === 'shopify')) return;
  const { ShopifyDataSource } = await import('@framework/adapters/shopify/data-source');
  registerDataSource('commerceDataSource', 'shopify', ShopifyDataSource);
}

interface Sources {
  plans: readonly SourcePlan[];
  /** The app's own. */
  own: DataSourceTable;
}

async function loadSources(service: AppBuilderService): Promise<Sources> {
  const { dataSources: own = {}, ...app } = (await Injector.get(PAGE_SUPPORT_TOKEN)?.()) ?? {};
  registerDataSource('layoutDataSource', 'tesselBuilder', TesselBuilderDataSource);
  registerDataSources(app.dataSourceDefinitions ?? {});
  const entries = await loadEntries(service);
  await provideShopify(entries);
  const { network } = service.downloads;
  const builder = { id: 'tesselBuilder', type: 'tesselBuilder', name: 'Bravix' };
  const plans = planSources(
    [...entries, { ...builder, settings: { network, ...service.property } }],
    app.dataSourceMiddlewares,
  );
  // Built again, a source of the app would have a session of its own, and another bag.
  return { plans: plans.filter(({ id }) => !(id in own)), own };
}

/** Built by the first who needs it, for all of them. One that can't be built, as without a setting, is missing alone. */
const toRecords = oncePer(
  ({ id, type, name = type, settings, applicableTo, Source }: SourcePlan): DataSourceRecord[] => {
    try {
      return [{ id, name, type, applicableTo, implementation: new Source(settings) }];
    } catch (error) {
      console.warn(`The integration "${id}" of type "${type}" gives no data`, error);
      return [];
    }
  },
);

const toTable = ({ plans, own }: Sources): DataSourceTable => ({
  ...Object.fromEntries(plans.flatMap(toRecords).map((record) => [record.id, record])),
  ...own,
});

const sources = new Map<string, () => Promise<Sources>>();

async function getTable(
  service: AppBuilderService,
  isWanted: (plan: SourcePlan) => boolean,
): Promise<DataSourceTable> {
  const { appId } = service.property;
  const load = sources.get(appId) ?? loadOnce(() => loadSources(service));
  sources.set(appId, load);
  try {
    const { plans, own } = await load();
    return toTable({ plans: plans.filter(isWanted), own });
  } catch (cause) {
    throw new Error('INTEGRATION_FETCH_FAIL', { cause });
  }
}

/** What the screens of a property read from. */
export const getDataSources = (service: AppBuilderService) => getTable(service, () => true);

/** The same for a screen in a post, which reports to nobody. */
export const getEmbeddedDataSources = (service: AppBuilderService) =>
  getTable(service, ({ applicableTo }) => applicableTo !== 'analyticsDataSource');
