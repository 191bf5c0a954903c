import type { Route } from '@framework/app-shell/router';
import { makeLateRoutes } from './late-pages';
import { makePublishedRoutes, NoScreen } from './published-routes';

const component = () => null;
const routes: Route[] = [
  {
    initialPath: 'shop',
    tab: { id: 'SHOP', text: 'Shop' },
    children: [
      { path: 'sale', title: 'Sale', children: [{ path: 'shoes', title: 'Shoes on sale', component }] },
      { path: 'style', title: 'Style', component, children: [{ path: 'notes', title: 'Notes' }] },
      { path: 'old', title: 'Old', redirect: 'style' },
    ],
  },
];

test.each([
  ['/sale', 'Sale'],
  ['/sale/shoes', 'Shoes on sale'],
  ['/style/notes', 'Notes'],
  ['/notes', 'Published'],
  ['/old', 'Published'],
])('the screen that is published at %s has the title "%s"', (path, title) => {
  const [route] = makePublishedRoutes([{ id: 1, name: 'Published', path }], routes, {});
  expect(route?.title).toBe(title);
});

test.each([
  ['/winter', 1],
  ['/', 0],
  ['/sale/shoes', 0],
  ['/sale/shoes/', 0],
  ['/promise', 1],
])('of those published at %s, %s are added once the app runs', (path, count) => {
  const ownRoutes = [
    ...routes,
    { path: '/', component },
    { path: 'promise', title: 'Our promise', component: NoScreen },
  ];
  expect(makeLateRoutes([{ id: 1, path }], ownRoutes, {})).toHaveLength(count);
});
