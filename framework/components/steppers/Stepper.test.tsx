import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Stepper, type StepperProps } from './Stepper';

const button = (name: string) => screen.getByRole('button', { name });
const decrease = () => fireEvent.press(button('Decrease'));
const increase = () => fireEvent.press(button('Increase'));

test('counts by itself within its limits', async () => {
  const onChange = jest.fn();
  await render(<Stepper countUpperLimit={2} onChange={onChange} />);
  expect(button('Decrease')).toBeDisabled();
  await increase();
  await increase();
  expect(button('Increase')).toBeDisabled();
  await decrease();
  expect(onChange.mock.calls).toEqual([[1], [2], [1]]);
  expect(screen.getByText('1')).toBeOnTheScreen();
});

test('shows the count of its owner, whatever was pressed', async () => {
  const calls: string[] = [];
  await render(
    <Stepper
      count={3}
      onIncreaseButtonPress={(count) => calls.push(`increase to ${count}`)}
      onChange={(count) => calls.push(`change to ${count}`)}
    />,
  );
  await increase();
  expect(calls).toEqual(['increase to 4', 'change to 4']);
  expect(screen.getByText('3')).toBeOnTheScreen();
  await screen.rerender(<Stepper count={4} />);
  expect(screen.getByText('4')).toBeOnTheScreen();
});

test('an owner can follow it down to zero', async () => {
  function Owner() {
    const [count, setCount] = useState(1);
    return <Stepper count={count} onChange={setCount} />;
  }
  await render(<Owner />);
  await decrease();
  expect(screen.getByText('0')).toBeOnTheScreen();
});

test.each<[typed: string, StepperProps, reported: number[]]>([
  ['Qty 12', { prefix: 'Qty' }, [12]],
  ['1a2', {}, [12]],
  ['150', { countUpperLimit: 99 }, [99]],
  ['0', { countLowerLimit: 1 }, [0]],
  ['', {}, []],
])('"%s" typed with %j is reported as %j', async (typed, props, reported) => {
  const onChange = jest.fn();
  await render(<Stepper editable onChange={onChange} {...props} />);
  await fireEvent.changeText(screen.getByLabelText(props.prefix ?? 'Quantity'), typed);
  expect(onChange.mock.calls.flat()).toEqual(reported);
});
