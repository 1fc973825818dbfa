import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import type { Maybe } from '#/models/types';
import { Text } from '#/views/components/text/Text';
import { BAND_HEIGHT } from '../bottom-bar/barSizes';
import { QuestionHeader } from '../frame/QuestionHeader';
import { QuestionInstruction } from '../frame/QuestionInstruction';
import type { AnswerViewProps } from '../questionProps';

export type TypedAnswerProps = AnswerViewProps & { answer?: Maybe<Answer>; hideInstruction?: boolean };

/** The question, the field, and under it the author's label. */
export function TypedAnswerLayout(props: TypedAnswerProps & { label?: string; children: ReactNode }) {
  const { question, design, label } = props;
  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      <QuestionHeader question={question} design={design} isActive={props.isActiveIndex && !props.feedbackIsVisible} />
      {!props.hideInstruction && <QuestionInstruction question={question} design={design} style={styles.instruction} />}
      <View style={styles.answer}>
        {props.children}
        {!!label && <Text style={[styles.label, { color: design.mainColorText }]}>{label}</Text>}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: BAND_HEIGHT },
  instruction: { marginTop: 10 },
  answer: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingVertical: 20 },
  label: { paddingHorizontal: 16, fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
});
