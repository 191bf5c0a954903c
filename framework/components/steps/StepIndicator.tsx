import { forgivingMemo } from '@framework/components/forgiving';
import { StepBoxes, type StepBoxesProps } from './StepBoxes';
import { StepLine, type StepLineProps } from './StepLine';

interface StepIndicatorProps extends StepBoxesProps, StepLineProps {
  /** Markers on a line instead of boxes side by side. */
  line?: boolean;
}

/** How far one has come on a way of several steps. */
export const StepIndicator = forgivingMemo(({ line = false, ...props }: StepIndicatorProps) =>
  line ? <StepLine {...props} /> : <StepBoxes {...props} />,
);
