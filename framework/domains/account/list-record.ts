/*
 * Extends the common record with what a list of the customer's needs: lenses down to single items,
 * updates that add or remove entries, and a reset when the customer changes. Effects answer a
 * command with put or remove, which is applied to the list held at that moment.
 */
import {
  type ActionCreator,
  type ActionReducer,
  combineActionReducers,
  createEntityAdaptor,
  createLens,
  defaultIdSelector,
  type Effect,
  EMPTY_ENTITY_STATE,
  type EntityState,
  matches,
  on,
  pipe,
} from '@framework/cellary';
import {
  createIdleState,
  withEndingActionFilter,
  withMetadata,
  withStructureLens,
} from '@framework/cellary/async';
import { routeByIds } from '@framework/domains/machinery/route-by-ids';
import { createCustomerChanged } from './commands';
import {
  type AccountDomain,
  buildCommandEffect,
  describeRecord,
  type InstancePlace,
  type RecordOptions,
} from './data-source-record';
import type { DataSourceCommand, ListEntry } from './records';

type List<Item> = EntityState<ListEntry<Item>>;
type ListUpdate<Item> = (list?: List<Item>) => List<Item>;

const reducersOf = <Item>() =>
  createEntityAdaptor({ idSelector: defaultIdSelector, lens: createLens<List<Item>>().fromPath() }).reducers;

/**
 * Wraps each item in an async state of its own under its id. One item or a whole page goes the
 * same way, and a list that doesn't exist yet counts as empty.
 */
export const put =
  <Item extends { readonly id: string }>(...items: readonly Item[]): ListUpdate<Item> =>
  (list = EMPTY_ENTITY_STATE) =>
    reducersOf<Item>().setMany(items.map((item) => ({ id: item.id, item: createIdleState(item) })))(list);

export const remove =
  (id: string) =>
  <Item>(list: List<Item> = EMPTY_ENTITY_STATE): List<Item> =>
    reducersOf<Item>().removeOne(id)(list);

interface ItemPlace<Root> extends InstancePlace<Root> {
  readonly id: string;
}

/** What the customer's lists have in common. They go with the customer, and what is being read for them does too. */
export function describeList<Source, Item>(options: RecordOptions<Source, List<Item>>) {
  const record = describeRecord(options);
  const createEntityStateLens = <Root>(place: InstancePlace<Root>) =>
    record.createAsyncStateLens(place).extendWithPath('payload');
  // For order 7 of the instance 'shop' the path is
  // instances.entities.shop.orders.data.payload.entities.7.item.
  const createItemLens = <Root>({ id, ...place }: ItemPlace<Root>) =>
    createEntityStateLens(place).extendWithPath('entities', id, 'item');
  return {
    ...record,
    createEntityStateLens,
    createItemLens,
    // Items share the action key of their list, so the id in the metadata is what tells their
    // actions apart.
    createItemAsyncBuilder: <Root>({ id, ...place }: ItemPlace<Root>) =>
      pipe(
        record.createAsyncBuilder(place),
        withStructureLens(createItemLens({ id, ...place })),
        withMetadata({ id, instanceId: place.instanceId }),
      ),
    // Stands after the spread to replace the plain reducer, which it still includes. The reset
    // leaves the list empty and idle, so it can be loaded for the next customer.
    createReducer: <Root>({ lens }: AccountDomain<Root>): ActionReducer<Root> =>
      combineActionReducers(
        record.createReducer({ lens }),
        routeByIds(['instanceId'], (ids) =>
          on(matches(createCustomerChanged(ids)), () =>
            record.createAsyncStateLens({ lens, ...ids }).set(createIdleState(EMPTY_ENTITY_STATE)),
          ),
        ),
      ),
    // A customer change ends running calls. Without that, a late answer would put the former
    // customer's items into the list that has just been reset.
    answerAt:
      <Root>(place: InstancePlace<Root>) =>
      <Input>(
        command: ActionCreator<never[], DataSourceCommand<Source, Input>>,
        call: (source: Source, input: Input) => Promise<ListUpdate<Item>>,
      ): Effect<Root> =>
        buildCommandEffect(
          pipe(
            record.createAsyncBuilder(place),
            withEndingActionFilter(matches(createCustomerChanged(place))),
          ),
          command,
          call,
        ),
  };
}
