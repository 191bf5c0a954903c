import { memo } from 'react';
import { type StepperLook, StepperView } from './StepperView';

interface StatelessStepperProps extends StepperLook {
  /** The number shown, whatever is pressed. 0 is none: there is nothing to raise or to lower, nor to render. */
  count?: number;
  /** None, or 0, is no limit. */
  countUpperLimit?: number;
  /** These two are told before `onChange`. */
  onDecreaseButtonPress?: (count: number) => void;
  onIncreaseButtonPress?: (count: number) => void;
  onChange?: (count: number) => void;
}

/** A stepper that leaves the counting to its owner, and never asks for 0 by a press. */
export const StatelessStepper = memo(function StatelessStepper({
  count = 0,
  countUpperLimit,
  onDecreaseButtonPress,
  onIncreaseButtonPress,
  onChange,
  renderText,
  renderDecreaseButton,
  renderIncreaseButton,
  ...look
}: StatelessStepperProps) {
  const ask = (next: number, onPress?: (count: number) => void) => {
    if (!count || !next) return;
    onPress?.(next);
    onChange?.(next);
  };
  const renderers = { renderText, renderDecreaseButton, renderIncreaseButton };
  return (
    <StepperView
      {...look}
      {...(count ? renderers : {})}
      count={count}
      countUpperLimit={countUpperLimit}
      canDecrease={count > 1}
      canIncrease={count > 0 && (!countUpperLimit || count < countUpperLimit)}
      onDecrease={() => ask(count - 1, onDecreaseButtonPress)}
      onIncrease={() => ask(count + 1, onIncreaseButtonPress)}
      onType={(typed) => onChange?.(typed)}
    />
  );
});
