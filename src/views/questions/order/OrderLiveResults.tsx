import { StyleSheet } from 'react-native';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import { CorrectAnswerStatistics } from '../live/CorrectAnswerStatistics';
import type { FeedbackProps } from '../questionProps';
import { RightOrder } from './RightOrder';

export function OrderLiveResults(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} bodyStyle={styles.body}>
      <RightOrder {...props} isRaised />
      <CorrectAnswerStatistics {...props} />
    </JudgedFeedback>
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: 5, paddingBottom: 5 } });
