/*
 * Lays out one box per title and decides from its index how it looks and whether it can be
 * pressed. An index below `currentStep` is completed, an equal one is current, and a higher one
 * gets the default look.
 */
import {
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Step } from './Step';
import type { StepsProps } from './steps-props';

export interface StepBoxesProps extends StepsProps {
  /** Called for completed steps alone. */
  onStepPressed?: (index: number, title: string) => void;
  defaultStyle?: StyleProp<ViewStyle>;
  completedTextStyle?: StyleProp<TextStyle>;
  completedIcon?: ImageSourcePropType;
  completedIconStyle?: StyleProp<ImageStyle>;
}

/** Boxes side by side, of which the completed ones lead back. */
export const StepBoxes = ({
  stepTitles = [],
  currentStep = 0,
  onStepPressed,
  style,
  ...look
}: StepBoxesProps) => (
  <View style={[styles.row, style]}>
    {stepTitles.map((stepTitle, index) => {
      // An object such as { id: 2, name: 'Payment' } becomes "2. Payment". `onStepPressed`
      // receives this text too, not the object.
      const title = typeof stepTitle === 'string' ? stepTitle : `${stepTitle.id}. ${stepTitle.name}`;
      // With three titles, a `currentStep` of 3 completes them all and leaves none current, while
      // -1 completes none.
      const completed = index < currentStep;
      // The current step is asked for first, and exactly one pair of styles applies; the pairs
      // aren't merged.
      const [boxStyle, titleStyle] =
        index === currentStep
          ? [look.currentStyle, look.currentTextStyle]
          : completed
            ? [look.completedStyle, look.completedTextStyle]
            : [look.defaultStyle, look.defaultTextStyle];
      return (
        <Step
          key={String(index)}
          title={title}
          completed={completed}
          completedIcon={look.completedIcon}
          completedIconStyle={look.completedIconStyle}
          style={boxStyle}
          titleStyle={titleStyle}
          onPress={() => onStepPressed?.(index, title)}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'stretch' } });
