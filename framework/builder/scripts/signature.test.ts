import { loadEnvironment } from '@framework/app-shell/environment';
import { ed25519 } from '@noble/curves/ed25519.js';
import { publicKeyOf, sign } from '@sandbox/builder/sign';
import { checkScript, type Purpose } from './signature';

jest.mock('@noble/curves/ed25519.js', () => {
  const { ed25519 } = jest.requireActual('@noble/curves/ed25519.js');
  return { ed25519: { ...ed25519, verify: jest.fn(ed25519.verify) } };
});

const link = 'https://builder.example/a.js';
const useKey = (codeKey: string) => loadEnvironment({ prod: { app: { bravix: { codeKey } } } });

test.each([
  ['https://builder.example/a.js', true],
  ['http://localhost:8888/a.js', true],
  ['http://builder.example/a.js', false],
  ['http://localhost.example/a.js', false],
  [undefined, true],
])('in a build without a key, an unsigned script from %s: %s', async (link, isAllowed) => {
  useKey('');
  const check = checkScript('run()', 'framework', link);
  await (isAllowed ? expect(check).resolves.toBeUndefined() : expect(check).rejects.toThrow(link));
});

test('a signed script is checked once, and another one with its signature is refused', async () => {
  useKey(publicKeyOf('solvane'));
  const script = sign('run()', 'framework');
  const check = (text: string) => checkScript(text, 'framework', link);
  await Promise.all([check(script), check(script)]);
  await check(script);
  expect(ed25519.verify).toHaveBeenCalledTimes(1);
  await expect(check(script.replace('run', 'steal'))).rejects.toThrow(link);
});

test.each<[signedFor: string, usedAs: Purpose, isAllowed: boolean]>([
  ['component WordsV1', 'component WordsV1', true],
  ['component WordsV1', 'component WordsV10', false],
  ['component WordsV1', 'web page', false],
  ['web page', 'web page', true],
  ['web page', 'component WordsV1', false],
  ['web page', 'script', false],
  ['integration', 'integration', true],
  ['integration', 'framework', false],
])('a script signed for "%s", used as "%s": %s', async (signedFor, usedAs, isAllowed) => {
  useKey(publicKeyOf('solvane'));
  const script = sign('run()', signedFor);
  const check = checkScript(script, usedAs, link);
  await (isAllowed ? expect(check).resolves.toBeUndefined() : expect(check).rejects.toThrow(link));
  const renamed = script.replace(`for=${signedFor}`, 'for=framework');
  await expect(checkScript(renamed, 'framework', link)).rejects.toThrow(link);
});
