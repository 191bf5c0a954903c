import { componentOf } from '@framework/app-shell/legacy/shim/layout-to-path';
import type { Layout, Options } from '@platform/navigation';
import { startSandbox } from '@sandbox/in-tests';
import { AppRouter } from './app-router';

const sandbox = startSandbox();

const routerConfig = {
  '/run-clubs/:suburb': { screen: 'Club', passProps: { id: 'suburb', map: { place: 'suburb' }, zoom: 3 } },
  '/shop': { screen: 'Shop', tabIndex: 0 },
  '/bag': { tabIndex: 2 },
  '/nothing': {},
};

async function startRouter() {
  const engagement = { baseURL: `${sandbox.url}/engagement-general/v1`, appId: 'sandbox' };
  const router = new AppRouter({ env: { cmsToken: 'sandbox', engagement }, routerConfig });
  const log = jest.spyOn(console, 'error').mockReturnValue();
  await router.loadRoutes();
  log.mockRestore();
  return router;
}

/** Where a link leads: the screen with its title and its props, or the tab. */
async function follow(router: AppRouter, href: string) {
  const seen: unknown[] = [];
  const navigator = {
    push: async (layout: Layout) => {
      const { name, options, passProps } = componentOf(layout) ?? {};
      seen.push(name, options?.topBar?.title?.text, passProps);
    },
    mergeOptions: ({ bottomTabs }: Options) => seen.push(bottomTabs?.currentTabIndex),
  };
  await router.url(navigator, href);
  return seen;
}

const page = (text: string, props?: object) => ({
  defaultLayout: { name: 'Words', props: { text, ...props } },
});
const club = (suburb: string) => ['Club', undefined, { id: suburb, map: { place: suburb }, zoom: 3 }];

test.each([
  ['/Run-Clubs/', ['CMS', 'Find your run club', page('Every Saturday at seven.')]],
  [
    '/run-clubs/bondi',
    [
      'CMS',
      'Run club Bondi',
      page('We meet at the pavilion.', { dataInputs: ['suburb'], defaultInputs: ['bondi'] }),
    ],
  ],
  ['/run-clubs/manly', club('manly')],
  ['/trail-days', ['CMS', 'Trail days', { defaultLayout: undefined }]],
  ['/shop', ['Shop', undefined, {}]],
  ['/bag', [2]],
  ['/nothing', ['NotFound', '404 Not Found', undefined]],
  ['/elsewhere', ['NotFound', '404 Not Found', undefined]],
])('%s leads to %j', async (href, expected) => {
  expect(await follow(await startRouter(), href)).toEqual(expected);
});

test('one link leaves nothing behind for the next', async () => {
  const router = await startRouter();
  await follow(router, '/run-clubs/manly');
  expect(await follow(router, '/run-clubs/coogee')).toEqual(club('coogee'));
});

test('a page whose path cannot be matched is left out, and the others are there', async () => {
  const pages = [
    { pageId: '1', path: '/offers/:id?' },
    { pageId: '2', path: '/404', title: 'Lost?' },
    { pageId: '3', path: '/sale', title: 'Early' },
    { pageId: '4', path: '/sale', title: 'Late' },
  ];
  await sandbox.fault({ match: 'GET /engagement-general/v1/PublishedPages', status: 200, body: pages });
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const router = await startRouter();
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
  expect(await follow(router, '/sale')).toMatchObject(['CMS', 'Late', {}]);
  expect(await follow(router, '/offers/1')).toMatchObject(['CMS', 'Lost?', {}]);
});

test('a browser gets the published page of a path, but for paths with parameters', async () => {
  const router = await startRouter();
  router.appRoutes['/run-clubs'] = { screen: 'Clubs' };
  expect(router.getWebRouterConfig()).toMatchObject({
    '/run-clubs': { title: 'Find your run club' },
    '/run-clubs/:suburb': { screen: 'Club' },
  });
});
