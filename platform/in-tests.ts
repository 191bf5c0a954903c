import { screen, userEvent } from '@testing-library/react-native';

// A press takes its time, as a finger does. What timers and answers change meanwhile is no test's doing.
beforeAll(() => {
  globalThis.IS_REACT_ACT_ENVIRONMENT = false;
});

/** Presses the button with that name, once it is there and can be pressed. */
export async function press(name: string | RegExp) {
  await userEvent.press(await screen.findByRole('button', { name, disabled: false }));
}
