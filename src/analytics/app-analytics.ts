import type { CommerceCart, CommerceOrder, CommerceProduct } from '@framework/commerce/records';
import * as sdk from '@platform/analytics-sdk';
import { logError } from '@src/common/log-error';
import {
  orderView,
  productView,
  purchase,
  type ScreenParams,
  screenView,
  viewedItem,
  viewedOrder,
} from './events';

export type * as AnalyticsTypes from './events';

/** User property that tells the shopper's region. */
export const GA4_PARAM_APP_MARKET = 'app_market';

/** Nobody waits for analytics, and no shopper notices when it fails. */
const logScreenView = (params: object) => {
  sdk.logScreenView({ ...params }).catch(logError);
};

const logEvent = (name: string, params?: object) => {
  sdk.logEvent(name, params && { ...params }).catch(logError);
};

/** The app's one door to analytics. */
export const appAnalytics = {
  screen: {
    view: (params: ScreenParams) => logScreenView(screenView(params)),
    product: (params: ScreenParams & { productId: string }) => logScreenView(productView(params)),
    order: (params: ScreenParams & { orderId: string }) => logScreenView(orderView(params)),
    logTesselEvent: ({ eventType = 'click', ...params }: { eventType?: string; [key: string]: unknown }) =>
      eventType === 'screen_view' ? logScreenView(params) : logEvent(eventType, params),
    logViewItem: (name: string | undefined, product: CommerceProduct | undefined) => {
      if (name && product) logEvent(name, viewedItem(product));
    },
    logGenericEvent: (name: string | undefined, params?: Record<string, unknown>) => {
      if (name) logEvent(name, params);
    },
    logViewOrder: (name: string | undefined, order: CommerceOrder | undefined) => {
      if (name && order) logEvent(name, viewedOrder(order));
    },
  },
  checkout: {
    purchase: (order: { cart: CommerceCart }) => {
      sdk.logPurchase(purchase(order)).catch(logError);
    },
  },
};

export const trackScreenView = (screenName: string) => appAnalytics.screen.view({ screenName });
