import { act, render, screen, userEvent } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { PushBannerPortal } from './PushBannerPortal';

const mockAnswers = {
  granted: { granted: true },
  denied: { granted: false, canAskAgain: true },
  blocked: { granted: false, canAskAgain: false },
};
type Status = keyof typeof mockAnswers;

/** What a phone allows, and what its owner chooses when they are asked or come to the settings. */
const mockPhone: { status: Status; choice: Status } = { status: 'granted', choice: 'granted' };

jest.mock('expo-notifications', () => {
  const tell = async () => mockAnswers[mockPhone.status];
  const ask = () => {
    mockPhone.status = mockPhone.choice;
    return tell();
  };
  return { getPermissionsAsync: tell, requestPermissionsAsync: ask };
});

const listen = jest.spyOn(AppState, 'addEventListener');
const openSettings = jest.spyOn(Linking, 'openSettings').mockImplementation(async () => {
  mockPhone.status = mockPhone.choice;
  const [, changeTo] = listen.mock.lastCall ?? [];
  for (const state of ['background', 'active'] as const) changeTo?.(state);
});

async function visit(status: Status, choice = status) {
  Object.assign(mockPhone, { status, choice });
  await render(<PushBannerPortal />);
  // The phone and its store have answered by then.
  await act(() => new Promise((resolve) => setTimeout(resolve)));
}
const isShown = () => screen.queryByText('Don’t Miss Out!') !== null;

test.each([
  ['denied', 'granted', false, 0],
  ['denied', 'blocked', true, 0],
  ['blocked', 'granted', false, 1],
  ['blocked', 'blocked', true, 1],
] as const)(
  'where messages are %s, and then %s, the banner stays: %s',
  async (before, after, stays, visits) => {
    openSettings.mockClear();
    await visit(before, after);
    await userEvent.press(screen.getByText('Allow Notifications'));
    expect(isShown()).toBe(stays);
    expect(openSettings).toHaveBeenCalledTimes(visits);
  },
);

test('nobody sees the banner who allows messages, or has closed it once', async () => {
  await visit('granted');
  expect(isShown()).toBe(false);
  await visit('denied');
  await userEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(isShown()).toBe(false);
  await visit('denied');
  expect(isShown()).toBe(false);
});
