import type { DomainName } from '@framework/domains/integrations/state';
import type { IntegrationContainer } from '@framework/domains/machinery/integration-container';

const domains: DomainName[] = ['product', 'search', 'cart', 'account', 'review', 'content', 'analytics'];

/**
 * Lets screens of the builder read the app's shop through the commerce domains. Without the setting neither this nor its
 * code is in a build, and the domains are empty.
 */
export const integrationContainers: IntegrationContainer[] = process.env.EXPO_PUBLIC_DEMO
  ? [
      {
        name: 'solvane',
        domains,
        createInstance: async (...request) =>
          (await import('./shop-container')).shopContainer.createInstance(...request),
      },
    ]
  : [];
