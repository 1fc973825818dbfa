import { useTranslation } from '#/core/i18n/useTranslation';
import { useAppSelector } from '#/core/store/hooks';
import { getNbDiscussions } from '#/models/discussions/posts';
import { selectCommentFromLessonId } from '#/models/discussions/selectors';
import type { Lesson } from '#/models/lessons/lesson';

export function useCommentsLabel(lesson: Lesson) {
  const t = useTranslation();
  const count = useAppSelector((state) => getNbDiscussions(selectCommentFromLessonId(state, lesson._id)));
  return t('global-user:countComments', { count });
}
