import { type ComponentProps, useState } from 'react';
import { isRetryOf } from '#/models/progress/attempts';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getAnswer } from '#/models/progress/recordedAnswers';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import { QuizzQuestionContainer } from './QuizzQuestionContainer';

type Props = ComponentProps<typeof QuizzQuestionContainer> & { lessonActive: LessonActive; livesLeft: number };

/**
 * Begins afresh when a life was lost, or when a retry from another device has taken its answer away. What is being
 * answered stays through such a retry, and becomes its answer.
 */
export function AttemptQuestion(props: Props) {
  const { question, lessonActive, livesLeft } = props;
  const [seen, setSeen] = useState({ lessonActive, livesLeft, round: 0 });
  if (seen.lessonActive !== lessonActive) {
    const isAskedAgain = isRetryOf(lessonActive, seen.lessonActive)
      ? isQuestionAnswered(getAnswer(seen.lessonActive, question._id))
      : livesLeft < seen.livesLeft;
    setSeen({ lessonActive, livesLeft, round: seen.round + Number(isAskedAgain) });
  }
  return <QuizzQuestionContainer key={seen.round} {...props} />;
}
