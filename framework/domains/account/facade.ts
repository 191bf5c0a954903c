/*
 * Gives views of the account records that a component can use: status, failure, data and commands
 * bound to dispatch. Each getter picks an instance from the domain's state, takes one record from
 * it and passes that through viewRecord; lists are also flattened from entities to plain items.
 * Nothing here changes state, and a missing domain, instance or record is answered with a view and
 * not with an error.
 */
import {
  type ActionCreator,
  EMPTY_ENTITY_STATE,
  type EntityState,
  getDefaultedEntity,
} from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type { DomainState } from '@framework/domains/machinery/domain-state';
import { bindCommands, type Dispatch, makeFacade } from '@framework/domains/machinery/facade';
import { oncePer } from '@framework/once-per';
import type { AccountDomain } from './data-source-record';
import type { AccountInstanceState, ListEntry } from './records';

/**
 * The domain's state as the getters read it; it may be missing altogether, hence the optional
 * parameter in each of them.
 */
type Domain = DomainState<AccountInstanceState>;

interface RecordState<Creators, Payload> {
  readonly actionCreators: Creators;
  readonly data: AsyncState<Payload>;
}

/** What can't be had without an instance looks like what couldn't be loaded. */
function viewRecord<Creators extends Readonly<Record<string, ActionCreator>>, Payload>(
  dispatch: Dispatch,
  record?: RecordState<Creators, Payload>,
) {
  // Without a record the status is 'failure' and not 'idle', so the hooks don't try to load
  // something that has no actions.
  const { status, failure }: AsyncState<Payload> = record?.data ?? { status: 'failure' };
  return { actions: record && bindCommands(dispatch, record.actionCreators), status, failure };
}

/**
 * The items in the order of ids, without those that have no payload: ids a, b and c with nothing
 * loaded for b give the items of a and c. It is wrapped in oncePer because flatMap would otherwise
 * build a new array at each call, even for the same list.
 */
const listItems = oncePer(<Item>({ ids, entities }: EntityState<ListEntry<Item>>): Item[] =>
  ids.flatMap((id) => entities[id]?.item.payload ?? []),
);

/**
 * Falls back to the shared empty state and not to a fresh object, so that listItems gets the same
 * argument each time there is no list.
 */
const itemsOf = <Item>({ data }: { data?: AsyncState<EntityState<ListEntry<Item>>> } = {}): Item[] =>
  listItems(data?.payload ?? EMPTY_ENTITY_STATE);

/**
 * Unlike the lists, the account has no empty form: data is undefined until a customer has been
 * loaded. The instanceId in the view is that of the instance found, which may differ from an
 * argument that was left out.
 */
export const makeGetAccountInstance =
  (dispatch: Dispatch, domain?: Domain) => (instanceId?: string | null) => {
    const instance = getDefaultedEntity(instanceId)(domain?.instances);
    return {
      ...viewRecord(dispatch, instance?.account),
      instanceId: instance?.instanceId,
      data: instance?.account.data.payload,
    };
  };

export const makeGetAccountAddressesInstance =
  (dispatch: Dispatch, domain?: Domain) => (instanceId?: string | null) => {
    const addresses = getDefaultedEntity(instanceId)(domain?.instances)?.addresses;
    return { ...viewRecord(dispatch, addresses), data: itemsOf(addresses) };
  };

export const makeGetAccountOrdersInstance =
  (dispatch: Dispatch, domain?: Domain) => (instanceId?: string | null) => {
    const orders = getDefaultedEntity(instanceId)(domain?.instances)?.orders;
    return { ...viewRecord(dispatch, orders), data: itemsOf(orders) };
  };

export const makeGetAccountPaymentMethodsInstance =
  (dispatch: Dispatch, domain?: Domain) => (instanceId?: string | null) => {
    const paymentMethods = getDefaultedEntity(instanceId)(domain?.instances)?.paymentMethods;
    return { ...viewRecord(dispatch, paymentMethods), data: itemsOf(paymentMethods) };
  };

/**
 * Binds all getters to one dispatch and one state, so that views taken from the same facade fit
 * together.
 */
export const makeAccountDomainFacadeMapper = (dispatch: Dispatch) => (domain?: Domain) => ({
  getAccountInstance: makeGetAccountInstance(dispatch, domain),
  getAccountAddressesInstance: makeGetAccountAddressesInstance(dispatch, domain),
  getAccountOrdersInstance: makeGetAccountOrdersInstance(dispatch, domain),
  getAccountPaymentMethodsInstance: makeGetAccountPaymentMethodsInstance(dispatch, domain),
});

export const makeAccountInstanceFacade = <Root>(domain: AccountDomain<Root>) =>
  makeFacade(domain, (dispatch, state) => makeAccountDomainFacadeMapper(dispatch)(state));
