import { createActionCreator } from '@framework/cellary';
import type { InstanceContext } from './domain-state';
import type { DomainConfig, IntegrationContainer } from './integration-container';

/** What anyone may ask of a domain. Callers hand `create` to `map`, so all but `setConfig` take one argument. */
export const createDomainActionCreators = ({ domainName }: { domainName: string }) => ({
  setConfig: createActionCreator({
    actionKey: `${domainName}:setConfig`,
    callback: (
      id: string,
      name: string,
      configData: DomainConfig['configData'],
      options: DomainConfig['options'],
    ): DomainConfig => ({ id, name, configData, options }),
  }),
  setImplementation: createActionCreator({
    actionKey: `${domainName}:setImplementation`,
    callback: (container: IntegrationContainer) => container,
  }),
  removeInstance: createActionCreator({
    actionKey: `${domainName}:removeInstance`,
    callback: (instanceId: string) => instanceId,
  }),
});

export type DomainActionCreators = ReturnType<typeof createDomainActionCreators>;

/** What a domain tells itself. */
export const createDomainInternalActionCreators = <Source>({ domainName }: { domainName: string }) => ({
  setInstance: createActionCreator({
    actionKey: `${domainName}:setInstance`,
    callback: (context: InstanceContext<Source>) => context,
  }),
});

export type DomainInternalActionCreators<Source> = ReturnType<
  typeof createDomainInternalActionCreators<Source>
>;

/** Both, as the reducer of a domain takes them. */
export const commandsOf = <Source>(domainName: string) => ({
  actionCreators: createDomainActionCreators({ domainName }),
  internalActionCreators: createDomainInternalActionCreators<Source>({ domainName }),
});

/** The same commands without a data source: they recognise actions, and never make one. */
export const specifiersOf =
  <Context extends { readonly instance: unknown }, Creators>(create: (context: Context) => Creators) =>
  (ids: Omit<Context, 'instance'>): Creators =>
    create({ ...ids, instance: null } as unknown as Context);
