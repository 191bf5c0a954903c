/*
 * Turns the settings told on a builder into the action creators, reducers and effects of one
 * asynchronous record. Nothing is kept between calls: the creators are made anew from the
 * builder's actionKey, source and metadata, so an effect and the reducers that follow it have to
 * be built with the same values. Reducers and effects come in two forms, one where the state is
 * the record itself and one where the builder's lens finds the record in a larger whole.
 */
import type { Effect } from '@framework/cellary/effects';
import type { ActionReducer } from '@framework/cellary/reducers';
import { map } from '@framework/streams';
import type { NamedRecord, PlacedRecord, RecordCall } from './builder';
import { makeCallEffect } from './effect';
import type { AsyncState } from './record';
import { recordLens } from './selectors';
import {
  type AsyncActionCreators,
  type AsyncReducers,
  createActionReducers,
  createAsyncActionCreators,
  createCombinedReducer,
  createReducers,
} from './steps';

/**
 * The creators, the reducers and the action reducers are all mapped from the same step names, so
 * one name picks from each of them. The payload type has no part in the names, hence unknown.
 */
type StepName = keyof AsyncReducers<unknown>;

export const buildActionCreators = <Payload>({ actionKey, source, metadata }: NamedRecord) =>
  createAsyncActionCreators<Payload>(actionKey, source, metadata);

const creatorOf =
  <Name extends StepName>(name: Name) =>
  <Payload>(builder: NamedRecord): AsyncActionCreators<Payload>[Name] =>
    buildActionCreators<Payload>(builder)[name];

export const buildInitActionCreator = creatorOf('init');
export const buildLoadingActionCreator = creatorOf('load');
export const buildLoadingMoreActionCreator = creatorOf('loadMore');
export const buildSucceedActionCreator = creatorOf('succeed');
export const buildFailActionCreator = creatorOf('fail');
export const buildRevertActionCreator = creatorOf('revert');

/**
 * The builder is ignored, since these reducers take a bare value and know neither action nor key.
 * What they return still has to be applied to a record.
 */
const stateReducerOf =
  <Name extends StepName>(name: Name) =>
  <Payload>(_builder: object): AsyncReducers<Payload>[Name] =>
    createReducers<Payload>()[name];

export const buildInitStateReducer = stateReducerOf('init');
export const buildLoadingStateReducer = stateReducerOf('load');
export const buildLoadingMoreStateReducer = stateReducerOf('loadMore');
export const buildSuccessStateReducer = stateReducerOf('succeed');
export const buildFailureStateReducer = stateReducerOf('fail');
export const buildRevertStateReducer = stateReducerOf('revert');

/**
 * With no lens given, recordLens stands for the record itself, so a lens on the builder has no
 * effect here.
 */
const actionReducerOf =
  (name: StepName) =>
  <Payload>(builder: NamedRecord): ActionReducer<AsyncState<Payload>> =>
    createActionReducers(buildActionCreators<Payload>(builder), recordLens<AsyncState<Payload>, Payload>())[
      name
    ];

export const buildInitActionReducer = actionReducerOf('init');
export const buildLoadingActionReducer = actionReducerOf('load');
export const buildLoadingMoreActionReducer = actionReducerOf('loadMore');
export const buildSuccessActionReducer = actionReducerOf('succeed');
export const buildFailureActionReducer = actionReducerOf('fail');
export const buildRevertActionReducer = actionReducerOf('revert');

export const buildCombinedReducers = <Payload>(builder: NamedRecord): ActionReducer<AsyncState<Payload>> =>
  createCombinedReducer(buildActionCreators<Payload>(builder), recordLens());

/**
 * Use this one where the reducer gets the whole state; the builder's lens then says where the
 * record is read and written.
 */
export const buildCombinedLensedReducers = <Whole, Payload>(
  builder: NamedRecord & PlacedRecord<Whole, Payload>,
): ActionReducer<Whole> => createCombinedReducer(buildActionCreators<Payload>(builder), builder.lens);

/**
 * No turns are passed on, so a later trigger outdates the call before it: if the first of two
 * answers arrives last, it is dropped.
 */
export const buildAsyncEffect = <Input, Value, Payload>(
  builder: NamedRecord & RecordCall<Input, Value, Payload>,
): Effect<AsyncState<Payload> | undefined> =>
  makeCallEffect<Input, Payload>({
    creators: buildActionCreators(builder),
    accepts: builder.triggerActionFilter,
    endedBy: builder.endingActionFilter,
    // Being async, this also turns an error thrown directly by the callback into a rejection,
    // which the effect reports as a failure.
    async call(input) {
      // The mapping returns a function of the payload held when the answer arrives. With page =>
      // (held = []) => [...held, ...page], a held [1, 2] and an answer [3] give [1, 2, 3].
      if (builder.mapOnSuccess) return builder.mapOnSuccess(await builder.callback(input));
      const payload = await builder.callback(input);
      // A plain answer replaces whatever is held.
      return () => payload;
    },
    predict: builder.prediction && ((input, payload) => builder.prediction?.(input)(payload)),
    loadsMore: builder.enableLoadMore === true,
    // The record may not exist yet, and the mapping then gets undefined as the previous failure.
    mapFailure: (failure, record) =>
      builder.mapOnFailure ? builder.mapOnFailure(failure)(record?.failure) : failure,
  });

/**
 * Only the state is narrowed to the record; the actions pass through unchanged in both directions.
 */
export const buildAsyncEffectWithLens =
  <Whole, Input, Value, Payload>(
    builder: NamedRecord & PlacedRecord<Whole, Payload> & RecordCall<Input, Value, Payload>,
  ): Effect<Whole> =>
  (action$, state$) =>
    buildAsyncEffect(builder)(action$, state$.pipe(map(builder.lens.get)));
