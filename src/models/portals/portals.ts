/*
 * Names the kinds of portals, ranks them and types the entry that the store keeps for an open one.
 * The names are the keys of `PortalProps`, so a kind added here needs its props there as well, or
 * `PortalEntry` no longer compiles.
 */
import type { PortalProps } from './portalProps';

/** The overlays that any part of the app can open without navigating. */
export const PORTALS = {
  LESSON_INTERMEDIARY_MODAL: 'lesson-intermediary-modal',
  APP_MEMBER_SELECTION: 'app-member-selection',
  AVATAR_EVOLUTION: 'avatar-evolution',
  DELETION_MODAL: 'deletion-modal',
  LESSON_SHARE_MODAL: 'lesson-share-modal',
  TIPS_SHARE_MODAL: 'tips-share-modal',
  MANAGER_GROUPS_MODAL: 'manager-groups-modal',
  MANAGER_USER_LESSONS_MODAL: 'manager-user-lessons-modal',
  ELEMENT_CHOOSER: 'element-chooser',
  CONFIRM_MODAL: 'confirm-modal',
  CATEGORY_CHOOSER: 'category-modal',
  FILTERS_CHOOSER: 'filters-modal',
  AVATARS_MODAL: 'avatars-modal',
  MERGE_ACCOUNT_RECONNECT: 'merge-account-reconnect',
  SSO_LOGIN: 'sso-login',
  SCORM_CLOSE_MODAL: 'scorm-close-modal',
  LIVE_TUTORIAL_MODAL: 'live-tutorial-modal',
  EDIT_PARTICIPATION_MODAL: 'edit-participation-modal',
  ADD_TO_PLAYLIST: 'add-to-playlist',
  TEAM_USER_FIELDS_MODAL: 'team-user-fields-modal',
  TEAM_USER_DELETE_MODAL: 'team-user-delete-modal',
  TOAST: 'toast',
  LOADING_MODAL: 'loading-modal',
  SCAN_MODAL: 'scan-modal',
} as const;

/**
 * The union of the string values, not of the constant names. It relies on `as const`: without that
 * it would widen to `string`.
 */
export type PortalType = (typeof PORTALS)[keyof typeof PORTALS];

/** Of the open portals the most severe one shows. A kind that isn't listed has severity 1. */
export const PORTALS_SEVERITY: Readonly<Partial<Record<PortalType, number>>> = {
  [PORTALS.APP_MEMBER_SELECTION]: 100,
  [PORTALS.AVATAR_EVOLUTION]: 9,
};

/**
 * Mapped kind by kind and then indexed, which gives a union of entries rather than one entry with
 * loose props. Checking `type` therefore narrows `props` to those of the same kind.
 */
export type PortalEntry<Type extends PortalType = PortalType> = {
  [Kind in Type]: { readonly type: Kind; readonly severity: number; readonly props: PortalProps[Kind] };
}[Type];
