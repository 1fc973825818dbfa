import type { PortalEntry } from '#/models/portals/portals';
import { canShowAvatarEvolutionPortal } from '#/models/portals/selectors';
import { hidePortal } from '#/services/portals/actions';
import { useAppDispatch, useAppSelector } from '#/store/hooks';
import { MergeAccountDoneModal } from '#/views/auth/merge/MergeAccountDoneModal';
import { MergeAccountErrorModal } from '#/views/auth/merge/MergeAccountErrorModal';
import { MergeAccountMailValidationModal } from '#/views/auth/merge/MergeAccountMailValidationModal';
import { OverlayBoundary } from '#/views/components/failures/OverlayBoundary';
import { ChooseDeviceTypeModal } from '#/views/components/system-modals/ChooseDeviceTypeModal';
import { IdentityCheckModal } from '#/views/components/system-modals/IdentityCheckModal';
import { NeedLoginModal } from '#/views/components/system-modals/NeedLoginModal';
import { PermissionModal } from '#/views/components/system-modals/PermissionModal';
import { LessonTutorialModal } from '#/views/lesson-start/modals/LessonTutorialModal';
import { drawSignedInPortal } from '#/views/overlays/signedInPortals';
import { AvatarEvolutionModal } from '#/views/profile/avatars/AvatarEvolutionModal';
import { DueAccountValidation } from './DueAccountValidation';
import type { OverlayKind } from './getDueOverlay';

type Kind = Exclude<OverlayKind, 'terms-due' | 'terms'>;
type GateKind = 'need-login' | 'identity-check' | 'account-validation';
type Props = { kind: Kind | undefined; portal: PortalEntry | null | undefined; onFailure?: () => void };

/** The overlay that is due, else the current portal, else the news of a new avatar. */
export function SignedInOverlay({ kind, portal, onFailure }: Props) {
  const dispatch = useAppDispatch();
  const hasNewAvatar = useAppSelector(canShowAvatarEvolutionPortal);

  if (kind === 'need-login' || kind === 'identity-check' || kind === 'account-validation') return drawGate(kind);
  if (kind) {
    return (
      <OverlayBoundary key={kind} onFailure={onFailure}>
        {drawQuestion(kind)}
      </OverlayBoundary>
    );
  }
  const modal = portal && drawSignedInPortal(portal);
  if (modal) {
    return (
      <OverlayBoundary key={portal.type} onFailure={() => dispatch(hidePortal(portal.type))}>
        {modal}
      </OverlayBoundary>
    );
  }
  return hasNewAvatar ? (
    <OverlayBoundary key="avatar">
      <AvatarEvolutionModal />
    </OverlayBoundary>
  ) : null;
}

/** These hold back somebody who may not go on, so they have no boundary that would let them pass. */
function drawGate(kind: GateKind) {
  switch (kind) {
    case 'need-login':
      return <NeedLoginModal />;
    case 'identity-check':
      return <IdentityCheckModal />;
    case 'account-validation':
      return <DueAccountValidation />;
  }
}

function drawQuestion(kind: Exclude<Kind, GateKind>) {
  switch (kind) {
    case 'device-type':
      return <ChooseDeviceTypeModal />;
    case 'permission':
      return <PermissionModal />;
    case 'merge-done':
      return <MergeAccountDoneModal />;
    case 'merge-error':
      return <MergeAccountErrorModal />;
    case 'merge-mail-validation':
      return <MergeAccountMailValidationModal />;
    case 'lesson-tutorial':
      return <LessonTutorialModal />;
  }
}
