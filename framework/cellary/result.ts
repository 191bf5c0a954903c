/**
 * Carries the outcome of a step that may fail as a plain object with either an `ok` or a `failure`
 * key, so that failures travel as return values instead of exceptions. Functions that take a
 * result tell the two apart by the key and pass on the side they don't handle as it is. The
 * helpers for several results rest on `flatten`, which stops at the first failure.
 */
export interface Success<Value> {
  readonly ok: Value;
}

export interface Failure<Reason> {
  readonly failure: Reason;
}

export type Result<Value, Reason> = Success<Value> | Failure<Reason>;

export const ok = <Value>(value: Value): Success<Value> => ({ ok: value });

export const fail = <Reason>(failure: Reason): Failure<Reason> => ({ failure });

/**
 * Looks for the key and not at its value, so `ok(undefined)` is a success too.
 */
export const isOk = <Value, Reason>(result: Result<Value, Reason>): result is Success<Value> =>
  'ok' in result;

export const extract =
  <Value, Reason, Out, OtherOut = Out>(
    onOk: (value: Value) => Out,
    onFailure: (failure: Reason) => OtherOut,
  ) =>
  (result: Result<Value, Reason>): Out | OtherOut =>
    isOk(result) ? onOk(result.ok) : onFailure(result.failure);

/**
 * A failure skips `f` and goes on as the same object. What `f` itself throws isn't caught here.
 */
export const flatMap =
  <Value, Next, NextReason>(f: (value: Value) => Result<Next, NextReason>) =>
  <Reason>(result: Result<Value, Reason>): Result<Next, NextReason | Reason> =>
    isOk(result) ? f(result.ok) : result;

export const flatMapFailure =
  <Reason, Next, NextReason>(f: (failure: Reason) => Result<Next, NextReason>) =>
  <Value>(result: Result<Value, Reason>): Result<Value | Next, NextReason> =>
    isOk(result) ? result : f(result.failure);

/** The values of all results, or the first failure among them. */
export function flatten<Value, Reason>(results: readonly Result<Value, Reason>[]): Result<Value[], Reason> {
  const values: Value[] = [];
  for (const result of results) {
    if (!isOk(result)) return result;
    values.push(result.ok);
  }
  // An empty list also ends here, as a success with an empty array.
  return ok(values);
}

/** The same for results with names, which their values keep. */
export function flattenRecord<Value, Reason>(
  results: Readonly<Record<string, Result<Value, Reason>>>,
): Result<Record<string, Value>, Reason> {
  // `Object.entries` lists integer-like names first, so with failures under 'b' and '1' the one
  // under '1' is returned, however the record was written.
  const entries = flatten(
    Object.entries(results).map(([name, result]) => (isOk(result) ? ok([name, result.ok] as const) : result)),
  );
  return isOk(entries) ? ok(Object.fromEntries(entries.ok)) : entries;
}

type ResultsOf<Values extends readonly unknown[], Reason> = {
  [Index in keyof Values]: Result<Values[Index], Reason>;
};

/** Calls the last argument with the values of the results before it, unless one of them is a failure. */
export function flatMapAll<Values extends readonly unknown[], Reason, Next>(
  ...args: [...results: ResultsOf<Values, Reason>, f: (...values: Values) => Result<Next, Reason>]
): Result<Next, Reason> {
  // The function stands last, so what comes before it are the results. With no results `f` is
  // called without arguments.
  const results = args.slice(0, -1) as Result<unknown, Reason>[];
  const f = args.at(-1) as unknown as (...values: unknown[]) => Result<Next, Reason>;
  return flatMap((values: unknown[]) => f(...values))(flatten(results));
}

/**
 * Catches only what is thrown while `thunk` runs. A promise that it returns counts as a success,
 * even if it rejects later.
 */
export function tryCatch<Value>(thunk: () => Value): Result<Value, unknown> {
  try {
    return ok(thunk());
  } catch (error) {
    return fail(error);
  }
}
