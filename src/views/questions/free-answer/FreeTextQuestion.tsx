import type { WindowMetrics } from '#/models/app-context/screenClasses';
import type { Answer } from '#/models/quizz/answer';
import type { Maybe } from '#/models/types';
import { PlaceholderQuestion } from '../frame/placeholders';
import type { AnswerViewProps } from '../questionProps';

type Props = AnswerViewProps & { answer?: Maybe<Answer>; hideInstruction?: boolean; dimensions?: WindowMetrics };

export function FreeTextQuestion(props: Props) {
  return <PlaceholderQuestion {...props} feature="Typed answers" />;
}
