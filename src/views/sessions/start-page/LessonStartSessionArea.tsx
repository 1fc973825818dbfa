import type { LessonSession } from '#/models/sessions/lessonSession';
import { Placeholder } from '#/views/components/Placeholder';
import { LessonStartSideImageCard } from '#/views/lesson-start/large/LessonStartSideImageCard';
import { LARGE_SESSIONS_SIDE_BAR_WIDTH } from '#/views/lesson-start/layoutConstants';
import type { BlockProps } from '#/views/lesson-start/useLessonStartProps';

type Props = BlockProps<'design' | 'user'> & {
  session: LessonSession | undefined;
  nbrOfAvailableSessions: number;
  hideTitle: boolean;
  onSeeOtherDatesPress: () => void;
};

export function LessonStartSessionArea({ lesson }: Props) {
  return (
    <LessonStartSideImageCard lesson={lesson} width={LARGE_SESSIONS_SIDE_BAR_WIDTH}>
      <Placeholder feature="Registration" />
    </LessonStartSideImageCard>
  );
}
