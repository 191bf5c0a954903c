import { TLNetwork } from '@framework/network';
import { startSandbox } from '@sandbox/in-tests';
import { CommerceCloudDataSource } from './index';

/** The retailer's shop, for the tests of one file. */
export function startShop() {
  const sandbox = startSandbox();
  const shops: CommerceCloudDataSource[] = [];
  afterEach(() => {
    for (const shop of shops.splice(0)) clearTimeout(shop.refreshTokenTimer);
  });
  return {
    sandbox,
    /** As a new shopper finds it. */
    openShop: () => {
      const shop = new CommerceCloudDataSource({
        networkClient: new TLNetwork({
          baseURL: `${sandbox.url}/s/SVAU/dw/shop/v20_4`,
          headers: { 'x-dw-client-id': 'test' },
        }),
      });
      shops.push(shop);
      return shop;
    },
  };
}
