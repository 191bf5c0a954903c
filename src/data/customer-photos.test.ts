import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

test('the photos of a product are those of its customers, and the posters of their films', async () => {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { fetchCuralateImages } = await import('./customer-photos');
  const photos = await fetchCuralateImages('LG402_SGE');
  expect(photos).toHaveLength(6);
  expect(photos[1]?.uri).toContain('LG402_INK');
  expect(await fetchCuralateImages('AC802_BLS')).toEqual([]);
});
