import type { Store } from '@framework/cellary';
import { startIntegrations } from '@framework/domains/integrations/start';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';
import { getAppBuilder } from './service/app-builder-service';
// What pages have kept for a customer goes with them, though no page has been opened since the start.
import '@framework/zones/forms/endpoint/kept-answers';

export const startDomains = (store: Store<unknown>, containers?: readonly IntegrationContainer[]) =>
  startIntegrations(store, { containers, loadIntegrations: () => getAppBuilder().loadIntegrations() });
