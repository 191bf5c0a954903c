import { useRouteData } from '@framework/app-shell/router';
import { dictionaryOf, listOf, recordOf, textType } from '@framework/query-language/runtime-types';
import { memberOf } from '@framework/query-language/values';

/** Where an address tells the fields of a query: for each, the ways there, of which the first that leads on counts. */
type QuerySchema = Record<string, { _paths: Array<{ path: string[] }> }>;

const schemaType = dictionaryOf(recordOf({ _paths: listOf(recordOf({ path: listOf(textType) })) }));
export const Schema = { guard: (value: unknown): value is QuerySchema => schemaType.test(value) };

export const DEFAULT_PRODUCT_INDEX_QUERY_SCHEMA: QuerySchema = {
  keyword: { _paths: [{ path: ['keyword'] }] },
};

/** The fields that the address tells. */
export const parseSchema = (schema: QuerySchema, query: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(schema).flatMap(([field, { _paths }]) => {
      const values = _paths.map(({ path }) => path.reduce<unknown>(memberOf, query));
      const value = values.find((one) => one !== undefined);
      return value === undefined ? [] : [[field, value]];
    }),
  );

/** What the app reads of an address, else the words that are searched for. */
export function useProductIndexQuerySchema(): QuerySchema {
  const { productIndexQuerySchema: schema } = useRouteData();
  return Schema.guard(schema) ? schema : DEFAULT_PRODUCT_INDEX_QUERY_SCHEMA;
}
