import { filter, merge, type Observable, type OperatorFunction } from '@framework/streams';
import { type Action, type ActionCreator, matches } from './actions';

/** Turns what happens in a store into further actions. A method for the same reason as `Updater`. */
export type Effect<State> = {
  run(action$: Observable<Action>, state$: Observable<State>): Observable<Action>;
}['run'];

export const combineEffects =
  <State>(...effects: readonly Effect<State>[]): Effect<State> =>
  (action$, state$) =>
    merge(...effects.map((effect) => effect(action$, state$)));

type ActionOf<Creator extends ActionCreator> = ReturnType<Creator['create']>;

/** Keeps the actions of any of the creators. */
export function ofType<Creators extends readonly ActionCreator[]>(
  ...creators: Creators
): OperatorFunction<Action, ActionOf<Creators[number]>> {
  const predicates = creators.map(matches);
  return filter((action): action is ActionOf<Creators[number]> =>
    predicates.some((accepts) => accepts(action)),
  );
}
