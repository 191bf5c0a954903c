import { staticOptions } from '@platform/navigation/registry';
import type { Route } from './route';
import { TLRouter } from './router';

const shop = { id: 'SHOP', text: 'Shop' };
const screen = { component: () => null };

test('a screen has the tab of the group around it, and none in a group whose affinity is empty', async () => {
  const sale: Route = { path: 'sale', tabAffinity: '', children: [{ path: 'shoes', ...screen }] };
  const routes = [{ initialPath: 'shop', tab: shop, children: [{ path: 'shop', ...screen }, sale] }];
  await new TLRouter(routes, {}).isStable();
  expect(staticOptions('/shop')).toEqual({ bottomTab: shop });
  expect(staticOptions('/sale/shoes')).toEqual({ bottomTab: undefined });
});
