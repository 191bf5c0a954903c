import type { DataSourceDefinitions } from '@framework/commerce';
import type { DataSourceTable } from './sources/get-data-sources';
import type { MiddlewareTable } from './sources/plans';

/** What an app has ready for published screens. It is asked for when the first of them opens. */
export interface PageSupport {
  /** By their ids. The app's own take the place of the builder's. */
  dataSources?: DataSourceTable;
  dataSourceMiddlewares?: MiddlewareTable;
  dataSourceDefinitions?: DataSourceDefinitions;
  /** What scripts can use of the app, asked for when the first of them runs. */
  loadScriptLibraries?: () => Promise<object>;
}
