/*
 * Turns rules about rights into selectors that take the creator's state. `right` finds the acting
 * authorisation, hands one family of it to a rule from a neighbouring module, and uses a fallback
 * when there is no authorisation, which means the account holder is acting. `lessonRight` does the
 * same for rules that also need the lesson, the account and the logged member. Both are function
 * declarations, so the constants above them can call them while the module loads.
 */
import { type Collection, EMPTY_LIST, toList } from '#/models/helpers/collections';
import { createSelector } from '#/models/helpers/createSelector';
import type { Id, Maybe } from '#/models/types';
import type { UserGroup } from '#/models/user/userGroup';
import {
  currentActingAccount,
  currentAuthorisation,
  getMemberLoggedId,
  isEnterprise,
} from '../account/memberSelectors';
import { hasOptionHierarchy, optionTipsActivated } from '../account/options';
import { isCatalogActive } from '../config/designSelectors';
import type { CreatorLesson } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import * as animation from './animationRights';
import type { EditionRights, Rights } from './authorisation';
import * as diffusion from './diffusionRights';
import * as edition from './editionRights';
import {
  hasLessonCreationRights,
  hasLessonEditionRights,
  hasLessonTranslationRights,
  type LessonClaim,
} from './lessonRights';
import { buildAnimationRights } from './profiles';
import * as statistics from './statisticsRights';

/**
 * The default answer for the holder. It has to stay above the first call of `right`, which reads
 * it at once as a default parameter.
 */
const asEnterprise = (state: CreatorState) => isEnterprise(state.memberUserProfile);
/**
 * Used where the holder is allowed even without an enterprise account.
 */
const always = () => true;
/**
 * Missing rights give undefined, which `right` turns into false.
 */
const isEnabled = (rights: Maybe<{ readonly enabled?: boolean }>) => rights?.enabled;

// Edition

export const hasEditionRights = right('editionRights', isEnabled);
export const canAccessCategories = right('editionRights', edition.hasCategoryAccess);
export const canEditCategories = right('editionRights', edition.hasCategoryEditionAccess);
export const canCreateCategory = right('editionRights', edition.hasCategoryCreationAccess);
export const canFeaturedDate = right('editionRights', edition.hasFeaturedDateAccess);
export const isLessonAdmin = right('editionRights', edition.hasLessonAdminAccess);
/**
 * This and the next two are the same function as `isLessonAdmin`, so a change to that rule changes
 * all of them.
 */
export const canAccessMediaLibrary = isLessonAdmin;
export const canAccessSuggestedQuizz = isLessonAdmin;
export const canAccessExternalContentSources = isLessonAdmin;
/**
 * The rule expects a claim object rather than the bare family, hence the wrapper. No lesson is
 * passed, as none exists yet.
 */
export const canCreateLesson = right('editionRights', (editionRights) => hasLessonCreationRights({ editionRights }));
export const canEditLesson = lessonRight(hasLessonEditionRights);
export const canTranslateLesson = lessonRight(hasLessonTranslationRights);
export const canEditDesign = right('editionRights', edition.hasEditDesignRights);
export const canAccessFullUserData = right('editionRights', edition.hasUserFullDataRights);
export const canEditAuthorisations = right('editionRights', edition.hasAuthorisationEditionRights);
export const canEditTips = right('editionRights', edition.hasTipsEditionRights);
/**
 * For the holder an enterprise account is not enough here: the hierarchy option must be active as
 * well.
 */
export const canEditCreatorGroups = right(
  'editionRights',
  edition.hasCreatorGroupsEditionAccess,
  (state) => asEnterprise(state) && hasOptionHierarchy(state),
);
/**
 * Any holder whose profile is present in the state passes, enterprise or not.
 */
export const hasUserCreationConfigEnabled = right('editionRights', edition.hasUserCreationConfigAccess, (state) =>
  Boolean(state.memberUserProfile),
);

const HOLDER_EDITION_RIGHTS: EditionRights = { lessons: { all: true } };

/** The holder's are not `enabled`, so no rule on rights accepts them: ask `canEditLesson` and its like instead. */
export function getEditionRights(state: CreatorState) {
  const authorisation = currentAuthorisation(state);
  // An authorisation without edition rights yields undefined, not the holder's rights: the
  // fallback depends on the authorisation, not on the family.
  return authorisation ? authorisation.editionRights : HOLDER_EDITION_RIGHTS;
}

// Animation

export const hasAnimationRights = right('animationRights', isEnabled);
export const canAccessForum = right('animationRights', animation.canAccessForum);
export const canAccessRecommendedTracks = right('animationRights', animation.canAccessRecommendedTracks);
export const canAccessSuggestions = right('animationRights', animation.canAccessSuggestions);
export const hasAccessToLivePage = right('animationRights', animation.canAccessLive);
export const canAccessNotifications = right('animationRights', animation.hasNotificationAccess);

/**
 * With the family switched off the answer is no, whatever the single scopes say. Recommended
 * tracks are not among the features that count.
 */
export const hasAnyActiveAnimationAccess = (state: CreatorState) =>
  hasAnimationRights(state) &&
  [canAccessForum, canAccessSuggestions, hasAccessToLivePage, canAccessNotifications].some((can) => can(state));

/** A deputy's for the holder, and for an authorisation that has none of its own. */
export const getAnimationRights = createSelector(
  [currentAuthorisation, optionTipsActivated],
  (authorisation, hasOptionTips) => authorisation?.animationRights ?? buildAnimationRights('deputy', hasOptionTips),
);

// Statistics

export const hasStatisticsRights = right('statisticsRights', isEnabled);
export const canAccessCapsulesStats = right('statisticsRights', statistics.hasCapsulesStatsAccess);
export const canAccessUsersStats = right('statisticsRights', statistics.hasUsersStatsAccess);
export const canAccessGlobalStats = right('statisticsRights', statistics.canViewGlobalStats);
export const canAccessTracksStats = right('statisticsRights', statistics.hasTracksStatsAccess);
/**
 * Takes a track id after the state, whereas `canAccessTracksStats` answers for tracks in general.
 */
export const canAccessTrackStats = right('statisticsRights', statistics.hasTrackStatsAccess);

/**
 * Leaves out `canAccessTrackStats`, which cannot answer without an id.
 */
export const hasAnyStatsAccess = (state: CreatorState) =>
  [canAccessCapsulesStats, canAccessUsersStats, canAccessGlobalStats, canAccessTracksStats].some((can) => can(state));

/**
 * A holder without an enterprise account gets an empty list, since the check on each track then
 * falls back to `asEnterprise`.
 */
export const filterTracksByStatsAccess = <Track extends Identified>(state: CreatorState, tracks: Collection<Track>) =>
  toList(tracks).filter(({ _id }) => canAccessTrackStats(state, _id));

// Diffusion

export const hasDiffusionAccess = right('diffusionRights', isEnabled);
/**
 * In these three, missing rights or outputs count as a refusal under an authorisation, while
 * `always` lets every holder through.
 */
export const canExportScorm = right('diffusionRights', (rights) => rights?.outputs?.scorm, always);
export const shouldDisplayWebappLinks = right('diffusionRights', (rights) => rights?.outputs?.web, always);
export const shouldDisplayAppLinks = right('diffusionRights', (rights) => rights?.outputs?.application, always);
export const canCreateGroups = right('diffusionRights', diffusion.hasGroupCreationAccess);
export const canAccessGroup = right('diffusionRights', diffusion.hasGroupAccess);
export const canAccessGroupPage = right('diffusionRights', diffusion.hasSomeGroupsAccess);
export const canModifyGroup = right('diffusionRights', diffusion.hasGroupModificationAccess);
export const canCreateTrack = right('diffusionRights', diffusion.hasTrackCreationAccess);
export const canAccessTrack = right('diffusionRights', diffusion.hasTrackDiffusionAccess);
export const canManageTrack = right('diffusionRights', diffusion.hasTrackManagingAccess);
export const canModifyTrack = right('diffusionRights', diffusion.hasTrackModificationAccess);
export const canAccessTrackPage = right('diffusionRights', diffusion.hasAnyTrackDiffusionAccess);

/**
 * Knows nothing of the catalogue switch, so it stays private and is combined with it below.
 */
const mayPublishToCatalog = right('diffusionRights', diffusion.hasPublishToCatalogRights);

/**
 * An inactive catalogue refuses everybody, the enterprise holder included, before any right is
 * read.
 */
export const canPublishToCatalog = (state: CreatorState) => isCatalogActive(state) && mayPublishToCatalog(state);

export const filterTrackByAccess = <Track extends Identified>(state: CreatorState, tracks: Collection<Track>) =>
  toList(tracks).filter(({ _id }) => canAccessTrack(state, _id));

/** The groups that the creator may send a notification to. Under an authorisation, only those that it grants. */
export const filterNotificationAllowed = createSelector(
  [currentAuthorisation, (_: CreatorState, groups: Collection<UserGroup>) => groups],
  (authorisation, groups): readonly UserGroup[] => {
    const rights = authorisation?.diffusionRights;
    // The holder receives every group, with no enterprise check. `notifyAll` counts only while the
    // family is enabled.
    if (!authorisation || (rights?.enabled && rights.notifyAll)) return toList(groups);
    // Returns the shared empty list rather than a new array, so the result keeps the same
    // reference.
    if (!diffusion.accessNotificationGroups(rights)) return EMPTY_LIST;
    // With `notifyGroupsIds: ['blue']`, red and blue are cut down to blue; a missing list keeps
    // nothing.
    return toList(groups).filter(({ _id }) => rights?.notifyGroupsIds?.includes(_id));
  },
);

type Identified = { readonly _id: Id };

/** Asks a rule of the acting authorisation. The holder of the account has none: `asHolder` answers for them. */
function right<Family extends keyof Rights, Args extends unknown[]>(
  family: Family,
  rule: (rights: Rights[Family], ...args: Args) => unknown,
  asHolder: (state: CreatorState) => boolean = asEnterprise,
) {
  // The extra arguments are inferred from the rule, so a rule that takes an id gives a selector
  // that requires one.
  return (state: CreatorState, ...args: Args) => {
    const authorisation: Rights | undefined = currentAuthorisation(state);
    // A family missing from the authorisation reaches the rule as undefined and never falls back
    // to the holder's answer. `Boolean` evens out rules that return undefined or another value.
    return authorisation ? Boolean(rule(authorisation[family], ...args)) : asHolder(state);
  };
}

function lessonRight(rule: (claim: LessonClaim) => boolean) {
  return (state: CreatorState, lesson: Maybe<CreatorLesson>) => {
    const accessingAccount = currentActingAccount(state);
    // Without an authorisation the lesson is not looked at: an enterprise holder gets a yes even
    // when it is missing.
    if (!accessingAccount?.authorisation) return asEnterprise(state);
    const { editionRights } = accessingAccount.authorisation;
    // The member is the person logged in, passed apart from the account acted through because a
    // lesson can be tied to either.
    return rule({ lesson, editionRights, accessingAccount, memberId: getMemberLoggedId(state) });
  };
}
