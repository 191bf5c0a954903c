import type { Action, Reducer } from 'redux';

/** How one slice answers one type of action. */
export type Handler<State, Handled extends Action = never> = (state: State, action: Handled) => State;
export type HandlerEntry<State> = readonly [type: string, handler: Handler<State>];

const isEntry = <State>(
  member: HandlerEntry<State> | readonly HandlerEntry<State>[],
): member is HandlerEntry<State> => typeof member[0] === 'string';

/** A slice's reducer: the last handler given for a type answers it, other actions leave the state alone. */
export function mapReducersArray<State>(
  entries: ReadonlyArray<HandlerEntry<State> | readonly HandlerEntry<State>[]> = [],
  initialState: State,
): Reducer<State> {
  const handlers = new Map(entries.flatMap((member) => (isEntry(member) ? [member] : member)));
  return (state = initialState, action) => handlers.get(action.type)?.(state, action as never) ?? state;
}
