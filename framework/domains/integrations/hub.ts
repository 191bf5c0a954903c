/*
 * Joins the domains into one reducer and one effect for an app's store. An action for all domains
 * is answered by looking up the domains in the current state and sending each its own action, made
 * with the creators it keeps there. Instances of the shared domains are noted a second time under
 * `domainResources`, from which the getters for other data sources read. When the effects start,
 * the last of them announces that the domains are ready, and the reducer records it.
 */
import {
  type Action,
  type ActionCreator,
  type ActionReducer,
  type ComposableLens,
  combineActionReducers,
  combineEffects,
  createEntityAdaptor,
  createLens,
  type Effect,
  matches,
  ofType,
  on,
} from '@framework/cellary';
import { onCustomerChange } from '@framework/commerce/customer-changes';
import { forgetCustomer } from '@framework/domains/account/commands';
import { createDomainInternalActionCreators } from '@framework/domains/machinery/commands';
import type { DomainState, InstanceContext } from '@framework/domains/machinery/domain-state';
import { mergeMap, of, withLatestFrom } from '@framework/domains/machinery/streams';
import { Observable } from '@framework/streams';
import { integrationActionCreators } from './commands';
import { createIntegrationDomainStateManagers } from './domains';
import { createInitialGlobalState, type IntegrationState, sharedDomains } from './state';

interface HubPlace<Root> {
  readonly lens: ComposableLens<Root, IntegrationState>;
}

const { readyForRegistration, setImplementation, clearAllInstances } = integrationActionCreators;

/**
 * Listens to the same `setInstance` as the domains do, but has no case for removal. An instance
 * therefore stays within reach here after `clearAllInstances` has taken it out of its domain.
 */
const createResourcesReducer = <Root>({ lens }: HubPlace<Root>): ActionReducer<Root> =>
  combineActionReducers(
    ...sharedDomains.map((domainName) => {
      const { lensedReducers } = createEntityAdaptor({
        idSelector: ({ instanceId }: InstanceContext) => instanceId,
        lens: lens.extendWithPath('domainResources', domainName),
      });
      const { setInstance } = createDomainInternalActionCreators({ domainName });
      // `setOne` files the payload under its `instanceId`, so a second instance with the same id
      // takes the place of the first.
      return on(matches(setInstance), ({ payload }) => lensedReducers.setOne(payload));
    }),
  );

/**
 * The domains' reducers run before the one for the resources, so on `setInstance` a domain has its
 * instance first.
 */
export const createIntegrationReducer = <Root>({ lens }: HubPlace<Root>): ActionReducer<Root> =>
  combineActionReducers(
    on(matches(readyForRegistration), () => lens.extendWithPath('isReady').set(true)),
    ...Object.values(createIntegrationDomainStateManagers({ lens })).map(({ reducer }) => reducer),
    createResourcesReducer({ lens }),
  );

/** Answers an action with what the domains are to be told. */
const tellDomains =
  <Root, Payload>(
    { lens }: HubPlace<Root>,
    creator: ActionCreator<never[], Payload>,
    tell: (domains: Readonly<Record<string, DomainState | undefined>>, payload: Payload) => Action[],
  ): Effect<Root> =>
  (action$, state$) =>
    action$.pipe(
      ofType(creator),
      withLatestFrom(state$),
      mergeMap(([{ payload }, state]) => tell(lens.get(state)?.domains ?? {}, payload)),
    );

/**
 * A container may name domains that the state lacks, such as "pigeons"; these yield an empty list
 * and no action. Clearing sends one `removeInstance` for each id: domains holding one and two
 * instances get three actions, and an empty domain gets none.
 */
export const createIntegrationEffect = <Root>({ lens }: HubPlace<Root>): Effect<Root> =>
  combineEffects(
    tellDomains({ lens }, setImplementation, (domains, container) =>
      container.domains.flatMap(
        (name) => domains[name]?.domainActionCreators.setImplementation.create(container) ?? [],
      ),
    ),
    ...Object.values(createIntegrationDomainStateManagers({ lens })).map(({ effect }) => effect),
    tellDomains({ lens }, clearAllInstances, (domains) =>
      Object.values(domains).flatMap((domain) =>
        domain ? domain.instances.ids.map((id) => domain.domainActionCreators.removeInstance.create(id)) : [],
      ),
    ),
    () => new Observable((actions) => onCustomerChange(() => actions.next(forgetCustomer.create()))),
    // Last, so that all others are listening already.
    () => of(readyForRegistration.create()),
  );

/** What the domains add to the store of an app. */
export function integrationStoreConfig() {
  // The path has to match the key in the initial global state, or reducer and effect would look
  // past it.
  const lens = createLens<ReturnType<typeof createInitialGlobalState>>().fromPath('integrations');
  return {
    initialState: createInitialGlobalState(),
    reducer: createIntegrationReducer({ lens }),
    effect: createIntegrationEffect({ lens }),
  };
}
