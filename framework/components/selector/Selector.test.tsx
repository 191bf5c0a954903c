import { press } from '@platform/in-tests';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, useState } from 'react';
import { ScrollView } from 'react-native';
import { Selector } from './Selector';

const items = ['XS', 'S', 'M', 'L', 'XL', '2XL', '3XL', '4XL', '5XL', '6XL'].map((size) => ({
  value: size.toLowerCase(),
  label: `Size ${size}`,
  disabled: size === 'S',
}));

test.each<[shown: string, props: Partial<ComponentProps<typeof Selector>>]>([
  ['Size M', { selectedValue: 'm', placeholder: 'Your size' }],
  ['Your size', { placeholder: 'Your size', title: 'Sizes' }],
  ['Sizes', { title: 'Sizes', selectedValue: 'gone' }],
  ['Size XS', {}],
])('the field reads "%s" for %j', async (shown, props) => {
  await render(<Selector items={items} {...props} />);
  expect(screen.getByRole('button', { name: shown })).toBeOnTheScreen();
});

test('a pick closes the list, and the field follows its owner', async () => {
  const onValueChange = jest.fn();
  function Owner() {
    const [size, setSize] = useState('m');
    return (
      <Selector
        items={items}
        selectedValue={size}
        onValueChange={(value) => {
          onValueChange(value);
          if (value !== 'xl') setSize(value);
        }}
      />
    );
  }
  await render(<Owner />);
  await press('Size M');
  expect(screen.getByRole('heading', { name: 'Select' })).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('button', { name: 'Size S' }));
  await press('Size L');
  expect(screen.queryByRole('heading')).toBeNull();
  await press('Size L');
  await press('Size XL');
  expect(onValueChange.mock.calls).toEqual([['l'], ['xl']]);
  expect(screen.getByRole('button', { name: 'Size L' })).toBeOnTheScreen();
});

test.each([
  ['m', [{ y: 100 }]],
  ['5xl', [{ y: 400 }]],
  ['gone', []],
])('the list opens at the choice "%s"', async (selectedValue, moves) => {
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo').mockReset();
  await render(<Selector items={items} title="Sizes" placeholder="Open" selectedValue={selectedValue} />);
  await userEvent.press(screen.getByRole('button'));
  await act(() => new Promise((resolve) => requestAnimationFrame(resolve)));
  expect(scrollTo.mock.calls.flat()).toEqual(moves);
});
