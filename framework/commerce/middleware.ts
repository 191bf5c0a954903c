/** Is given a service's answer and the record made of it, and returns the record to deliver. */
type Hook = (raw: never, value: never) => unknown;

/** Lets an app change what the operations of a data source deliver. A few hooks change what is sent instead. */
export type DataSourceMiddleware = Readonly<Record<string, Hook | undefined>>;

export function runMiddleware<Value>(
  raw: unknown,
  value: Value,
  hook: Hook | undefined,
): Value | Promise<Value> {
  // What a hook takes depends on the operation that it belongs to, which the table's type can't tell.
  return hook ? (hook as (raw: unknown, value: Value) => Value | Promise<Value>)(raw, value) : value;
}
