import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function MergeAccountErrorModal({ onClose }: { onClose: () => void }) {
  return <PlaceholderModal feature="Your accounts could not be merged" onClose={onClose} />;
}
