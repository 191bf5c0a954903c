/*
 * Presses sizes in the open sheet to see which of them reach the owner, and takes the sheet away
 * to see that the owner hears of it.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SizeSelectorModal } from './SizeSelectorModal';

const sizes = [
  { name: 'Small', value: 's', available: false },
  { name: 'Medium', value: 'm', available: true },
];

test.each([
  [false, ['m']],
  [true, ['s', 'm']],
])('with sizes that are out of stock allowed: %s, %j can be chosen', async (allowPickOOS, chosen) => {
  const onSelectSize = jest.fn();
  const sheet = { sizes, allowPickOOS, onSelectSize, onClose: jest.fn() };
  await render(<SizeSelectorModal visible {...sheet} />);
  // The names are matched by their start only, as a sold-out size has a note behind its name.
  for (const name of [/^Small/, /^Medium/]) await userEvent.press(screen.getByRole('button', { name }));
  expect(onSelectSize.mock.calls.map(([{ value }]) => value)).toEqual(chosen);
});

test('a sheet that its owner takes away is told as closed', async () => {
  const onClose = jest.fn();
  await render(<SizeSelectorModal visible sizes={sizes} onSelectSize={jest.fn()} onClose={onClose} />);
  // The sheet is still visible here and no button was pressed, so the one call comes from
  // unmounting.
  await screen.unmount();
  expect(onClose).toHaveBeenCalledTimes(1);
});
