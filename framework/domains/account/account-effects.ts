import {
  type Action,
  type ActionCreator,
  combineEffects,
  type Effect,
  matches,
  ofType,
  pipe,
} from '@framework/cellary';
import { buildInitActionCreator, withEndingActionFilter } from '@framework/cellary/async';
import type { CommerceCustomerAccount } from '@framework/commerce/records';
import { mergeMap, withLatestFrom } from '@framework/domains/machinery/streams';
import { merge } from '@framework/streams';
import {
  createAccountDataSourceAsyncBuilder,
  createAccountDataSourceAsyncStateLens,
  createAccountDataSourceLens,
  createAccountInstanceActionSpecifiers,
} from './account-record';
import { createCustomerChanged, forgetCustomer } from './commands';
import { buildCommandEffect, type InstancePlace } from './data-source-record';
import type { AccountDataSource, DataSourceCommand, Outcome } from './records';

type AccountUpdate = (account?: CommerceCustomerAccount) => CommerceCustomerAccount | undefined;

const hold =
  (account: CommerceCustomerAccount): AccountUpdate =>
  () =>
    account;
const keep: AccountUpdate = (account) => account;
const drop: AccountUpdate = () => undefined;

type Command<Input> = ActionCreator<never[], DataSourceCommand<AccountDataSource, Input>>;

// Calls about the customer who is signed in

/** What is answered about one who has gone is worthless. */
const buildCustomerEffect = <Root, Input>(
  place: InstancePlace<Root>,
  command: Command<Input>,
  call: (source: AccountDataSource, input: Input) => Promise<AccountUpdate>,
): Effect<Root> =>
  buildCommandEffect(
    pipe(
      createAccountDataSourceAsyncBuilder(place),
      withEndingActionFilter(matches(createCustomerChanged(place))),
    ),
    command,
    call,
  );

export const buildFetchAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerEffect(place, createAccountInstanceActionSpecifiers(place).fetch, async (source) =>
    hold(await source.fetch()),
  );

export const buildUpdateAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerEffect(place, createAccountInstanceActionSpecifiers(place).update, async (source, input) =>
    hold(await source.update(input)),
  );

export const buildResetPasswordAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerEffect(
    place,
    createAccountInstanceActionSpecifiers(place).resetPassword,
    async (source, input) => {
      await source.resetPassword(input);
      return keep;
    },
  );

export const buildUpdatePasswordAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerEffect(
    place,
    createAccountInstanceActionSpecifiers(place).updatePassword,
    async (source, input) => {
      await source.updatePassword(input);
      return keep;
    },
  );

// Calls after which another customer is signed in, or none

interface CustomerChange {
  readonly hasChanged?: boolean;
  readonly update: AccountUpdate;
}

/**
 * The other records hear of the change right after the success that brought it, and then comes what follows. An app may
 * tell of it while the call still runs: then nothing is emptied again, and an account that was read since stays.
 */
const buildCustomerChangeEffect =
  <Root, Input>(
    place: InstancePlace<Root>,
    command: Command<Input>,
    call: (source: AccountDataSource, input: Input) => Promise<CustomerChange>,
    follow: (state: Root) => readonly Action[] = () => [],
  ): Effect<Root> =>
  (action$, state$) => {
    let hasChanged: boolean | undefined;
    let isTold = false;
    const isRead = (account?: CommerceCustomerAccount) => isTold && account !== undefined;
    const effect = buildCommandEffect(
      createAccountDataSourceAsyncBuilder(place),
      command,
      async (source: AccountDataSource, input: Input) => {
        isTold = false;
        const change = await call(source, input);
        return (account?: CommerceCustomerAccount) => {
          hasChanged = change.hasChanged;
          return isRead(account) ? account : change.update(account);
        };
      },
    );
    const heard = action$.pipe(
      ofType(forgetCustomer),
      mergeMap(() => {
        isTold = true;
        return [];
      }),
    );
    const steps = effect(action$, state$).pipe(
      withLatestFrom(state$),
      mergeMap(([step, state]) => {
        if (!hasChanged) return [step];
        hasChanged = false;
        const account = createAccountDataSourceAsyncStateLens(place).get(state)?.payload;
        return [
          step,
          ...(isTold ? [] : [createCustomerChanged(place).create()]),
          ...(isRead(account) ? [] : follow(state)),
        ];
      }),
    );
    return merge(heard, steps);
  };

export const buildCreateAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerChangeEffect(
    place,
    createAccountInstanceActionSpecifiers(place).create,
    async (source, input) => ({ hasChanged: true, update: hold(await source.create(input)) }),
  );

const leave = (outcome?: Outcome): CustomerChange => ({
  hasChanged: outcome?.wasSuccess,
  update: outcome?.wasSuccess ? drop : keep,
});

export const buildDestroyAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerChangeEffect(place, createAccountInstanceActionSpecifiers(place).destroy, async (source) =>
    leave(await source.destroy()),
  );

export const buildLogoutAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerChangeEffect(place, createAccountInstanceActionSpecifiers(place).logout, async (source) =>
    leave(await source.logout()),
  );

export const buildLoginAccountEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  buildCustomerChangeEffect(
    place,
    createAccountInstanceActionSpecifiers(place).login,
    async (source, input) => ({ hasChanged: (await source.login(input))?.wasSuccess, update: drop }),
    (state) => {
      const account = createAccountDataSourceLens(place).get(state);
      return account ? [account.actionCreators.fetch.create()] : [];
    },
  );

/** The same from outside. The account is unknown then, until somebody asks for it. */
const buildForgetCustomerEffect =
  <Root>(place: InstancePlace<Root>): Effect<Root> =>
  (action$) =>
    action$.pipe(
      ofType(forgetCustomer),
      mergeMap(() => [
        buildInitActionCreator(createAccountDataSourceAsyncBuilder(place)).create(),
        createCustomerChanged(place).create(),
      ]),
    );

export const buildAccountDataSourceEffect = <Root>(place: InstancePlace<Root>): Effect<Root> =>
  combineEffects(
    buildCreateAccountEffect(place),
    buildDestroyAccountEffect(place),
    buildFetchAccountEffect(place),
    buildLoginAccountEffect(place),
    buildLogoutAccountEffect(place),
    buildResetPasswordAccountEffect(place),
    buildUpdateAccountEffect(place),
    buildUpdatePasswordAccountEffect(place),
    buildForgetCustomerEffect(place),
  );
