/*
 * Lays out a choice question in a scrolling view: header, optional instruction, then the choices
 * passed as children. The question itself decides between a column and a wrapping grid. The caller
 * renders the items, so questions with one answer and with several can share this frame.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import { hasPictureChoices } from '#/models/quizz/rules/choices';
import { BAND_HEIGHT } from '../bottom-bar/barSizes';
import { QuestionHeader } from '../frame/QuestionHeader';
import { QuestionInstruction } from '../frame/QuestionInstruction';
import type { AnswerViewProps } from '../questionProps';

export type ChoiceQuestionProps = AnswerViewProps & {
  selectedChoices?: readonly SelectedChoice[];
  hideInstruction?: boolean;
};

/** The question above its choices: texts in one column, pictures two by two. */
export function ChoicesLayout(props: ChoiceQuestionProps & { children: ReactNode }) {
  const { question, design } = props;
  // A missing index flag counts as inactive, and visible feedback makes the header inactive even
  // on the current question.
  const isActive = Boolean(props.isActiveIndex) && !props.feedbackIsVisible;

  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      <QuestionHeader question={question} design={design} isActive={isActive} />
      {!props.hideInstruction && <QuestionInstruction question={question} design={design} style={styles.instruction} />}
      <View style={styles.choices}>
        <View style={hasPictureChoices(question) ? styles.grid : styles.column}>{props.children}</View>
      </View>
    </ScrollView>
  );
}

/**
 * Growing to the full height centres a short list in the space left, while a long one scrolls. The
 * bottom padding lets the last choice scroll clear of the bar lying over it.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: BAND_HEIGHT },
  instruction: { marginTop: 10 },
  choices: { flexGrow: 1, justifyContent: 'center', paddingTop: 14, paddingBottom: 20 },
  column: { gap: 12, paddingHorizontal: '5%' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingHorizontal: 10 },
});
