/*
 * Builds the rights of five profiles from a few shared building blocks. The deputy is the
 * administrator with less configuration, and the three narrower profiles lay their own grants over
 * closed defaults. `getAuthorisationProfileList` gathers them by name, and the `build…` functions
 * pick one family through `getProfile`. The constants at the end are shared by reference between
 * results, so a caller must copy before changing anything.
 */
import type { DiffusionRights, EditionRights, Rights } from './authorisation';

/** Ready-made rights, from which an authorisation starts. */
export type Profile = Required<Rights>;

type Options = { readonly hasOptionTips?: boolean };

/** A department has no administrator. */
export function getAuthorisationProfileList({
  hasCreatorGroup,
  ...options
}: Options & { readonly hasCreatorGroup?: boolean } = {}) {
  // Spreading `false` adds nothing, so in a department the `admin` key is absent rather than
  // undefined.
  return {
    ...(!hasCreatorGroup && { admin: admin(options) }),
    deputy: deputy(options),
    teacherConceptor: teacherConceptor(options),
    contentCreator: contentCreator(options),
    statistics: statistics(options),
  };
}

/**
 * The order of the spreads matters: `PUBLISHING` brings `publishToCatalog: false` and closed track
 * rights, so the grants have to follow it.
 */
export const admin = ({ hasOptionTips }: Options = {}): Profile => ({
  editionRights: {
    enabled: true,
    lessons: { own: { validation: false }, all: true, featuredDate: true, translation: { all: true } },
    categories: { create: true, edit: true },
    config: { creatorGroups: true, authorisations: true, design: true, userFullData: true, ITIntegration: true },
    ...(hasOptionTips && { tips: { all: true } }),
  },
  diffusionRights: {
    ...PUBLISHING,
    publishToCatalog: true,
    ...MANAGING_GROUPS,
    manageAllTracks: true,
    canCreateTrack: true,
  },
  animationRights: {
    enabled: true,
    forum: access('all'),
    notifications: access('all'),
    campaign: access('all'),
    live: { edit: 'all' },
    recommendedTracks: { enabled: true },
    reward: { canEditCertificates: true, canEditBadges: true },
  },
  statisticsRights: ALL_STATISTICS,
});

/**
 * Whatever is added to the administrator reaches the deputy too, unless it is switched off here.
 */
export function deputy(options?: Options): Profile {
  const { editionRights, ...others } = admin(options);
  // Only `creatorGroups` and `authorisations` stay true; the overrides must come after the spread
  // to win.
  const config = { ...editionRights.config, design: false, userFullData: false, ITIntegration: false };
  return { editionRights: { ...editionRights, config }, ...others };
}

/**
 * Manages groups but not tracks: `manageAllTracks`, `canCreateTrack` and `publishToCatalog` keep
 * the false of `PUBLISHING`. Campaigns stay at 'none' and `live` is absent.
 */
export const teacherConceptor = (options?: Options): Profile => ({
  editionRights: onlyLessons(
    { own: { validation: false }, all: true, featuredDate: true, translation: { own: true } },
    options,
  ),
  diffusionRights: { ...PUBLISHING, ...MANAGING_GROUPS },
  animationRights: { ...NO_ANIMATION, enabled: true, forum: access('ownCapsules'), notifications: access('all') },
  statisticsRights: ALL_STATISTICS,
});

/**
 * The one profile whose own lessons carry `validation: true`. Notifications and campaigns keep the
 * 'none' of `NO_ANIMATION`.
 */
export const contentCreator = (options?: Options): Profile => ({
  editionRights: onlyLessons(
    { own: { validation: true }, all: false, featuredDate: false, translation: { own: true } },
    options,
  ),
  diffusionRights: PUBLISHING,
  animationRights: { ...NO_ANIMATION, enabled: true, forum: access('ownCapsules') },
  statisticsRights: { enabled: true, global: 'none', capsules: 'own', users: 'none', tracks: 'none' },
});

/**
 * `onlyLessons` switches the family on, so `enabled: false` has to follow its spread.
 */
export const statistics = (options?: Options): Profile => ({
  editionRights: {
    ...onlyLessons(
      { own: { validation: false }, all: false, featuredDate: false, translation: { none: true } },
      options,
    ),
    enabled: false,
  },
  diffusionRights: NO_DIFFUSION,
  animationRights: NO_ANIMATION,
  statisticsRights: ALL_STATISTICS,
});

// A name that no profile has gives the deputy's rights.

export function buildEditionRights(profileName?: string, withoutDesign?: boolean, hasOptionTips?: boolean) {
  const { editionRights } = getProfile(profileName, hasOptionTips);
  // Copies both levels instead of writing into the profile. A profile without `config` gains one
  // that holds only `design: false`.
  return withoutDesign ? { ...editionRights, config: { ...editionRights.config, design: false } } : editionRights;
}

/**
 * The tips option only touches the edition rights, so it makes no difference to this family or the
 * two below.
 */
export const buildDiffusionRights = (profileName?: string, hasOptionTips?: boolean) =>
  getProfile(profileName, hasOptionTips).diffusionRights;

export const buildAnimationRights = (profileName?: string, hasOptionTips?: boolean) =>
  getProfile(profileName, hasOptionTips).animationRights;

export const buildStatisticsRights = (profileName?: string, hasOptionTips?: boolean) =>
  getProfile(profileName, hasOptionTips).statisticsRights;

function getProfile(name: string | undefined, hasOptionTips: boolean | undefined) {
  // `hasCreatorGroup` is not passed on, so 'admin' can be found here whatever the account.
  const profiles = getAuthorisationProfileList({ hasOptionTips });
  // Comparing own entries keeps inherited names such as 'constructor' from matching; they and
  // undefined end at the deputy.
  return Object.entries(profiles).find(([known]) => known === name)?.[1] ?? profiles.deputy;
}

/**
 * Gives no `config` at all. With the option, tips are present but refused; without it the key is
 * left out.
 */
const onlyLessons = (lessons: EditionRights['lessons'], { hasOptionTips }: Options = {}): EditionRights => ({
  enabled: true,
  lessons,
  categories: { create: false, edit: false },
  ...(hasOptionTips && { tips: { all: false } }),
});

/**
 * The const type parameter keeps the literal, so `access('all')` is typed with 'all' and not with
 * string.
 */
const access = <const Scope>(scope: Scope) => ({ edit: scope, view: scope });

/**
 * Spreads of this are shallow, so the empty arrays are the same objects in every profile.
 */
const NO_DIFFUSION: DiffusionRights = {
  enabled: false,
  accessAll: false,
  accessingGroupIds: [],
  manageAll: false,
  managingGroupIds: [],
  canCreate: false,
  notifyAll: false,
  notifyGroupsIds: [],
  accessAllTracks: false,
  accessingTrackIds: [],
  manageAllTracks: false,
  managingTrackIds: [],
  canCreateTrack: false,
  outputs: { scorm: false, web: false, application: false },
};

const PUBLISHING: DiffusionRights = {
  ...NO_DIFFUSION,
  enabled: true,
  publishToCatalog: false,
  accessAll: true,
  accessAllTracks: true,
  outputs: { scorm: true, web: true, application: true },
};

const MANAGING_GROUPS: DiffusionRights = { manageAll: true, canCreate: true, notifyAll: true };

/**
 * Calls `access` while the module loads, so it has to stay below that constant.
 */
const NO_ANIMATION: Profile['animationRights'] = {
  enabled: false,
  forum: access('none'),
  notifications: access('none'),
  campaign: access('none'),
  recommendedTracks: { enabled: false },
  reward: { canEditCertificates: false, canEditBadges: false },
};

const ALL_STATISTICS = { enabled: true, global: 'all', capsules: 'all', users: 'all', tracks: 'all' } as const;
