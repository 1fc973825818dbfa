import { StyleSheet, View } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isTimeoutAnswer } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

export function ExpectedNumber({ question, unitSize }: { question: Question; unitSize: number }) {
  const { value, label } = question.freeNumber ?? {};
  return (
    <View>
      <Text style={[styles.text, styles.number]}>{value}</Text>
      {!!label && <Text style={[styles.text, { fontSize: unitSize }]}>{label}</Text>}
    </View>
  );
}

export function AcceptedAnswers({ question, fontSize }: { question: Question; fontSize: number }) {
  return question.freeText?.acceptedAnswers?.map(({ _id, value }) => (
    <Text key={_id ?? value} style={[styles.text, { fontSize }]}>
      {value}
    </Text>
  ));
}

/** Where nothing is right or wrong: what the learner has typed. */
export function TypedAnswer({ answer, label }: { answer: Maybe<Answer>; label?: string }) {
  if (isTimeoutAnswer(answer)) return null;
  return (
    <View>
      <Text style={[styles.text, styles.typed]}>{answer?.results[0]?.value}</Text>
      {!!label && <Text style={[styles.text, { fontSize: 16 }]}>{label}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', color: bodyText },
  number: { fontSize: 36 },
  typed: { fontSize: 32 },
});
