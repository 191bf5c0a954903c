import { act, render, screen, userEvent } from '@testing-library/react-native';
import { notificationAsync } from 'expo-haptics';
import { CTAButton } from './CTAButton';

jest.mock('expo-haptics', () => ({
  NotificationFeedbackType: { Success: 'success', Error: 'error' },
  notificationAsync: jest.fn(async () => {}),
}));

beforeEach(() => jest.useFakeTimers());

const pay = () => screen.getByRole('button', { name: 'Pay' });

test('the spinner stands for its time, however long the action takes, and no press counts meanwhile', async () => {
  const action = jest.fn(() => new Promise(() => {}));
  await render(<CTAButton text="Pay" enableLoading minLoading={300} handleOnPress={action} />);
  await userEvent.press(pay());
  await userEvent.press(pay());
  expect(pay()).toBeBusy();
  await act(() => jest.advanceTimersByTime(300));
  expect(pay()).not.toBeBusy();
  await userEvent.press(pay());
  expect(action).toHaveBeenCalledTimes(2);
});

test.each([
  ['succeeds', async () => {}, [['success']]],
  ['fails', () => Promise.reject(new Error('declined')), [['error']]],
  ['returns at once', () => {}, []],
])('the shopper feels how an action ends that %s', async (_, action, felt) => {
  jest.spyOn(console, 'log').mockImplementation();
  await render(<CTAButton text="Pay" useHaptics handleOnPress={action} />);
  await userEvent.press(pay());
  expect(jest.mocked(notificationAsync).mock.calls).toEqual(felt);
  jest.mocked(notificationAsync).mockClear();
});
