import { combineEffects, createLens, type Effect } from '@framework/cellary';
import type { InstancePlace } from './data-source-record';
import { describeList, put, remove } from './list-record';
import type { AccountInstanceState } from './records';

/** Others know the word with these three letters. */
export const ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX = 'account:instance:addresss';
export const ADDRESSES_DATA_SOURCE_ASYNC_ACTION_KEY = `${ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX}:data.async`;
export const ADDRESSES_DATA_SOURCE_ACTION_KEYS = {
  create: `${ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX}:create`,
  destroy: `${ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX}:destroy`,
  fetchMany: `${ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX}:fetchMany`,
  update: `${ADDRESSES_DATA_SOURCE_ACTION_KEY_PREFIX}:update`,
};

const addresses = describeList({
  actionKeys: ADDRESSES_DATA_SOURCE_ACTION_KEYS,
  asyncActionKey: ADDRESSES_DATA_SOURCE_ASYNC_ACTION_KEY,
  pickSource: (source) => source.addresses,
  lens: createLens<AccountInstanceState>().fromPath('addresses'),
});

export const {
  createActionCreators: createAddressesDataSourceActionCreators,
  createActionSpecifiers: createAddressesInstanceActionSpecifiers,
  createAsyncBuilder: createAddressesDataSourceAsyncBuilder,
  createItemAsyncBuilder: createAddressDataAsyncBuilder,
  createAsyncStateLens: createAddressesDataSourceAsyncStateLens,
  createEntityStateLens: createAddressesDataSourceEntityStateLens,
  createItemLens: createAddressDataLens,
  createReducer: createAddressesDataSourceReducer,
} = addresses;

export function buildAddressesDataSourceEffect<Root>(place: InstancePlace<Root>): Effect<Root> {
  const { create, destroy, fetchMany, update } = createAddressesInstanceActionSpecifiers(place);
  const answer = addresses.answerAt(place);
  return combineEffects(
    answer(create, async (source, input) => put(await source.create(input))),
    answer(destroy, async (source, input) => {
      await source.destroy(input);
      return remove(input.id);
    }),
    answer(fetchMany, async (source, input) => put(...(await source.fetchMany(input)))),
    answer(update, async (source, input) => {
      const address = await source.update(input);
      const { oldId = address.id } = input;
      // Under a new name it would stand beside itself.
      return (list) => put(address)(oldId === address.id ? list : remove(oldId)(list));
    }),
  );
}
