import { APP_TOKEN } from '@framework/app-shell/tokens';
import { replaceCart } from '@framework/domains/cart/commands';
import { commerceContainer } from '@framework/domains/commerce-container';
import { Injector } from '@framework/injector';
import { builderAnalytics } from '@src/analytics/builder-analytics';
import { bazaarvoiceDataSource } from '@src/data/reviews';
import { Events } from '@src/data/shop/events';
import { commerceDataSource } from '@src/data/shop/instances';
import type { Dispatch } from '@src/store/requests/async-action';
import { storefront } from '@src/widgets/web-view/storefront';
import { createCustomerSession } from './customer-session';

const app = Injector.require(APP_TOKEN);
const name = 'solvane';

/** The app's own data sources: what the domains change is changed in the shopper's session. */
export const shopContainer = commerceContainer({
  name,
  shop: commerceDataSource,
  checkoutUrl: storefront.checkoutUrl,
  reviews: bazaarvoiceDataSource,
  analytics: builderAnalytics,
  session: app.store && createCustomerSession(app.store.dispatch as Dispatch),
});

// The other way round, screens of the builder show what the app changes.
Events.BAG.subscribe((cart) => {
  if (cart) app.cellary?.dispatch(replaceCart.create(name, cart));
});
