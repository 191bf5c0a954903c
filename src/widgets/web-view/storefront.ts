import { env } from '@src/environment';
import { getCurrentRegion } from '@src/environment/regions';

const { dataSource, desktopHost } = env.app;
const region = getCurrentRegion();
const { checkoutUrl, networkClient } = dataSource[region].apiConfig;

/** The retailer's web shop for the shopper's region. */
export const storefront = {
  /** Empty where the region has none. */
  base: desktopHost[region] ?? '',
  authorization: dataSource.hostAuth,
  checkoutUrl,
};

/** By it web pages know the app. */
export const appUserAgent = networkClient.headers['User-Agent'];
