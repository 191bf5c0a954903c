import { APP_TOKEN } from '@framework/app-shell/tokens';
import { commerceContainer } from '@framework/domains/commerce-container';
import { Injector } from '@framework/injector';
import { commerceDataSource } from '@src/data/shop/instances';
import { followCustomer } from './follow-customer';

/** The app's own data sources: what the domains change is changed in the shopper's session. */
export const shopContainer = commerceContainer({ name: 'solvane', shop: commerceDataSource });

followCustomer(Injector.require(APP_TOKEN));
