import { getGapFillGoodAnswerMap } from '#/models/quizz/rules/gapFill';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import type { FeedbackProps } from '../questionProps';
import { GapFillText } from './GapFillText';

export function GapFillFeedback(props: FeedbackProps) {
  const { question } = props;
  return (
    <JudgedFeedback {...props}>
      <GapFillText disabled question={question} answers={getGapFillGoodAnswerMap(question)} />
    </JudgedFeedback>
  );
}
