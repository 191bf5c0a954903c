import {
  type CommerceDataSource,
  type Constructor,
  type DataSourceMiddleware,
  getDataSourceCaches,
  registerDataSource,
} from '@framework/commerce';
import { Platform } from 'react-native';

type Settings = Record<string, unknown>;

/** A service that the editors have connected with the app, and a class of its own script if it has one. */
export interface IntegrationEntry {
  id: string;
  /** Names what the app talks to such a service with. */
  type: string;
  name?: string;
  settings: Settings;
  versionBundle?: Constructor;
}

/** A data source as it will be built. */
export interface SourcePlan extends IntegrationEntry {
  Source: Constructor;
  applicableTo: string;
}

/** By the type of an integration, or by its id. */
export type MiddlewareTable = Readonly<
  Record<string, DataSourceMiddleware | ((settings: Settings) => DataSourceMiddleware) | undefined>
>;

/** What is for one integration lies over what is for all of its type. */
function addMiddleware<Entry extends IntegrationEntry>(entry: Entry, table: MiddlewareTable): Entry {
  const { id, type, settings } = entry;
  const [own, common] = [table[id], table[type]];
  if (!own && !common) return entry;
  const make = [own, common].find((middleware) => typeof middleware === 'function');
  const middleware = make ? make(settings) : { ...Object(settings.middleware), ...common, ...own };
  return { ...entry, settings: { ...settings, middleware } };
}

function findSource({ type, versionBundle }: Pick<IntegrationEntry, 'type' | 'versionBundle'>) {
  const caches = getDataSourceCaches();
  const commerce = caches.commerceDataSourceCache[type];
  const analytics = caches.analyticsDataSourceCache[type];
  // A type may be known for several purposes: the first of these counts.
  const purposes: Array<[applicableTo: string, Source: Constructor | undefined]> = [
    ['layoutDataSource', caches.layoutDataSourceCache[type]],
    ['reviewDataSource', caches.reviewDataSourceCache[type]],
    ['messagingDataSource', caches.messagingDataSourceCache[type]],
    ['analyticsDataSource', analytics && (versionBundle ?? analytics)],
    ['commerceDataSource', commerce && (versionBundle ?? commerce)],
  ];
  for (const [applicableTo, Source] of purposes) if (Source) return { applicableTo, Source };
  return undefined;
}

function findMixin(type: string) {
  const { commerceMixinCache, productGroupMixinCache } = getDataSourceCaches();
  const [group, commerce] = [productGroupMixinCache[type], commerceMixinCache[type]];
  if (commerce) return { applicableTo: 'commerceDataSource', mix: commerce };
  return group && { applicableTo: 'productGroupDataSource', mix: group };
}

/** Whether something is registered for the type. */
export const isKnownType = (type: string): boolean =>
  findSource({ type }) !== undefined || findMixin(type) !== undefined;

/**
 * Some integrations are sources by themselves. Others are laid over the shops among those, over all or over the one that
 * they name, and make a further source of each.
 */
export function planSources(
  entries: readonly IntegrationEntry[],
  middlewares: MiddlewareTable = {},
): SourcePlan[] {
  const bases = entries.flatMap((entry) => {
    const found = findSource(entry);
    if (found) {
      const isAnalytics = found.applicableTo === 'analyticsDataSource';
      const settings = isAnalytics ? { ...entry.settings, platform: Platform.OS } : entry.settings;
      return addMiddleware({ ...entry, ...found, settings }, middlewares);
    }
    if (!findMixin(entry.type)) console.warn(`Data Source Type ${entry.type} is unsupported`);
    return [];
  });
  const mixed = entries.flatMap((mixin) => {
    const found = findMixin(mixin.type);
    const { commerceDataSourceId: only } = mixin.settings;
    const shops = bases.filter(
      ({ applicableTo, id }) => applicableTo === 'commerceDataSource' && (!only || id === String(only)),
    );
    return shops.flatMap((shop) => {
      if (!found) return [];
      const { applicableTo } = found;
      const type = `${shop.type}-${mixin.type}`;
      const Source = found.mix(shop.Source as never, mixin.settings as never);
      if (applicableTo === 'commerceDataSource') {
        // Others may name the two together as a type of its own.
        registerDataSource(applicableTo, type, Source as Constructor<CommerceDataSource>);
      }
      const id = `${shop.id}-${mixin.id}`;
      const name = `${shop.name ?? shop.type} With ${mixin.name ?? mixin.type}`;
      return addMiddleware({ ...shop, id, type, name, applicableTo, Source }, middlewares);
    });
  });
  return [...bases, ...mixed];
}
