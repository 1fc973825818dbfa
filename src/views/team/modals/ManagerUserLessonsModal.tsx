/*
 * Lists lessons with their results in a modal, for reading only: the rows have no press handler,
 * and closing is the sole action.
 */
import { useState } from 'react';
import { useTranslation } from '#/i18n/useTranslation';
import type { PortalProps } from '#/models/portals/portalProps';
import { ChooserFrame } from '#/views/components/modals/ChooserFrame';
import { ListTitle } from './ListTitle';
import { ManagerUserLessonItem } from './ManagerUserLessonItem';

/** How one user has done in each lesson of a track. */
export function ManagerUserLessonsModal({ data, onClose }: PortalProps['manager-user-lessons-modal']) {
  const title = useTranslation()('global-user:team.lessonModalTitle');
  // Keeps the lessons it was opened with. A later change of the data prop is ignored while the
  // modal stays mounted, so the list does not change or empty under the reader; showing other
  // lessons takes a new mount.
  const [lessons] = useState(data);
  return (
    <ChooserFrame
      label={title}
      entries={lessons}
      keyOf={({ _id }) => _id}
      nameOf={(lesson) => lesson.title}
      maxWidth={480}
      onClose={onClose}
      renderHeader={(dismiss) => <ListTitle title={title} onClose={dismiss} />}
      renderRow={(lesson) => <ManagerUserLessonItem item={lesson} bottomBorder />}
    />
  );
}
