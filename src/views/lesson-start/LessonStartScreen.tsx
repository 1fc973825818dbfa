import type { MainScreenProps } from '#/navigation/routes/routeParams';
import { PausedWhileCovered } from '#/views/components/page/PausedWhileCovered';
import { LessonStartPage } from './LessonStartPage';

export function LessonStartScreen({ route }: MainScreenProps<'LessonStart'>) {
  // A link may lack its query.
  const lessonId = route.params?.lessonId ?? '';
  // Opening a prerequisite changes this route's lesson. The open tab, a typed code and an error belong to the old one.
  return (
    <PausedWhileCovered>
      <LessonStartPage key={lessonId} lessonId={lessonId} />
    </PausedWhileCovered>
  );
}
