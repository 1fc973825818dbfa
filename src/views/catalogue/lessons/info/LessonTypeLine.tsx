import { useTranslation } from '#/i18n/useTranslation';
import type { Lesson } from '#/models/lessons/lesson';
import { IconTextInfo } from '#/views/components/text/IconTextInfo';
import { getLessonTypeIcon, getLessonTypeLabel } from '../lessonLabels';
import type { LineProps } from './infoLines';

export function LessonTypeLine({ lesson, showLabel, ...line }: LineProps & { lesson: Lesson; showLabel?: boolean }) {
  const t = useTranslation();
  const Icon = getLessonTypeIcon(lesson.type);
  const label = getLessonTypeLabel(lesson.type);
  return Icon ? <IconTextInfo {...line} Icon={Icon} text={showLabel && label ? t(label) : undefined} /> : null;
}
