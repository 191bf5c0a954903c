import { screen, userEvent } from '@testing-library/react-native';

/** Presses the button with that name, once it is there and can be pressed. */
export async function press(name: string | RegExp) {
  await userEvent.press(await screen.findByRole('button', { name, disabled: false }));
}
