import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Answer } from '#/models/quizz/answer';
import { QUESTION_TYPES } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import { canBeAnswered } from '#/models/quizz/rules/canBeAnswered';
import type { Maybe } from '#/models/types';
import { MultipleQuestion } from './choices/MultipleQuestion';
import { SimpleQuestion } from './choices/SimpleQuestion';
import { EvaluationQuestion } from './evaluation/EvaluationQuestion';
import { FocusArea } from './frame/FocusArea';
import { IncompleteQuestion } from './frame/IncompleteQuestion';
import { UnavailableQuestionType } from './frame/UnavailableQuestionType';
import { FreeNumberQuestion } from './free-answer/FreeNumberQuestion';
import { FreeTextQuestion } from './free-answer/FreeTextQuestion';
import { GapFill } from './gap-fill/GapFill';
import { ImageMapQuestion } from './image-map/ImageMapQuestion';
import { OrderQuestion } from './order/OrderQuestion';
import type { AnswerViewProps } from './questionProps';
import { SatisfactionQuestion } from './satisfaction/SatisfactionQuestion';
import { SwipeCardsQuestion } from './swipe-cards/SwipeCardsQuestion';
import { TrueFalseQuestion } from './true-false/TrueFalseQuestion';

export type QuestionViewProps = AnswerViewProps & {
  /** What was last reported or, once the question is answered, what was recorded. */
  selectedChoices?: readonly SelectedChoice[];
  answer?: Maybe<Answer>;
  hideInstruction?: boolean;
  /** The quiz's bottom bar lies over the view. */
  hasBottomBar?: boolean;
};

/** A question to be answered, of any type. Key it by the question, so that each one starts with a fresh view. */
export function QuestionView({ isActiveIndex = true, ...props }: QuestionViewProps) {
  const t = useTranslation();
  // A live one loads its picture during the countdown.
  if (props.question.type === QUESTION_TYPES.IMAGE_MAP && !isActiveIndex && !props.isLive) return null;

  return (
    <FocusArea
      label={t('global-user:accessibilityLabel.quizz.question')}
      isInFront={isActiveIndex && !props.feedbackIsVisible}
      style={styles.area}
    >
      <AnswerView {...props} isActiveIndex={isActiveIndex} />
    </FocusArea>
  );
}

function AnswerView(props: QuestionViewProps) {
  // The lesson may arrive anew meanwhile, and must not move what is being answered.
  const [begun] = useState({ question: props.question, randomSeed: props.randomSeed });
  const { selectedChoices, answer, hideInstruction, hasBottomBar, ...common } = { ...props, ...begun };
  const { type: questionType } = common.question;
  const withholdsVerdict = Boolean(common.isLive || common.isEvaluation);

  if (!canBeAnswered(common.question)) return <IncompleteQuestion {...common} />;

  switch (questionType) {
    case QUESTION_TYPES.SIMPLE:
      return <SimpleQuestion {...common} selectedChoices={selectedChoices} hideInstruction={hideInstruction} />;
    case QUESTION_TYPES.MULTIPLE:
      return <MultipleQuestion {...common} selectedChoices={selectedChoices} hideInstruction={hideInstruction} />;
    case QUESTION_TYPES.TRUEFALSE:
      return <TrueFalseQuestion {...common} hasBottomBar={hasBottomBar} />;
    case QUESTION_TYPES.SWIPECARDS:
      return (
        <SwipeCardsQuestion {...common} useNeutralFeedbackBgColor={withholdsVerdict} hasBottomBar={hasBottomBar} />
      );
    case QUESTION_TYPES.ORDER:
      return <OrderQuestion {...common} answer={answer} hideInstruction={hideInstruction} />;
    case QUESTION_TYPES.GAP_FILL:
      return <GapFill {...common} answer={answer} hideInstruction={hideInstruction} isActive={common.isActiveIndex} />;
    case QUESTION_TYPES.IMAGE_MAP:
      return (
        <ImageMapQuestion
          {...common}
          answer={answer}
          showNeutralAnswers={withholdsVerdict}
          hasBottomBar={hasBottomBar}
        />
      );
    case QUESTION_TYPES.FREE_NUMBER:
      return <FreeNumberQuestion {...common} answer={answer} hideInstruction={hideInstruction} />;
    case QUESTION_TYPES.FREE_TEXT:
      return <FreeTextQuestion {...common} answer={answer} hideInstruction={hideInstruction} />;
    case QUESTION_TYPES.EVALUATION:
      return <EvaluationQuestion {...common} />;
    case QUESTION_TYPES.SATISFACTION:
      return <SatisfactionQuestion {...common} />;
    default:
      // A type that a later version of the platform has added.
      questionType satisfies undefined;
      return <UnavailableQuestionType design={common.design} />;
  }
}

const styles = StyleSheet.create({ area: { flex: 1, width: '100%' } });
