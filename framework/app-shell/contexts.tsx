/*
 * Hands components the running app, its network client and its store. The app and the client are
 * looked up by token in the injector, while the store and its dispatch come from react-redux.
 */
import { useDependency, useDependencyContext } from '@framework/injector';
import type { TLNetwork } from '@framework/network';
import { createContext, type ReactNode, useState } from 'react';
import {
  Provider,
  ReactReduxContext,
  useDispatch as useReduxDispatch,
  useStore as useReduxStore,
} from 'react-redux';
import type { AppStore } from './store/store-manager';
import type { TLAppBase } from './tl-app-base';
import { API_CONTEXT_TOKEN, APP_CONTEXT_TOKEN, REDUX_CONTEXT_TOKEN } from './tokens';

export const AppContext = createContext<TLAppBase | undefined>(undefined);
export const ApiContext = createContext<TLNetwork | undefined>(undefined);
export const ReduxContext = ReactReduxContext;

/** Provides the app store through the context that the injector holds for it. */
export function InjectedReduxProvider({ store, children }: { store: AppStore; children?: ReactNode }) {
  // With no context under the token the children are drawn bare, and no store is provided to them.
  const context = useDependency(REDUX_CONTEXT_TOKEN);
  return context ? (
    <Provider store={store} context={context}>
      {children}
    </Provider>
  ) : (
    children
  );
}

export const useApp = (): TLAppBase | undefined => useDependencyContext(APP_CONTEXT_TOKEN);
export const useAPI = (): TLNetwork | undefined => useDependencyContext(API_CONTEXT_TOKEN);
/**
 * Reads the default context of react-redux, so it finds the store of InjectedReduxProvider when
 * the token holds that same context.
 */
export const useStore = (): AppStore => useReduxStore() as AppStore;
export const useDispatch = (): AppStore['dispatch'] => useReduxDispatch() as AppStore['dispatch'];

/** Screen state whose first value may have been fetched before the screen was drawn. */
export function useHydratable<Value>(key: string, fallback: Value) {
  const app = useApp();
  // The initializer runs on the first render only, so a later key changes nothing. A prefetched 0,
  // false or '' is kept; null and undefined give way to the fallback.
  return useState(() => (app?.getInitialState(key) as Value | undefined) ?? fallback);
}
