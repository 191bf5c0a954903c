import { memo, useState } from 'react';
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { type StepperLook, StepperView } from './StepperView';

export interface StepperProps extends StepperLook {
  /** Unless it is 0 this number is shown: a press only asks for another. Without it the stepper counts by itself. */
  count?: number;
  countLowerLimit?: number;
  /** None, or 0, is no limit. */
  countUpperLimit?: number;
  prefixStyle?: StyleProp<TextStyle>;
  qtyStyle?: StyleProp<TextStyle>;
  qtyChangeButtonStyle?: StyleProp<ViewStyle>;
  qtyChangeImageStyle?: StyleProp<ImageStyle>;
  /** Of the decrease button when one more press reaches the lower limit. */
  removeButtonImage?: ImageSourcePropType;
  onChange?: (count: number) => void;
  onIncreaseButtonPress?: (count: number) => void;
  onDecreaseButtonPress?: (count: number) => void;
}

/** A whole number between a button that lowers it and one that raises it. */
export const Stepper = memo(function Stepper({
  count = 0,
  countLowerLimit = 0,
  countUpperLimit,
  prefixStyle,
  qtyStyle,
  removeButtonImage,
  onChange,
  onIncreaseButtonPress,
  onDecreaseButtonPress,
  ...look
}: StepperProps) {
  const [held, setHeld] = useState(count);
  if (count && count !== held) setHeld(count);

  const change = (next: number) => {
    setHeld(next);
    onChange?.(next);
  };
  const decrease = () => {
    onDecreaseButtonPress?.(held - 1);
    change(held - 1);
  };
  const increase = () => {
    onIncreaseButtonPress?.(held + 1);
    change(held + 1);
  };
  const lowestIsNext = held <= countLowerLimit + 1;
  return (
    <StepperView
      {...look}
      count={held}
      countUpperLimit={countUpperLimit}
      canDecrease={held > countLowerLimit}
      canIncrease={!countUpperLimit || held < countUpperLimit}
      decreaseButtonImage={(lowestIsNext && removeButtonImage) || look.decreaseButtonImage}
      onDecrease={decrease}
      onIncrease={increase}
      onType={change}
    >
      {look.prefix ? <Text style={prefixStyle}>{look.prefix}</Text> : null}
      <Text style={qtyStyle}>{held}</Text>
    </StepperView>
  );
});
