import type { Analytics } from '@framework/analytics';
import type { Modal } from '@framework/app-shell/modals';
import type { DataSourceDefinitions } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import type { MiddlewareTable } from './sources/plans';

/** What an app has ready for published screens. It is asked for when the first of them opens. */
export interface PageSupport {
  /** By their ids. The app's own take the place of the builder's. */
  dataSources?: DataSourceTable;
  dataSourceMiddlewares?: MiddlewareTable;
  dataSourceDefinitions?: DataSourceDefinitions;
  /** Tells what happens on a page. Without one, the analytics services among the data sources are told. */
  analyticsDispatcher?: Analytics;
  /** What components of a page can open, by name. */
  modals?: Readonly<Record<string, Modal<object, unknown>>>;
  schemas?: { productIndexQuery?: unknown };
  /** What scripts can use of the app, asked for when the first of them runs. */
  loadScriptLibraries?: () => Promise<object>;
}
