import { StyleSheet, View } from 'react-native';
import { isAnswerValid } from '#/models/quizz/rules/answerChecks';
import { Placeholder } from '#/views/components/Placeholder';
import { ElevatedCard } from '../feedback/ElevatedCard';
import { TitledFeedback } from '../feedback/TitledFeedback';
import type { AnswerViewProps, FeedbackProps } from '../questionProps';
import { QuestionHeader } from './QuestionHeader';

export function PlaceholderQuestion({
  feature,
  question,
  design,
  isActiveIndex,
  feedbackIsVisible,
}: AnswerViewProps & { feature: string }) {
  return (
    <>
      <QuestionHeader question={question} design={design} isActive={isActiveIndex && !feedbackIsVisible} />
      <View style={styles.body}>
        <ElevatedCard>
          <Placeholder feature={feature} />
        </ElevatedCard>
      </View>
    </>
  );
}

/** The verdict, the explanation and the way on are real. */
export function PlaceholderFeedback({ feature, ...feedback }: FeedbackProps & { feature: string }) {
  return (
    <TitledFeedback {...feedback} answerValid={isAnswerValid(feedback.question, feedback.answer)}>
      <Placeholder feature={feature} />
    </TitledFeedback>
  );
}

const styles = StyleSheet.create({ body: { padding: 16 } });
