import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { TextWithInfo } from './TextWithInfo';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Delivery' }));
const tooltip = () => screen.queryByText('Free from $100');

test('a tooltip is read out, and hides after its time or at a second press', async () => {
  await render(<TextWithInfo text="Delivery" tooltip="Free from $100" timeout={4000} />);
  await press();
  expect(tooltip()).toBeOnTheScreen();
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenCalledWith('Free from $100');
  await pass(3000);
  await press();
  expect(tooltip()).toBeNull();

  // The first time is over by now and must not shorten the second.
  await press();
  await pass(3999);
  expect(tooltip()).toBeOnTheScreen();
  await pass(1);
  expect(tooltip()).toBeNull();
});

test('an owner that keeps the state is asked to change it', async () => {
  const change = jest.fn();
  const info = { text: 'Delivery', tooltip: 'Free from $100', timeout: 4000, handleTooltipChange: change };
  await render(<TextWithInfo {...info} showTooltip={false} />);
  await press();
  expect(tooltip()).toBeNull();
  await screen.rerender(<TextWithInfo {...info} showTooltip />);
  await pass(4000);
  expect(change.mock.calls).toEqual([[true], [false]]);
});
