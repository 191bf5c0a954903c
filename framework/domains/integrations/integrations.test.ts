/*
 * Checks how editors' records become data sources, from the loaded list through the configurations
 * to the instances in the store. Most tests go through `startIntegrations` with hand-made
 * containers; one calls `createIntegrationConfigs` alone to see which records are passed over.
 * Failures are provoked on purpose, so console warnings are caught and counted.
 */
import { Store } from '@framework/cellary';
import type { DomainConfig, IntegrationContainer } from '@framework/domains/machinery/integration-container';
import type { BuilderIntegration } from './builder-integration';
import { integrationActionCreators } from './commands';
import { createInstanceGetters, createIntegrationConfigs } from './configs';
import { startIntegrations } from './start';
import { createInitialGlobalState, integrationDomainInitialState } from './state';

/**
 * Gives the option "key" two values, "old" and then "new". The later one wins, which is why the
 * tests expect `{ key: 'new' }`.
 */
const toIntegration = (id: number, value: string, type?: string): BuilderIntegration => ({
  id,
  integration: { value, integration_type: type ? { name: type } : undefined },
  integration_setting_values: ['old', 'new'].map((setting) => ({
    integration_setting_option: { value: 'key' },
    value: setting,
  })),
});

/**
 * A timer fires after the promise callbacks already waiting, so instances made asynchronously can
 * reach the store. It needs real timers, as a fake one would not fire by itself.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

async function start(containers: IntegrationContainer[], integrations: BuilderIntegration[]) {
  const store = new Store(createInitialGlobalState());
  const loadIntegrations = jest.fn(async () => integrations);
  await startIntegrations(store, { containers, loadIntegrations });
  await settled();
  return { store, loadIntegrations };
}

test('without a container the domains are ready and empty, and nobody is asked for them', async () => {
  const { store, loadIntegrations } = await start([], []);
  const { isReady, domains } = store.state.integrations;
  expect(isReady).toBe(true);
  expect(Object.values(domains).flatMap(({ instances }) => instances.ids)).toEqual([]);
  expect(loadIntegrations).not.toHaveBeenCalled();
});

test('each configuration gets its data source from the container that it names', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // Names "pigeons" as well, which no domain in the state answers to; the start has to cope with
  // that.
  const toContainer = (name: string, createInstance: IntegrationContainer['createInstance']) => ({
    name,
    domains: ['product', 'pigeons'],
    createInstance,
  });
  const { store } = await start(
    [
      toContainer('broken', () => {
        throw new Error('No shop');
      }),
      toContainer('empty', () => undefined),
      toContainer('late', async (_, { configData }: DomainConfig) => configData),
    ],
    ['broken', 'empty', 'late', 'unknown'].map((name, id) => toIntegration(id, name, 'product-domain')),
  );
  const instances = () => store.state.integrations.domains.product.instances;
  // The ids are the positions in the list: 0 throws, 1 gives no instance, 2 comes late but comes,
  // and 3 names a container that isn't there.
  expect(instances().ids).toEqual(['2']);
  expect(warn).toHaveBeenCalledTimes(1);

  store.dispatch(integrationActionCreators.clearAllInstances.create());
  expect(instances().ids).toEqual([]);
  // What was connected can still be asked for.
  const { getProductInstance } = createInstanceGetters({ integrations: [], state: store.state.integrations });
  expect(getProductInstance()).toEqual({ key: 'new' });
  // An empty id is looked up like any other; only a missing one asks for the default.
  expect(getProductInstance('')).toBeUndefined();
});

// The first record has no type, the second lacks the "-domain" ending, and the third names an
// unknown domain. That leaves the fourth.
test('services that are no domain’s are left to others', () => {
  const integrations = [
    toIntegration(1, 'shop'),
    toIntegration(2, 'shop', 'review'),
    toIntegration(3, 'shop', 'pigeon-domain'),
    toIntegration(4, 'shop', 'product-domain'),
  ];
  const actions = createIntegrationConfigs({ integrations, state: integrationDomainInitialState });
  expect(actions).toMatchObject([
    { actionKey: 'product:setConfig', payload: { id: '4', name: 'shop', configData: { key: 'new' } } },
  ]);
});

test('a list that can’t be had is asked for until it comes, and a record without settings is missing alone', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // The spy may be the one from an earlier test, with its calls still counted.
  warn.mockClear();
  // Has to come before the start, so that the pauses between attempts run on the fake clock.
  jest.useFakeTimers();
  const container = { name: 'shop', domains: ['product'], createInstance: () => ({}) };
  // Without its settings list the record makes `settingsOf` throw; the second record must get
  // through all the same.
  const { integration_setting_values: _, ...broken } = toIntegration(1, 'shop', 'product-domain');
  const integrations = [broken as BuilderIntegration, toIntegration(2, 'shop', 'product-domain')];
  const loadIntegrations = jest.fn().mockResolvedValue(integrations);
  // The two rejections are used up first, so the third attempt is the one that gets the list.
  for (const status of ['503', '502']) loadIntegrations.mockRejectedValueOnce(new Error(status));
  const store = new Store(createInitialGlobalState());
  // Not awaited yet: it can't finish until the timers on the next line have run.
  const starting = startIntegrations(store, { containers: [container], loadIntegrations });
  await jest.runAllTimersAsync();
  await starting;
  jest.useRealTimers();
  await settled();
  expect(store.state.integrations.domains.product.instances.ids).toEqual(['2']);
  // Two failed attempts lead to a single warning about empty domains; the other is for the broken
  // record.
  expect(warn.mock.calls.map(([message]) => message)).toEqual([
    'The commerce domains are still empty',
    expect.stringContaining('left out'),
  ]);
});
