/*
 * Tells which groups and tracks a creator may give lessons to, change or create, and which outputs
 * and publishing are open to them. Rules built with `rule` need the family to be enabled, and
 * those that take an id pass when the matching "all" flag is set or the id is listed. The three
 * functions at the end skip the enabled check.
 */
import type { Id, Maybe } from '#/models/types';
import { type DiffusionRights, rulesOf } from './authorisation';

const rule = rulesOf<DiffusionRights>();

// "Access" is the right to give lessons to a group or a track; "managing", the right to change it.

export const hasGroupCreationAccess = rule((may) => may.canCreate);
export const hasAllGroupAccess = rule((may) => may.accessAll);
/**
 * The right to create groups counts here by itself, even while no group is listed.
 */
export const hasSomeGroupsAccess = rule((may) => may.accessAll || may.accessingGroupIds?.length || may.canCreate);
export const hasGroupAccess = rule((may, id: Id) => may.accessAll || may.accessingGroupIds?.includes(id));
export const hasGroupModificationAccess = rule((may, id: Id) => may.manageAll || may.managingGroupIds?.includes(id));
export const accessNotificationGroups = rule((may) => may.notifyGroupsIds);
/**
 * `noGroupsAccess` overrides all the other flags. `canCreate` needs at least one accessible group
 * here: alone, with an empty `accessingGroupIds`, it satisfies `hasSomeGroupsAccess` but not this
 * rule.
 */
export const hasAnyGroupDiffusionAccess = rule(
  (may) =>
    !may.noGroupsAccess &&
    (may.accessAll ||
      may.manageAll ||
      may.notifyAll ||
      (may.canCreate && may.accessingGroupIds?.length) ||
      may.managingGroupIds?.length ||
      may.notifyGroupsIds?.length),
);

export const hasTrackCreationAccess = rule((may) => may.canCreateTrack);
export const hasTrackDiffusionAccess = rule(
  (may, id: Id) => may.accessAllTracks || may.accessingTrackIds?.includes(id),
);
export const hasTrackManagingAccess = rule((may, id: Id) => may.manageAllTracks || may.managingTrackIds?.includes(id));
export const hasTrackModificationAccess = hasTrackManagingAccess;
export const hasAnyTrackDiffusionAccess = rule(
  (may) =>
    may.accessAllTracks ||
    may.manageAllTracks ||
    may.canCreateTrack ||
    may.accessingTrackIds?.length ||
    may.managingTrackIds?.length,
);

export const hasPublishToCatalogRights = rule((may) => may.publishToCatalog);
export const canExportScorm = rule(({ outputs }) => outputs?.scorm);
export const shouldDisplayWebappLinks = rule(({ outputs }) => outputs?.web);
export const shouldDisplayAppLinks = rule(({ outputs }) => outputs?.application);

// The bare flags, as a form shows them: whether or not the family is enabled.

export const canCreateGroups = (rights: Maybe<DiffusionRights>) => Boolean(rights?.canCreate);
/**
 * With `enabled: false` and `canCreateTrack: true` this is true, while `hasTrackCreationAccess` is
 * false.
 */
export const canCreateTracks = (rights: Maybe<DiffusionRights>) => Boolean(rights?.canCreateTrack);
export const canPublishToCatalog = (rights: Maybe<DiffusionRights>) => Boolean(rights?.publishToCatalog);
