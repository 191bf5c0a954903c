import type { Store } from '@framework/cellary';
import { startIntegrations } from '@framework/domains/integrations/start';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';
import { getAppBuilder } from './service/app-builder-service';

export const startDomains = (store: Store<unknown>, containers?: readonly IntegrationContainer[]) =>
  startIntegrations(store, { containers, loadIntegrations: () => getAppBuilder().loadIntegrations() });
