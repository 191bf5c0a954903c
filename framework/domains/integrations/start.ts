import type { Store } from '@framework/cellary';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';
import type { BuilderIntegration } from './builder-integration';
import { integrationActionCreators } from './commands';
import { createIntegrationConfigs } from './configs';
import { integrationStoreConfig } from './hub';
import type { createInitialGlobalState } from './state';

interface IntegrationSources {
  readonly containers?: readonly IntegrationContainer[];
  /** What the editors have connected the app with. Asked for only where there is a container. */
  readonly loadIntegrations: () => Promise<readonly BuilderIntegration[]>;
}

/** Brings the commerce domains to life in the store of an app that runs already, and holds their state. */
export async function startIntegrations(
  store: Store<unknown>,
  { containers = [], loadIntegrations }: IntegrationSources,
): Promise<void> {
  const { reducer, effect } = integrationStoreConfig();
  store.registerReducer(reducer);
  store.registerEffect(effect);
  if (containers.length === 0) return;
  for (const container of containers) {
    store.dispatch(integrationActionCreators.setImplementation.create(container));
  }
  try {
    const integrations = await loadIntegrations();
    const { integrations: state } = store.state as ReturnType<typeof createInitialGlobalState>;
    for (const action of createIntegrationConfigs({ integrations, state })) store.dispatch(action);
  } catch (error) {
    console.warn('The commerce domains stay empty', error);
  }
}
