import { type Action, combineEffects, type Effect, ofType } from '@framework/cellary';
import { Observable } from '@framework/streams';
import { createDomainActionCreators, createDomainInternalActionCreators } from './commands';
import type { DomainPlace, InstanceState } from './domain-state';
import { effectPerId } from './effect-per-id';
import type { DomainConfig, IntegrationContainer } from './integration-container';

/** Announces what the container that a configuration names has for the domain. */
function announceInstances(domainName: string): Effect<unknown> {
  const { setImplementation, setConfig } = createDomainActionCreators({ domainName });
  const { setInstance } = createDomainInternalActionCreators({ domainName });
  return (action$) =>
    new Observable<Action>((actions) => {
      const containers = new Map<string, IntegrationContainer>();

      async function announce(config: DomainConfig) {
        const { id: instanceId, name: implementationName } = config;
        try {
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
      actions.add(action$.pipe(ofType(setConfig)).subscribe(({ payload }) => void announce(payload)));
    });
}

export const createDomainEffect = <Root, Instance extends InstanceState>({
  domainName,
  lens,
  createInstanceEffect,
}: DomainPlace<Root, Instance> & {
  domainName: string;
  createInstanceEffect: (instanceId: string) => Effect<Root>;
}): Effect<Root> =>
  combineEffects<Root>(
    announceInstances(domainName),
    effectPerId((state) => lens.get(state)?.instances.ids, createInstanceEffect),
  );
