import { Placeholder } from '../Placeholder';
import { SimpleModal } from './SimpleModal';

/** Stands where a modal will, says so, and can be closed. */
export function PlaceholderModal({ feature, onClose }: { feature: string; onClose: () => void }) {
  return (
    <SimpleModal label={feature} showCloseBtn onClose={onClose}>
      <Placeholder feature={feature} />
    </SimpleModal>
  );
}
