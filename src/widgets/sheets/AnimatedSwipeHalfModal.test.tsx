/*
 * Checks when the owner of the sheet hears that it was sent away.
 */
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { AnimatedSwipeHalfModal } from './AnimatedSwipeHalfModal';

test('a tap beside the sheet is told once it has slid away', async () => {
  jest.useFakeTimers();
  const close = jest.fn();
  await render(
    <AnimatedSwipeHalfModal visible onRequestClose={close}>
      <Text>Added</Text>
    </AnimatedSwipeHalfModal>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Close the modal' }));
  // The slide out takes 500 ms: after 300 it is still under way, and another 300 take it past its
  // end.
  await act(() => jest.advanceTimersByTime(300));
  expect(close).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(300));
  expect(close).toHaveBeenCalledTimes(1);
});
