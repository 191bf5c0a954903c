import type { Constructor } from './constructor';
import type { CommerceDataSource } from './data-source';
import type { LayoutDataSource } from './layout-data-source';
import type { ReviewDataSource } from './review-data-source';

/** Each mixin has settings of its own kind, which the builder's integrations bring along. */
type Mixin<Source> = (base: Constructor<Source>, settings: never) => Constructor<Source>;

type Cache<Entry> = Record<string, Entry | undefined>;

/** What data sources can be built of, by the type that an integration names. */
const caches = {
  commerceDataSourceCache: {} as Cache<Constructor<CommerceDataSource>>,
  commerceMixinCache: {} as Cache<Mixin<CommerceDataSource>>,
  reviewDataSourceCache: {} as Cache<Constructor<ReviewDataSource>>,
  layoutDataSourceCache: {} as Cache<Constructor<LayoutDataSource>>,
  analyticsDataSourceCache: {} as Cache<Constructor>,
  messagingDataSourceCache: {} as Cache<Constructor>,
  productGroupMixinCache: {} as Cache<Mixin<object>>,
};

type Caches = typeof caches;
type Kind = keyof Caches extends `${infer Name}Cache` ? Name : never;
type Entry<Of extends Kind> = NonNullable<Caches[`${Of}Cache`][string]>;

/** Classes and mixins by kind and type. */
export type DataSourceDefinitions = { readonly [Of in Kind]?: Readonly<Record<string, Entry<Of>>> };

export const registerDataSource = <Of extends Kind>(kind: Of, type: string, entry: Entry<Of>): void =>
  registerDataSources({ [kind]: { [type]: entry } });

export function registerDataSources(definitions: DataSourceDefinitions): void {
  for (const [kind, entries] of Object.entries(definitions)) {
    Object.assign(caches[`${kind as Kind}Cache`], entries);
  }
}

/** The tables themselves, not copies. */
export const getDataSourceCaches = (): Caches => caches;
