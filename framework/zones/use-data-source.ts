import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { use, useMemo } from 'react';
import { PageHostContext } from './page-host';

/** A value that the page's address may tell instead. Where editors have emptied it, an empty text or null is left. */
export interface RoutedValue {
  value?: string | null;
  shouldUseRoute?: boolean | null;
}

/** What editors have chosen for a zone to read. */
export interface DataSourceChoice {
  /** Its id in the table. */
  selectedSource?: string;
  id?: RoutedValue | null;
  /** The same as an id with this value alone. */
  fixedID?: string;
  query?: RoutedValue;
}

/** The given table, else that of the page. */
export function useDataSources(given?: DataSourceTable): DataSourceTable | undefined {
  const { dataSources } = use(PageHostContext);
  return given ?? dataSources;
}

/** The chosen data source. What it offers is for the zone to see: editors may choose any. */
export function useDataSource<Source extends object>(
  choice?: DataSourceChoice,
  dataSources?: DataSourceTable,
) {
  const { selectedSource, fixedID, id, query } = choice ?? {};
  const { implementation, type } = (selectedSource && dataSources?.[selectedSource]) || {};
  return {
    dataSource: implementation as Partial<Source> | undefined,
    type,
    id: useMemo(() => id ?? (fixedID ? { value: fixedID } : undefined), [id, fixedID]),
    query,
  };
}
