/*
 * Draws a question as the header of a box, with a column of answer buttons under it. As in the
 * poll, the answers come from useQuestion with their state and their press, and AnswerButton draws
 * them, so the two blocks differ in layout, style names and the click type that they report.
 */
import { memo } from 'react';
import { StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { AnswerButton } from './AnswerButton';
import { type QuestionProps, useQuestion } from './use-question';

interface QuizProps extends QuestionProps {
  /**
   * The active styles apply to the chosen answer and the idle ones to the others, each pair split
   * into button and text.
   */
  styles?: {
    quizContainerStyles?: ViewStyle;
    headerStyles?: ViewStyle;
    headerTextStyles?: TextStyle;
    answerButtonStylesActive?: ViewStyle;
    answerButtonStylesIdle?: ViewStyle;
    answerStylesTextActive?: TextStyle;
    answerStylesTextIdle?: TextStyle;
  };
}

/** A question in a box, with its answers one below the other. */
export const InteractiveQuiz = memo(function InteractiveQuiz({ styles: own = {}, ...props }: QuizProps) {
  const question = props.questionData?.questionLabel;
  // Labels are the keys of the buttons below, so two answers with the same label would clash.
  const answers = useQuestion(props, 'quiz-clicked');
  return (
    <View
      role="group"
      aria-label={props.accessibilityLabel ?? question}
      style={[styles.quiz, own.quizContainerStyles]}
    >
      <View style={[styles.header, own.headerStyles]}>
        <Text style={[styles.question, own.headerTextStyles]}>{question}</Text>
      </View>
      <View style={styles.answers}>
        {answers.map((answer) => (
          <AnswerButton
            key={answer.label}
            answer={answer}
            style={[
              styles.answer,
              answer.isChosen ? own.answerButtonStylesActive : own.answerButtonStylesIdle,
            ]}
            textStyle={answer.isChosen ? own.answerStylesTextActive : own.answerStylesTextIdle}
          />
        ))}
      </View>
    </View>
  );
});

/**
 * Hidden overflow cuts the header's background to the rounded corners of the box. The radius of
 * 999 is more than half the height of an answer, which gives it round ends however tall its text
 * makes it. Answer texts have no defaults here, so their look rests on the record's styles.
 */
const styles = StyleSheet.create({
  quiz: { alignSelf: 'center', width: '83%', borderRadius: 4, overflow: 'hidden' },
  header: { minHeight: 40, alignItems: 'center', justifyContent: 'center' },
  question: { fontSize: 14, color: '#000' },
  answers: { gap: 8, padding: 16 },
  answer: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '#ddd',
    borderRadius: 999,
  },
});
