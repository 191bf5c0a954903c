import { press } from '@platform/in-tests';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AsyncStepper } from './AsyncStepper';
import { Stepper } from './Stepper';

test.each<[Partial<ComponentProps<typeof Stepper>>, disabled: string[]]>([
  [{ qty: 1 }, []],
  [{ qty: 1, minQty: 1, maxQty: 2 }, ['Decrease']],
  [{ qty: 2, minQty: 1, maxQty: 2 }, ['Increase']],
  // Sold out since it came into the bag.
  [{ qty: 2, maxQty: 0 }, ['Increase']],
])('%j disables %j', async (limits, disabled) => {
  await render(<Stepper qty={1} {...limits} onChange={jest.fn()} />);
  const buttons = screen.queryAllByRole('button', { disabled: true });
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual(disabled);
});

test('quick taps ask the shop for one change, and the old quantity shows until the new one is there', async () => {
  const onChange = jest.fn();
  await render(<AsyncStepper qty={2} onChange={onChange} />);
  const increase = screen.getByRole('button', { name: 'Increase' });
  await fireEvent.press(increase);
  await fireEvent.press(increase);
  expect(onChange.mock.calls).toEqual([[3]]);
  expect(screen.getByText('2')).toBeOnTheScreen();

  await screen.rerender(<AsyncStepper qty={3} isUpdating onChange={onChange} />);
  await press('Increase');
  expect(onChange).toHaveBeenCalledTimes(1);

  await screen.rerender(<AsyncStepper qty={1} onChange={onChange} />);
  await press('Decrease');
  expect(onChange).toHaveBeenLastCalledWith(0);
});
