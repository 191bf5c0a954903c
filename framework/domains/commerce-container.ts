import type { CommerceDataSource } from '@framework/commerce';
import { createCartSource } from './cart/commerce-source';
import type { IntegrationContainer } from './machinery/integration-container';
import { createProductSource } from './product/commerce-source';

interface CommerceSources {
  /** What the editors' integrations call the shop. */
  name: string;
  shop: CommerceDataSource;
}

/** Serves the domains with what an app has as its data sources. */
export function commerceContainer({ name, shop }: CommerceSources): IntegrationContainer {
  const sources = new Map<string, () => unknown>([
    ['product', () => createProductSource(shop)],
    ['cart', () => createCartSource(shop)],
  ]);
  return {
    name,
    domains: [...sources.keys()],
    createInstance: (domainName) => sources.get(domainName)?.(),
  };
}
