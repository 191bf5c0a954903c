import { type ActionCreator, combineEffects, type Effect, matches, ofType } from '@framework/cellary';
import type { CommerceCart } from '@framework/commerce/records';
import { forgetCustomer } from '@framework/domains/account/commands';
import { createDomainEffect } from '@framework/domains/machinery/domain-effect';
import type { DomainPlace } from '@framework/domains/machinery/domain-state';
import { failureText } from '@framework/domains/machinery/failure-text';
import { mergeMap, withLatestFrom } from '@framework/domains/machinery/streams';
import { TaskQueue } from '@framework/task-queue';
import { type CartPlace, createCartDataAdaptor } from './adaptors';
import {
  type CartParameters,
  createCartInstanceActionSpecifiers,
  createDestroyCartData,
  replaceCart,
} from './commands';
import type { CartInstanceState } from './records';

/** Typed as methods, whose argument is checked less strictly: a command carries what the operation of its name takes. */
type Operations = Readonly<
  Record<string, { run(input: unknown): Promise<CommerceCart | undefined> }['run'] | undefined>
>;

async function runOperation(name: string, { instance, input }: CartParameters): Promise<CommerceCart> {
  const operations: Operations = instance;
  if (!operations[name]) throw new Error(`The shop has no ${name}`);
  return (await operations[name](input)) ?? instance.fetchCart();
}

/** What the shopper has changed stays changed, whatever becomes of the next change: so every answer counts. */
export function createCartInstanceEffect<Root>(place: CartPlace<Root>): Effect<Root> {
  const { createEffect } = createCartDataAdaptor(place);
  const commands: Record<
    string,
    ActionCreator<never[], [CartParameters]>
  > = createCartInstanceActionSpecifiers(place);
  const turns = new TaskQueue();
  return combineEffects(
    ...Object.entries(commands).map(([name, command]) =>
      createEffect({
        when: matches(command),
        turns,
        endedBy: matches(createDestroyCartData(place)),
        do: (parameters: CartParameters) => runOperation(name, parameters),
        mapOnFail: failureText,
      }),
    ),
  );
}

/** Each customer has a bag of their own. One that no screen has asked for is left alone. */
const createCustomerEffect =
  <Root>({ lens, instanceId }: CartPlace<Root>): Effect<Root> =>
  (action$, state$) =>
    action$.pipe(
      ofType(forgetCustomer),
      withLatestFrom(state$),
      mergeMap(([, state]) => {
        const instance = lens.get(state)?.instances.entities[instanceId];
        if (!instance || instance.cart.status === 'idle') return [];
        return [createDestroyCartData({ instanceId }).create(), instance.actionCreators.fetchCart.create()];
      }),
    );

/** What is shown of the bag follows the app. Where nothing is yet, an answer may be on its way for another customer. */
const createReplacementEffect =
  <Root>(place: CartPlace<Root>): Effect<Root> =>
  (action$, state$) =>
    action$.pipe(
      ofType(replaceCart),
      withLatestFrom(state$),
      mergeMap(([{ payload }, state]) => {
        const instance = place.lens.get(state)?.instances.entities[place.instanceId];
        const shown = instance?.cart.payload;
        if (!shown || instance.implementationName !== payload.implementationName) return [];
        const { webviewCheckoutUrl } = shown;
        // It says nothing of a change that the page has under way.
        const { revert } = createCartDataAdaptor(place).actionCreators;
        return [revert.create({ webviewCheckoutUrl, ...payload.cart })];
      }),
    );

export const createCartDomainEffect = <Root>({ lens }: DomainPlace<Root, CartInstanceState>): Effect<Root> =>
  createDomainEffect({
    domainName: 'cart',
    createInstanceEffect: (instanceId) =>
      combineEffects(
        createCartInstanceEffect({ lens, instanceId }),
        createCustomerEffect({ lens, instanceId }),
        createReplacementEffect({ lens, instanceId }),
      ),
  });
