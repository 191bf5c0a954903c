import { CmsCategoriesMixin } from '@framework/adapters/services/cms-categories';
import { TLNetwork } from '@framework/network';
import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';
import { commerceCloudMiddleware } from './commerce-middleware';
import { DataSource } from './data-source';

// A change of the device's country counts from the next start.
const { apiConfig } = env.app.dataSource[getCurrentRegion()];
const configuration = { ...apiConfig, networkClient: new TLNetwork(apiConfig.networkClient) };

export const commerceDataSource = new DataSource({ ...configuration, middleware: commerceCloudMiddleware });

/** The same shop with the menu that the retailer's editors keep. */
export const cmsCategoriesDataSource = new (CmsCategoriesMixin(DataSource, {
  cmsPropertyId: String(env.app.cms.propertyId),
}))(configuration);
