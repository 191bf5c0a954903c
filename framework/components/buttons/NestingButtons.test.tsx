/*
 * Checks both sides of the default limit of 3: three buttons stand in the row, while a fourth puts
 * them all behind one opener.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { NestingButtons } from './NestingButtons';

const buttons = (count: number) => Array.from({ length: count }, (_, index) => ({ title: `Size ${index}` }));

// The sheet slides in.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('more buttons than there is room for stand in a sheet', async () => {
  await render(<NestingButtons showMoreTitle="All sizes" buttonsProps={buttons(3)} />);
  expect(screen.getAllByRole('button')).toHaveLength(3);
  await screen.rerender(<NestingButtons showMoreTitle="All sizes" buttonsProps={buttons(4)} />);
  expect(screen.queryByText('Size 0')).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'All sizes' }));
  // The pattern is case-sensitive, so the opener "All sizes" isn't counted among the four.
  expect(screen.getAllByRole('button', { name: /Size/ })).toHaveLength(4);
});
