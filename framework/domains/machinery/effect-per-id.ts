/*
 * Keeps one subscription for each id that the state lists, and merges their actions into one
 * stream.
 */
import type { Action, Effect } from '@framework/cellary';
import { map, Observable, type Subscription } from '@framework/streams';

/** Runs an effect for each id from when it comes until it goes. Who comes or goes leaves the others alone. */
export const effectPerId =
  <State>(
    selectIds: (state: State) => readonly string[] | undefined,
    createEffect: (id: string) => Effect<State>,
  ): Effect<State> =>
  (action$, state$) =>
    new Observable<Action>((actions) => {
      const running = new Map<string, Subscription>();
      let followed: readonly string[] = [];

      function follow(ids: readonly string[] = []) {
        // Compares by reference, so a list must be replaced, not mutated, for a change to be seen.
        if (ids === followed) return;
        followed = ids;
        // From ['a', 'b'] to ['b', 'c'], 'a' is unsubscribed, 'b' runs on undisturbed and 'c'
        // starts.
        for (const [id, effect] of running) {
          if (ids.includes(id)) continue;
          effect.unsubscribe();
          running.delete(id);
        }
        for (const id of ids) {
          if (running.has(id)) continue;
          const effect = createEffect(id)(action$, state$).subscribe((action) => actions.next(action));
          running.set(id, effect);
          // Ties the effect to the outer subscription, which ends it too.
          actions.add(effect);
        }
      }

      actions.add(state$.pipe(map(selectIds)).subscribe(follow));
    });
