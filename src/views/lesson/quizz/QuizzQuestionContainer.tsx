import { type ComponentProps, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { getAnswer } from '#/models/progress/recordedAnswers';
import type { AnswerResult } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { QUIZZ_NAMES, type Quizz } from '#/models/quizz/quizz';
import { hasManyLife } from '#/models/quizz/quizzQuestions';
import { isQuestionAnswered, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { getChoicesFromSelectedAnswers } from '#/models/quizz/rules/choices';
import { getQuestionHashFromLessonActive } from '#/models/quizz/rules/randomSeed';
import { Inert } from '#/platform/input/Inert';
import { updateQuestionStartTimeStamp } from '#/services/active-lessons/answerActions';
import { useAppDispatch } from '#/store/hooks';
import { QuizzBottomBar } from '#/views/questions/bottom-bar/QuizzBottomBar';
import { QuestionFeedback } from '#/views/questions/QuestionFeedback';
import { QuestionView } from '#/views/questions/QuestionView';
import { QuizzTimerBar } from './QuizzTimerBar';
import { SELF_VALIDATING, useSelection } from './useSelection';

type Props = Pick<
  ComponentProps<typeof QuestionFeedback>,
  'hideFeedback' | 'hideFeedbackNextButton' | 'innerStyle' | 'questionStats' | 'isLive' | 'isPresenter' | 'onNext'
> & {
  design: Design;
  question: Question;
  quizz?: Quizz;
  lesson?: Lesson;
  /** Without it nothing is recorded, and the question stays unanswered. */
  lessonActive?: LessonActive;
  /** The questions in play, and this one's place among them. */
  questions?: readonly Question[];
  index?: number;
  livesLeft?: number;
  isActiveIndex?: boolean;
  isEntryQuizz?: boolean;
  /** Every change of the selection is an answer, and replaces the one before. */
  isEvaluation?: boolean;
  /** The bottom bar is shown only when it has a counter or lives to show. */
  hideValidationBtn?: boolean;
  /** No start time is recorded. */
  isDisplayOnly?: boolean;
  isDisabled?: boolean;
  /** Milliseconds, for a question that has no time limit of its own. */
  maxDelay?: number;
  disableDelay?: boolean;
  onValidate?: (question: Question, results: readonly AnswerResult[]) => void;
};

/** One question in play: its time limit, its answer view, the bottom bar and the feedback. */
export function QuizzQuestionContainer(props: Props) {
  const { design, question, quizz, lesson, lessonActive, isActiveIndex, isEvaluation, isLive, isPresenter } = props;
  const answer = getAnswer(lessonActive, question._id);
  const isAnswered = isQuestionAnswered(answer);
  const { selection, select, validate, timeOut } = useSelection({ ...props, isAnswered });

  const isNeutral = isQuestionNeutral(question, quizz);
  const isReview = isAchieved(lesson, lessonActive);
  // A question without a verdict moves on when it is answered. Met again, it has no way on but the feedback's.
  const [isMetAgain] = useState(isAnswered && !isLive);
  const showsFeedback = isAnswered && (!isNeutral || isReview || isMetAgain) && !props.hideFeedback;
  const timeLimit = question.maxDelay || props.maxDelay;
  const answeredChoices = getChoicesFromSelectedAnswers(question.choices, answer);

  const hasLives = !isLive && hasManyLife(quizz);
  const validatesItself = SELF_VALIDATING.includes(question.type);
  const barHasUse = hasLives || (props.questions?.length ?? 0) > 1 || !(validatesItself || props.hideValidationBtn);
  const hasBottomBar = barHasUse && (isNeutral || !isAnswered) && !isEvaluation && !(isLive && isPresenter);

  const randomSeed = getQuestionHashFromLessonActive({ lessonActive, question });
  const shared = { design, question, answer, randomSeed, isActiveIndex, isLive };

  return (
    <View style={[styles.container, { backgroundColor: design.mainColor }]}>
      <FirstDisplay {...props} />
      {!!timeLimit && isActiveIndex && !props.disableDelay && !showsFeedback && (
        <QuizzTimerBar maxDelay={timeLimit} maxWidth={660} onAnimationCompleted={timeOut} />
      )}
      <Inert when={showsFeedback}>
        <QuestionView
          {...shared}
          onChoiceSelected={select}
          selectedChoices={isAnswered ? answeredChoices : selection}
          answeredChoices={answeredChoices}
          questionIsAnswered={isAnswered}
          hideInstruction={isReview || isNeutral}
          hasBottomBar={hasBottomBar}
          feedbackIsVisible={showsFeedback}
          isEvaluation={isEvaluation}
          isDisabled={props.isDisabled}
        />
      </Inert>
      {hasBottomBar && (
        <QuizzBottomBar
          design={design}
          currentQuestionIndex={props.index}
          nbrOfQuestions={props.questions?.length}
          isQuizzWithLives={hasLives}
          nbrOfLivesLeft={props.livesLeft}
          disabled={isAnswered || selection.length === 0}
          hideValidationBtn={validatesItself}
          onValidateAnswer={validate}
        />
      )}
      {showsFeedback && (
        <QuestionFeedback
          {...shared}
          lesson={lesson}
          lessonActive={lessonActive}
          isPresenter={isPresenter}
          hideFeedbackNextButton={props.hideFeedbackNextButton}
          innerStyle={props.innerStyle}
          questionStats={props.questionStats}
          onNext={props.onNext}
        />
      )}
    </View>
  );
}

/** It stands before the answer view, which may answer as soon as it is shown: an order is an answer from the start. */
function FirstDisplay({ lessonActive, question, isActiveIndex, isLive, isDisplayOnly, isEntryQuizz }: Props) {
  const dispatch = useAppDispatch();
  const record = useEffectEvent((questionId: string) => {
    const quizzType = isEntryQuizz ? QUIZZ_NAMES.BEFORE : QUIZZ_NAMES.AFTER;
    if (lessonActive) dispatch(updateQuestionStartTimeStamp({ lessonActive, questionId, quizzType }));
  });
  // A live question's time counts from its arrival, as it does for all the others: before its countdown.
  const isInPlay = Boolean((isActiveIndex || isLive) && !isDisplayOnly && lessonActive);
  useEffect(() => {
    if (isInPlay) record(question._id);
  }, [isInPlay, question._id]);
  return null;
}

const styles = StyleSheet.create({ container: { flex: 1 } });
