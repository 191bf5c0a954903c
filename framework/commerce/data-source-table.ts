/** A data source that components of a screen choose by its id. */
export interface DataSourceRecord {
  id: string;
  name: string;
  type: string;
  implementation: object;
  /** Its kind, such as "commerceDataSource". */
  applicableTo: string;
}

export type DataSourceTable = Readonly<Record<string, DataSourceRecord>>;
