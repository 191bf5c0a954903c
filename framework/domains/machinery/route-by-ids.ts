import type { Action, ActionMetadata, ActionReducer } from '@framework/cellary';

/** Hands an action to the reducer of what its metadata names, made for this one action. */
export function routeByIds<State, Id extends string>(
  ids: readonly Id[],
  createReducer: (named: Readonly<Record<Id, string>>) => ActionReducer<State>,
): ActionReducer<State> {
  const namesAll = (metadata: ActionMetadata): metadata is Readonly<Record<Id, string>> =>
    ids.every((id) => metadata[id]);
  const find = ({ filterMetadata: metadata }: Action) =>
    metadata && namesAll(metadata) ? createReducer(metadata) : undefined;
  const route = (action: Action) => find(action)?.(action) ?? ((state: State) => state);
  return Object.assign(route, { accepts: (action: Action) => find(action)?.accepts?.(action) === true });
}
