import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isPreviewEnvironment } from '#/models/launch/selectors';
import type { Answer } from '#/models/quizz/answer';
import type { Choice } from '#/models/quizz/question';
import { getQuestionOrderChoices } from '#/models/quizz/rules/order';
import { getQuestionHashFromLessonActive } from '#/models/quizz/rules/randomSeed';
import type { Maybe } from '#/models/types';
import { useAppSelector } from '#/store/hooks';
import { SortableList } from '#/views/components/lists/sortable/SortableList';
import { QuestionHeader } from '../frame/QuestionHeader';
import { QuestionInstruction } from '../frame/QuestionInstruction';
import type { AnswerViewProps } from '../questionProps';
import { OrderRow } from './OrderRow';

type Props = AnswerViewProps & { answer?: Maybe<Answer>; hideInstruction?: boolean };

/** Rows to drag into the right order. Whatever order is shown is the selection, also the first. */
export function OrderQuestion(props: Props) {
  const { question, design, isActiveIndex, questionIsAnswered, onChoiceSelected } = props;
  const isPreview = useAppSelector(isPreviewEnvironment);
  // Without any seed the rows would start in the right order.
  const seed = props.randomSeed ?? getQuestionHashFromLessonActive({ question });
  const given = getQuestionOrderChoices(question, props.answer, isPreview || questionIsAnswered ? undefined : seed);
  const [working, setWorking] = useState({ given, order: given });
  const order = working.given === given ? working.order : given;

  const reportShownOrder = useEffectEvent(() => {
    if (!questionIsAnswered) onChoiceSelected(order);
  });
  // In an evaluation a report is an answer, so it waits until the question is seen.
  useEffect(() => {
    if (isActiveIndex) reportShownOrder();
  }, [isActiveIndex]);

  const reorder = (next: readonly Choice[]) => {
    setWorking({ given, order: next });
    onChoiceSelected(next);
  };

  return (
    <SortableList
      items={order}
      keyOf={(choice) => String(question.choices?.indexOf(choice))}
      labelOf={({ name }) => name ?? ''}
      renderRow={(choice, { index, active }) => (
        <OrderRow choice={choice} index={index} active={active} design={design} />
      )}
      estimatedRowHeight={74}
      disabled={!isActiveIndex || (questionIsAnswered && !props.isEvaluation)}
      onDrop={reorder}
      rowStyle={styles.row}
      header={
        <View style={styles.header}>
          <QuestionHeader question={question} design={design} isActive={isActiveIndex && !props.feedbackIsVisible} />
          {!props.hideInstruction && <QuestionInstruction question={question} design={design} />}
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  header: { gap: 10, marginBottom: 7 },
  row: { left: '5%', right: '5%', paddingVertical: 5, borderRadius: 37 },
});
