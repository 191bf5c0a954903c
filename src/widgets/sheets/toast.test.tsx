/*
 * Tests toasts the way the app shows them, as overlays above a rendered navigation root. The toast
 * component has to be registered before the first one is shown, and each test gets a freshly
 * rendered root. The tests of durations switch to fake timers, which are put back after each test.
 */
import { NavigationRoot } from '@platform/navigation';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { registerToast, Toast, toastMessage } from './toast';

beforeAll(registerToast);
beforeEach(() => render(<NavigationRoot />));
afterEach(() => jest.useRealTimers());

const show = (message: string, config?: Parameters<typeof Toast.show>[1]) =>
  act(() => Toast.show((onClose) => toastMessage({ message, onClose }), config));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('of two toasts, each is closed by its own cross or action', async () => {
  const openWishlist = jest.fn();
  await show('Login Failed');
  await act(() =>
    Toast.show(
      (onClose, onAction) =>
        toastMessage({ message: 'Added', onClose, onAction, showClose: false, showTextCTA: true }),
      { action: openWishlist },
    ),
  );
  // The second toast was shown without a cross, so just one button has this name. With two,
  // `getByRole` would throw.
  await fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(screen.queryByText('Login Failed')).not.toBeOnTheScreen();
  expect(openWishlist).not.toHaveBeenCalled();
  await fireEvent.press(screen.getByRole('button', { name: 'View Wishlist' }));
  expect(screen.queryByText('Added')).not.toBeOnTheScreen();
  expect(openWishlist).toHaveBeenCalledTimes(1);
});

// Zero behaves like a missing duration and falls back to the default of 3000, since the toast
// picks its duration with `||`.
test.each([
  [undefined, 3000],
  [0, 3000],
  [5000, 5000],
])('a toast with the duration %s closes after %s ms', async (duration, stays) => {
  // Must come before the toast is shown, because the toast starts its timer when it mounts.
  jest.useFakeTimers();
  await show('Added', { duration });
  await pass(stays - 1);
  expect(screen.getByText('Added')).toBeOnTheScreen();
  await pass(1);
  expect(screen.queryByText('Added')).not.toBeOnTheScreen();
});

test('a toast without a duration stays', async () => {
  jest.useFakeTimers();
  await show('Added', { duration: null });
  await pass(60_000);
  expect(screen.getByText('Added')).toBeOnTheScreen();
});
