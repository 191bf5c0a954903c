import { readdirSync } from 'node:fs';
import { join } from 'node:path';

test('every PNG comes in three densities, from which browsers are given theirs by name', () => {
  const files = readdirSync(join(__dirname, '../assets'), { recursive: true, encoding: 'utf8' });
  const incomplete = files
    .filter((file) => /^[^@]+\.png$/.test(file))
    .filter((file) => ['@2x', '@3x'].some((scale) => !files.includes(file.replace('.png', `${scale}.png`))));
  expect(incomplete).toEqual([]);
});
