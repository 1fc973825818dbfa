/*
 * Holds the marks of an image-map question and decides when they become an answer. Each pin or
 * name goes through `mark`, which stores the new marks and either reports them or keeps them as
 * unreported. Lives left and the end of play are worked out from the marks at each render, not
 * stored. On leaving, a neutral question sends what is still unreported.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Answer } from '#/models/quizz/answer';
import type { AnswerPoint } from '#/models/quizz/rules/imageMap';
import {
  addName,
  addPin,
  getImageMapSelection,
  getLivesLeft,
  isImageMapOver,
  type Marks,
  resizeMarks,
  restoreMarks,
} from '#/models/quizz/rules/imageMapPlay';
import type { Maybe } from '#/models/types';
import { useLayout } from '#/views/components/hooks/useLayout';
import { white } from '#/views/components/theme/palette';
import { BAR_HEIGHT } from '../bottom-bar/barSizes';
import { QuestionHeader } from '../frame/QuestionHeader';
import { SkipNotice } from '../frame/SkipNotice';
import type { AnswerViewProps } from '../questionProps';
import { ImageMapCanvas } from './ImageMapCanvas';
import { ImageMapHeader } from './ImageMapHeader';

type Props = AnswerViewProps & { answer?: Maybe<Answer>; showNeutralAnswers?: boolean; hasBottomBar?: boolean };

/** Zones to find on a picture, by tapping or naming them. It gives its answer once all are found or no life is left. */
export function ImageMapQuestion(props: Props) {
  const { question, design, isEvaluation, onChoiceSelected } = props;
  const t = useTranslation();
  const rules = { question, isNeutral: props.showNeutralAnswers };
  const { width, height, onLayout } = useLayout();
  // Still 0 before the first layout, and then no canvas is drawn. An area of 320.6 by 500 gives a
  // side of 320.
  const containerSize = Math.floor(Math.min(width, height));
  // Undefined until the learner makes a first mark; up to then the marks come from the recorded
  // answer.
  const [made, setMade] = useState<Marks>();
  // The last marks that the parent has not received. A ref, as nothing on screen depends on it.
  const unreported = useRef<Marks>(undefined);
  // While the area has no size, the marks keep the one they were made at. The final 1 keeps the
  // side above 0 when there is neither.
  const size = containerSize || made?.size || 1;
  // Marks hold places for the side they were made on, so they are fitted to the current one before
  // anything else uses them.
  const marks = made ? resizeMarks(made, size) : restoreMarks(rules, props.answer, size);
  const livesLeft = getLivesLeft(rules, marks);
  const isOver = isImageMapOver(rules, marks);

  // Adding a mark always starts from the marks of the current render. A miss only gets here if the
  // question has choices: one with nothing but names to type does not count stray taps.
  const mark = (next: Marks) => {
    // Once over, a question is closed to further marks, save in neutral mode, where the learner
    // can still change them.
    if (isOver && !rules.isNeutral) return;
    setMade(next);
    // An evaluation's answer can be changed, so it is kept at every step: its end may come before the learner's.
    const isDue = isEvaluation || isImageMapOver(rules, next);
    // Cleared when the marks are sent, so that leaving does not send them again.
    unreported.current = isDue ? undefined : next;
    if (isDue) onChoiceSelected(getImageMapSelection(next), { withValidation: true });
  };

  // Runs at every key in an evaluation, so a half-typed name is already part of the answer.
  // Otherwise it runs only when the name is confirmed, as each wrong one can cost a life.
  const name = (point: AnswerPoint) => mark(addName(rules, marks, point));

  // Outside neutral mode an unfinished question is left without an answer. In neutral mode what
  // was placed is sent and validated at once, as there is no later chance to do so; with no mark
  // made, nothing is sent.
  const leave = useEffectEvent(() => {
    if (!rules.isNeutral || !unreported.current) return;
    onChoiceSelected(getImageMapSelection(unreported.current), { withValidation: true, needImmediateValidation: true });
  });
  // Empty dependencies, so that the cleanup waits for the unmount. The effect event still sees the
  // latest props at that moment.
  useEffect(() => () => leave(), []);

  return (
    <ScrollView
      bounces={false}
      style={styles.page}
      contentContainerStyle={[styles.content, props.hasBottomBar && styles.aboveBar]}
    >
      <QuestionHeader question={question} design={design} isActive={props.isActiveIndex && !props.feedbackIsVisible} />
      <ImageMapHeader
        {...marks}
        question={question}
        nbrOfLivesLeft={livesLeft}
        disabled={props.isDisabled}
        showNeutralAnswers={rules.isNeutral}
      />
      <View testID="image-map-area" onLayout={onLayout} style={styles.area}>
        {containerSize > 0 && (
          <ImageMapCanvas
            {...marks}
            question={question}
            design={design}
            disabled={props.isDisabled || livesLeft === 0 || (props.questionIsAnswered && !isEvaluation)}
            isAnswerValidated={isOver}
            showNeutralAnswers={rules.isNeutral}
            onSuccessPress={(pin) => mark(addPin(rules, marks, pin, true))}
            onErrorPress={(pin) => question.choices?.length && mark(addPin(rules, marks, pin, false))}
            onTypeAcceptedAnswerValue={isEvaluation ? name : undefined}
            onConfirmAcceptedAnswerValue={name}
            renderFailure={(retry) => (
              <SkipNotice
                {...props}
                reason={t('global-user:lesson.chapter.quizz.unanswerable.pictureFailed')}
                onRetry={retry}
              />
            )}
          />
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: white },
  content: { flexGrow: 1 },
  aboveBar: { paddingBottom: BAR_HEIGHT },
  area: { flexGrow: 1, minHeight: 240, alignItems: 'center', justifyContent: 'center' },
});
