import { PlaceholderQuestion } from '../frame/placeholders';
import type { AnswerViewProps } from '../questionProps';

export function EvaluationQuestion(props: AnswerViewProps) {
  return <PlaceholderQuestion {...props} feature="Self-evaluation scale" />;
}
