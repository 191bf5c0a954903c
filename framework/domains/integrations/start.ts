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

/** In milliseconds. */
const FIRST_PAUSE = 1000;
const LONGEST_PAUSE = 60_000;

/** Asks until there is an answer, ever more rarely: the domains are empty without it. */
async function askAgain<Answer>(ask: () => Promise<Answer>, pause = FIRST_PAUSE): Promise<Answer> {
  try {
    return await ask();
  } catch (error) {
    if (pause === FIRST_PAUSE) console.warn('The commerce domains are still empty', error);
    await new Promise((resolve) => setTimeout(resolve, pause));
    return askAgain(ask, Math.min(2 * pause, LONGEST_PAUSE));
  }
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
  const integrations = await askAgain(loadIntegrations);
  const { integrations: state } = store.state as ReturnType<typeof createInitialGlobalState>;
  for (const action of createIntegrationConfigs({ integrations, state })) store.dispatch(action);
}
