import { getForegroundPermissionsAsync, requestForegroundPermissionsAsync } from 'expo-location';
import { requestLocationPermission } from './device-permissions';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(async () => ({})),
}));

test.each([
  ['NOT_DETERMINED', { status: 'undetermined' }, true],
  ['DENIED', { status: 'denied' }, false],
  ['GRANTED_FOREGROUND', { granted: true }, true],
  ['GRANTED_BACKGROUND', { granted: true, ios: { scope: 'always' } }, false],
])('%s: whether the shopper is asked for their position', async (permission, answer, isAsked) => {
  jest.mocked(requestForegroundPermissionsAsync).mockClear();
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(answer as never);
  expect(await requestLocationPermission()).toBe(permission);
  expect(jest.mocked(requestForegroundPermissionsAsync).mock.calls).toHaveLength(isAsked ? 1 : 0);
});
