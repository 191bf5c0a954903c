import type { Handler, HandlerEntry } from '@framework/app-shell/store/reducers';
import {
  type APIResult,
  emptyAPIResult,
  errorAPIResult,
  loadingAPIResult,
  type ResultsById,
  successAPIResult,
} from './api-result';
import { type AsyncActionTypes, getErrorMessage, isSuccessAction, type ResultAction } from './async-action';

type AnyResult = APIResult<unknown>;
/** A part of the store that keeps something under the given key. */
type SliceWith<Key extends string, Kept> = { readonly [Name in Key]?: Kept };

/** What an action makes of a result. */
type Change = (result: AnyResult | undefined, action: ResultAction) => AnyResult | undefined;

const toLoading: Change = loadingAPIResult;
const toSuccess: Change = (result, action) =>
  isSuccessAction(action) ? successAPIResult(action.value) : result;
const toError: Change = (result, { error }) => (error === undefined ? result : errorAPIResult(error));

/** Changes the result under a key of the slice. */
const changeResult =
  <Key extends string>(key: Key, change: Change) =>
  <State extends SliceWith<Key, AnyResult>>(state: State, action: ResultAction): State => {
    const result = change(state[key], action);
    return result === state[key] ? state : { ...state, [key]: result };
  };

/** Changes the result that the slice keeps under a key for the action's id. */
const changeResultOfId =
  <Key extends string>(key: Key, change: Change) =>
  <State extends SliceWith<Key, ResultsById<unknown>>>(state: State, action: ResultAction): State => {
    const { id = '' } = action;
    const results: ResultsById<unknown> | undefined = state[key];
    const result = change(results?.[id], action);
    return result === results?.[id] ? state : { ...state, [key]: { ...results, [id]: result } };
  };

export const loadingReducer = <Key extends string>(key: Key) => changeResult(key, toLoading);
export const successReducer = <Key extends string>(key: Key) => changeResult(key, toSuccess);
export const errorReducer = <Key extends string>(key: Key) => changeResult(key, toError);

export const mappedLoadingReducer = <Key extends string>(key: Key) => changeResultOfId(key, toLoading);
export const mappedSuccessReducer = <Key extends string>(key: Key) => changeResultOfId(key, toSuccess);
export const mappedErrorReducer = <Key extends string>(key: Key) =>
  changeResultOfId(key, (_, { error }) => errorAPIResult(error));

/** Leaves the value on the screen while a new one is under way … */
export const persistentLoading = <Key extends string>(key: Key) =>
  changeResult(key, (result) => ({ value: result?.value, loading: true }));
/** … and also when it doesn't come. */
export const persistentError = <Key extends string>(key: Key) =>
  changeResult(key, (result, action) => ({
    value: result?.value,
    loading: false,
    error: getErrorMessage(action),
  }));
/** Brings a newer value while requests go on. */
export const persistentValue = <Key extends string>(key: Key) =>
  changeResult(key, (result, { value }) => ({ loading: false, ...result, value }));

export const resetMultiAsyncReducer =
  <Key extends string>(...keys: Key[]) =>
  <State extends SliceWith<Key, AnyResult>>(state: State): State => ({
    ...state,
    ...Object.fromEntries(keys.map((key) => [key, emptyAPIResult()])),
  });
export const resetAsyncReducer = <Key extends string>(key: Key) => resetMultiAsyncReducer(key);

export const valueReducer =
  <Key extends string>(key: Key) =>
  <State extends SliceWith<Key, unknown>>(state: State, { value }: ResultAction): State => ({
    ...state,
    [key]: value,
  });

interface RequestHandlers<State> {
  loading: Handler<State>;
  success: Handler<State>;
  error: Handler<State>;
}

const followRequest = <State>(
  { start, done, fail }: AsyncActionTypes,
  { loading, success, error }: RequestHandlers<State>,
): HandlerEntry<State>[] => [
  [start, loading],
  [done, success],
  [fail, error],
];

/** Keeps the state of one request under the given key. Some handlers may take the place of the usual ones. */
export const asyncReducer = <Key extends string, State extends SliceWith<Key, AnyResult>>(
  types: AsyncActionTypes,
  key: Key,
  overrides?: Partial<RequestHandlers<NoInfer<State>>>,
): HandlerEntry<State>[] =>
  followRequest<State>(types, {
    loading: loadingReducer(key),
    success: successReducer(key),
    error: errorReducer(key),
    ...overrides,
  });

/** The same where the slice keeps a result for each id. */
export const mappedAsyncReducer = <Key extends string, State extends SliceWith<Key, ResultsById<unknown>>>(
  types: AsyncActionTypes,
  key: Key,
  overrides?: Partial<RequestHandlers<NoInfer<State>>>,
): HandlerEntry<State>[] =>
  followRequest<State>(types, {
    loading: mappedLoadingReducer(key),
    success: mappedSuccessReducer(key),
    error: mappedErrorReducer(key),
    ...overrides,
  });
