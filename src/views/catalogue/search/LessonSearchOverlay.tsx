import { hideSearch } from '#/core/app-context/actions';
import { useAppDispatch } from '#/core/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function LessonSearchOverlay() {
  const dispatch = useAppDispatch();
  return <PlaceholderModal feature="Quick search" onClose={() => dispatch(hideSearch())} />;
}
