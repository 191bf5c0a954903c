import type { CommerceDataSource } from '@framework/commerce';
import type { DataSourceTable } from '@framework/commerce/data-source-table';
import { type DataSourceChoice, useDataSource, useDataSources } from './use-data-source';

/** What every zone takes that asks a shop itself. */
export interface CommerceZoneProps {
  commerceDataSource?: DataSourceChoice;
  dataSources?: DataSourceTable;
  /** The parameter of the page's address that tells what is shown. */
  idParam?: string;
}

export const useCommerceSource = ({ commerceDataSource, dataSources }: CommerceZoneProps) =>
  useDataSource<CommerceDataSource>(commerceDataSource, useDataSources(dataSources));
