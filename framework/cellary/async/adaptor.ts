/*
 * Bundles what one asynchronous record needs, so that its actions, reducers, selectors and effects
 * agree on one action key and one place in the state. An action picked by an effect starts a call,
 * whose outcome is told through the shared action creators and written by the combined reducer.
 * The lens links the two sides: effects read the record through it, and reducers write through it.
 * An adaptor can be moved into a larger state by putting another lens around its own.
 */
import type { Action, ActionMetadata, ActionPredicate } from '@framework/cellary/actions';
import type { Effect } from '@framework/cellary/effects';
import { ComposableLens, type Lens } from '@framework/cellary/lens';
import type { ActionReducer } from '@framework/cellary/reducers';
import { map } from '@framework/streams';
import type { TaskQueue } from '@framework/task-queue';
import { makeCallEffect, type PayloadUpdate } from './effect';
import { type AsyncState, createIdleState } from './record';
import { createSelectors, payloadLens, recordLens } from './selectors';
import {
  type AsyncActionCreators,
  type AsyncReducers,
  createAsyncActionCreators,
  createCombinedReducer,
  createLensedReducers,
  createReducers,
} from './steps';

/** Without a mapping, the call gives the new payload itself. */
type Call<Args extends readonly unknown[], Value, Payload> =
  | { do: (...args: Args) => Promise<Payload>; mapOnSuccess?: undefined }
  | {
      do: (...args: Args) => Promise<Value>;
      /**
       * Gives an update and not a payload, so a result can be joined to what is there, such as a
       * new page added to a list.
       */
      mapOnSuccess: (value: Value) => PayloadUpdate<Payload>;
    };

export type AsyncEffectOptions<Args extends readonly unknown[], Value, Payload> = Call<
  Args,
  Value,
  Payload
> & {
  /** Picks the actions that start a call. They carry its arguments. */
  when: ActionPredicate<Action<Args>>;
  /** Lets every answer count, not only that of the latest call. */
  turns?: TaskQueue;
  /** Picks the actions that make the answer under way worthless. */
  endedBy?: (action: Action) => boolean;
  /**
   * Gets the arguments of the call and the present payload, which is undefined while there is
   * none.
   */
  predict?: (args: Args, payload?: Payload) => Payload | undefined;
  loadingMore?: boolean;
  mapOnFail?: (failure: unknown) => (payload?: Payload, failure?: unknown) => unknown;
};

export const makeAsyncEffect =
  <Payload>(creators: AsyncActionCreators<Payload>) =>
  <Args extends readonly unknown[], Value>(
    options: AsyncEffectOptions<Args, Value, Payload>,
  ): Effect<AsyncState<Payload> | undefined> =>
    makeCallEffect<Args, Payload>({
      creators,
      accepts: options.when,
      turns: options.turns,
      endedBy: options.endedBy,
      // Being async, this turns an error that "do" throws at once into a rejection, so it takes
      // the same path as a call that fails later.
      async call(args) {
        if (options.mapOnSuccess) return options.mapOnSuccess(await options.do(...args));
        const payload = await options.do(...args);
        // Wrapped as an update that ignores the former payload, to have the same shape as a mapped
        // result.
        return () => payload;
      },
      predict: options.predict,
      loadsMore: options.loadingMore,
      // The mapping is called in two steps: first with the new failure, then with the payload and
      // the failure that the record already holds. Without a mapping the failure is kept as it
      // came.
      mapFailure: (failure, record) =>
        options.mapOnFail ? options.mapOnFail(failure)(record?.payload, record?.failure) : failure,
    });

/** All that belongs to one record at one place of a state. */
export interface AsyncAdaptor<Whole, Payload> {
  readonly actionCreators: AsyncActionCreators<Payload>;
  readonly createState: (payload?: Payload) => AsyncState<Payload>;
  readonly reducers: AsyncReducers<Payload>;
  /**
   * The same steps as the plain reducers, but taking and returning the whole state instead of the
   * record.
   */
  readonly lensedReducers: AsyncReducers<Payload, Whole>;
  readonly combinedReducer: ActionReducer<Whole>;
  readonly selectors: ReturnType<typeof createSelectors<Whole, Payload>>;
  /** From the record itself, not from the whole. */
  readonly payloadLens: ComposableLens<AsyncState<Payload>, Payload | undefined>;
  readonly createEffect: <Args extends readonly unknown[], Value>(
    options: AsyncEffectOptions<Args, Value, Payload>,
  ) => Effect<Whole>;
  readonly withLens: <Outer>(outer: Lens<Outer, Whole>) => AsyncAdaptor<Outer, Payload>;
}

interface AsyncAdaptorOptions<Whole, Payload> {
  readonly actionKey: string;
  readonly emitSource?: string;
  readonly metadata?: ActionMetadata;
  /** Without one the record is the whole state. */
  readonly lens?: Lens<Whole, AsyncState<Payload>>;
}

export function createAsyncAdaptor<Whole, Payload>(
  options: AsyncAdaptorOptions<Whole, Payload>,
): AsyncAdaptor<Whole, Payload> {
  const { actionKey, emitSource, metadata } = options;
  // Settles the case without a lens once, so that everything below can rely on having one.
  const lens = recordLens(options.lens);
  const actionCreators = createAsyncActionCreators<Payload>(actionKey, emitSource, metadata);
  return {
    actionCreators,
    createState: createIdleState,
    reducers: createReducers(),
    lensedReducers: createLensedReducers(lens),
    combinedReducer: createCombinedReducer(actionCreators, lens),
    selectors: createSelectors(lens),
    payloadLens: payloadLens(),
    // The effect is written for the record alone, so it is given a stream of records in place of
    // the whole state.
    createEffect: (effectOptions) => (action$, state$) =>
      makeAsyncEffect(actionCreators)(effectOptions)(action$, state$.pipe(map(lens.get))),
    // The action key and the metadata stay the same, so the moved adaptor answers to the same
    // actions as this one. Only the place of the record changes.
    withLens: (outer) =>
      createAsyncAdaptor({ ...options, lens: new ComposableLens(lens).withOuterLens(outer) }),
  };
}
