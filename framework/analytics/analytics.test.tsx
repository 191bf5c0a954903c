/*
 * Sends events through the `Analytics` dispatcher to Adobe providers over a played SDK and
 * compares the calls that arrive there. `start` builds a provider per config, so a test can set
 * failing, altered and disabled ones side by side. The tests cover how events get their names, how
 * providers are kept apart, what a screen view becomes on each platform and what happens when the
 * details of the device don't come.
 */
import { type ScreenViewSink, trackView } from '@framework/app-shell/router/track-view';
import { Component } from 'react';
import { Platform } from 'react-native';
import { AdobeAnalyticsProvider } from './adobe-provider';
import { Analytics } from './analytics';
import { details, playAdobeSdk } from './in-tests';

const adobe = playAdobeSdk();

// Puts back `console.warn` and `Platform.OS`, even after a test that failed.
afterEach(() => jest.restoreAllMocks());

function start(...configs: Array<Partial<ConstructorParameters<typeof AdobeAnalyticsProvider>[1]>>) {
  const providers = configs.map((config) => new AdobeAnalyticsProvider(details, { appId: 'a', ...config }));
  // Drops the calls that set up the SDK, so that tests see just their events.
  adobe.take();
  return new Analytics(providers);
}

class Tile extends Component {
  /**
   * `click` has no `generic` entry, so a generic click on a tile falls back to the class name,
   * while a product click is named `Shelf`.
   */
  analytics = { click: { product: 'Shelf' }, checkout: 'Bag', checkoutOption: 'Bag' };
}

class Plain extends Component {}

class Named extends Component {
  static displayName = 'Banner';
}

/**
 * Inherits `displayName`, but only an own one is read, so its events are named `Heir`.
 */
class Heir extends Named {}

test('an event is named after what it happened on', () => {
  const analytics = start({});
  // They need no dispatcher beside them.
  const { clickGeneric, click } = analytics;
  const tile = new Tile({});
  clickGeneric('Home');
  for (const Kind of [Plain, Named, Heir]) click.generic(new Kind({}));
  click.generic(tile);
  // The class itself is no instance of `Component` and no text, hence `unknown`.
  click.generic(Tile);
  // Properties are spread over the origin, so an `eventCategory` given here wins.
  click.generic(undefined, { eventCategory: 'Own' });
  click.product(tile, { identifier: '123' });
  analytics.checkout(tile, [], { step: 1 });
  // Only lower-case names are read.
  analytics.checkoutOption(tile, { step: 1 });
  expect(adobe.take().map(([, name]) => name)).toEqual([
    'click Home',
    'click Plain',
    'click Banner',
    'click Heir',
    'click Tile',
    'click unknown',
    'click Own',
    'click Shelf',
    'Bag',
    'Tile',
  ]);
});

test('a provider that fails is noted, and the others are told all the same', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const failure = new Error('No');
  const fail = () => {
    throw failure;
  };
  // Writes into its event, which is allowed because `send` copies the event for each provider.
  const spoil = jest.fn((event) => {
    event.eventCategory = 'Spoilt';
    return { hitType: 'trackState' as const, hitName: 'Own', product: event.identifier };
  });
  const analytics = start(
    { eventNormalizers: { addProduct: fail } },
    { eventNormalizers: { addProduct: spoil } },
    { disabledEvents: { addProduct: true } },
    {},
  );
  analytics.addProduct('Home', { identifier: '123' });
  // Four providers make one warning and two hits: the disabled one is silent without counting as
  // failed.
  expect(warn.mock.calls).toEqual([[expect.any(String), failure]]);
  expect(adobe.take()).toEqual([
    ['trackState', 'Own', { product: '123' }],
    ['trackAction', 'addToCart', { '&&events': 'scAdd', '&&products': ';123;0;0' }],
  ]);
});

test.each([
  ['ios', 'Screen'],
  ['android', 'Screen'],
  ['web', 'Page'],
] as const)('what the router reports on %s is seen as a %s', async (system, hitName) => {
  jest.replaceProperty(Platform, 'OS', system);
  const analytics: ScreenViewSink = start({
    eventNormalizers: {
      // Both hand the whole event back as context data, so the hit's name shows which operation
      // was chosen.
      screenview: (event) => ({ hitType: 'trackState', hitName: 'Screen', ...event }),
      pageview: (event) => ({ hitType: 'trackState', hitName: 'Page', ...event }),
    },
  });
  const activated = { id: 'a', path: '/tops/:id', url: '/tops/1', params: {}, query: {}, data: {} };
  await trackView(analytics, { title: 'Tops' }, { ...activated, loading: false });
  // The category is the route's pattern, not the address visited, so all tops share one name.
  const event = { ...activated, loading: false, title: 'Tops', eventCategory: '/tops/:id' };
  expect(adobe.take()).toEqual([['trackState', hitName, event]]);
});

test('a provider whose details fail to come is never started', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const failure = new Error('No version');
  const provider = new AdobeAnalyticsProvider(
    { ...details, appVersion: Promise.reject(failure) },
    { appId: 'a' },
  );
  // Still in time after the constructor, since `asyncInit` waits for the details.
  const asyncInit = jest.spyOn(provider, 'asyncInit');
  await new Promise(setImmediate);
  expect(warn.mock.calls).toEqual([['error initializing analytics promises', failure]]);
  expect(asyncInit).not.toHaveBeenCalled();
  // One failed detail keeps back the others too, so the name stays empty.
  expect(provider.appName).toBe('');
});
