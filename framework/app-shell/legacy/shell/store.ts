/*
 * Builds the redux store of the shell: the reducers of the app, one more under `global` for the
 * shell's own flags, and the middleware with thunk at its end. A dispatched `setGlobalData` is
 * merged into `global`, where the wrapped screens read `devMenuHidden`.
 */
import { mapReducersArray } from '@framework/app-shell/store/reducers';
import {
  type AppStore,
  makeStore,
  type Reducers,
  type State,
} from '@framework/app-shell/store/store-manager';
import { type Action, applyMiddleware, compose, type Middleware } from 'redux';
import { thunk } from 'redux-thunk';

export const GlobalDataActionType = 'UPDATE_GLOBAL';

/** What the shell itself keeps in the store. */
export interface GlobalData {
  devMenuHidden?: boolean;
  [flag: string]: unknown;
}

export const setGlobalData = (data: GlobalData) => ({ type: GlobalDataActionType, data });

/**
 * The merge is shallow: flags that the action doesn't name stay, and a nested object is replaced
 * whole.
 */
const globalData = mapReducersArray<GlobalData>(
  [[GlobalDataActionType, (state, { data }: Action & { data: GlobalData }) => ({ ...state, ...data })]],
  {},
);

/**
 * The key `global` belongs to the shell. An app that brings its own gets an error here, before the
 * spread could silently replace it.
 */
export function setupReducers(reducers: Reducers = {}): Reducers {
  if ('global' in reducers) throw new Error('Reducer clashes with TESSEL reducer on key [global]');
  return { ...reducers, global: globalData };
}

/** Browsers may have tools that look into the store. */
declare global {
  var __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: typeof compose | undefined;
}

export function configureStore(
  initialState: State = {},
  reducers?: Reducers,
  middleware: Middleware[] = [],
): AppStore {
  const enhance = globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ ?? compose;
  // Thunk comes last, so the middleware of the app also sees the functions that are dispatched,
  // before thunk runs them.
  return makeStore(initialState, setupReducers(reducers), enhance(applyMiddleware(...middleware, thunk)));
}
