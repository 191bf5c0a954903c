/*
 * Sets up a complete store for the domain tests, served by a sandbox shop. `startDomains` starts
 * the sandbox once, and each `openStore` then makes a container and a store, starts the
 * integrations with one record for each domain of that container, and waits until the domains have
 * instances. A test can then read through `domainsLens` and `follow` without waiting for the start
 * itself.
 */
import { startShop } from '@framework/adapters/commerce-cloud/in-tests';
import { BazaarvoiceDataSource } from '@framework/adapters/services/reviews/bazaarvoice';
import { type Action, createLens, Store } from '@framework/cellary';
import type { CommerceDataSource } from '@framework/commerce';
import type { Observable } from '@framework/streams';
import { waitFor } from '@testing-library/react-native';
import { commerceContainer } from './commerce-container';
import type { BuilderIntegration } from './integrations/builder-integration';
import { startIntegrations } from './integrations/start';
import { createInitialGlobalState } from './integrations/state';

/**
 * The value has to equal the container's name, and the suffix is what `domainNameOf` looks for:
 * "content" at index 0 becomes id 1 with the type "content-domain", which is read back as
 * "content".
 */
const toIntegration = (domainName: string, index: number): BuilderIntegration => ({
  id: index + 1,
  integration: { value: 'shop', integration_type: { name: `${domainName}-domain` } },
  integration_setting_values: [],
});

/** From the state of that store to the domains. */
export const domainsLens = createLens<ReturnType<typeof createInitialGlobalState>>().fromPath(
  'integrations',
  'domains',
);

/** Reads what a stream has given last. */
export function follow<Value>(stream: Observable<Value>): () => Value {
  // Stays undefined until the stream gives something, whatever the type says.
  let latest: Value;
  stream.subscribe((value) => {
    latest = value;
  });
  return () => latest;
}

/** An app's store with the domains in it, which a shop of their own serves. */
export function startDomains() {
  const { sandbox, openShop } = startShop();
  return {
    sandbox,
    async openStore(shop: CommerceDataSource = openShop()) {
      const reviews = new BazaarvoiceDataSource({ endpoint: `${sandbox.url}/reviews-api/`, passkey: 'key' });
      const analytics = { click: jest.fn(), screenview: jest.fn() };
      const container = commerceContainer({ name: 'shop', shop, reviews, analytics });
      const store = new Store(createInitialGlobalState());
      const actions: Action[] = [];
      // Registered before the start, so that `actions` also has what the start dispatches.
      store.registerHandler((action) => actions.push(action));
      await startIntegrations(store, {
        containers: [container],
        loadIntegrations: async () => container.domains.map(toIntegration),
      });
      const states = () => Object.values(store.state.integrations.domains);
      // One domain without an instance puts a 0 in the list and keeps this waiting, so the
      // container has to serve all domains in the state.
      await waitFor(() => expect(states().map(({ instances }) => instances.ids.length)).not.toContain(0));
      return { store, shop, analytics, actions };
    },
  };
}
