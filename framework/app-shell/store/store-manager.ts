/*
 * Builds the Redux store of an app from its configuration. The initial state is first passed
 * through the optional loaders, and the caller then hands the result to getReduxStore, which joins
 * the configured reducers with the profile slice and installs the middleware.
 */
import {
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Middleware,
  type Reducer,
  type Store,
  type StoreEnhancer,
} from 'redux';
import { type ThunkDispatch, thunk } from 'redux-thunk';
import { profileReducer } from './profile';

export type State = Record<string, unknown>;
// biome-ignore lint/suspicious/noExplicitAny: the shell holds the slices of any app
export type Reducers = Record<string, Reducer<any>>;
export interface StoreAction {
  type: string;
  [field: string]: unknown;
}
export type AppStore = Store<State, StoreAction> & { dispatch: ThunkDispatch<State, unknown, StoreAction> };

/** Fetches what the store starts with. */
type StateLoader = (
  input: { initialState: State; variables: Record<string, never> },
  context: unknown,
) => Promise<{ initialState: State }>;

export interface StoreConfig {
  initialState?: State;
  cachedData?: StateLoader;
  uncachedData?: StateLoader;
  reducers?: Reducers;
  middleware?: Middleware[];
}

export const makeStore = (initialState: State, reducers: Reducers, enhancer: StoreEnhancer): AppStore =>
  legacy_createStore(
    combineReducers(reducers) as unknown as Reducer<State, StoreAction>,
    initialState,
    enhancer,
  ) as AppStore;

/**
 * The thunk middleware stands first, so a dispatched function is called there and doesn't reach
 * the configured middleware as if it were an action.
 */
export const configureStore = (
  initialState: State,
  reducers: Reducers,
  middleware: Middleware[] = [],
): AppStore => makeStore(initialState, reducers, applyMiddleware(thunk, ...middleware));

/** Makes the app's store from its configuration. */
export class StoreManager {
  constructor(private readonly config: StoreConfig) {}

  updatedInitialState = async (withUncached = true, context?: unknown): Promise<State> => {
    const { initialState = {}, cachedData, uncachedData } = this.config;
    let state = initialState;
    for (const load of [cachedData, withUncached ? uncachedData : undefined]) {
      // A loader's result replaces the state instead of being merged into it, so a loader has to
      // carry over the keys it wants to keep. A rejected loader rejects the whole call.
      if (load) state = (await load({ initialState: state, variables: {} }, context)).initialState;
    }
    return state;
  };

  /**
   * The profile reducer is spread last and therefore wins over a configured reducer of the same
   * name.
   */
  getReduxStore = (initialState: State = this.config.initialState ?? {}): AppStore =>
    configureStore(initialState, { ...this.config.reducers, ...profileReducer }, this.config.middleware);
}
