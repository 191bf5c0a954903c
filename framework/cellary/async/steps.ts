/*
 * Defines the steps a record goes through, as action creators and as the reducers that answer
 * them. A value given to a creator becomes the action's payload, is picked up by the action
 * reducer of the same step, and ends in an updater that changes the record under a lens.
 * StepValues is the source of the step names for all three mapped types, so a new step has to be
 * added to each function that returns one of them.
 */
import {
  type ActionCreator,
  type ActionMetadata,
  createActionCreator,
  matches,
} from '@framework/cellary/actions';
import { type Lens, withLens } from '@framework/cellary/lens';
import { type ActionReducer, combineActionReducers, on, type Updater } from '@framework/cellary/reducers';
import {
  type AsyncState,
  createFailureState,
  createIdleState,
  createLoadingMoreState,
  createLoadingState,
  createSuccessState,
} from './record';

/** Everything that can happen to a record, with what its action carries. */
interface StepValues<Payload> {
  init: Payload;
  load: Payload;
  loadMore: Payload;
  succeed: Payload;
  /**
   * Anything can be thrown or rejected with, so the type promises nothing.
   */
  fail: unknown;
  /** Puts a payload back and leaves the status. */
  revert: Payload;
}

/**
 * The value may be left out, and the action then carries undefined.
 */
type StepCreator<Value> = ActionCreator<[value?: Value], Value | undefined>;
type StepReducer<Value, Whole> = (value?: Value) => Updater<Whole>;

export type AsyncActionCreators<Payload> = {
  readonly [Name in keyof StepValues<Payload>]: StepCreator<StepValues<Payload>[Name]>;
};

export type AsyncReducers<Payload, Whole = AsyncState<Payload>> = {
  readonly [Name in keyof StepValues<Payload>]: StepReducer<StepValues<Payload>[Name], Whole>;
};

export type AsyncActionReducers<Whole> = {
  readonly [Name in keyof StepValues<unknown>]: ActionReducer<Whole>;
};

export function createAsyncActionCreators<Payload>(
  actionKey: string,
  source?: string,
  metadata?: ActionMetadata,
): AsyncActionCreators<Payload> {
  // The callback hands the value on as it is; the subtype is what tells the steps of one actionKey
  // apart.
  const create = <Value>(subtype: string): StepCreator<Value> =>
    createActionCreator({ actionKey, subtype, source, metadata, callback: (value) => value });
  return {
    init: create('async:init'),
    load: create('async:load'),
    loadMore: create('async:load-more'),
    succeed: create('async:succeed'),
    fail: create('async:fail'),
    revert: create('async:revert'),
  };
}

export const createReducers = <Payload>(): AsyncReducers<Payload> => ({
  init: (payload) => () => createIdleState(payload),
  // The new record holds only what is passed in: an earlier failure is gone, and so is the payload
  // unless the caller passes it again, as the effect does.
  load: (payload) => () => createLoadingState(payload),
  loadMore: (payload) => () => createLoadingMoreState(payload),
  succeed: (payload) => () => createSuccessState(payload),
  fail: (failure) => (record) => createFailureState(record.payload, failure),
  // For a record { status: 'loading', payload: [1, 2] }, a revert to [1] gives { status:
  // 'loading', payload: [1] }. A following fail then keeps [1] and sets the status to 'failure'.
  revert: (payload) => (record) => ({ ...record, payload }),
});

/**
 * The same for what holds the record under the lens. Where there is none yet, the steps that bring all of a record make
 * one, and the others do nothing.
 */
export function createLensedReducers<Whole, Payload>(
  lens: Lens<Whole, AsyncState<Payload>>,
): AsyncReducers<Payload, Whole> {
  // Only these two read the record they change. The other four build a complete one, so they can
  // be set without looking at what was there.
  const { fail, revert } = createReducers<Payload>();
  const place =
    (createRecord: (payload?: Payload) => AsyncState<Payload>): StepReducer<Payload, Whole> =>
    (payload) =>
      lens.set(createRecord(payload));
  // An undefined record is handed back as it is, so the inner reducer can rely on having one.
  const change =
    <Value>(reducer: StepReducer<Value, AsyncState<Payload>>): StepReducer<Value, Whole> =>
    (value) =>
      withLens(lens)((record) => record && reducer(value)(record));
  return {
    init: place(createIdleState),
    load: place(createLoadingState),
    loadMore: place(createLoadingMoreState),
    succeed: place(createSuccessState),
    fail: change(fail),
    revert: change(revert),
  };
}

export function createActionReducers<Whole, Payload>(
  creators: AsyncActionCreators<Payload>,
  lens: Lens<Whole, AsyncState<Payload>>,
): AsyncActionReducers<Whole> {
  const reducers = createLensedReducers(lens);
  // Ties one creator to one reducer: actions that match the creator have their payload passed on
  // as the step's value.
  const follow = <Value>(creator: StepCreator<Value>, reducer: StepReducer<Value, Whole>) =>
    on(matches(creator), ({ payload }) => reducer(payload));
  return {
    init: follow(creators.init, reducers.init),
    load: follow(creators.load, reducers.load),
    loadMore: follow(creators.loadMore, reducers.loadMore),
    succeed: follow(creators.succeed, reducers.succeed),
    fail: follow(creators.fail, reducers.fail),
    revert: follow(creators.revert, reducers.revert),
  };
}

/**
 * Takes whatever createActionReducers returns, so a step added there is combined here without
 * further change.
 */
export const createCombinedReducer = <Whole, Payload>(
  creators: AsyncActionCreators<Payload>,
  lens: Lens<Whole, AsyncState<Payload>>,
): ActionReducer<Whole> => combineActionReducers(...Object.values(createActionReducers(creators, lens)));
