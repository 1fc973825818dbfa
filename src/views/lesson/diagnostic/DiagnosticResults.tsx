import { useEffect, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import type { Design } from '#/models/design/design';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonsActiveHistory } from '#/models/progress/selectors';
import type { DiagnosticTheme, Quizz } from '#/models/quizz/quizz';
import { fetchLessonsActiveHistory } from '#/services/lessons/actions';
import { fireAndForget } from '#/services/request/fireAndForget';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { RoundedButton } from '#/views/components/buttons/RoundedButton';
import { Text } from '#/views/components/text/Text';
import { bodyText, white } from '#/views/components/theme/palette';
import { ElevatedCard } from '#/views/questions/feedback/ElevatedCard';
import { FocusArea } from '#/views/questions/frame/FocusArea';
import { DiagnosticGraphCarousel } from './DiagnosticGraphCarousel';
import { ThemeDetailModal } from './ThemeDetailModal';

type Props = {
  design: Design;
  lesson: Lesson;
  /** Several quizzes make one chart. */
  quizz: Quizz | readonly Quizz[];
  graphLabelText: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

const MAX_ATTEMPTS = 6;

/** The learner's results, and those of their earlier attempts. Covers the view that it is mounted in. */
export function DiagnosticResults({ design, lesson, quizz, graphLabelText, style, onPress }: Props) {
  const t = useTranslation();
  const dispatch = useAppDispatch();
  const lessonId = lesson._id;
  const lessonsActive = useAppSelector((state) => getLessonsActiveHistory(state, lessonId, MAX_ATTEMPTS));
  const [selectedTheme, setSelectedTheme] = useState<DiagnosticTheme>();
  const title = t('global-user:lesson.chapter.quizz.diagnostic.diagnosticEnd');

  useEffect(() => {
    fireAndForget(dispatch(fetchLessonsActiveHistory(lessonId)));
  }, [dispatch, lessonId]);

  return (
    <FocusArea label={title} isInFront style={[StyleSheet.absoluteFill, styles.cover, style]}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <View style={styles.heading}>
          <ElevatedCard elevation={selectedTheme ? 0 : 5} style={styles.card}>
            <Text role="heading" style={[styles.text, styles.title]}>
              {title}
            </Text>
            <Text style={styles.text}>{t('global-user:lesson.chapter.quizz.diagnostic.diagnosticEndDetails')}</Text>
          </ElevatedCard>
        </View>
        <DiagnosticGraphCarousel
          lessonsActive={lessonsActive}
          quizz={quizz}
          titleText={graphLabelText}
          design={design}
          selectedTheme={selectedTheme}
          onTooltipPress={setSelectedTheme}
        />
        <RoundedButton
          size="large"
          text={t('global-user:lesson.chapter.button.close')}
          bgColor="rgb(85, 168, 109)"
          textColor={white}
          onPress={() => onPress()}
          btnStyle={styles.close}
        />
      </ScrollView>
      {selectedTheme && (
        <ThemeDetailModal theme={selectedTheme} design={design} onOverlayPress={() => setSelectedTheme(undefined)} />
      )}
    </FocusArea>
  );
}

const styles = StyleSheet.create({
  cover: { backgroundColor: white },
  content: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 1000,
    alignSelf: 'center',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 16,
  },
  heading: { alignSelf: 'stretch', paddingHorizontal: 16 },
  card: { gap: 4 },
  text: { textAlign: 'center', color: bodyText },
  title: { fontSize: 18, fontWeight: 'bold' },
  close: { width: '90%', maxWidth: 290 },
});
