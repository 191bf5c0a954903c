import { loadEnvironment } from '@framework/app-shell/environment';
import { cachesFolder, readText, writeText } from '@platform/files';
import { publicKeyOf, sign } from '@sandbox/builder/sign';
import { load } from './script-files';

jest.mock('expo-file-system', () => {
  const texts = new Map<string, string>();
  class File {
    path: string;
    constructor(...parts: string[]) {
      this.path = parts.join('/');
    }
    get exists() {
      return texts.has(this.path);
    }
    create = () => undefined;
    text = async () => texts.get(this.path);
    write = async (text: string) => void texts.set(this.path, text);
  }
  return { File, Paths: { cache: { uri: 'caches' }, bundle: 'bundle' } };
});

const known = sign('known()', 'component KnownV1');
const fresh = sign('fresh()', 'component KnownV1');

test.each([
  ['as it was signed', known, 'solvane', known],
  ['changed on the device', known.replace('known', 'steal'), 'solvane', fresh],
  [
    'with a made-up signature',
    `steal()\n//# for=component KnownV1\n//# signature=${'0'.repeat(128)}`,
    'solvane',
    fresh,
  ],
  ['signed for another type', sign('other()', 'component OtherV1'), 'solvane', fresh],
  ['written halfway', known.slice(0, -9), 'solvane', fresh],
  ['by a key that was replaced since', known, 'a successor', fresh],
  ['in a build that takes unsigned ones', 'steal()', undefined, fresh],
])('a script kept on the device, %s', async (_, kept, owner, expected) => {
  loadEnvironment({ prod: { app: { bravix: { codeKey: owner ? publicKeyOf(owner) : '' } } } });
  const path = `${cachesFolder}/components-7`;
  await writeText(path, kept);
  expect(await load(7, 'component KnownV1', async () => fresh)).toBe(expected);
  expect(await readText(path)).toBe(expected);
});
