import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** With an `id` for the number that stands before the name. */
export type StepTitle = string | { id: string | number; name: string };

/** What both looks of the indicator are told. */
export interface StepsProps {
  stepTitles?: readonly StepTitle[];
  /** An index. Those before it are completed. */
  currentStep?: number;
  style?: StyleProp<ViewStyle>;
  completedStyle?: StyleProp<ViewStyle>;
  currentStyle?: StyleProp<ViewStyle>;
  currentTextStyle?: StyleProp<TextStyle>;
  defaultTextStyle?: StyleProp<TextStyle>;
}
