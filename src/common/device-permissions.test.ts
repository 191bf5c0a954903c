import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { AppState, Linking } from 'react-native';
import {
  asyncOpenSettings,
  requestLocationPermission,
  shouldRequestLocationPermissons,
} from './device-permissions';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  getBackgroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(async () => ({})),
}));

const answers = {
  NOT_DETERMINED: { canAskAgain: true },
  DENIED: { canAskAgain: false },
  GRANTED_FOREGROUND: { granted: true },
  GRANTED_BACKGROUND: { granted: true },
};

function allow(permission: keyof typeof answers) {
  jest.mocked(getForegroundPermissionsAsync).mockResolvedValue(answers[permission] as never);
  const granted = permission === 'GRANTED_BACKGROUND';
  jest.mocked(getBackgroundPermissionsAsync).mockResolvedValue({ granted } as never);
}

test.each([
  ['NOT_DETERMINED', true],
  ['DENIED', false],
  ['GRANTED_FOREGROUND', true],
  ['GRANTED_BACKGROUND', false],
] as const)('%s: whether the shopper is asked for their position', async (permission, isAsked) => {
  jest.mocked(requestForegroundPermissionsAsync).mockClear();
  allow(permission);
  expect(await requestLocationPermission()).toBe(permission);
  expect(jest.mocked(requestForegroundPermissionsAsync).mock.calls).toHaveLength(isAsked ? 1 : 0);
});

describe('the question for the location', () => {
  const stored = async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
  const answered = { afterFirstTimeLocationPermission: 'true' };

  test.each([
    ['NOT_DETERMINED', {}, true, { appBootCountdown: '4', askLocationPermissionAgain: 'true' }],
    ['GRANTED_BACKGROUND', {}, false, {}],
    [
      'GRANTED_FOREGROUND',
      { ...answered, askLocationPermissionAgain: 'true' },
      true,
      { ...answered, askLocationPermissionAgain: 'true', appBootCountdown: '4' },
    ],
    [
      'GRANTED_FOREGROUND',
      { ...answered, askLocationPermissionAgain: 'false', appBootCountdown: '1' },
      false,
      { ...answered, askLocationPermissionAgain: 'false', appBootCountdown: '0' },
    ],
    ['DENIED', { ...answered, appBootCountdown: '0' }, true, { ...answered, appBootCountdown: '0' }],
    ['DENIED', { ...answered, appBootCountdown: '-1' }, false, { ...answered, appBootCountdown: '-1' }],
  ] as const)('%s with %j is due: %s', async (permission, before, isDue, after) => {
    await AsyncStorage.clear();
    await AsyncStorage.multiSet(Object.entries(before));
    allow(permission);
    expect(await shouldRequestLocationPermissons()).toBe(isDue);
    expect(await stored()).toEqual(after);
  });
});

test('the settings are over when the app is back from the background', async () => {
  jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const listen = jest.spyOn(AppState, 'addEventListener');
  const isBack = jest.fn();
  const visit = asyncOpenSettings().then(isBack);
  const [, changeTo] = listen.mock.lastCall ?? [];
  for (const state of ['inactive', 'active', 'background'] as const) changeTo?.(state);
  await Promise.resolve();
  expect(isBack).not.toHaveBeenCalled();
  changeTo?.('active');
  await visit;
});
