import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function MergeAccountMailValidationModal({ onClose }: { onClose: () => void }) {
  return <PlaceholderModal feature="Merging your accounts" onClose={onClose} />;
}
