import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { getLessonDiagnosticsQuizz } from '#/models/lessons/lessonQuestions';
import { goBack } from '#/navigation/navigationService';
import { useDesign } from '#/views/components/theme/useDesign';
import { DiagnosticResults } from '../diagnostic/DiagnosticResults';
import { useLessonScreenProps } from '../useLessonScreenProps';

export function LessonDiagnosticSummary() {
  const { lesson } = useLessonScreenProps();
  return lesson && <LessonDiagnostics lesson={lesson} onPress={goBack} />;
}

/** All the self-evaluations of a lesson in one graph. */
export function LessonDiagnostics({ lesson, onPress }: { lesson: Lesson; onPress: () => void }) {
  const t = useTranslation();
  return (
    <DiagnosticResults
      lesson={lesson}
      quizz={getLessonDiagnosticsQuizz(lesson)}
      graphLabelText={t('global-user:lesson.chapter.quizz.diagnostic.graphTitleLesson', { lessonTitle: lesson.title })}
      design={useDesign()}
      onPress={onPress}
    />
  );
}
