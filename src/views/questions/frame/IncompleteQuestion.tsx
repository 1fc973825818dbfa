/*
 * Shows the title, if there is one, above a notice that lets the learner move on.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { BAND_HEIGHT } from '../bottom-bar/barSizes';
import type { AnswerViewProps } from '../questionProps';
import { QuestionHeader } from './QuestionHeader';
import { SkipNotice } from './SkipNotice';

/** In place of a question that its author has not finished. */
export function IncompleteQuestion(props: AnswerViewProps) {
  // The header stops being active once the feedback is visible, so that a sound in the title
  // doesn't play on beneath it.
  const { question, design } = props;
  const t = useTranslation();
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.content}>
      {!!question.title && (
        <QuestionHeader
          question={question}
          design={design}
          isActive={props.isActiveIndex && !props.feedbackIsVisible}
        />
      )}
      <SkipNotice {...props} reason={t('global-user:lesson.chapter.quizz.unanswerable.incomplete')} />
    </ScrollView>
  );
}

/**
 * `flexGrow` gives the notice the spare height to centre itself in, and the padding keeps a band's
 * height free at the bottom.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: BAND_HEIGHT } });
