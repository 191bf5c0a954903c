/*
 * Checks which key the builder's scripts are checked by, for each pairing of builder address and
 * key setting.
 */
import { publicKeyOf } from '@sandbox/builder/sign';

const demoKey = publicKeyOf('solvane');

test.each([
  [undefined, undefined, demoKey],
  ['http://localhost:8888/tessel/v1', undefined, demoKey],
  ['https://builder.example/v1', undefined, undefined],
  ['https://builder.example/v1', 'its own', 'its own'],
  ['https://builder.example/v1', '', ''],
])('scripts of the builder at %s, in a build with the key %j, are checked by %j', (url, key, expected) => {
  const settings = { EXPO_PUBLIC_BUILDER_URL: url, EXPO_PUBLIC_BUILDER_CODE_KEY: key };
  for (const [name, value] of Object.entries(settings)) {
    // Assigning undefined would store it as text, so an absent setting has to be deleted.
    if (value === undefined) delete process.env[name];
    else process.env[name] = value;
  }
  // The store reads its settings while loading, so each case loads it afresh.
  jest.isolateModules(() => {
    const { store } = jest.requireActual<typeof import('./store')>('./store');
    expect(store.app.bravix.codeKey).toBe(expected);
  });
});
