import { Placeholder } from '#/views/components/Placeholder';
import type { BlockProps } from '#/views/lesson-start/useLessonStartProps';

type Props = BlockProps<'design' | 'sessions' | 'nextSession' | 'canShowForum' | 'canShowUserProfilePages'> & {
  isLessonLocked: boolean;
  isTablet: boolean;
  onSeeOtherDatesPress: () => void;
};

export function LessonStartMobileSessions({ lesson }: Props) {
  return <Placeholder feature={`Training sessions: ${lesson.title}`} />;
}
