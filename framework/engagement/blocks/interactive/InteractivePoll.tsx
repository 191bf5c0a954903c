/*
 * Draws a question above a row of answer buttons. The hook useQuestion turns the question's data
 * into answers that each carry a label, a chosen state and a press, and AnswerButton draws them;
 * this component keeps no state and merely picks the active or idle styles.
 */
import { memo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AnswerButton } from './AnswerButton';
import { type QuestionProps, useQuestion } from './use-question';

interface PollProps extends QuestionProps {
  styles?: {
    questionStyles?: TextStyle;
    answerStylesActive?: ViewStyle;
    answerStylesIdle?: ViewStyle;
    answerStylesTextActive?: TextStyle;
    answerStylesTextIdle?: TextStyle;
  };
}

/** A short question, with its answers side by side. */
export const InteractivePoll = memo(function InteractivePoll({ styles: own = {}, ...props }: PollProps) {
  // Serves as the visible question and, where the block has no accessibility label, as the name of
  // the group.
  const question = props.questionData?.questionLabel;
  // The second argument sets a poll's presses apart from those of a quiz, which shares the hook.
  const answers = useQuestion(props, 'poll-clicked');
  return (
    <View role="group" aria-label={props.accessibilityLabel ?? question} style={styles.poll}>
      <Text style={[styles.question, own.questionStyles]}>{question}</Text>
      <View style={styles.answers}>
        {answers.map((answer) => (
          <AnswerButton
            key={answer.label}
            answer={answer}
            style={[styles.answer, answer.isChosen ? own.answerStylesActive : own.answerStylesIdle]}
            textStyle={[styles.text, answer.isChosen ? own.answerStylesTextActive : own.answerStylesTextIdle]}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * Chosen and idle answers share these defaults, so a difference in colour has to come from the
 * active and idle styles. With flex: 1 the answers share the width evenly, whatever the length of
 * their texts; labels also serve as keys and so must differ within a question.
 */
const styles = StyleSheet.create({
  poll: { alignSelf: 'center', width: '71%', minHeight: 80 },
  question: { marginBottom: 16, textAlign: 'center', color: '#000' },
  answers: { flexDirection: 'row', gap: 4 },
  answer: {
    flex: 1,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 2,
    backgroundColor: '#262727',
  },
  text: { textAlign: 'center', color: '#fff' },
});
