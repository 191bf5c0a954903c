/*
 * Turns the configurations of a domain into running data sources. A setImplementation action files
 * a container under its name, a setConfig action asks that container for an instance, and the
 * setInstance action that follows starts the effect of that instance. Containers must therefore
 * arrive before the configurations that name them. Without a createInstanceEffect, instances are
 * announced but nothing runs for them.
 */
import { type Action, combineEffects, type Effect, matches, ofType } from '@framework/cellary';
import { filter, Observable } from '@framework/streams';
import { createDomainActionCreators, createDomainInternalActionCreators } from './commands';
import type { DomainConfig, IntegrationContainer } from './integration-container';
import { mergeMap, takeUntil } from './streams';

/** Announces what the container that a configuration names has for the domain. */
function announceInstances(domainName: string): Effect<unknown> {
  const { setImplementation, setConfig } = createDomainActionCreators({ domainName });
  const { setInstance } = createDomainInternalActionCreators({ domainName });
  return (action$) =>
    new Observable<Action>((actions) => {
      // Belongs to one subscription of the effect. A later container of the same name replaces the
      // earlier one, for configurations still to come.
      const containers = new Map<string, IntegrationContainer>();

      async function announce(config: DomainConfig) {
        const { id: instanceId, name: implementationName } = config;
        try {
          // A name without a container, or a container that returns nothing, ends here without a
          // warning. Since createInstance may answer later, instances can be announced in another
          // order than their configurations came.
          const instance = await containers.get(implementationName)?.createInstance(domainName, config);
          if (instance) actions.next(setInstance.create({ instanceId, implementationName, instance }));
        } catch (error) {
          console.warn(`The ${domainName} domain goes without ${implementationName}`, error);
        }
      }

      actions.add(
        action$
          .pipe(ofType(setImplementation))
          .subscribe(({ payload: container }) => containers.set(container.name, container)),
      );
      // The promise can be dropped, because announce catches what createInstance throws or rejects
      // with.
      actions.add(action$.pipe(ofType(setConfig)).subscribe(({ payload }) => void announce(payload)));
    });
}

/** Runs the effect of each instance from when it comes until it goes, or another one takes its place. */
function runInstances<Root>(
  domainName: string,
  createInstanceEffect: (instanceId: string) => Effect<Root>,
): Effect<Root> {
  const { removeInstance } = createDomainActionCreators({ domainName });
  const { setInstance } = createDomainInternalActionCreators({ domainName });
  // While 'a' and 'b' run, a setInstance for 'a' ends only the effect of 'a'.
  const isEndOf =
    (instanceId: string): ((action: Action) => boolean) =>
    (action) =>
      (matches(removeInstance)(action) && action.payload === instanceId) ||
      (matches(setInstance)(action) && action.payload.instanceId === instanceId);
  return (action$, state$) =>
    action$.pipe(
      ofType(setInstance),
      mergeMap(({ payload: { instanceId } }) =>
        createInstanceEffect(instanceId)(action$, state$).pipe(
          takeUntil(action$.pipe(filter(isEndOf(instanceId)))),
        ),
      ),
    );
}

export const createDomainEffect = <Root>({
  domainName,
  createInstanceEffect,
}: {
  domainName: string;
  createInstanceEffect?: (instanceId: string) => Effect<Root>;
}): Effect<Root> =>
  combineEffects<Root>(
    announceInstances(domainName),
    ...(createInstanceEffect ? [runInstances(domainName, createInstanceEffect)] : []),
  );
