/*
 * Shows the choice a learner picked beside a neutral mark, inside the usual titled feedback card.
 */
import { StyleSheet, View } from 'react-native';
import { getAnsweredChoiceSurvey } from '#/models/quizz/rules/choices';
import { Text } from '#/views/components/text/Text';
import { black } from '#/views/components/theme/palette';
import { AnswerMark } from '../feedback/AnswerMark';
import { TitledFeedback } from '../feedback/TitledFeedback';
import type { FeedbackProps } from '../questionProps';

export function EvaluationFeedback(props: FeedbackProps) {
  // Reads the choice back from the recorded answer. When none is found, the optional access below
  // leaves the text empty and the mark stands alone.
  const choice = getAnsweredChoiceSurvey(props.question.choices, props.answer);
  // `answerValid` comes after the spread so that it wins over the props. Being constant, it keeps
  // getVerdict from its wrong-answer result.
  return (
    <TitledFeedback {...props} answerValid>
      <View style={styles.line}>
        <AnswerMark isNeutral design={props.design} />
        <Text style={styles.name}>{choice?.name}</Text>
      </View>
    </TitledFeedback>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: black },
});
