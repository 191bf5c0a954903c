import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

const L1_Navigation = [
  { categoryID: 'tops', URL: 'first.jpg' },
  { categoryID: 'tops', URL: 'second.jpg' },
  { categoryID: 'shorts', URL: '' },
];
const common = expect.stringContaining('default.jpg');

test.each([
  [
    'published pictures',
    { status: 200, body: { navigation: { L1: { instances: { L1_Navigation } } } } },
    'first.jpg',
  ],
  ['an empty document', { status: 200, body: {} }, common],
  ['no document', { status: 503 }, common],
])('categories get their picture, or the common one: %s', async (_, answer, expected) => {
  jest.spyOn(console, 'log').mockReturnValue();
  // The address of the service is read when its module loads.
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { getCategoryImages } = await import('./category-images');
  await sandbox.fault({ match: '/cms/4.json', ...answer });
  const categories = ['tops', 'shorts', 'mats'].map((id) => ({ id, title: id }));
  const images = (await getCategoryImages(categories)).map(({ image }) => image?.uri);
  expect(images).toEqual([expected, common, common]);
});
