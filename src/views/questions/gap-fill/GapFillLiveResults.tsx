import { StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { getGapFillGoodAnswerMap } from '#/models/quizz/rules/gapFill';
import { FeedbackQuestionTitle } from '../feedback/FeedbackQuestionTitle';
import { JudgedFeedback } from '../feedback/JudgedFeedback';
import { CorrectAnswerStatistics } from '../live/CorrectAnswerStatistics';
import type { FeedbackProps } from '../questionProps';
import { GapFillText } from './GapFillText';

export function GapFillLiveResults(props: FeedbackProps) {
  const { question, design } = props;
  const title = useTranslation()('global-user:lesson.chapter.quizz.gapfill.title');
  return (
    <JudgedFeedback {...props} bodyStyle={styles.body}>
      <FeedbackQuestionTitle question={{ ...question, title }} design={design} />
      <GapFillText disabled question={question} answers={getGapFillGoodAnswerMap(question)} style={styles.sentence} />
      <CorrectAnswerStatistics {...props} />
    </JudgedFeedback>
  );
}

const styles = StyleSheet.create({
  body: { justifyContent: 'space-between', paddingHorizontal: 5, paddingTop: 0 },
  sentence: { padding: 16 },
});
