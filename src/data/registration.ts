import { CommercetoolsDataSource } from '@framework/adapters/commercetools';
import { AlgoliaMixin, CmsCategoriesMixin } from '@framework/adapters/services';
import { ContentfulDataSource } from '@framework/adapters/services/content/contentful';
import { ContentstackDataSource } from '@framework/adapters/services/content/contentstack';
import { BazaarvoiceDataSource } from '@framework/adapters/services/reviews/bazaarvoice';
import { PowerReviewsDataSource } from '@framework/adapters/services/reviews/power-reviews';
import { TurnToDataSource } from '@framework/adapters/services/reviews/turnto';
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
  commerceMixin: { algolia: AlgoliaMixin, cmsCategories: CmsCategoriesMixin },
  reviewDataSource: {
    bazaarvoice: BazaarvoiceDataSource,
    powerreviews: PowerReviewsDataSource,
    turnto: TurnToDataSource,
  },
  layoutDataSource: { contentful: ContentfulDataSource, contentstack: ContentstackDataSource },
});
