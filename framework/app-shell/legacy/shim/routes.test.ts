/*
 * Checks the two translations of the shim: a layout into a path with its props as the query, and
 * an app config into a route table. The tables of routes are compared as short texts from
 * `describeRoute`, in order, so a change of sequence fails as well.
 */
import type { LegacyAppConfig } from '@framework/app-shell/legacy/config';
import { Injector } from '@framework/injector';
import { LEGACY_PATH_MAP, layoutToPath } from './layout-to-path';
import { type LegacyRoute, layoutComponentsToRoutes } from './routes';

/**
 * The function and the undefined value can't stand in an address; the first row expects them to be
 * gone from the query.
 */
const story = { name: 'Story', passProps: { id: 7, backButton: true, onBack: () => {}, from: undefined } };

test.each([
  [story, '/Story?id=7&backButton=true'],
  [{ component: { name: '/Story', passProps: {} } }, '/Story'],
  [
    { name: 'Story', passProps: { json: { title: 'a b', tags: ['x'] } } },
    '/Story?json%5Btitle%5D=a%20b&json%5Btags%5D%5B0%5D=x',
  ],
  [{ component: { name: 'Home', passProps: { tab: 1 } } }, '_s/First?tab=1'],
  [{ stack: { children: [{ component: story }] } }, '/'],
])('the path of %j is %s', (layout, path) => {
  // Only `Home` has a path in the map. The other names fall back to a slash and the name, and
  // `/Story` must not end up with two slashes.
  Injector.provide({ provide: LEGACY_PATH_MAP, useValue: new Map([['Home', '_s/First']]) });
  expect(layoutToPath(layout)).toBe(path);
  Injector.remove(LEGACY_PATH_MAP);
});

/**
 * The names of these functions matter, since paths are made from them: `First` gives `_s/First`.
 * `Root` has a path of its own, which loses its slash and becomes empty.
 */
const First = () => null;
const Second = () => null;
const Root = Object.assign(() => null, { path: '/' });
/** As a minifier leaves them. */
const t = () => null;

/** An entry in a few words: its tab and what is in it, its path, where it leads. */
const describeRoute = ({ tab, path = '*', redirect, children, quickDevMenu }: LegacyRoute): string => {
  if (tab) return `${tab.id} (${tab.text}): ${children?.map(describeRoute)}`;
  // Compared with undefined because an empty redirect is a real one, to the start: it shows as "*
  // > ".
  return `${path}${redirect === undefined ? '' : ` > ${redirect}`}${quickDevMenu ? ', in the menu' : ''}`;
};

const screens = { one: First, two: Second };
/**
 * It has no id, so the route takes the path `_s/Second` as the id of the tab.
 */
const tabs = [{ name: 'two', options: { bottomTab: { text: 'Two' } } }];

// In the first row `two` is the start screen and moves ahead of `one`, and the tabs are ignored.
// With tabs, `two` stands inside its tab and only `one` is listed beside it. A start at the empty
// path needs no redirect, and a target that no screen has, `three`, adds no route.
test.each<[string, LegacyAppConfig, string[]]>([
  [
    'without tabs',
    { screens, tabs, appType: 'singleScreen', screen: { name: 'two' }, devMenuScreens: [{ name: 'one' }] },
    ['_s/Second', '_s/First, in the menu', ' > _s/Second'],
  ],
  ['with tabs', { screens, tabs }, ['_s/Second (Two): _s/Second', '_s/First', ' > _s/First']],
  ['with tabs, but none given', { screens }, [' > _s/First']],
  ['that begins at "/"', { screens: { root: Root }, appType: 'singleScreen' }, ['']],
  [
    'whose components have the same name',
    { screens: { one: t, two: t }, appType: 'singleScreen' },
    ['_s/t', '_s/two', ' > _s/t'],
  ],
  ['that leads lost ones to its start', { screens, notFoundRedirect: true }, [' > _s/First', '* > ']],
  [
    'that leads them to a screen',
    { screens, notFoundRedirect: { component: { name: 'two' } } },
    [' > _s/First', '* > _s/Second'],
  ],
  [
    'that leads them nowhere',
    { screens, notFoundRedirect: { component: { name: 'three' } } },
    [' > _s/First'],
  ],
  ['that has a screen for them', { screens, notFoundRedirect: Root }, [' > _s/First', '*']],
])('the routes of an app %s', (_, config, expected) => {
  expect(layoutComponentsToRoutes(config).routes.map(describeRoute)).toEqual(expected);
});
