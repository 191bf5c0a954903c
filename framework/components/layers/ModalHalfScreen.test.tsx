/*
 * Follows a sheet through opening, closing and being opened again while it closes, and checks its
 * size above the system's strip. Fake timers stand in for the time that sliding out takes, so the
 * tests can stop just before its end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ModalHalfScreen } from './ModalHalfScreen';

const sheet = (visible: boolean, onRequestClose?: () => void) => (
  <ModalHalfScreen visible={visible} onRequestClose={onRequestClose}>
    <Text>Sizes</Text>
  </ModalHalfScreen>
);
/**
 * Moves the timers within `act`, so that what they change is drawn before the next check.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTime(time));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a press beside the sheet asks its owner to close it, and it leaves when it has slid out', async () => {
  const onRequestClose = jest.fn();
  await render(sheet(true, onRequestClose));
  await fireEvent.press(screen.getByRole('button', { name: 'Close the modal!' }));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  // The press only asks. The sheet stays as long as its owner leaves `visible` true.
  expect(screen.getByText('Sizes')).toBeOnTheScreen();
  await screen.rerender(sheet(false));
  // Sliding out takes 100 milliseconds: after 99 the content is still there, and one more takes it
  // away.
  await wait(99);
  expect(screen.getByText('Sizes')).toBeOnTheScreen();
  await wait(1);
  expect(screen.queryByText('Sizes')).toBeNull();
});

test('a sheet that is shown again while it slides out stays', async () => {
  await render(sheet(true));
  await screen.rerender(sheet(false));
  await wait(50);
  await screen.rerender(sheet(true));
  // Far beyond the end of the first closing, whose timer must not take away the sheet that was
  // opened again after 50.
  await wait(1000);
  expect(screen.getByText('Sizes')).toBeOnTheScreen();
});

test("what stands in a sheet at the bottom ends above the system's own strip, and has all the height", async () => {
  await render(
    <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 48, left: 0 }}>
      <ModalHalfScreen visible height={300}>
        <Text>Sizes</Text>
      </ModalHalfScreen>
    </SafeAreaInsetsContext>,
  );
  const style = StyleSheet.flatten(screen.getByText('Sizes').parent?.props.style);
  // The strip is added to the height asked for: 300 + 48 = 348. The padding takes up those 48,
  // which leaves the full 300 to the content.
  expect(style).toMatchObject({ bottom: 0, height: 348, paddingBottom: 48 });
});
