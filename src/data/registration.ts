import { CommercetoolsDataSource } from '@framework/adapters/commercetools';
import { BazaarvoiceDataSource } from '@framework/adapters/services/bazaarvoice';
import { CmsCategoriesMixin } from '@framework/adapters/services/cms-categories';
import { ShopifyDataSource } from '@framework/adapters/shopify/data-source';
import { registerDataSources } from '@framework/commerce';
import { DataSource } from './shop/data-source';

/** What the builder can make the data sources of its screens of. */
registerDataSources({
  commerceDataSource: {
    salesforce: DataSource,
    shopify: ShopifyDataSource,
    commercetools: CommercetoolsDataSource,
  },
  commerceMixin: { cmsCategories: CmsCategoriesMixin },
  reviewDataSource: { bazaarvoice: BazaarvoiceDataSource },
});
