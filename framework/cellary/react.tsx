import { map, type Observable } from '@framework/streams';
import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useInsertionEffect,
  useMemo,
  useState,
  useSyncExternalStore,
} from 'react';
import type { ActionCreator } from './actions';
import { Store } from './store';

// Outside any provider there is a store that nobody listens to, so that a component can also stand alone.
const loneStore = new Store<unknown>({});
const GlobalStoreContext = createContext(loneStore);
const NearestStoreContext = createContext(loneStore);

interface StoreProviderProps {
  store: Store<unknown>;
  children?: ReactNode;
}

/** Makes the store the app-wide one. */
export function StoreProvider({ store, children }: StoreProviderProps) {
  return (
    <GlobalStoreContext value={store}>
      <NearestStoreContext value={store}>{children}</NearestStoreContext>
    </GlobalStoreContext>
  );
}

interface NestedStoreProviderProps extends StoreProviderProps {
  /** Tells the provider apart for whoever inspects the tree. */
  tag: symbol;
}

/** Makes the store the nearest one. What is dispatched into it also reaches the stores around it. */
export function NestedStoreProvider({ store, children }: NestedStoreProviderProps) {
  const enclosing = useStore();
  // Every other kind of effect comes too late: those of the children run first, and may dispatch.
  useInsertionEffect(() => store.nestIn(enclosing), [store, enclosing]);
  return <NearestStoreContext value={store}>{children}</NearestStoreContext>;
}

/** The app-wide store. What its state holds is for the caller to know. */
export const useGlobalStore = <State = unknown>() => use(GlobalStoreContext) as Store<State>;

/** The nearest store. What its state holds is for the caller to know. */
export const useStore = <State = unknown>() => use(NearestStoreContext) as Store<State>;

/** A store of the component's own, kept as long as the component. */
export function useComponentStore<State>({
  createInitialState,
  onInit,
}: {
  createInitialState: () => State;
  onInit: (store: Store<State>) => void;
}): Store<State> {
  const [store] = useState(() => {
    const created = new Store(createInitialState());
    onInit(created);
    return created;
  });
  return store;
}

/** The current value of a stream that hands it to every new subscriber. A failure is thrown while drawing. */
export function useObservableEagerState<Value>(stream: Observable<Value>): Value {
  const { subscribe, getCurrent } = useMemo(() => {
    let read: () => Value;
    const subscribe = (onChange?: () => void) => {
      const hold = (nextRead: () => Value) => {
        read = nextRead;
        onChange?.();
      };
      const subscription = stream.subscribe({
        next: (value) => hold(() => value),
        error: (error) =>
          hold(() => {
            throw error;
          }),
      });
      return () => subscription.unsubscribe();
    };
    subscribe()();
    return { subscribe, getCurrent: () => read() };
  }, [stream]);
  return useSyncExternalStore(subscribe, getCurrent, getCurrent);
}

export const useStoreState = <State,>(store: Store<State>): State => useObservableEagerState(store.state$);

/** The selected part of the state, selected anew when the state or one of the dependencies changes. */
export function useGlobalStoreState<State, Selected>(
  store: Store<State>,
  selector: (state: State) => Selected,
  dependencies: readonly unknown[],
): Selected {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what its selector depends on
  const selected = useMemo(() => store.state$.pipe(map(selector)), [store, ...dependencies]);
  return useObservableEagerState(selected);
}

/** Dispatches the creator's action into the nearest store. */
export function useActionCreator<Args extends readonly unknown[]>(creator: ActionCreator<Args>) {
  const { dispatch } = useStore();
  return useCallback((...args: Args) => dispatch(creator.create(...args)), [dispatch, creator]);
}

/** Dispatches the creator's action into the app-wide store, and nothing while there is no creator. */
export function useGlobalActionCreator<Args extends readonly unknown[]>(
  creator: ActionCreator<Args> | undefined,
) {
  const { dispatch } = useGlobalStore();
  return useCallback(
    (...args: Args) => {
      if (creator) dispatch(creator.create(...args));
    },
    [dispatch, creator],
  );
}
