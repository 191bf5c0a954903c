/*
 * Hands the page builder its data sources, keyed by id, with the middleware that goes with the
 * type salesforce. The registration is imported for its side effect alone.
 */
import './registration';
import type { AppSources } from '@framework/builder/sources/get-data-sources';
import { env } from '@src/environment';
import { commerceCloudMiddleware } from './shop/commerce-middleware';
import { cmsCategoriesDataSource, commerceDataSource } from './shop/instances';

const { commerce, categories } = env.app.bravix.integrations;

/**
 * Each id becomes a key of the result, so a repeated one would replace the earlier record. The
 * second is built from both integration names to differ from the first.
 */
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

/** What the screens of the builder read from. They share the shopper's session and bag with the app. */
export const pageSources: AppSources = {
  dataSources: Object.fromEntries(records.map((record) => [record.id, record])),
  dataSourceMiddlewares: { salesforce: commerceCloudMiddleware },
};
