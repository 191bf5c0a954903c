import type { Action, ActionPredicate } from '@framework/cellary/actions';
import type { Effect } from '@framework/cellary/effects';
import { Observable } from '@framework/streams';
import type { TaskQueue } from '@framework/task-queue';
import type { AsyncState } from './record';
import type { AsyncActionCreators } from './steps';

export type PayloadUpdate<Payload> = (payload?: Payload) => Payload | undefined;

interface CallOptions<Input, Payload> {
  creators: AsyncActionCreators<Payload>;
  /** Picks what starts a call. A later call takes the place of the one under way, unless they take turns. */
  accepts: ActionPredicate<Action<Input>>;
  /**
   * Where each call changes something: they run one after another, and every answer counts. Calls that change the same
   * thing share the queue.
   */
  turns?: TaskQueue;
  /**
   * Picks what makes the answer under way worthless, as a new search does to a page of the old one. Whoever sends that
   * also takes the record out of "loading".
   */
  endedBy?: (action: Action) => boolean;
  /** Gives what makes the new payload out of the one that is held by then. */
  call: (input: Input) => Promise<PayloadUpdate<Payload>>;
  /** What to show until the answer is there. */
  predict?: (input: Input, payload?: Payload) => Payload | undefined;
  /** Whether a call adds to what was loaded before. */
  loadsMore?: boolean;
  mapFailure: (failure: unknown, record?: AsyncState<Payload>) => unknown;
}

/** Reports the course of a call in the steps of its record. Whatever fails on the way is the call's failure. */
export const makeCallEffect =
  <Input, Payload>({
    creators,
    accepts,
    turns,
    endedBy,
    call,
    predict,
    loadsMore,
    mapFailure,
  }: CallOptions<Input, Payload>): Effect<AsyncState<Payload> | undefined> =>
  (action$, record$) =>
    new Observable<Action>((steps) => {
      let record: AsyncState<Payload> | undefined;
      /** Goes up whenever the answers under way become worthless. */
      let round = 0;

      async function serve(input: Input) {
        if (!turns) round += 1;
        const thisRound = round;
        const { status, payload } = record ?? {};
        const addsToPayload = loadsMore && (status === 'success' || status === 'loading-more');
        const start = addsToPayload ? creators.loadMore : creators.load;
        try {
          steps.next(start.create(predict ? predict(input, payload) : payload));
          const update = await (turns ? turns.run(() => call(input)) : call(input));
          if (thisRound === round) steps.next(creators.succeed.create(update(record?.payload)));
        } catch (failure) {
          if (thisRound !== round) return;
          const fail = creators.fail.create(mapFailure(failure, record));
          if (predict) steps.next(creators.revert.create(payload));
          steps.next(fail);
        }
      }

      steps.add(
        record$.subscribe((next) => {
          record = next;
        }),
      );
      steps.add(
        action$.subscribe((action) => {
          if (endedBy?.(action)) round += 1;
          if (accepts(action)) void serve(action.payload);
        }),
      );
    });
