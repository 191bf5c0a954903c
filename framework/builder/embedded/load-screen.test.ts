/*
 * Runs loadScreen against a sandbox server and examines the layout it returns, the props laid into
 * it and the warnings on the way. The load helper serves the given components beside a root as
 * screen 7, and gives the feed's part one portal, 'bag', and some dynamic data.
 */
import { LayoutBuilder } from '@framework/builder/layout/LayoutBuilder';
import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

const component = (type: string, props = {}) => ({ id: type, name: type, type, type_id: 1, props });

/** The screen in a post, made of these components. The addresses of the services are read when its module loads. */
async function load(...components: object[]) {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  // Imported here because an import at the top would run before the sandbox's address is set.
  const { loadScreen } = await import('./load-screen');
  const body = [component('RootComponentV1'), ...components].map((one) => ({ ...one, parent_id: null }));
  await sandbox.fault({ match: '/published-screens/7/components', status: 200, body });
  return loadScreen({
    options: { appId: '1', screenId: '7' },
    handleDeepLink: jest.fn(),
    portalComponents: { bag: () => null },
    dynamicData: { name: 'Ada' },
  });
}

// The first of the tests: what has arrived once serves until the app ends.
test('a screen waits for the data sources only if something on it reads them', async () => {
  // The sources can't be had from here on. The text resolves all the same, as nothing asks for
  // them, while the category zone has to wait for them and fails.
  await sandbox.fault({ match: '/integrations', status: 500 });
  await expect(load(component('SerializableTextV1'))).resolves.toBeDefined();
  await expect(load(component('CategoryZoneV1'))).rejects.toThrow('INTEGRATION_FETCH_FAIL');
  // Status 200 isn't enough: a body of plain text ends in the same error as the 500 before.
  await sandbox.fault({ match: '/integrations', status: 200, body: 'Back soon' });
  await expect(load(component('CategoryZoneV1'))).rejects.toThrow('INTEGRATION_FETCH_FAIL');
});

// The name 'constructor' stands for one that every plain object inherits. It was never handed in
// as a portal, so no PortalComponent may appear.
test.each([
  ['LinkTriggerVNext', {}, ['linkingMethods']],
  ['PopTriggerV3', {}, ['linkingMethods']],
  ['ProductZoneV12', {}, ['dataSources']],
  ['LocalDynamicDataZoneV1', {}, ['localDynamicData']],
  ['PortalOutletV1', { name: 'bag' }, ['PortalComponent', 'name']],
  ['PortalOutletV1', { name: 'constructor' }, ['name']],
  ['SerializableTextV1', { text: 'Hello' }, ['text']],
])('%s with %j has %j', async (type, props, expected) => {
  jest.spyOn(console, 'warn').mockReturnValue();
  const screen = await load(component(type, props));
  const [child] = screen?.layout.childObjects ?? [];
  // Keeps the names of props that have a value, so one that is present but undefined doesn't
  // count. Sorting puts capitals first, which is why 'PortalComponent' stands before 'name' in the
  // table.
  const given = Object.entries(child?.props ?? {}).flatMap(([name, value]) => (value ? name : []));
  expect(given.sort()).toEqual(expected);
});

test('what nobody draws is told, and what the library draws is left to a script that may come later', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  // Spying on a method that is already spied on returns the same mock, so calls from the tests
  // before could still be in it.
  warn.mockClear();
  await load(component('SerializableTextV1'), component('PigeonV1'));
  expect(warn.mock.calls).toContainEqual(['PigeonV1 does not have a default export, failed to load.']);
  expect(LayoutBuilder.hasComponent('SerializableTextV1')).toBe(false);
});
