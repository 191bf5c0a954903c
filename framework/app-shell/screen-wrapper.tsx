import { type Store, StoreProvider } from '@framework/cellary';
import { InjectedContextProvider, Injector } from '@framework/injector';
import { type ComponentType, type ReactNode, useState } from 'react';
import { Provider as ReduxProvider } from 'react-redux';
import type { StoreProviderView } from './app-config';
import { InjectedReduxProvider } from './contexts';
import type { AppStore } from './store/store-manager';
import { API_CONTEXT_TOKEN, API_TOKEN, APP_CONTEXT_TOKEN, APP_TOKEN } from './tokens';

interface Sources {
  store?: AppStore;
  cellary?: Store<unknown>;
  provider?: StoreProviderView;
}

type Children = { children?: ReactNode };

function AppLayer({ children }: Children) {
  const [app] = useState(() => Injector.require(APP_TOKEN));
  return (
    <InjectedContextProvider token={APP_CONTEXT_TOKEN} value={app}>
      {children}
    </InjectedContextProvider>
  );
}

/** The API client may be provided after the first screens stand. */
function ApiLayer({ children }: Children) {
  const [api, setApi] = useState(() => Injector.get(API_TOKEN));
  const found = api ?? Injector.get(API_TOKEN);
  if (found !== api) setApi(found);
  return found ? (
    <InjectedContextProvider token={API_CONTEXT_TOKEN} value={found}>
      {children}
    </InjectedContextProvider>
  ) : (
    children
  );
}

/** The view around every screen and modal, through which they reach the app, its stores and its client. */
export function makeScreenWrapper({ store, cellary, provider: Provider }: Sources): ComponentType<Children> {
  const withProvider = (children: ReactNode) => {
    if (!Provider || (Provider === ReduxProvider && !store)) return children;
    // An app without a store has a view that needs none.
    return <Provider store={store as AppStore}>{children}</Provider>;
  };
  const withStore = (children: ReactNode) =>
    store ? <InjectedReduxProvider store={store}>{children}</InjectedReduxProvider> : children;
  const withCellary = (children: ReactNode) =>
    cellary ? <StoreProvider store={cellary}>{children}</StoreProvider> : children;
  return ({ children }) => (
    <AppLayer>{withCellary(withStore(<ApiLayer>{withProvider(children)}</ApiLayer>))}</AppLayer>
  );
}
