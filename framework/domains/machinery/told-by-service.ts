/** A record with what it was made from, if its data source keeps that. */
export interface ToldByService {
  readonly rawResponse?: unknown;
}
