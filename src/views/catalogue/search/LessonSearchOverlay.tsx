import { hideSearch } from '#/services/app-context/actions';
import { useAppDispatch } from '#/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LessonSearchOverlay() {
  const dispatch = useAppDispatch();
  return <PlaceholderModal feature="Quick search" onClose={() => dispatch(hideSearch())} />;
}
