import { createLens } from '@framework/cellary';
import { describeRecord } from './data-source-record';
import type { AccountInstanceState } from './records';

export const ACCOUNT_INSTANCE_ACTION_KEY_PREFIX = 'account:instance:account';
export const ACCOUNT_INSTANCE_ASYNC_ACTION_KEY = `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}.async`;
export const ACCOUNT_INSTANCE_ACTION_KEYS = {
  create: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:create`,
  destroy: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:destroy`,
  fetch: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:fetch`,
  login: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:login`,
  logout: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:logout`,
  resetPassword: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:resetPassword`,
  update: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:update`,
  updatePassword: `${ACCOUNT_INSTANCE_ACTION_KEY_PREFIX}:updatePassword`,
};

export const {
  createActionCreators: createAccountDataSourceActionCreators,
  createActionSpecifiers: createAccountInstanceActionSpecifiers,
  createLens: createAccountDataSourceLens,
  createAsyncStateLens: createAccountDataSourceAsyncStateLens,
  createAsyncBuilder: createAccountDataSourceAsyncBuilder,
  createReducer: createAccountDataSourceReducer,
} = describeRecord({
  actionKeys: ACCOUNT_INSTANCE_ACTION_KEYS,
  asyncActionKey: ACCOUNT_INSTANCE_ASYNC_ACTION_KEY,
  pickSource: (source) => source.account,
  lens: createLens<AccountInstanceState>().fromPath('account'),
});
