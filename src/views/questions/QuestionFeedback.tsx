import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LessonActive } from '#/models/progress/lessonActive';
import { isAchieved } from '#/models/progress/lessonSuccess';
import { QUESTION_TYPES, type QuestionType } from '#/models/quizz/question';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import { Inert } from '#/platform/input/Inert';
import { veil70 } from '#/views/components/theme/palette';
import { ChoicesLiveResults } from './choices/ChoicesLiveResults';
import { MultipleFeedback } from './choices/MultipleFeedback';
import { SimpleFeedback } from './choices/SimpleFeedback';
import { EvaluationFeedback } from './evaluation/EvaluationFeedback';
import { FreeNumberFeedback } from './free-answer/FreeNumberFeedback';
import { FreeNumberLiveResults } from './free-answer/FreeNumberLiveResults';
import { FreeTextFeedback } from './free-answer/FreeTextFeedback';
import { FreeTextLiveResults } from './free-answer/FreeTextLiveResults';
import { GapFillFeedback } from './gap-fill/GapFillFeedback';
import { GapFillLiveResults } from './gap-fill/GapFillLiveResults';
import { ImageMapFeedback } from './image-map/ImageMapFeedback';
import { ImageMapLiveResults } from './image-map/ImageMapLiveResults';
import { LiveChoicesFeedback } from './live/LiveChoicesFeedback';
import { OrderFeedback } from './order/OrderFeedback';
import { OrderLiveResults } from './order/OrderLiveResults';
import type { FeedbackProps } from './questionProps';
import { SatisfactionFeedback } from './satisfaction/SatisfactionFeedback';
import { SwipeCardsFeedback } from './swipe-cards/SwipeCardsFeedback';
import { SwipeCardsLiveResults } from './swipe-cards/SwipeCardsLiveResults';
import { TrueFalseFeedback } from './true-false/TrueFalseFeedback';
import { TrueFalseLiveResults } from './true-false/TrueFalseLiveResults';

export type QuestionFeedbackProps = Omit<FeedbackProps, 'disableAnimations'> & {
  lesson?: Parameters<typeof isAchieved>[0];
  lessonActive?: Maybe<LessonActive>;
  /** Shows how all participants answered, and no Next button: the presenter moves on. */
  isLive?: boolean;
  hideFeedback?: boolean;
};

/** Covers its parent, and so the question, once there is an answer to comment on. */
export function QuestionFeedback(props: QuestionFeedbackProps) {
  const { lesson, lessonActive, isLive, hideFeedback, isActiveIndex = true, ...feedback } = props;
  if (hideFeedback || !(isQuestionAnswered(props.answer) || props.isPresenter || isLive)) return null;

  const { type } = props.question;
  const Feedback = type && FEEDBACKS[type]?.[isLive ? 'live' : 'normal'];

  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Inert when={!isActiveIndex}>
        {Feedback && (
          <Feedback
            {...feedback}
            isActiveIndex={isActiveIndex}
            disableAnimations={isAchieved(lesson, lessonActive)}
            hideFeedbackNextButton={isLive || props.hideFeedbackNextButton}
          />
        )}
      </Inert>
    </View>
  );
}

const FEEDBACKS: Readonly<Record<QuestionType, Record<'normal' | 'live', ComponentType<FeedbackProps>>>> = {
  [QUESTION_TYPES.SIMPLE]: { normal: SimpleFeedback, live: ChoicesLiveResults },
  [QUESTION_TYPES.MULTIPLE]: { normal: MultipleFeedback, live: ChoicesLiveResults },
  [QUESTION_TYPES.TRUEFALSE]: { normal: TrueFalseFeedback, live: TrueFalseLiveResults },
  [QUESTION_TYPES.SWIPECARDS]: { normal: SwipeCardsFeedback, live: SwipeCardsLiveResults },
  [QUESTION_TYPES.ORDER]: { normal: OrderFeedback, live: OrderLiveResults },
  [QUESTION_TYPES.GAP_FILL]: { normal: GapFillFeedback, live: GapFillLiveResults },
  [QUESTION_TYPES.IMAGE_MAP]: { normal: ImageMapFeedback, live: ImageMapLiveResults },
  [QUESTION_TYPES.FREE_NUMBER]: { normal: FreeNumberFeedback, live: FreeNumberLiveResults },
  [QUESTION_TYPES.FREE_TEXT]: { normal: FreeTextFeedback, live: FreeTextLiveResults },
  [QUESTION_TYPES.SATISFACTION]: { normal: SatisfactionFeedback, live: LiveChoicesFeedback },
  [QUESTION_TYPES.EVALUATION]: { normal: EvaluationFeedback, live: LiveChoicesFeedback },
};

const styles = StyleSheet.create({
  layer: { zIndex: 2, overflow: 'hidden', backgroundColor: veil70 },
});
