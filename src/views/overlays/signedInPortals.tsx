import type { ReactElement } from 'react';
import { PORTALS, type PortalEntry } from '#/models/portals/portals';
import { MergeAccountReconnectModal } from '../auth/merge/MergeAccountReconnectModal';
import { AppMemberSelectionWithProps } from '../auth/organisation/AppMemberSelectionWithProps';
import { SsoLoginModal } from '../auth/sso/SsoLoginModal';
import { ScanModal } from '../catalogue/scanner/ScanModal';
import { FiltersChooserModal } from '../components/filters/FiltersChooserModal';
import { CategoryChooserModal } from '../components/modals/CategoryChooserModal';
import { ChapterScormCloseModal } from '../components/modals/ChapterScormCloseModal';
import { ElementChooserModal } from '../components/modals/ElementChooserModal';
import { ConfirmModal } from '../components/system-modals/ConfirmModal';
import { DeletionModal } from '../components/system-modals/DeletionModal';
import { LoadingModal } from '../components/system-modals/LoadingModal';
import { AddToPlaylistModal } from '../lesson-start/modals/AddToPlaylistModal';
import { LessonIntermediaryModal } from '../lesson-start/modals/LessonIntermediaryModal';
import { LiveTutorialModal } from '../lesson-start/modals/LiveTutorialModal';
import { AvatarsModal } from '../profile/avatars/AvatarsModal';
import { EditParticipationModal } from '../sessions/registration/EditParticipationModal';
import { LessonShareModal, TipsShareModal } from '../sharing/shareModals';
import { ManagerGroupsModal } from '../team/modals/ManagerGroupsModal';
import { ManagerUserLessonsModal } from '../team/modals/ManagerUserLessonsModal';
import { TeamUserDeleteModal } from '../team/modals/TeamUserDeleteModal';
import { TeamUserFieldsModal } from '../team/modals/TeamUserFieldsModal';

/** The modal of a portal. Only the signed-in code may import this: it brings every modal with it. */
export function drawSignedInPortal(portal: PortalEntry): ReactElement | null {
  switch (portal.type) {
    // Each opening is a new question, also when it follows the closing of the previous one at once.
    case PORTALS.CONFIRM_MODAL:
      return <ConfirmModal key={openingKey(portal)} {...portal.props} />;
    case PORTALS.DELETION_MODAL:
      return <DeletionModal key={openingKey(portal)} {...portal.props} />;
    case PORTALS.ELEMENT_CHOOSER:
      return <ElementChooserModal key={openingKey(portal)} {...portal.props} />;
    case PORTALS.CATEGORY_CHOOSER:
      return <CategoryChooserModal key={openingKey(portal)} {...portal.props} />;
    case PORTALS.SCORM_CLOSE_MODAL:
      return <ChapterScormCloseModal key={openingKey(portal)} {...portal.props} />;
    case PORTALS.LOADING_MODAL:
      return <LoadingModal key={openingKey(portal)} {...portal.props} />;

    // Opening one of these again only gives it new props.
    case PORTALS.FILTERS_CHOOSER:
      return <FiltersChooserModal {...portal.props} />;
    case PORTALS.APP_MEMBER_SELECTION:
      return <AppMemberSelectionWithProps {...portal.props} />;
    case PORTALS.LESSON_INTERMEDIARY_MODAL:
      return <LessonIntermediaryModal {...portal.props} />;
    case PORTALS.LESSON_SHARE_MODAL:
      return <LessonShareModal {...portal.props} />;
    case PORTALS.TIPS_SHARE_MODAL:
      return <TipsShareModal {...portal.props} />;
    case PORTALS.LIVE_TUTORIAL_MODAL:
      return <LiveTutorialModal {...portal.props} />;
    case PORTALS.EDIT_PARTICIPATION_MODAL:
      return <EditParticipationModal {...portal.props} />;
    case PORTALS.ADD_TO_PLAYLIST:
      return <AddToPlaylistModal {...portal.props} />;
    case PORTALS.SCAN_MODAL:
      return <ScanModal {...portal.props} />;
    case PORTALS.AVATARS_MODAL:
      return <AvatarsModal {...portal.props} />;
    case PORTALS.MANAGER_GROUPS_MODAL:
      return <ManagerGroupsModal {...portal.props} />;
    case PORTALS.MANAGER_USER_LESSONS_MODAL:
      return <ManagerUserLessonsModal {...portal.props} />;
    case PORTALS.TEAM_USER_FIELDS_MODAL:
      return <TeamUserFieldsModal {...portal.props} />;
    case PORTALS.TEAM_USER_DELETE_MODAL:
      return <TeamUserDeleteModal {...portal.props} />;
    case PORTALS.MERGE_ACCOUNT_RECONNECT:
      return <MergeAccountReconnectModal />;
    case PORTALS.SSO_LOGIN:
      return <SsoLoginModal />;

    case PORTALS.AVATAR_EVOLUTION:
    case PORTALS.TOAST:
      return null;
  }
}

const openingKeys = new WeakMap<PortalEntry, number>();
let openingCount = 0;

function openingKey(portal: PortalEntry) {
  if (!openingKeys.has(portal)) openingKeys.set(portal, ++openingCount);
  return openingKeys.get(portal);
}
