/*
 * Answers what an authorisation lets its owner see of the statistics. `reaches` makes a rule that
 * holds when a scope has one of the listed values, so a missing scope is refused. Tracks follow
 * rules of their own, and the last functions read raw values and id lists.
 */
import { EMPTY_LIST } from '#/models/helpers/collections';
import type { Id, Maybe } from '#/models/types';
import { rulesOf, type StatisticsRights, type StatisticsScope } from './authorisation';

const rule = rulesOf<StatisticsRights>();

export const checkStatRightValue = rule((rights, scope: StatisticsScope, value: string) => rights[scope] === value);

const reaches = (scope: StatisticsScope, ...values: string[]) =>
  rule((rights) => values.some((value) => checkStatRightValue(rights, scope, value)));

export const canViewGlobalStats = reaches('global', 'all', 'restricted', 'own');

export const canViewCapsuleStats = reaches('capsules', 'all', 'restricted');
export const canViewOwnCapsuleStats = reaches('capsules', 'own');
export const hasCapsulesStatsAccess = reaches('capsules', 'all', 'restricted', 'own');

export const canViewUsersStats = reaches('users', 'all', 'restricted');
export const canViewOwnUsersStats = reaches('users', 'own');
export const canViewRestrictedUsersStats = reaches('users', 'restricted');
export const hasUsersStatsAccess = reaches('users', 'all', 'restricted', 'own');

/** Unlike the other scopes, tracks are open unless the rights close them. */
export const hasTracksStatsAccess = rule(({ tracks }) => tracks !== 'none');

const isRestrictedToTracks = reaches('tracks', 'restricted_tracks', 'restricted_tracks_groups');

/**
 * A restricted scope needs the id on the list: 'restricted_tracks' with ['red'] shows red and not
 * blue. Other values leave the decision to the general track rule.
 */
export const hasTrackStatsAccess = rule((rights, trackId: Id) =>
  isRestrictedToTracks(rights) ? rights.tracksRestrictedTracks?.includes(trackId) : hasTracksStatsAccess(rights),
);

/**
 * Disabled or missing rights both read as undefined.
 */
export const getstatisticsRightsValue = <Key extends keyof StatisticsRights>(
  rights: Maybe<StatisticsRights>,
  key: Key,
) => (rights?.enabled ? rights[key] : undefined);

/**
 * The scope forms the key, so 'global' reads `globalRestrictedGroups`.
 */
export const getStatRestrictedGroupsIds = (rights: Maybe<StatisticsRights>, scope: StatisticsScope): readonly Id[] =>
  rights?.[`${scope}RestrictedGroups`] ?? EMPTY_LIST;

export const getStatTracksRestrictedTracksIds = (rights: Maybe<StatisticsRights>): readonly Id[] =>
  rights?.tracksRestrictedTracks ?? EMPTY_LIST;
