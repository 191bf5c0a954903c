/*
 * Checks the banner's timer with fake time, to the millisecond.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Notification } from './Notification';

beforeEach(() => jest.useFakeTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a timed banner asks once to be closed, four seconds after it came', async () => {
  const close = jest.fn();
  await render(<Notification isTimer onCloseHandler={close} />);
  await pass(3999);
  // Drawn anew just before the end, the banner must neither start its time again nor take the
  // longer one.
  await screen.rerender(<Notification isTimer onCloseHandler={close} hidePopupTime={9000} />);
  expect(close).not.toHaveBeenCalled();
  await pass(1);
  // Long enough for a second timer to show itself.
  await pass(9000);
  expect(close).toHaveBeenCalledTimes(1);
});

test('a banner that is gone earlier never asks', async () => {
  const close = jest.fn();
  await render(<Notification isTimer onCloseHandler={close} />);
  // Unmounting clears the timer, so no late call reaches the owner.
  await screen.unmount();
  await pass(9000);
  expect(close).not.toHaveBeenCalled();
});
