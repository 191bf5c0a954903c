/*
 * Plays through the row of swatches as a user would: choosing, being overruled by a new default, a
 * failing listener and folding. Swatches are found by their accessible label, which is the name
 * or, without one, the value.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { SwatchItem } from './Swatch';
import { Swatches } from './Swatches';

/**
 * Medium ends up disabled because it is unavailable. Large is just as unavailable, but its own
 * `disabled: false` wins, so it can be pressed. The last item has no name and goes by 'xl'.
 */
const items: SwatchItem[] = [
  { value: 's', name: 'Small' },
  { value: 'm', name: 'Medium', available: false },
  { value: 'l', name: 'Large', available: false, disabled: false },
  { value: 'xl' },
];
const swatch = (name: string) => screen.getByRole('button', { name });
const chosen = () =>
  screen.queryAllByRole('button', { selected: true }).map((one) => one.props.accessibilityLabel);

test('one choice, which its owner can set anew', async () => {
  const onChangeSwatch = jest.fn();
  // The same `items` array goes in each time, so only the changed default can move the choice.
  const draw = (defaultValue: string) => (
    <Swatches label items={items} defaultValue={defaultValue} onChangeSwatch={onChangeSwatch} />
  );
  await render(draw('xxl'));
  expect(chosen()).toEqual([]);
  expect(swatch('Medium')).toBeDisabled();
  await fireEvent.press(swatch('Large'));
  expect(chosen()).toEqual(['Large']);
  expect(screen.getByText('Selected: ')).toBeOnTheScreen();
  expect(onChangeSwatch.mock.calls).toEqual([['l']]);
  await screen.rerender(draw('xl'));
  expect(chosen()).toEqual(['xl']);
  // A default that matches no item leaves the earlier choice in place.
  await screen.rerender(draw('unknown'));
  expect(chosen()).toEqual(['xl']);
});

test('a listener that fails is logged, and the next one is told', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const fault = new Error('Out of paint');
  const onChangeSwatch = jest.fn();
  const onColorPress = () => {
    throw fault;
  };
  // `onColorPress` is called before `onChangeSwatch`, so its fault comes early enough to cut the
  // other off if it weren't caught.
  await render(<Swatches items={items} onColorPress={onColorPress} onChangeSwatch={onChangeSwatch} />);
  await fireEvent.press(swatch('Small'));
  expect(log).toHaveBeenCalledWith(fault);
  expect(onChangeSwatch).toHaveBeenCalledWith('s');
  log.mockRestore();
});

// Folding needs more items than room: 3 < 4 hides 'xl' until the toggle is pressed, while room for
// 4 shows it at once.
test.each([
  [3, true],
  [4, false],
])('with room for %i, the four swatches can be folded: %s', async (maxSwatches, canFold) => {
  await render(<Swatches items={items} maxSwatches={maxSwatches} />);
  expect(screen.queryByLabelText('xl') === null).toBe(canFold);
  if (canFold) await fireEvent.press(swatch('Toggle More/Less Swatches'));
  expect(swatch('xl')).toBeOnTheScreen();
});
