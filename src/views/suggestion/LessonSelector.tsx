/*
 * Ties a list of lessons to a chooser box with a translated placeholder; it keeps no choice
 * itself, but reports it through `onChoose` and shows whatever `currentLesson` the parent hands
 * back.
 */
import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson, Lessons } from '#/models/lessons/lesson';
import type { ChooserEntry } from '#/models/portals/portalProps';
import { ChooserBox } from '#/views/components/select/ChooserBox';

type Props = { lessons: Lessons; currentLesson?: Lesson; onChoose: (item: ChooserEntry) => void };

export function LessonSelector({ lessons, currentLesson, onChoose }: Props) {
  const placeholder = useTranslation()('global-user:contentSuggest.selectLesson');
  return <ChooserBox records={lessons} current={currentLesson} placeholder={placeholder} onChoose={onChoose} />;
}
