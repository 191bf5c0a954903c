import { APP_TOKEN } from '@framework/app-shell/tokens';
import { commerceContainer } from '@framework/domains/commerce-container';
import { Injector } from '@framework/injector';
import { builderAnalytics } from '@src/analytics/builder-analytics';
import { bazaarvoiceDataSource } from '@src/data/reviews';
import { commerceDataSource } from '@src/data/shop/instances';
import type { Dispatch } from '@src/store/requests/async-action';
import { storefront } from '@src/widgets/web-view/storefront';
import { createCustomerSession } from './customer-session';

const app = Injector.require(APP_TOKEN);

/** The app's own data sources: what the domains change is changed in the shopper's session. */
export const shopContainer = commerceContainer({
  name: 'solvane',
  shop: commerceDataSource,
  checkoutUrl: storefront.checkoutUrl,
  reviews: bazaarvoiceDataSource,
  analytics: builderAnalytics,
  session: app.store && createCustomerSession(app.store.dispatch as Dispatch),
});
