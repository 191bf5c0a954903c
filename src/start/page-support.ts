import '@src/data/registration';
import type { PageSupport } from '@framework/builder/page-support';
import { commerceCloudMiddleware } from '@src/data/shop/commerce-middleware';
import { cmsCategoriesDataSource, commerceDataSource } from '@src/data/shop/instances';
import { env } from '@src/environment';

const { commerce, categories } = env.app.bravix.integrations;

const records = [
  {
    id: commerce,
    type: 'salesforce',
    name: 'Salesforce Commerce Cloud',
    applicableTo: 'commerceDataSource',
    implementation: commerceDataSource,
  },
  {
    id: `${commerce}-${categories}`,
    type: 'cmsCategories',
    name: 'Brand Cms Categories',
    applicableTo: 'commerceDataSource',
    implementation: cmsCategoriesDataSource,
  },
];

/** They share the shopper's session and bag with the app. */
const pageSupport: PageSupport = {
  dataSources: Object.fromEntries(records.map((record) => [record.id, record])),
  dataSourceMiddlewares: { salesforce: commerceCloudMiddleware },
  loadScriptLibraries: async () => (await import('@framework/sdk/script-libraries')).scriptLibraries,
};

/** What the screens of the builder find in the app. With the demo's pages in a build, they find more. */
export async function loadPageSupport(): Promise<PageSupport> {
  if (process.env.EXPO_PUBLIC_DEMO) {
    const { dataSources, modals } = (await import('./demo-support')).demoSupport;
    return { ...pageSupport, dataSources: { ...pageSupport.dataSources, ...dataSources }, modals };
  }
  return pageSupport;
}
