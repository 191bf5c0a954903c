/*
 * Draws one answer of a poll or a quiz as a button that tells assistive technology whether it is
 * chosen; the look comes from the caller, the state and the press from useQuestion.
 */
import { chosenState } from '@framework/components/chosen-state';
import { type StyleProp, Text, type TextStyle, TouchableOpacity, type ViewStyle } from 'react-native';
import type { useQuestion } from './use-question';

interface AnswerButtonProps {
  /**
   * Taken from what the hook returns, so a change there shows up here as a type error.
   */
  answer: ReturnType<typeof useQuestion>[number];
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

export const AnswerButton = ({ answer, style, textStyle }: AnswerButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    {...chosenState(answer.isChosen)}
    activeOpacity={0.8}
    style={style}
    onPress={answer.press}
  >
    <Text style={textStyle}>{answer.label}</Text>
  </TouchableOpacity>
);
