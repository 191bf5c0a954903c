import { getPermission, getPosition, requestPermission } from './location.web';

test.each([
  ['goes on saying that it will ask', { query: async () => ({ state: 'prompt' }) }],
  ['keeps no permissions', undefined],
])('where a browser %s, who has agreed is not asked again until they refuse', async (_, permissions) => {
  let agrees = true;
  const getCurrentPosition = (find: (position: object) => void, fail: (error: object) => void) =>
    agrees ? find({ coords: { latitude: 1, longitude: 2 } }) : fail({ code: 1, PERMISSION_DENIED: 1 });
  Object.assign(navigator, { permissions, geolocation: { getCurrentPosition } });

  expect(await getPermission()).toBe('NOT_DETERMINED');
  expect(await requestPermission()).toBe('GRANTED_FOREGROUND');
  expect(await getPosition()).toEqual({ latitude: 1, longitude: 2 });
  agrees = false;
  await expect(getPosition()).rejects.toThrow();
  expect(await getPermission()).toBe('NOT_DETERMINED');
});

test('where a browser tells of the agreement, it also tells of its end', async () => {
  let state = 'granted';
  const getCurrentPosition = (find: (position: object) => void) => find({ coords: {} });
  Object.assign(navigator, {
    permissions: { query: async () => ({ state }) },
    geolocation: { getCurrentPosition },
  });
  await getPosition();
  state = 'prompt';
  expect(await getPermission()).toBe('NOT_DETERMINED');
});
