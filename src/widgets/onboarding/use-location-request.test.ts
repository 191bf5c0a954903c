import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { useLocationRequest } from './use-location-request';

type Permission = 'NOT_DETERMINED' | 'DENIED' | 'GRANTED_FOREGROUND' | 'GRANTED_BACKGROUND';

/** What a phone allows, and what its owner chooses when they are asked. Nothing for a question that never ends. */
const mockPhone: { permission: Permission; choice?: Permission } = { permission: 'NOT_DETERMINED' };

jest.mock('expo-location', () => {
  const tell = async () => ({
    granted: mockPhone.permission.startsWith('GRANTED'),
    canAskAgain: mockPhone.permission === 'NOT_DETERMINED',
  });
  const tellAlways = async () => ({ granted: mockPhone.permission === 'GRANTED_BACKGROUND' });
  const choose = async () => {
    if (!mockPhone.choice) return new Promise(() => {});
    mockPhone.permission = mockPhone.choice;
  };
  return {
    getForegroundPermissionsAsync: tell,
    getBackgroundPermissionsAsync: tellAlways,
    // Who has answered already isn't asked again.
    requestForegroundPermissionsAsync: async () => {
      if (mockPhone.permission === 'NOT_DETERMINED') await choose();
      return tell();
    },
    requestBackgroundPermissionsAsync: choose,
  };
});

async function open(permission: Permission, choice?: Permission) {
  Object.assign(mockPhone, { permission, choice });
  await AsyncStorage.clear();
  const finish = jest.fn();
  const { result } = await renderHook(() => useLocationRequest(finish));
  return { finish, request: () => result.current };
}

const stored = async () => Object.fromEntries(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));
const asked = { afterFirstTimeLocationPermission: 'true' };
const never = { appBootCountdown: '-1' };

test.each<[Permission, Permission, object]>([
  ['GRANTED_BACKGROUND', 'GRANTED_BACKGROUND', asked],
  ['NOT_DETERMINED', 'GRANTED_FOREGROUND', { ...asked, appBootCountdown: '5' }],
  ['NOT_DETERMINED', 'DENIED', { ...asked, ...never }],
  ['GRANTED_FOREGROUND', 'GRANTED_BACKGROUND', { ...asked, ...never, askLocationPermissionAgain: 'false' }],
])('who goes from %s to %s is asked again as %j tells', async (before, after, entries) => {
  const { request, finish } = await open(before, after);
  await act(() => request().ask());
  expect(finish).toHaveBeenCalledTimes(1);
  expect(await stored()).toEqual(entries);
});

test('who skips the question gets it again some starts later', async () => {
  const { request, finish } = await open('NOT_DETERMINED');
  expect(request().canSkip).toBe(false);
  await act(() => request().skip());
  expect(finish).toHaveBeenCalledTimes(1);
  expect(await stored()).toEqual({ appBootCountdown: '5' });
});

test('who has refused is led to the settings', async () => {
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  const { request, finish } = await open('DENIED');
  await act(() => request().ask());
  expect(request().needsSettings).toBe(true);
  expect(finish).not.toHaveBeenCalled();
  await act(() => request().openSettings());
  await waitFor(() => expect(finish).toHaveBeenCalledTimes(1));
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(await stored()).toEqual({ ...asked, ...never });
});

test('so is who gets no second question', async () => {
  const { request } = await open('GRANTED_FOREGROUND');
  await act(async () => void request().ask());
  await waitFor(() => expect(request()).toMatchObject({ needsSettings: true, canSkip: true }));
});
