import type { CommerceDataSource } from '@framework/commerce';
import { type CustomerSession, createAccountSource } from './account/commerce-source';
import type { IntegrationContainer } from './machinery/integration-container';
import { createProductSource } from './product/commerce-source';

interface CommerceSources {
  /** What the editors' integrations call the shop. */
  name: string;
  shop: CommerceDataSource;
  session?: CustomerSession;
}

/** Serves the domains with what an app has as its data sources. */
export function commerceContainer({ name, shop, session }: CommerceSources): IntegrationContainer {
  const sources = new Map<string, () => unknown>([
    ['product', () => createProductSource(shop)],
    ['account', () => createAccountSource(shop, session)],
  ]);
  return {
    name,
    domains: [...sources.keys()],
    createInstance: (domainName) => sources.get(domainName)?.(),
  };
}
