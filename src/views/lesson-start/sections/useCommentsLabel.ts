import { useTranslation } from '#/i18n/useTranslation';
import { getNbDiscussions } from '#/models/discussions/posts';
import { selectCommentFromLessonId } from '#/models/discussions/selectors';
import type { Lesson } from '#/models/lessons/lesson';
import { useAppSelector } from '#/store/hooks';

export function useCommentsLabel(lesson: Lesson) {
  const t = useTranslation();
  const count = useAppSelector((state) => getNbDiscussions(selectCommentFromLessonId(state, lesson._id)));
  return t('global-user:countComments', { count });
}
