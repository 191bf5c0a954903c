import type { Action, ActionPredicate } from './actions';

/**
 * Gives the next state, and the same object when nothing changes. Typed as a method, whose argument is
 * checked less strictly: a store whose whole state nobody knows takes the reducers of those who know a part.
 */
export type Updater<State> = { update(state: State): State }['update'];

export interface ActionReducer<State> {
  (action: Action): Updater<State>;
  /**
   * Whether the action is meant for this reducer, even if the state stays as it is. A plain function need
   * not tell: what changes the state was meant for it.
   */
  readonly accepts?: (action: Action) => boolean;
}

export function on<Accepted extends Action, State>(
  accepts: ActionPredicate<Accepted>,
  update: (action: Accepted) => Updater<State>,
): ActionReducer<State> {
  const reducer = (action: Action): Updater<State> => (accepts(action) ? update(action) : (state) => state);
  return Object.assign(reducer, { accepts });
}

/** A reducer may come from a script. A broken one leaves the state as it is and keeps no other from the action. */
function follow<State>(reducer: ActionReducer<State>, action: Action, state: State): State {
  try {
    return reducer(action)(state);
  } catch (error) {
    console.error(`The state could not follow ${action.actionKey}`, error);
    return state;
  }
}

/** Lets each reducer change what the one before it has left. */
export function combineActionReducers<State>(
  ...reducers: readonly ActionReducer<State>[]
): ActionReducer<State> {
  const combined =
    (action: Action): Updater<State> =>
    (state) =>
      reducers.reduce((current, reducer) => follow(reducer, action, current), state);
  return Object.assign(combined, {
    accepts: (action: Action) => reducers.some((reducer) => reducer.accepts?.(action)),
  });
}
