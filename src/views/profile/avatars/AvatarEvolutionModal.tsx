import { userAvatar } from '#/models/profile/avatarLevels';
import { dismissAvatarEvolution } from '#/services/auth/sessionActions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { PlaceholderModal } from '#/views/components/modals/PlaceholderModal';

export function AvatarEvolutionModal() {
  const dispatch = useAppDispatch();
  const avatar = useAppSelector(userAvatar);
  if (!avatar) return null;
  return <PlaceholderModal feature="Your new level" onClose={() => dispatch(dismissAvatarEvolution(avatar))} />;
}
