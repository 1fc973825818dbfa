import { StyleSheet, View } from 'react-native';
import type { Question } from '#/models/quizz/question';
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

const styles = StyleSheet.create({ text: { textAlign: 'center', color: bodyText }, number: { fontSize: 36 } });
