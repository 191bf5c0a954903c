import { loadEnvironment } from '@framework/app-shell/environment';
import { checkScript } from './signature';

test.each([
  ['https://builder.example/a.js', true],
  ['http://localhost:8888/a.js', true],
  ['http://builder.example/a.js', false],
  ['http://localhost.example/a.js', false],
])('in a build without a key, an unsigned script from %s: %s', async (link, isAllowed) => {
  loadEnvironment({ prod: { app: { bravix: { codeKey: '' } } } });
  const check = checkScript('run()', link);
  await (isAllowed ? expect(check).resolves.toBeUndefined() : expect(check).rejects.toThrow(link));
});
