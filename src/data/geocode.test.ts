import { startSandbox } from '@sandbox/in-tests';

const sandbox = startSandbox();

test.each([
  [{ query: '4005' }, ['Teneriffe', 'New Farm']],
  [{ query: 'Wellington', country: ['nz'] }, ['Wellington', 'Wellington']],
  [{ query: 'Wellington', country: ['au', 'us'] }, []],
  [{ query: 'new york ny', country: ['us'] }, ['New York', 'New York']],
])('%j finds %j', async (query, cities) => {
  process.env.EXPO_PUBLIC_SANDBOX_URL = sandbox.url;
  const { geocode } = await import('./geocode');
  const { addresses } = await geocode(query);
  expect(addresses?.map(({ city }) => city)).toEqual(cities);
});
