import { leadingDebounce } from '@framework/leading-debounce';
import { noop } from '@src/common/views';
import { memo } from 'react';
import { Stepper, type StepperProps } from './Stepper';

interface AsyncStepperProps extends Omit<StepperProps, 'onDecreaseButtonPress' | 'onIncreaseButtonPress'> {
  /** The last change is still on its way. Until it has arrived, presses do nothing. */
  isUpdating?: boolean;
}

/** For a quantity that the shop keeps: quick taps on a button ask for one change. */
export const AsyncStepper = memo(function AsyncStepper({
  isUpdating = false,
  onChange,
  ...props
}: AsyncStepperProps) {
  const request = (qty: number) => {
    if (!isUpdating) onChange(qty);
  };
  return (
    <Stepper
      {...props}
      onChange={noop}
      // Made anew with each drawing, so that a new quantity can be changed at once.
      onDecreaseButtonPress={leadingDebounce(request)}
      onIncreaseButtonPress={leadingDebounce(request)}
    />
  );
});
