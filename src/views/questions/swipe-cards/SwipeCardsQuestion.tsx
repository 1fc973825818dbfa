import { PlaceholderQuestion } from '../frame/placeholders';
import type { AnswerViewProps } from '../questionProps';

type Props = AnswerViewProps & { useNeutralFeedbackBgColor?: boolean; hasBottomBar?: boolean };

export function SwipeCardsQuestion(props: Props) {
  return <PlaceholderQuestion {...props} feature="Swipe cards" />;
}
