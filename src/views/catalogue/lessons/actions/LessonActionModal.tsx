/*
 * Shows the actions open to a lesson in a bottom sheet, which closes on a swipe, on a press on the
 * overlay, or once an action has started.
 */
import type { Lesson } from '#/models/lessons/lesson';
import { BottomSheet, DRAGGABLE_HEIGHT } from '#/views/components/modals/BottomSheet';
import { ITEM_HEIGHT, LessonActionsList } from './LessonActionsList';
import { useLessonActions } from './useLessonActions';

export function LessonActionModal({ lesson, onClose }: { lesson: Lesson; onClose: () => void }) {
  // Read only for the number of rows: three actions add 3 * 48 = 144 to the sheet's height.
  const { kinds } = useLessonActions(lesson);
  return (
    <BottomSheet
      label={lesson.title}
      height={1.5 * DRAGGABLE_HEIGHT + kinds.length * ITEM_HEIGHT}
      onSwipeClose={onClose}
      onOverlayPress={onClose}
    >
      <LessonActionsList lesson={lesson} onTypePress={onClose} />
    </BottomSheet>
  );
}
