import { type AsyncActionTypes, asyncAction, type Dispatch } from './async-action';

/** Tells the store how a request goes, and the caller what came of it. */
export async function report<Value>(
  request: Promise<Value>,
  types: AsyncActionTypes,
  dispatch: Dispatch,
): Promise<Value> {
  asyncAction(request, types, dispatch);
  return await request;
}

/** The same for a caller who only asks whether it worked. Never rejects. */
export const attempt = (request: Promise<unknown>, types: AsyncActionTypes, dispatch: Dispatch) =>
  report(request, types, dispatch).then(
    () => true,
    () => false,
  );

/** A thunk that makes one request and delivers its answer. */
export const reported =
  <Args extends unknown[], Value>(types: AsyncActionTypes, request: (...args: Args) => Promise<Value>) =>
  (dispatch: Dispatch, ...args: Args): Promise<Value> =>
    report(request(...args), types, dispatch);

/** A thunk that makes one request and never rejects: it tells whether the request worked. */
export const attempted =
  <Args extends unknown[]>(types: AsyncActionTypes, request: (...args: Args) => Promise<unknown>) =>
  (dispatch: Dispatch, ...args: Args): Promise<boolean> =>
    attempt(request(...args), types, dispatch);
