import { type ComponentProps, useState } from 'react';
import { isRetryOf } from '#/models/progress/attempts';
import type { LessonActive } from '#/models/progress/lessonActive';
import { getAnswer } from '#/models/progress/recordedAnswers';
import { isQuestionAnswered } from '#/models/quizz/rules/answerChecks';
import { QuizzQuestionContainer } from './QuizzQuestionContainer';

type Props = ComponentProps<typeof QuizzQuestionContainer> & { lessonActive: LessonActive };

/** An answered question begins afresh when a retry comes from another device. One that is being answered stays. */
export function AttemptQuestion(props: Props) {
  const { question, lessonActive } = props;
  const [seen, setSeen] = useState({ attempt: lessonActive, round: 0 });
  if (seen.attempt !== lessonActive) {
    const isAskedAgain =
      isRetryOf(lessonActive, seen.attempt) && isQuestionAnswered(getAnswer(seen.attempt, question._id));
    setSeen({ attempt: lessonActive, round: seen.round + Number(isAskedAgain) });
  }
  return <QuizzQuestionContainer key={seen.round} {...props} />;
}
