import { type ComposableLens, createLens, EMPTY_ENTITY_STATE, type EntityState } from '@framework/cellary';
import { createDomainActionCreators, type DomainActionCreators } from './commands';

/** What serves a domain under an id: a data source, and the name of what it was made from. */
export interface InstanceContext<Source = unknown> {
  readonly instanceId: string;
  readonly implementationName: string;
  readonly instance: Source;
}

/** Each domain adds its own records. */
export interface InstanceState {
  readonly instanceId: string;
  readonly implementationName: string;
}

export interface DomainState<Instance extends InstanceState = InstanceState> {
  readonly instances: EntityState<Instance>;
  /** Here for those who hold nothing but the state. */
  readonly domainActionCreators: DomainActionCreators;
}

/** From the app's state to a domain. */
export interface DomainPlace<Root, Instance extends InstanceState> {
  readonly lens: ComposableLens<Root, DomainState<Instance>>;
}

export const createDomainInitialState = (domainName: string): DomainState<never> => ({
  instances: EMPTY_ENTITY_STATE,
  domainActionCreators: createDomainActionCreators({ domainName }),
});

interface AppState<Instance extends InstanceState> {
  readonly integrations: { readonly domains: Readonly<Record<string, DomainState<Instance>>> };
}

/** Where the app's store keeps a domain. */
export const appLens = <Instance extends InstanceState>(domainName: string) =>
  createLens<AppState<Instance>>().fromPath('integrations', 'domains', domainName);
