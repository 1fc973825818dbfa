import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function MergeAccountDoneModal({ onClose }: { onClose: () => void }) {
  return <PlaceholderModal feature="Your accounts have been merged" onClose={onClose} />;
}
