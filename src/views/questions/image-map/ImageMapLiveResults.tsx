/*
 * Shows the solved picture with the statistics of correct answers under it, both inside the judged
 * feedback. The same props go to all three, and the body style only adds the spacing between them.
 */
import { StyleSheet } from 'react-native';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import { CorrectAnswerStatistics } from '../live/CorrectAnswerStatistics';
import type { FeedbackProps } from '../questionProps';
import { SolvedImageMap } from './SolvedImageMap';

export function ImageMapLiveResults(props: FeedbackProps) {
  return (
    <JudgedFeedback {...props} bodyStyle={styles.body}>
      <SolvedImageMap {...props} />
      <CorrectAnswerStatistics {...props} />
    </JudgedFeedback>
  );
}

const styles = StyleSheet.create({ body: { gap: 12, paddingHorizontal: 5, paddingBottom: 5 } });
