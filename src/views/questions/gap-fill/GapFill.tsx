import type { Answer } from '#/models/quizz/answer';
import type { Maybe } from '#/models/types';
import { PlaceholderQuestion } from '../frame/placeholders';
import type { AnswerViewProps } from '../questionProps';

type Props = AnswerViewProps & { answer?: Maybe<Answer>; hideInstruction?: boolean; isActive?: boolean };

export function GapFillQuestion(props: Props) {
  return <PlaceholderQuestion {...props} feature="Gap fill" />;
}
