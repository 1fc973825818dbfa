import type { TextKey } from '#/i18n/translate';
import type { Answer } from '#/models/quizz/answer';
import type { Question } from '#/models/quizz/question';
import { isAnswerValid, isQuestionAnswered, isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import type { Maybe } from '#/models/types';
import { inactive, white, wrongColor } from '#/views/components/theme/palette';

export const RIGHT_ANSWER_COLOR = '#00D793';

type Verdict = { readonly bgColor: string; readonly textColor: string; readonly textKey: TextKey };

/** What the result bar says, and in which colours. */
export function getVerdict(question: Question, answer: Maybe<Answer>, answerValid: boolean): Verdict {
  const unlessUnanswered = (textKey: TextKey): TextKey =>
    isQuestionAnswered(answer) ? textKey : 'global-user:lesson.chapter.quizz.noAnswerTitle';

  if (isQuestionNeutral(question)) {
    return { ...GREY, textKey: unlessUnanswered('global-user:lesson.chapter.quizz.neutralAnswerTitle') };
  }
  if (answerValid) return { ...GREEN, textKey: 'global-user:lesson.chapter.quizz.goodAnswerTitle' };
  return { ...RED, textKey: unlessUnanswered('global-user:lesson.chapter.quizz.badAnswerTitle') };
}

/** A neutral question has nothing to correct, even when its time ran out. */
export function judgeAnswer(question: Question, answer: Maybe<Answer>) {
  const isNeutral = isQuestionNeutral(question);
  return { isNeutral, isValid: isNeutral || isAnswerValid(question, answer) };
}

const GREY = { bgColor: inactive, textColor: '#515871' };
const GREEN = { bgColor: RIGHT_ANSWER_COLOR, textColor: white };
const RED = { bgColor: wrongColor, textColor: white };

/** A presenter was not asked, and their screen may be on the wall. */
export const PRESENTER_VERDICT: Verdict = { ...GREY, textKey: 'global-user:live.result' };
