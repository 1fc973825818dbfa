import { useState } from 'react';
import { Keyboard, ScrollView, StyleSheet } from 'react-native';
import type { Answer } from '#/models/quizz/answer';
import { IGapType } from '#/models/quizz/question';
import {
  type GapAnswer,
  getConvertedGapFillAnswers,
  getFirstGapTag,
  getGapFillAnswerMap,
  getNextGapTag,
  randomizeGapFillChoices,
} from '#/models/quizz/rules/gapFill';
import type { Maybe } from '#/models/types';
import { white } from '#/views/components/theme/palette';
import { QuestionInstruction } from '../frame/QuestionInstruction';
import type { AnswerViewProps } from '../questionProps';
import { GapFillText } from './GapFillText';
import type { TypedWord } from './GapFillWord';
import { GapFillWordChoices } from './GapFillWordChoices';

type Props = AnswerViewProps & { answer?: Maybe<Answer>; hideInstruction?: boolean; isActive?: boolean };

/** A sentence whose gaps are filled one after another, by picking a word or by typing it. */
export function GapFill(props: Props) {
  const { design, answer } = props;
  // In an evaluation the first word already makes an answer, and the other gaps have yet to be filled.
  const isClosed = props.questionIsAnswered && !props.isEvaluation;
  const [question] = useState(() => randomizeGapFillChoices(props.question, isClosed ? undefined : props.randomSeed));
  const [selectedTag, setSelectedTag] = useState(() => getFirstGapTag(question));
  const [answers, setAnswers] = useState(() => getGapFillAnswerMap(question, answer));

  const record = (tag: string, word: GapAnswer, goToNext: boolean) => {
    if (isClosed) return;
    const next = { ...answers, [tag]: word };
    setAnswers(next);
    if (goToNext) setSelectedTag(getNextGapTag(question, tag));
    props.onChoiceSelected(getConvertedGapFillAnswers(question, next));
  };
  const recordText = ({ tag, text, goToNext }: TypedWord) => {
    if (goToNext && getNextGapTag(question, tag) === tag) Keyboard.dismiss();
    record(tag, { value: text, type: IGapType.FREE_TEXT }, goToNext);
  };

  return (
    <ScrollView bounces={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {!props.hideInstruction && <QuestionInstruction question={question} design={design} />}
      <GapFillText
        question={question}
        answers={isClosed && answer ? getGapFillAnswerMap(question, answer) : answers}
        selectedTag={selectedTag}
        mainColor={design.mainColor}
        isActive={props.isActive}
        readOnly={isClosed}
        onWordSelected={setSelectedTag}
        onWordValidated={recordText}
        style={styles.sentence}
      />
      {!isClosed && selectedTag !== undefined && (
        <GapFillWordChoices
          question={question}
          answers={answers}
          selectedTag={selectedTag}
          onItemPress={({ value, type }) => record(selectedTag, { value, type }, true)}
          style={styles.choices}
        />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: '5%', paddingBottom: 100 },
  sentence: { marginTop: 16, padding: 16, borderRadius: 10, backgroundColor: white },
  choices: { marginTop: 36 },
});
