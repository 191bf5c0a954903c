/*
 * Builds what every record of an account instance needs, from a description of its keys, its part
 * of the source and its place in the state. A command made by the action creators carries its
 * source and input; buildCommandEffect matches it, calls the source and ends in a function that
 * updates the payload. The reducer from describeRecord writes the outcome through the same async
 * builder, so that effect and reducer agree on action key, metadata and lens.
 */
import {
  type ActionCreator,
  type ActionReducer,
  type Effect,
  type Lens,
  matches,
  pipe,
} from '@framework/cellary';
import {
  asyncBuilder,
  buildAsyncEffectWithLens,
  buildCombinedLensedReducers,
  type NamedRecord,
  type PlacedRecord,
  withActionKey,
  withAsyncCallback,
  withMapOnFailure,
  withMapOnSuccess,
  withMetadata,
  withStructureLens,
  withTriggerActionFilter,
} from '@framework/cellary/async';
import type { DomainPlace, InstanceContext } from '@framework/domains/machinery/domain-state';
import { failureText } from '@framework/domains/machinery/failure-text';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import {
  type ActionKeys,
  createDataSourceActionCreators,
  createDataSourceActionSpecifiers,
} from './commands';
import type { AccountInstanceState, AccountSource, DataSourceCommand, DataSourceRecord } from './records';

export type AccountDomain<Root> = DomainPlace<Root, AccountInstanceState>;

/**
 * The domain's lens together with the id of one instance, which is enough to reach any record of
 * that instance.
 */
export interface InstancePlace<Root> extends AccountDomain<Root> {
  readonly instanceId: string;
}

export interface RecordOptions<Source, Payload> {
  readonly actionKeys: ActionKeys<Source>;
  readonly asyncActionKey: string;
  /** The part of the data source that serves the record. */
  readonly pickSource: (source: AccountSource) => Partial<Source> | undefined;
  readonly lens: Lens<AccountInstanceState, DataSourceRecord<Source, Payload>>;
}

/** All that the records of an instance have in common, be it the account or a list. */
export function describeRecord<Source, Payload>(record: RecordOptions<Source, Payload>) {
  // Goes from the domain to the instance's entity and from there through the record's own lens.
  // For the orders of an instance 'shop' that is instances.entities.shop.orders, and the async
  // state lies in data below it.
  const createLens = <Root>({ lens, instanceId }: InstancePlace<Root>) =>
    lens.extendWithPath('instances', 'entities', instanceId).withInnerLens(record.lens);
  const createAsyncStateLens = <Root>(place: InstancePlace<Root>) => createLens(place).extendWithPath('data');
  const createAsyncBuilder = <Root>(place: InstancePlace<Root>) =>
    pipe(
      asyncBuilder(),
      withActionKey(record.asyncActionKey),
      withStructureLens(createAsyncStateLens(place)),
      withMetadata({ instanceId: place.instanceId }),
      withMapOnFailure(failureText),
    );
  return {
    // A source without this part still gets its creators: the commands then carry null as their
    // instance.
    createActionCreators: (context: InstanceContext<AccountSource>) =>
      createDataSourceActionCreators(record.actionKeys)({
        ...context,
        instance: record.pickSource(context.instance) ?? null,
      }),
    createActionSpecifiers: createDataSourceActionSpecifiers(record.actionKeys),
    createLens,
    createAsyncStateLens,
    createAsyncBuilder,
    // The instance ids aren't known when the reducer is made, so the builder is made from the ids
    // that routeByIds hands over.
    createReducer: <Root>({ lens }: AccountDomain<Root>): ActionReducer<Root> =>
      routeByIds(['instanceId'], (ids) => buildCombinedLensedReducers(createAsyncBuilder({ lens, ...ids }))),
  };
}

/**
 * A function and not a finished payload, because commands can overlap. If b and c are being
 * created while the list holds a, the answer for b makes a, b and the one for c is then applied to
 * that, so neither overwrites the other.
 */
type PayloadUpdate<Payload> = (payload?: Payload) => Payload | undefined;

/** Answers a command by a call, which gives what makes the new payload out of the one that is held by then. */
export const buildCommandEffect = <Root, Source, Input, Payload>(
  builder: NamedRecord & PlacedRecord<Root, Payload>,
  command: ActionCreator<never[], DataSourceCommand<Source, Input>>,
  call: (source: Source, input: Input) => Promise<PayloadUpdate<Payload>>,
): Effect<Root> =>
  buildAsyncEffectWithLens(
    pipe(
      builder,
      withTriggerActionFilter(matches(command)),
      withAsyncCallback(({ instance, input }: DataSourceCommand<Source, Input>) => call(instance, input)),
      withMapOnSuccess((update: PayloadUpdate<Payload>) => update),
    ),
  );
