import { isQuestionNeutral } from '#/models/quizz/rules/answerChecks';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { AcceptedAnswers, TypedAnswer } from './expectedAnswers';

export function FreeTextFeedback(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} disableAnimations={false}>
      {isQuestionNeutral(props.question) ? (
        <TypedAnswer answer={props.answer} />
      ) : (
        <AcceptedAnswers question={props.question} fontSize={32} />
      )}
    </JudgedFeedback>
  );
}
