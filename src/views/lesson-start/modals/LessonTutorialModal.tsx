import { useAppDispatch } from '#/core/store/hooks';
import { dismissTutorialLesson } from '#/services/auth/sessionActions';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LessonTutorialModal() {
  const dispatch = useAppDispatch();
  return <PlaceholderModal feature="Lesson tutorial" onClose={() => dispatch(dismissTutorialLesson())} />;
}
