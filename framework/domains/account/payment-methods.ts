/*
 * Describes the saved payment methods as a list record and answers the commands to list, create
 * and destroy them. Each answer from the source becomes an update of the held list, so creating or
 * deleting one needs no second fetch.
 */
import { combineEffects, createLens, type Effect } from '@framework/cellary';
import type { InstancePlace } from './data-source-record';
import { describeList, put, remove } from './list-record';
import type { AccountInstanceState } from './records';

export const PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEY_PREFIX = 'account:instance:paymentMethods';
export const PAYMENT_METHODS_DATA_SOURCE_ASYNC_ACTION_KEY = `${PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEY_PREFIX}:data.async`;
/**
 * The names have to be those of the operations in the data source, because the action creators
 * take their own names from these keys.
 */
export const PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEYS = {
  create: `${PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEY_PREFIX}:create`,
  destroy: `${PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEY_PREFIX}:destroy`,
  fetchMany: `${PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEY_PREFIX}:fetchMany`,
};

const paymentMethods = describeList({
  actionKeys: PAYMENT_METHODS_INSTANCE_DATA_SOURCE_KEYS,
  asyncActionKey: PAYMENT_METHODS_DATA_SOURCE_ASYNC_ACTION_KEY,
  pickSource: (source) => source.paymentMethods,
  lens: createLens<AccountInstanceState>().fromPath('paymentMethods'),
});

/**
 * Gives the general functions of a list record names of their own, since the domain's index
 * exports them side by side with those of the other lists.
 */
export const {
  createActionCreators: createPaymentMethodsDataSourceActionCreators,
  createActionSpecifiers: createPaymentMethodsInstanceActionSpecifiers,
  createAsyncBuilder: createPaymentMethodsDataSourceAsyncBuilder,
  createItemAsyncBuilder: createPaymentMethodDataAsyncBuilder,
  createAsyncStateLens: createPaymentMethodsDataSourceAsyncStateLens,
  createEntityStateLens: createPaymentMethodsDataSourceEntityStateLens,
  createItemLens: createPaymentMethodDataLens,
  createReducer: createPaymentMethodsDataSourceReducer,
} = paymentMethods;

export function createPaymentMethodsDataSourceEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  const { create, destroy, fetchMany } = createPaymentMethodsInstanceActionSpecifiers(place);
  const answer = paymentMethods.answerAt(place);
  // The list changes only after the source has answered, so a failed create or destroy leaves its
  // entries alone. What is removed is the id in the answer and not the one in the input, so a
  // source has to give it back.
  return combineEffects(
    answer(fetchMany, async (source, input) => put(...(await source.fetchMany(input)))),
    answer(create, async (source, input) => put(await source.create(input))),
    answer(destroy, async (source, input) => remove((await source.destroy(input)).id)),
  );
}
