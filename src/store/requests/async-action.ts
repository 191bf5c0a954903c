import type { StoreAction } from '@framework/app-shell/store/store-manager';
import { isString } from '@src/common/values';

/** What a thunk reports to. */
export type Dispatch = (action: StoreAction) => unknown;

/** An action that tells how a request went. */
export interface ResultAction {
  type: string;
  value?: unknown;
  error?: unknown;
  /** What was asked for, where a slice keeps several results. */
  id?: string;
}

export interface AsyncActionTypes {
  start: string;
  done: string;
  fail: string;
}

/** Names the actions of one part of the store. */
export const actionTypeGenerator = (prefix: string) => ({
  async: (name: string): AsyncActionTypes => ({
    start: `${prefix}_${name}_START`,
    done: `${prefix}_${name}_DONE`,
    fail: `${prefix}_${name}_FAIL`,
  }),
  value: (name: string) => `${prefix}_${name}`,
});

/**
 * Reports a request that the caller has started. Its failure ends here as an action; a thunk that owes its
 * caller an answer awaits the same promise itself.
 */
export function asyncAction(promise: Promise<unknown>, types: AsyncActionTypes, dispatch: Dispatch): void {
  dispatch({ type: types.start });
  promise
    .then((value) => dispatch({ type: types.done, value }))
    .catch((error) => dispatch({ type: types.fail, error }));
}

/** For a slice that keeps its results by what was asked for. */
export const withId =
  (dispatch: Dispatch, id: string): Dispatch =>
  (action) =>
    dispatch({ ...action, id });

/** False, 0, null and an empty text are values too. */
export const isSuccessAction = ({ value }: ResultAction) => value !== undefined;

export function getErrorMessage({ error }: ResultAction): string {
  if (isString(error)) return error;
  return error instanceof Object && 'message' in error && isString(error.message) ? error.message : '';
}
