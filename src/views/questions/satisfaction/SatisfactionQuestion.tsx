import { PlaceholderQuestion } from '../frame/placeholders';
import type { AnswerViewProps } from '../questionProps';

export function SatisfactionQuestion(props: AnswerViewProps) {
  return <PlaceholderQuestion {...props} feature="Satisfaction scale" />;
}
