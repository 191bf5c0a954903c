import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { StatelessStepper } from './StatelessStepper';

const button = (name: string) => screen.getByRole('button', { name });

test.each<[count: number, limit: number | undefined, asked: string[]]>([
  [4, undefined, ['decrease 3', 'change 3', 'increase 5', 'change 5']],
  [4, 4, ['decrease 3', 'change 3']],
  // No press asks for 0, or leaves it.
  [1, undefined, ['increase 2', 'change 2']],
  [0, undefined, []],
])(
  'the buttons beside %j with the limit %j ask for %j, and the number stays',
  async (count, limit, asked) => {
    const calls: string[] = [];
    await render(
      <StatelessStepper
        count={count}
        countUpperLimit={limit}
        prefix="Qty"
        onDecreaseButtonPress={(next) => calls.push(`decrease ${next}`)}
        onIncreaseButtonPress={(next) => calls.push(`increase ${next}`)}
        onChange={(next) => calls.push(`change ${next}`)}
      />,
    );
    await fireEvent.press(button('Decrease'));
    await fireEvent.press(button('Increase'));
    expect(calls).toEqual(asked);
    expect(screen.getByText(`Qty ${count}`)).toBeOnTheScreen();
  },
);

test('buttons of the owner keep no limit, and are drawn only where there is a count', async () => {
  const onChange = jest.fn();
  const stepper = (count: number) => (
    <StatelessStepper
      count={count}
      countUpperLimit={9}
      renderIncreaseButton={(from, press) => <Text onPress={press}>{`More than ${from}`}</Text>}
      onChange={onChange}
    />
  );
  await render(stepper(9));
  await fireEvent.press(screen.getByText('More than 9'));
  expect(onChange.mock.calls).toEqual([[10]]);
  await screen.rerender(stepper(0));
  expect(button('Increase')).toBeDisabled();
});

test.each<[typed: string, reported: number[]]>([
  ['12a3', [50]],
  ['0', [0]],
  ['abc', []],
])('"%s" typed up to 50 is reported as %j', async (typed, reported) => {
  const onChange = jest.fn();
  await render(<StatelessStepper editable count={7} countUpperLimit={50} onChange={onChange} />);
  await fireEvent.changeText(screen.getByLabelText('Quantity'), typed);
  expect(onChange.mock.calls.flat()).toEqual(reported);
});
