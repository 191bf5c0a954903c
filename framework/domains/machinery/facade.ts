/*
 * Builds what the readers of a domain hold: its state together with methods that dispatch. Action
 * creators become methods through bindCommands, single records become views, and makeFacade joins
 * them to the stream of a store's states. Identity matters throughout, since readers compare by
 * reference.
 */
import type { Action, ActionCreator, Store } from '@framework/cellary';
import { oncePer } from '@framework/once-per';
import { map, type Observable } from '@framework/streams';
import type { DomainPlace, DomainState, InstanceState } from './domain-state';

export type Dispatch = (action: Action) => void;

type Commands<Creators extends Readonly<Record<string, ActionCreator>>> = {
  /**
   * Keeps the parameters of each creator but drops its result: the action goes to the dispatch,
   * not to the caller.
   */
  readonly [Name in keyof Creators]: (...args: Parameters<Creators[Name]['create']>) => void;
};

/**
 * Keyed by the dispatch first and the creators second, so callers should pass the same creators
 * object again rather than build an equal one.
 */
const methodsOf = oncePer((dispatch: Dispatch) =>
  oncePer((creators: Readonly<Record<string, ActionCreator>>) =>
    Object.fromEntries(
      Object.entries(creators).map(([name, { create }]) => [
        name,
        (...args: never[]) => dispatch(create(...args)),
      ]),
    ),
  ),
);

/** The creators as methods that send what they create. */
export const bindCommands = <Creators extends Readonly<Record<string, ActionCreator>>>(
  dispatch: Dispatch,
  creators: Creators,
) => methodsOf(dispatch)(creators) as unknown as Commands<Creators>;

/** A record as those outside the domain see it. */
export function makeView<State extends object, View>(createView: (dispatch: Dispatch, state: State) => View) {
  const viewsOf = oncePer((dispatch: Dispatch) => oncePer((state: State) => createView(dispatch, state)));
  return (dispatch: Dispatch, state?: State): View | undefined => state && viewsOf(dispatch)(state);
}

/** Gives all who read a store the same facade until its state changes: a new one would draw them again. */
export function makeFacade<Root, Instance extends InstanceState, Facade>(
  { lens }: DomainPlace<Root, Instance>,
  createFacade: (dispatch: Dispatch, domain?: DomainState<Instance>) => Facade,
): (store: Store<Root>) => Observable<Facade> {
  // Holds the last state and facade of each store, and weakly, so a store that is dropped can be
  // collected.
  const latest = new WeakMap<Store<Root>, { state: Root; facade: Facade }>();
  return (store) =>
    store.state$.pipe(
      map((state) => {
        const held = latest.get(store);
        // The whole root state is compared, so a change in another domain makes a new facade as
        // well.
        if (held?.state === state) return held.facade;
        const facade = createFacade(store.dispatch, lens.get(state));
        latest.set(store, { state, facade });
        return facade;
      }),
    );
}
