/*
 * Draws the row of swatches with different props and reads back its buttons by role, in order,
 * then checks the sold-out note and what a press reports. The tests share one list of colours.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { ColorSwatchesInner } from './ColorSwatchesInner';

/**
 * Rose alone is sold out, so it must be missing from every row of buttons below.
 */
const data = ['Black', 'Rose', 'Navy', 'Sage', 'White', 'Plum', 'Sand', 'Mint'].map((name) => ({
  name,
  value: name,
  swatch: '#000',
  available: name !== 'Rose',
}));
const onClickPlus = () => {};

// The props are spread after data, so a case can bring its own list: the last one cuts it to Black
// and Rose, and only Black is drawn.
test.each<[string, Partial<ComponentProps<typeof ColorSwatchesInner>>, string[]]>([
  ['all that are in stock', {}, ['Black', 'Navy', 'Sage', 'White', 'Plum', 'Sand', 'Mint']],
  ['one line of two, and the way to the rest', { swatchLimit: 2, onClickPlus }, ['Black', 'Navy', '+ 6']],
  ['one line', { onClickPlus }, ['Black', 'Navy', 'Sage', 'White', 'Plum']],
  ['one line that holds all', { data: data.slice(0, 2), swatchLimit: 2, onClickPlus }, ['Black']],
])('%s', async (_, props, names) => {
  await render(<ColorSwatchesInner data={data} {...props} />);
  const buttons = screen.getAllByRole('button');
  expect(buttons).toHaveLength(names.length);
  for (const [index, name] of names.entries()) expect(buttons[index]).toHaveAccessibleName(name);
});

// With undefined no colour matches, and that empty choice is expected to show the note just as
// Rose does.
test.each([
  ['Black', false],
  ['Rose', true],
  [undefined, true],
])('the chosen colour %s counts as sold out: %s', async (selectedColor, isSoldOut) => {
  await render(<ColorSwatchesInner showStockAlert data={data} selectedColor={selectedColor} />);
  expect(screen.queryAllByText('Out of Stock')).toHaveLength(isSoldOut ? 1 : 0);
});

test('a press hands over the whole colour', async () => {
  const colorPress = jest.fn();
  await render(<ColorSwatchesInner data={data} selectedColor="Black" colorPress={colorPress} />);
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Black');
  await userEvent.press(screen.getByRole('button', { name: 'Navy' }));
  expect(colorPress).toHaveBeenCalledWith(data[2]);
});
