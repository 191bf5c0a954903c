/** What the store knows of one value that a server has. */
export interface APIResult<Value> {
  /** A request for it is under way. */
  loading: boolean;
  /** The last failure, or its text. */
  error?: unknown;
  value?: Value;
}

/** Results by the id of what was asked for. */
export type ResultsById<Value> = Record<string, APIResult<Value>>;

export const emptyAPIResult = (): APIResult<never> => ({ loading: false });
export const loadingAPIResult = (): APIResult<never> => ({ loading: true });
export const successAPIResult = <Value>(value: Value): APIResult<Value> => ({ loading: false, value });
export const errorAPIResult = (error: unknown): APIResult<never> => ({ loading: false, error });

export const isEmptyResult = ({ loading, error, value }: APIResult<unknown>) =>
  !loading && error === undefined && value === undefined;

export const clearErrorResult = <Value>({ error: _, ...result }: APIResult<Value>): APIResult<Value> =>
  result;
