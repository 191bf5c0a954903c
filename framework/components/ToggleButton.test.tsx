/*
 * Checks the switch through its button role and label: where its pin stands after a layout, what
 * onPress is told, and when a press does not last. Rerendering the same switch with other props
 * shows which of them still count after the first drawing.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { ToggleButton } from './ToggleButton';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The one part of a layout event that the handlers of the switch read.
 */
const layout = (width: number) => ({ nativeEvent: { layout: { width } } });

test('a switch that starts on stands at its right end at once, however wide it is', async () => {
  await render(<ToggleButton state accessibilityLabel="Offers" renderTogglePin={() => <Text>pin</Text>} />);
  await fireEvent(screen.getByRole('button', { name: 'Offers' }), 'layout', layout(70));
  const pin = screen.getByText('pin').parent;
  // The pin has had no layout event and keeps its 32, so the way to the right end is 70 - 32 = 38.
  expect(pin?.parent).toHaveStyle({ paddingLeft: 38 });
});

test('tells each press, and keeps its state to itself', async () => {
  const onPress = jest.fn();
  await render(<ToggleButton accessibilityLabel="Offers" onPress={onPress} disableAnimation />);
  const button = () => screen.getByRole('button', { name: 'Offers' });
  await fireEvent.press(button());
  expect(button()).toBeSelected();
  // The prop is only the first value of the state, so a later false leaves the switch on.
  await screen.rerender(<ToggleButton accessibilityLabel="Offers" onPress={onPress} state={false} />);
  expect(button()).toBeSelected();
  await fireEvent.press(button());
  expect(onPress.mock.calls).toEqual([[true], [false]]);
  await screen.rerender(<ToggleButton accessibilityLabel="Offers" onPress={onPress} disabled />);
  await fireEvent.press(button());
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('goes back when its press has come to nothing', async () => {
  await render(<ToggleButton accessibilityLabel="Offers" onPress={async () => false} />);
  await fireEvent.press(screen.getByRole('button', { name: 'Offers' }));
  // The promise gave false, so the switch moved on and then back to off.
  expect(screen.getByRole('button', { name: 'Offers' })).not.toBeSelected();
});
