/*
 * Puts the account domain together out of its four records: account, addresses, orders and payment
 * methods. The domain reducer creates instances from the initial state given here, the instance
 * reducer changes the records inside them, and the domain effect answers the commands of each
 * instance. The state manager at the end bundles reducer and effect over one lens, which both need
 * in order to work on the same state.
 */
import {
  type ActionReducer,
  combineActionReducers,
  combineEffects,
  type Effect,
  EMPTY_ENTITY_STATE,
} from '@framework/cellary';
import { createIdleState } from '@framework/cellary/async';
import { commandsOf } from '@framework/domains/machinery/commands';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import { createDomainReducer } from '@framework/domains/machinery/domain-reducer';
import type { InstanceContext } from '@framework/domains/machinery/domain-state';
import { buildAccountDataSourceEffect } from './account-effects';
import { createAccountDataSourceActionCreators, createAccountDataSourceReducer } from './account-record';
import {
  buildAddressesDataSourceEffect,
  createAddressesDataSourceActionCreators,
  createAddressesDataSourceReducer,
} from './addresses';
import type { AccountDomain } from './data-source-record';
import {
  createOrdersDataSourceActionCreators,
  createOrdersDataSourceEffect,
  createOrdersReducer,
} from './orders';
import {
  createPaymentMethodsDataSourceActionCreators,
  createPaymentMethodsDataSourceEffect,
  createPaymentMethodsDataSourceReducer,
} from './payment-methods';
import type { AccountInstanceState, AccountSource } from './records';

/**
 * Each record starts idle, which is the status that makes the hooks load it when it is first
 * shown. The lists start with an empty entity state as payload, whereas the account has none until
 * it is fetched. The action creators are bound to the context here, so the commands of an instance
 * carry the data source it was created with.
 */
export const createAccountInstanceInitialState = (
  context: InstanceContext<AccountSource>,
): AccountInstanceState => ({
  instanceId: context.instanceId,
  implementationName: context.implementationName,
  account: {
    name: 'account',
    actionCreators: createAccountDataSourceActionCreators(context),
    data: createIdleState(),
  },
  addresses: {
    name: 'account:addresses',
    actionCreators: createAddressesDataSourceActionCreators(context),
    data: createIdleState(EMPTY_ENTITY_STATE),
  },
  orders: {
    name: 'account:orders',
    actionCreators: createOrdersDataSourceActionCreators(context),
    data: createIdleState(EMPTY_ENTITY_STATE),
  },
  paymentMethods: {
    name: 'account:paymentMethods',
    actionCreators: createPaymentMethodsDataSourceActionCreators(context),
    data: createIdleState(EMPTY_ENTITY_STATE),
  },
});

/**
 * Looks after the instances as a whole and leaves the contents of their records to
 * createAccountInstanceReducer.
 */
export const createAccountDomainReducer = <Root>({ lens }: AccountDomain<Root>): ActionReducer<Root> =>
  createDomainReducer({
    ...commandsOf<AccountSource>('account'),
    lens,
    createInstanceInitialState: createAccountInstanceInitialState,
  });

/**
 * The four reducers can simply be combined, since each writes through the lens of its own record.
 * A new record has to be added here, in the initial state and in the effect: without the reducer
 * its answers would never reach the state, and without the effect its commands would go
 * unanswered.
 */
export const createAccountInstanceReducer = <Root>(domain: AccountDomain<Root>): ActionReducer<Root> =>
  combineActionReducers(
    createAccountDataSourceReducer(domain),
    createAddressesDataSourceReducer(domain),
    createOrdersReducer(domain),
    createPaymentMethodsDataSourceReducer(domain),
  );

export const createAccountDomainEffect = <Root>({ lens }: AccountDomain<Root>): Effect<Root> =>
  createDomainEffect({
    domainName: 'account',
    // Made per instance id, because the effects match commands by the instance they were made for;
    // the id also completes the lens.
    createInstanceEffect: (instanceId) =>
      combineEffects(
        buildAccountDataSourceEffect({ lens, instanceId }),
        buildAddressesDataSourceEffect({ lens, instanceId }),
        createOrdersDataSourceEffect({ lens, instanceId }),
        createPaymentMethodsDataSourceEffect({ lens, instanceId }),
      ),
  });

export const createAccountDomainStateManager = <Root>(domain: AccountDomain<Root>) => ({
  reducer: combineActionReducers(createAccountDomainReducer(domain), createAccountInstanceReducer(domain)),
  effect: createAccountDomainEffect(domain),
});
