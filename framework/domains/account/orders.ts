/*
 * Describes the customer's orders as a list record and answers its two commands, one for a page of
 * orders and one for a single order. Both write to the same list, so an order fetched alone
 * appears among the others.
 */
import { combineEffects, createLens, type Effect } from '@framework/cellary';
import type { InstancePlace } from './data-source-record';
import { describeList, put } from './list-record';
import type { AccountInstanceState } from './records';

export const ORDERS_DATA_SOURCE_ACTION_KEY_PREFIX = 'account:instance:orders';
export const ORDERS_DATA_SOURCE_ASYNC_ACTION_KEY = `${ORDERS_DATA_SOURCE_ACTION_KEY_PREFIX}:data.async`;
export const ORDERS_DATA_SOURCE_ACTION_KEYS = {
  fetch: `${ORDERS_DATA_SOURCE_ACTION_KEY_PREFIX}:fetch`,
  fetchMany: `${ORDERS_DATA_SOURCE_ACTION_KEY_PREFIX}:fetchMany`,
};

/** The same by the name that scripts know the list's record by. */
export const ORDER_DATA_ASYNC_ACTION_KEY = ORDERS_DATA_SOURCE_ASYNC_ACTION_KEY;

/**
 * Type parameters are inferred from this description: the keys and pickSource settle the source,
 * the lens settles the item.
 */
const orders = describeList({
  actionKeys: ORDERS_DATA_SOURCE_ACTION_KEYS,
  asyncActionKey: ORDERS_DATA_SOURCE_ASYNC_ACTION_KEY,
  pickSource: (source) => source.orders,
  lens: createLens<AccountInstanceState>().fromPath('orders'),
});

export const {
  createActionCreators: createOrdersDataSourceActionCreators,
  createActionSpecifiers: createOrdersDataSourceActionSpecifiers,
  createAsyncBuilder: createOrdersDataSourceAsyncBuilder,
  createItemAsyncBuilder: createOrderDataAsyncBuilder,
  createAsyncStateLens: createOrdersDataSourceAsyncStateLens,
  createEntityStateLens: createOrdersDataSourceEntityStateLens,
  createItemLens: createOrderDataLens,
  createReducer: createOrdersReducer,
} = orders;

export function createOrdersDataSourceEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  // Specifiers need only the instance id, so the effect recognises commands without knowing the
  // data source, which arrives with the command itself.
  const { fetch, fetchMany } = createOrdersDataSourceActionSpecifiers(place);
  const answer = orders.answerAt(place);
  // The calls are async functions, so a source that is null or lacks the operation makes a
  // rejected promise, not an exception thrown at the caller.
  return combineEffects(
    answer(fetchMany, async (source, input) => put(...(await source.fetchMany(input)))),
    answer(fetch, async (source, input) => put(await source.fetch(input))),
  );
}
