/*
 * Measures the room a screen leaves at its bottom while the keyboard is up, and looks at which
 * edges it protects. Insets and tab bar height are supplied through contexts, and keyboard events
 * are emitted by hand, so each number below follows from the values given here.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { HeaderShownContext } from '@react-navigation/elements';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, type KeyboardEventName, Platform, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { ScreenFrame } from './ScreenFrame';

const strip = 34;

/**
 * Without tabBar the context holds undefined, as on a screen outside of tabs.
 */
const frame = (isInSafeArea: boolean, tabBar?: number) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: strip, left: 0 }}>
    <BottomTabBarHeightContext value={tabBar}>
      <ScreenFrame isInSafeArea={isInSafeArea}>
        <Text>Form</Text>
      </ScreenFrame>
    </BottomTabBarHeightContext>
  </SafeAreaInsetsContext>
);

const say = (event: KeyboardEventName, height: number) =>
  act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height } }));

/**
 * The padding is on the view directly around the content, not on the outer container.
 */
const roomBelow = () => StyleSheet.flatten(screen.getByText('Form').parent?.props.style).paddingBottom;

test.each([
  ['ios', 'keyboardWillShow', 'keyboardWillHide', 300 + strip],
  // It doesn't count the system's strip, above which the keyboard stands.
  ['android', 'keyboardDidShow', 'keyboardDidHide', 300],
] as const)(
  'on %s, a screen ends where the keyboard begins, while it is shown',
  async (system, shows, hides, height) => {
    jest.replaceProperty(Platform, 'OS', system);
    await render(frame(false));
    expect(roomBelow()).toBe(0);
    await say(shows, height);
    // Outside the safe area the whole 334 is kept free on both systems, although the reported
    // heights differ.
    expect(roomBelow()).toBe(300 + strip);
    await screen.rerender(frame(true));
    // The safe area already keeps the strip free: 334 - 34 = 300.
    expect(roomBelow()).toBe(300);
    await screen.rerender(frame(true, 56 + strip));
    // The tab bar takes up 56 + 34 = 90 below the screen, so 334 - 90 = 244 is left.
    expect(roomBelow()).toBe(300 - 56);
    await say(hides, 0);
    expect(roomBelow()).toBe(0);
  },
);

test('notch and system bars are left to the bar above a screen and to the tabs below it', async () => {
  // Two levels above the text stands the container that receives the edges.
  const raised = () => screen.getByText('Form').parent?.parent?.props.edges;
  await render(frame(true));
  expect(raised()).toMatchObject({ top: 'additive', bottom: 'additive' });
  await screen.rerender(<HeaderShownContext value>{frame(true, 56 + strip)}</HeaderShownContext>);
  expect(raised()).toMatchObject({ top: 'off', bottom: 'off' });
});
