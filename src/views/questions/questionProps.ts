import type { StyleProp, ViewStyle } from 'react-native';
import type { Design } from '#/models/design/design';
import type { Answer, AnswerResult } from '#/models/quizz/answer';
import type { Choice, Question } from '#/models/quizz/question';
import type { SelectedChoice } from '#/models/quizz/rules/answerResults';
import type { SessionAnswerStats, SessionRankingLine } from '#/models/sessions/lessonSession';
import type { Id, Maybe } from '#/models/types';

/** Without a flag, a report is the current selection, which the learner has yet to confirm. */
export type ChoiceOptions = {
  /** Keep the selection, and record it at once. */
  readonly withValidation?: boolean;
  /** The view is leaving the screen: record at once, and don't keep the selection. */
  readonly needImmediateValidation?: boolean;
};

type OnChoiceSelected = (choices: readonly SelectedChoice[], options?: ChoiceOptions) => void;

/** What every answer view is given. A view only reports: the screen that holds it keeps and records the answer. */
export type AnswerViewProps = {
  question: Question;
  design: Design;
  onChoiceSelected: OnChoiceSelected;
  /** Orders the choices. The feedback must be given the same. */
  randomSeed?: number;
  /** The question is the one on screen. */
  isActiveIndex?: boolean;
  feedbackIsVisible?: boolean;
  questionIsAnswered?: boolean;
  /** The question's choices that the recorded answer selected. */
  answeredChoices?: readonly Choice[];
  /** An exam: there is no feedback, and the answer may be changed. */
  isEvaluation?: boolean;
  isLive?: boolean;
  isDisabled?: boolean;
};

/** A participant of a live session, with their answer to one question. */
export type QuestionRankingLine = SessionRankingLine & { readonly results?: readonly AnswerResult[] };

/** What every feedback and every live result is given. */
export type FeedbackProps = {
  question: Question;
  design: Design;
  /** Missing for a presenter, and for a participant who did not answer. */
  answer?: Maybe<Answer>;
  isActiveIndex?: boolean;
  /** For both faces of the card. */
  innerStyle?: StyleProp<ViewStyle>;
  hideFeedbackNextButton?: boolean;
  disableAnimations?: boolean;
  onNext?: () => void;
  randomSeed?: number;
  questionStats?: Maybe<SessionAnswerStats>;
  questionRankings?: readonly QuestionRankingLine[];
  currentUserId?: Id;
  isPresenter?: boolean;
  isNeutralQuestion?: boolean;
};
