import { loadEnvironment } from '@framework/app-shell/environment';
import { ed25519 } from '@noble/curves/ed25519.js';
import { bytesToHex } from '@noble/curves/utils.js';
import { checkScript } from './signature';

jest.mock('@noble/curves/ed25519.js', () => {
  const { ed25519 } = jest.requireActual('@noble/curves/ed25519.js');
  return { ed25519: { ...ed25519, verify: jest.fn(ed25519.verify) } };
});

test.each([
  ['https://builder.example/a.js', true],
  ['http://localhost:8888/a.js', true],
  ['http://builder.example/a.js', false],
  ['http://localhost.example/a.js', false],
  [undefined, true],
])('in a build without a key, an unsigned script from %s: %s', async (link, isAllowed) => {
  loadEnvironment({ prod: { app: { bravix: { codeKey: '' } } } });
  const check = checkScript('run()', link);
  await (isAllowed ? expect(check).resolves.toBeUndefined() : expect(check).rejects.toThrow(link));
});

test('a signed script is checked once, and another one with its signature is refused', async () => {
  const link = 'https://builder.example/a.js';
  const { secretKey, publicKey } = ed25519.keygen();
  const signature = ed25519.sign(new TextEncoder().encode('run()'), secretKey);
  const script = `run()\n//# signature=${bytesToHex(signature)}`;
  loadEnvironment({ prod: { app: { bravix: { codeKey: bytesToHex(publicKey) } } } });
  await Promise.all([checkScript(script, link), checkScript(script, link)]);
  await checkScript(script, link);
  expect(ed25519.verify).toHaveBeenCalledTimes(1);
  await expect(checkScript(script.replace('run', 'steal'), link)).rejects.toThrow(link);
});
