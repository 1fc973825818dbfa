import { StyleSheet, View } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isTimeoutAnswer } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import { Text } from '#/views/components/text/Text';
import { bodyText } from '#/views/components/theme/palette';

export function ExpectedNumber({ question, unitSize }: { question: Question; unitSize: number }) {
  const { value, label } = question.freeNumber ?? {};
  return <Value value={value} fontSize={36} unit={label} unitSize={unitSize} />;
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
  return <Value value={answer?.results[0]?.value} fontSize={32} unit={label} unitSize={16} />;
}

type ValueProps = { value: number | string | undefined; fontSize: number; unit: string | undefined; unitSize: number };

function Value({ value, fontSize, unit, unitSize }: ValueProps) {
  return (
    <View>
      <Text style={[styles.text, { fontSize }]}>{value}</Text>
      {!!unit && <Text style={[styles.text, { fontSize: unitSize }]}>{unit}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center', color: bodyText } });
