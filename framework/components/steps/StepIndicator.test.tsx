/*
 * Renders the indicator in both its looks and compares what can be pressed or read with the
 * position of the current step. The positions go past both ends of the list.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { StepIndicator } from './StepIndicator';

const steps = ['Delivery', { id: 2, name: 'Payment' }, 'Review'];

test.each<[currentStep: number, leadBack: string[]]>([
  [1, ['Delivery']],
  [3, ['Delivery', '2. Payment', 'Review']],
  [-1, []],
])('from step %j the boxes %j lead back', async (currentStep, leadBack) => {
  const onStepPressed = jest.fn();
  await render(<StepIndicator stepTitles={steps} currentStep={currentStep} onStepPressed={onStepPressed} />);
  for (const title of leadBack) {
    await userEvent.press(screen.getByRole('button', { name: `${title}, Step Completed.` }));
  }
  // The handler gets the title as it is shown, so the second call is [1, '2. Payment'].
  expect(onStepPressed.mock.calls).toEqual(leadBack.map((title, index) => [index, title]));
  expect(screen.queryAllByRole('button')).toHaveLength(leadBack.length);
});

test.each<[currentStep: number, completed: number, marked: number | undefined]>([
  [0, 0, 1],
  [1, 1, 2],
  [3, 3, undefined],
  [-1, 0, undefined],
])(
  'on the line, step %j has %j completed before it and %j in its marker',
  async (currentStep, completed, marked) => {
    await render(<StepIndicator line stepTitles={steps} currentStep={currentStep} />);
    expect(screen.queryAllByLabelText('Step Completed.')).toHaveLength(completed);
    // The names hold no digit, so the current marker is the one match. Payment shows its `id`, 2,
    // while the plain string at index 0 shows 0 + 1. Without a current step the query gives null,
    // hence undefined.
    expect(screen.queryByText(/\d/)?.props.children).toBe(marked);
    expect(screen.getByText('Payment')).toBeOnTheScreen();
  },
);
