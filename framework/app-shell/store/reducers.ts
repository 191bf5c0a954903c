import type { Action, Reducer } from 'redux';

/** How one slice answers one type of action. */
export type Handler<State, Handled extends Action = never> = (state: State, action: Handled) => State;
export type HandlerEntry<State> = readonly [type: string, handler: Handler<State>];

const isEntry = <State>(
  member: HandlerEntry<State> | readonly HandlerEntry<State>[],
): member is HandlerEntry<State> => typeof member[0] === 'string';

/** A slice's reducer. An action that has no handler leaves the state as it is. */
export const mapReducers =
  <State>(handlers: ReadonlyMap<string, Handler<State>>, initialState: State): Reducer<State> =>
  (state = initialState, action) => {
    const handler = handlers.get(action.type);
    return handler ? handler(state, action as never) : state;
  };

/** The same from a list of handlers, the last of which answers where several are given for one type. */
export const mapReducersArray = <State>(
  entries: ReadonlyArray<HandlerEntry<State> | readonly HandlerEntry<State>[]> = [],
  initialState: State,
): Reducer<State> =>
  mapReducers(new Map(entries.flatMap((member) => (isEntry(member) ? [member] : member))), initialState);
