import type { Store } from '@framework/cellary';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';
import type { BuilderIntegration } from './builder-integration';
import { integrationActionCreators } from './commands';
import { createIntegrationConfigs } from './configs';
import { integrationStoreConfig } from './hub';

interface IntegrationSources {
  readonly containers?: readonly IntegrationContainer[];
  /** What the editors have connected the app with. Asked for only where there is a container. */
  readonly loadIntegrations: () => Promise<readonly BuilderIntegration[]>;
}

/** Adds the commerce domains to the store of an app that runs already. Nothing else waits for what they hold. */
export async function startIntegrations(
  store: Store<unknown>,
  { containers = [], loadIntegrations }: IntegrationSources,
): Promise<void> {
  const { initialState, reducer, effect } = integrationStoreConfig();
  store.add({ initialState, reducers: [reducer], effects: [effect] });
  if (containers.length === 0) return;
  for (const container of containers) {
    store.dispatch(integrationActionCreators.setImplementation.create(container));
  }
  try {
    const integrations = await loadIntegrations();
    const { integrations: state } = store.state as typeof initialState;
    for (const action of createIntegrationConfigs({ integrations, state })) store.dispatch(action);
  } catch (error) {
    console.warn('The commerce domains stay empty', error);
  }
}
