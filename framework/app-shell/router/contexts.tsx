/*
 * Hands screens their route, navigator and buttons through React contexts that are looked up by
 * injection tokens. A token stands for the context itself, so a package can read it without
 * importing it from here. `provideRouteContexts` ties route and navigator tokens to their
 * contexts, the provider components set values for a subtree, and the hooks read them, with a
 * fallback where the lookup gives nothing.
 */
import { InjectedContextProvider, InjectionToken, Injector, useDependencyContext } from '@framework/injector';
import type { Unsubscribe } from '@platform/emitter';
import { type ButtonEvent, onButtonPressed, type Props } from '@platform/navigation';
import { type Context, createContext, type ReactNode, useMemo, useState } from 'react';
import type { History } from './history';
import type { ActivatedRoute } from './route';

/** Shared, so that a screen which depends on a record isn't drawn anew for another empty one. */
const nothing = Object.freeze({});

/**
 * Serves both as the source of the contexts' defaults and as the route of a screen that was opened
 * without an activated one.
 */
export const defaultActivatedRoute: ActivatedRoute = {
  id: '',
  path: '',
  url: '',
  params: nothing,
  query: nothing,
  data: nothing,
  loading: false,
};

const missingNavigator = () => {
  throw new Error('No NavigatorContext found, are you in a NavigatorProvider context?');
};

/**
 * Only these three can be read without a navigator. `length` stays 0, since `??` replaces just
 * null and undefined.
 */
const dummy = { action: 'REPLACE', length: 0, location: { pathname: '', search: '', hash: '' } };

/** Stands where no navigator was provided, and says so when it is used. */
export const dummyHistory = new Proxy(dummy, {
  // A name that the target lacks gives a function that throws when it is called, not when it is
  // read: taking `push` from here is harmless, calling it throws.
  get: (target, name) => Reflect.get(target, name) ?? missingNavigator,
}) as unknown as History;

export interface ButtonRegistry {
  /** Runs the handler whenever the button is pressed on that screen, until the returned function is called. */
  onPress: (buttonId: string, componentId: string, handler: (event: ButtonEvent) => void) => Unsubscribe;
}

/**
 * Keeps no list of its own: each `onPress` is a subscription at the platform, and whoever made it
 * has to end it with the returned function.
 */
const newButtonRegistry = (): ButtonRegistry => ({
  onPress: (buttonId, componentId, run) => onButtonPressed({ buttonId, componentId, run }),
});

/**
 * The comma in `<Value,>` keeps the type parameter from being read as a JSX tag.
 */
const token = <Value,>(name: string) => new InjectionToken<Context<Value>>(name);

export const LOADING_CONTEXT_TOKEN = token<boolean>('LOADING_CONTEXT_TOKEN');
export const DATA_CONTEXT_TOKEN = token<Props>('DATA_CONTEXT_TOKEN');
export const QUERY_CONTEXT_TOKEN = token<Record<string, string>>('QUERY_CONTEXT_TOKEN');
export const PARAM_CONTEXT_TOKEN = token<Record<string, string>>('PARAM_CONTEXT_TOKEN');
export const PATH_CONTEXT_TOKEN = token<string>('PATH_CONTEXT_TOKEN');
export const URL_CONTEXT_TOKEN = token<string>('URL_CONTEXT_TOKEN');
export const ACTIVATED_ROUTE_CONTEXT_TOKEN = token<ActivatedRoute>('ACTIVATED_ROUTE_CONTEXT_TOKEN');
export const NAVIGATOR_CONTEXT_TOKEN = token<History>('NAVIGATOR_CONTEXT_TOKEN');
export const BUTTON_CONTEXT_TOKEN = token<ButtonRegistry>('BUTTON_CONTEXT_TOKEN');
/**
 * Unlike NAVIGATOR_CONTEXT_TOKEN, this one stands for the history itself and not for a context
 * that holds it.
 */
export const NAVIGATOR_TOKEN = new InjectionToken<History>('NAVIGATOR');

export const LoadingContext = createContext(defaultActivatedRoute.loading);
export const DataContext = createContext(defaultActivatedRoute.data);
export const QueryContext = createContext(defaultActivatedRoute.query);
export const ParamContext = createContext(defaultActivatedRoute.params);
export const PathContext = createContext(defaultActivatedRoute.path);
export const UrlContext = createContext(defaultActivatedRoute.url);
export const ActivatedRouteContext = createContext(defaultActivatedRoute);
export const NavigatorContext = createContext(dummyHistory);
export const ButtonContext = createContext(newButtonRegistry());

/** Makes the contexts known to the packages that find them through the injector. */
export function provideRouteContexts() {
  Injector.provide({ provide: LOADING_CONTEXT_TOKEN, useValue: LoadingContext });
  Injector.provide({ provide: DATA_CONTEXT_TOKEN, useValue: DataContext });
  Injector.provide({ provide: QUERY_CONTEXT_TOKEN, useValue: QueryContext });
  Injector.provide({ provide: PARAM_CONTEXT_TOKEN, useValue: ParamContext });
  Injector.provide({ provide: PATH_CONTEXT_TOKEN, useValue: PathContext });
  Injector.provide({ provide: URL_CONTEXT_TOKEN, useValue: UrlContext });
  Injector.provide({ provide: ACTIVATED_ROUTE_CONTEXT_TOKEN, useValue: ActivatedRouteContext });
  Injector.provide({ provide: NAVIGATOR_CONTEXT_TOKEN, useValue: NavigatorContext });
}

/** Gives a screen what it knows of its route, whole and piece by piece. */
export function ActivatedRouteProvider({ children, ...fields }: ActivatedRoute & { children?: ReactNode }) {
  const { id, path, url, params, query, data, loading } = fields;
  // `fields` is a new object on each render, so the memo compares the single values instead. When
  // only `loading` goes from false to true, readers of the whole route get a new object, while
  // those of `params` or `query` still have the same one and aren't drawn anew for it.
  const route = useMemo(
    () => ({ id, path, url, params, query, data, loading }),
    [id, path, url, params, query, data, loading],
  );
  return (
    <InjectedContextProvider token={ACTIVATED_ROUTE_CONTEXT_TOKEN} value={route}>
      <InjectedContextProvider token={LOADING_CONTEXT_TOKEN} value={route.loading}>
        <InjectedContextProvider token={DATA_CONTEXT_TOKEN} value={route.data}>
          <InjectedContextProvider token={QUERY_CONTEXT_TOKEN} value={route.query}>
            <InjectedContextProvider token={PARAM_CONTEXT_TOKEN} value={route.params}>
              <InjectedContextProvider token={PATH_CONTEXT_TOKEN} value={route.path}>
                <InjectedContextProvider token={URL_CONTEXT_TOKEN} value={route.url}>
                  {children}
                </InjectedContextProvider>
              </InjectedContextProvider>
            </InjectedContextProvider>
          </InjectedContextProvider>
        </InjectedContextProvider>
      </InjectedContextProvider>
    </InjectedContextProvider>
  );
}

/**
 * Reaches those who read the navigator's context. `useNavigator` doesn't: it asks the injector.
 */
export function NavigatorProvider({ value, children }: { value: History; children?: ReactNode }) {
  return (
    <InjectedContextProvider token={NAVIGATOR_CONTEXT_TOKEN} value={value}>
      {children}
    </InjectedContextProvider>
  );
}

export function ButtonProvider({ children }: { children?: ReactNode }) {
  // Made once for each mounted provider, so the registry can stand in the dependencies of an
  // effect without running it again.
  const [registry] = useState(newButtonRegistry);
  return (
    <InjectedContextProvider token={BUTTON_CONTEXT_TOKEN} value={registry}>
      {children}
    </InjectedContextProvider>
  );
}

export const useActivatedRoute = () =>
  useDependencyContext(ACTIVATED_ROUTE_CONTEXT_TOKEN) ?? defaultActivatedRoute;
/**
 * The shared empty record keeps its identity from render to render; a literal `{}` here would
 * rerun effects that depend on it. It is frozen, so nobody can fill it for the others.
 */
export const useRouteData = (): Props => useDependencyContext(DATA_CONTEXT_TOKEN) ?? nothing;
/**
 * The type admits undefined because a screen can ask for a name that its path doesn't have.
 */
export const useRouteParams = (): Record<string, string | undefined> =>
  useDependencyContext(PARAM_CONTEXT_TOKEN) ?? nothing;
export const useRouteQuery = (): Record<string, string | undefined> =>
  useDependencyContext(QUERY_CONTEXT_TOKEN) ?? nothing;
export const useRoutePath = (): string => useDependencyContext(PATH_CONTEXT_TOKEN) ?? '';
export const useRouteUrl = (): string => useDependencyContext(URL_CONTEXT_TOKEN) ?? '';
export const useRouteLoading = (): boolean => useDependencyContext(LOADING_CONTEXT_TOKEN) ?? false;

/**
 * One for the whole module, so that callers without a provider also get the same object on each
 * render.
 */
const ownButtons = newButtonRegistry();
export const useButtons = (): ButtonRegistry => useDependencyContext(BUTTON_CONTEXT_TOKEN) ?? ownButtons;

/** The app's navigator, also for what is drawn outside a screen. */
export const useNavigator = (): History => {
  // Looked up on the component's first render and then kept: the history has to be provided by
  // then, and one provided later isn't noticed by components already mounted.
  const [navigator] = useState(() => Injector.require(NAVIGATOR_TOKEN));
  return navigator;
};
