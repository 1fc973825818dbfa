import type { PortalEntry } from '#/models/portals/portals';
import { canShowAvatarEvolutionPortal } from '#/models/portals/selectors';
import { useAppSelector } from '#/store/hooks';
import { MergeAccountDoneModal } from '#/views/auth/merge/MergeAccountDoneModal';
import { MergeAccountErrorModal } from '#/views/auth/merge/MergeAccountErrorModal';
import { MergeAccountMailValidationModal } from '#/views/auth/merge/MergeAccountMailValidationModal';
import { ChooseDeviceTypeModal } from '#/views/components/system-modals/ChooseDeviceTypeModal';
import { IdentityCheckModal } from '#/views/components/system-modals/IdentityCheckModal';
import { NeedLoginModal } from '#/views/components/system-modals/NeedLoginModal';
import { PermissionModal } from '#/views/components/system-modals/PermissionModal';
import { LessonTutorialModal } from '#/views/lesson-start/modals/LessonTutorialModal';
import { drawSignedInPortal } from '#/views/overlays/signedInPortals';
import { AvatarEvolutionModal } from '#/views/profile/avatars/AvatarEvolutionModal';
import { DueAccountValidation } from './DueAccountValidation';
import type { OverlayKind } from './getDueOverlay';

type Props = { kind: Exclude<OverlayKind, 'terms-due' | 'terms'> | undefined; portal: PortalEntry | null | undefined };

/** The overlay that is due, else the current portal, else the news of a new avatar. */
export function SignedInOverlay({ kind, portal }: Props) {
  const hasNewAvatar = useAppSelector(canShowAvatarEvolutionPortal);

  switch (kind) {
    case 'need-login':
      return <NeedLoginModal />;
    case 'identity-check':
      return <IdentityCheckModal />;
    case 'device-type':
      return <ChooseDeviceTypeModal />;
    case 'permission':
      return <PermissionModal />;
    case 'account-validation':
      return <DueAccountValidation />;
    case 'merge-done':
      return <MergeAccountDoneModal />;
    case 'merge-error':
      return <MergeAccountErrorModal />;
    case 'merge-mail-validation':
      return <MergeAccountMailValidationModal />;
    case 'lesson-tutorial':
      return <LessonTutorialModal />;
    case undefined:
      return (portal && drawSignedInPortal(portal)) ?? (hasNewAvatar ? <AvatarEvolutionModal /> : null);
  }
}
