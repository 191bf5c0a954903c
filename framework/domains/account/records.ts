/*
 * Holds the types that the account domain is built on. The first half is the contract with a data
 * source: four groups of asynchronous operations, each optional as a group and in its parts. The
 * second half is the state: for each group a record with the commands derived from its operations
 * and the async state of its payload. Lists keep their items as entities, which is why their items
 * must have an id.
 */
import type { ActionCreator, EntityState } from '@framework/cellary';
import type { AsyncState } from '@framework/cellary/async';
import type { NewAccount } from '@framework/commerce';
import type {
  AddressFormValues,
  CommerceCustomerAccount,
  CommerceCustomerAddress,
  CommerceOrder,
  CommercePaymentMethod,
  SavedPaymentInput,
} from '@framework/commerce/records';
import {
  createDomainInitialState,
  type DomainState,
  type InstanceContext,
  type InstanceState,
} from '@framework/domains/machinery/domain-state';

// What the domain asks for

/** Without one, nothing has changed. */
export interface Outcome {
  readonly wasSuccess?: boolean;
}

export interface AccountDataSource {
  /**
   * The password travels beside the account's own fields, so a source has to separate it before it
   * stores or forwards the account.
   */
  create(input: NewAccount & { password: string }): Promise<CommerceCustomerAccount>;
  destroy(): Promise<Outcome | undefined>;
  fetch(): Promise<CommerceCustomerAccount>;
  login(input: { email: string; password: string }): Promise<Outcome | undefined>;
  logout(): Promise<Outcome | undefined>;
  resetPassword(input: { email: string }): Promise<unknown>;
  update(input: Partial<CommerceCustomerAccount>): Promise<CommerceCustomerAccount>;
  updatePassword(input: { currentPassword: string; newPassword: string }): Promise<unknown>;
}

interface ById {
  readonly id: string;
}

interface PageQuery {
  /** The first page is 0. */
  readonly page: number;
}

/**
 * The shop's type leaves the id open; here it is required, because entries are stored and found by
 * it.
 */
export type SavedAddress = CommerceCustomerAddress & ById;
export type PlacedOrder = CommerceOrder & ById;

export interface AddressesDataSource {
  create(input: CommerceCustomerAddress): Promise<SavedAddress>;
  destroy(input: ById): Promise<unknown>;
  fetchMany(input: PageQuery): Promise<SavedAddress[]>;
  update(input: AddressFormValues): Promise<SavedAddress>;
}

export interface OrdersDataSource {
  fetch(input: ById): Promise<PlacedOrder>;
  fetchMany(input: PageQuery): Promise<PlacedOrder[]>;
}

export interface PaymentMethodsDataSource {
  create(input: SavedPaymentInput): Promise<CommercePaymentMethod>;
  /**
   * Answers with the id, which the list needs to remove the entry.
   */
  destroy(input: ById): Promise<ById>;
  fetchMany(input: PageQuery): Promise<CommercePaymentMethod[]>;
}

/** Where the domain has the customer from. What a service can't do is missing. */
export interface AccountSource {
  readonly account?: Partial<AccountDataSource>;
  readonly addresses?: Partial<AddressesDataSource>;
  readonly orders?: Partial<OrdersDataSource>;
  readonly paymentMethods?: Partial<PaymentMethodsDataSource>;
}

// What the domain holds

/** Asks a part of the source for one of its operations. */
export interface DataSourceCommand<Source, Input> extends InstanceContext<Source> {
  readonly input: Input;
}

/** A command for each operation, with the operation's own argument. */
export type DataSourceActionCreators<Source> = {
  /**
   * Takes the arguments from the operation's signature: fetch of the orders takes { id }, so its
   * creator does too, and the command's input has that type. An operation without arguments gives
   * a creator without any.
   */
  readonly [Name in keyof Source]: Source[Name] extends (...input: infer Input) => unknown
    ? ActionCreator<Input, DataSourceCommand<Source, Input[0]>>
    : never;
};

export interface DataSourceRecord<Source, Payload> {
  readonly name: string;
  readonly actionCreators: DataSourceActionCreators<Source>;
  readonly data: AsyncState<Payload>;
}

/**
 * The id stands outside the async state, so an entry can be identified even while its item has no
 * payload.
 */
export interface ListEntry<Item> {
  readonly id: string;
  readonly item: AsyncState<Item>;
}

export type ListRecord<Source, Item> = DataSourceRecord<Source, EntityState<ListEntry<Item>>>;

/**
 * One instance with its four records. The account's payload is a single customer, the other three
 * are lists.
 */
export interface AccountInstanceState extends InstanceState {
  readonly account: DataSourceRecord<AccountDataSource, CommerceCustomerAccount>;
  readonly addresses: ListRecord<AddressesDataSource, SavedAddress>;
  readonly orders: ListRecord<OrdersDataSource, PlacedOrder>;
  readonly paymentMethods: ListRecord<PaymentMethodsDataSource, CommercePaymentMethod>;
}

/**
 * The domain before any instance has been created.
 */
export const accountDomainInitialState: DomainState<AccountInstanceState> =
  createDomainInitialState('account');
