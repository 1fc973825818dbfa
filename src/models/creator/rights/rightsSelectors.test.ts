/*
 * Runs the selectors on states of creators who act under an authorisation and of account holders
 * who have none. A table gives each selector's answer for eight creators at once. The other tests
 * vary one lesson, one set of diffusion or statistics rights, or one switch, to pin down rules
 * that the ready-made profiles do not tell apart.
 */
import { stateActingWith, stateWith } from '#test/creator/backOffice';
import { accessingAccountName } from '../account/memberSelectors';
import { optionTipsActivated } from '../account/options';
import type { CreatorLesson } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import { canEditAndCreateSessionFromLesson } from './animationRights';
import type { DiffusionRights, EditionRights, StatisticsRights } from './authorisation';
import { hasAnyGroupDiffusionAccess } from './diffusionRights';
import { canCreateLesson as isCreationNotForbidden, lessonRequireValidation } from './lessonRights';
import { admin, contentCreator, deputy, statistics, teacherConceptor } from './profiles';
import * as rights from './rightsSelectors';

/**
 * Gives the state a profile with options but no authorisation, so the selectors take their
 * fallback for the holder. The 'enterprise' option separates column E from column H.
 */
const asHolder = (...options: string[]) => stateWith({ memberUserProfile: { profile: { options } } });

/**
 * The order is tied to the letters 'ADTCS0EH' used below: five profiles, an empty authorisation,
 * then the two holders. Moving an entry shifts the answers under the wrong letter.
 */
const CREATORS = [
  ...[admin, deputy, teacherConceptor, contentCreator, statistics].map((profile) =>
    stateActingWith(profile({ hasOptionTips: true })),
  ),
  stateActingWith({}),
  asHolder('enterprise'),
  asHolder(),
];

// A, D, T, C, S: the five profiles. 0: an authorisation without rights. E, H: the holder, of an enterprise or not.
it.each([
  ['A.....E.', 'canEditDesign canAccessFullUserData'],
  ['A.....EH', 'hasUserCreationConfigEnabled'],
  ['AD......', 'canEditCreatorGroups'],
  ['AD....E.', 'canAccessCategories canEditCategories canCreateCategory canEditAuthorisations canEditTips'],
  ['AD....E.', 'canAccessRecommendedTracks hasAccessToLivePage canCreateTrack canManageTrack canPublishToCatalog'],
  ['ADT...E.', 'isLessonAdmin canFeaturedDate canAccessNotifications canCreateGroups canModifyGroup'],
  ['ADTC..E.', 'hasEditionRights canCreateLesson hasAnimationRights canAccessForum hasAnyActiveAnimationAccess'],
  ['ADTC..E.', 'hasDiffusionAccess canAccessGroup canAccessGroupPage canAccessTrack canAccessTrackPage'],
  ['ADTC..EH', 'canExportScorm shouldDisplayWebappLinks shouldDisplayAppLinks'],
  ['ADT.S.E.', 'canAccessUsersStats canAccessGlobalStats canAccessTracksStats canAccessTrackStats'],
  ['ADTCS.E.', 'hasStatisticsRights canAccessCapsulesStats hasAnyStatsAccess'],
  ['......E.', 'canAccessSuggestions'],
])('%s: %s', (allowed, names) => {
  for (const name of names.split(' ')) {
    // Selectors are looked up by their exported name, so a misspelt name gives undefined and the
    // call throws.
    const can = Reflect.get(rights, name) as (state: CreatorState, id: string) => boolean;
    // A yes prints the creator's letter and a no prints a dot. `canEditDesign` is granted to the
    // administrator and the enterprise holder only, which reads 'A.....E.'. The id 'any' matters
    // just to the rules that take one.
    const answers = CREATORS.map((state, column) => (can(state, 'any') ? 'ADTCS0EH'[column] : '.'));
    // Keying the answer by name makes a failure show which selector of the row is wrong.
    expect({ [name]: answers.join('') }).toEqual({ [name]: allowed });
  }
});

/**
 * Grants her own lessons and their translation, but not those of others, since `all` is missing.
 */
const OWN: EditionRights = { enabled: true, lessons: { own: {}, translation: { own: true } } };

// The expected pair is editing, then translating. Having written a lesson is not enough: the one
// made for another account is refused both. Rights that do not grant translation still allow
// editing in the rows 'anybody’s' and 'owned by her'.
it.each<[string, EditionRights, Partial<CreatorLesson>, edits: boolean, translates: boolean]>([
  ['hers, of her department', OWN, { _creatorId: 'ann', _creatorGroupId: 'sales' }, true, true],
  ['co-written, of the account', OWN, { authors: ['ann'], _ownerId: 'org' }, true, true],
  ['a colleague’s', OWN, { _creatorId: 'bob', _creatorGroupId: 'sales' }, false, false],
  ['hers, but for another account', OWN, { _creatorId: 'ann', _ownerId: 'other' }, false, false],
  ['hers, with the rights off', { ...OWN, enabled: false }, { _creatorId: 'ann', _ownerId: 'org' }, false, false],
  ['anybody’s', { enabled: true, lessons: { all: true, translation: { none: true } } }, {}, true, false],
  ['owned by her', { enabled: true, lessons: {} }, { _ownerId: 'ann' }, true, false],
  ['only made by her', { enabled: true, lessons: {} }, { _creatorId: 'ann', _ownerId: 'org' }, false, false],
])('a lesson that is %s', (_, editionRights, fields, edits, translates) => {
  // The account acted through belongs to the department 'sales', which is what the lessons with
  // that `_creatorGroupId` are matched with.
  const state = stateActingWith({ editionRights }, {}, { creatorGroup: { _id: 'sales' } });
  const lesson = { _id: 'lesson', ...fields };
  expect([rights.canEditLesson(state, lesson), rights.canTranslateLesson(state, lesson)]).toEqual([edits, translates]);
});

/**
 * Serves as groups in one test and as tracks in others; only the ids count.
 */
const RED_AND_BLUE = [{ _id: 'red' }, { _id: 'blue' }];
/**
 * Joining keeps the order under test too, and an empty result reads as ''.
 */
const ids = (records: readonly { _id: string }[]) => records.map(({ _id }) => _id).join(' ');

// `notifyAll` outweighs an empty list of groups, and `enabled: false` outweighs both grants.
// Without `notifyAll`, a missing list notifies nobody, just like an empty one.
it.each<[DiffusionRights | undefined, string]>([
  [{ enabled: true, notifyAll: true, notifyGroupsIds: [] }, 'red blue'],
  [{ enabled: true, notifyGroupsIds: ['blue'] }, 'blue'],
  [{ enabled: true, notifyGroupsIds: [] }, ''],
  [{ enabled: false, notifyAll: true, notifyGroupsIds: ['blue'] }, ''],
  [{ enabled: true }, ''],
  [undefined, ''],
])('with %j notifies "%s"', (diffusionRights, groups) => {
  expect(ids(rights.filterNotificationAllowed(stateActingWith({ diffusionRights }), RED_AND_BLUE))).toBe(groups);
});

it('lets the holder of the account notify every group', () => {
  // This holder has no enterprise option, yet gets the full list, because this filter does not ask
  // for one.
  expect(ids(rights.filterNotificationAllowed(asHolder(), RED_AND_BLUE))).toBe('red blue');
});

// Tracks are open by default, so a missing scope and 'own' hide nothing. The two restricted values
// show only the listed ids, hence none when the list is missing, and 'none' closes the tracks even
// when ids are listed.
it.each<[StatisticsRights, string]>([
  [{}, 'red blue'],
  [{ tracks: 'own' }, 'red blue'],
  [{ tracks: 'restricted_tracks' }, ''],
  [{ tracks: 'restricted_tracks_groups', tracksRestrictedTracks: ['red'] }, 'red'],
  [{ tracks: 'none', tracksRestrictedTracks: ['red'] }, ''],
])('with %j shows the statistics of the tracks "%s"', (given, tracks) => {
  // The rows leave out `enabled`, which is laid under each of them here.
  const state = stateActingWith({ statisticsRights: { enabled: true, ...given } });
  expect(ids(rights.filterTracksByStatsAccess(state, RED_AND_BLUE))).toBe(tracks);
});

it('tells access to a track from the right to manage it', () => {
  const state = stateActingWith({
    diffusionRights: { enabled: true, accessingTrackIds: ['red'], managingTrackIds: ['blue'] },
  });
  expect(ids(rights.filterTrackByAccess(state, RED_AND_BLUE))).toBe('red');
  // 'red' can be opened but not modified. 'blue' is the reverse: it may be modified, yet the
  // filter above leaves it out, so neither list implies the other.
  expect([rights.canModifyTrack(state, 'red'), rights.canModifyTrack(state, 'blue')]).toEqual([false, true]);
});

it('lets a switch of the organisation or of the server overrule the rights', () => {
  // The administrator's profile grants publication, so only the switch, written as text, can be
  // behind the refusal.
  const withoutCatalog = stateActingWith(admin(), { memberConfig: { data: { design: { catalogDisabled: 'true' } } } });
  expect(rights.canPublishToCatalog(withoutCatalog)).toBe(false);
  expect(hasAnyGroupDiffusionAccess({ enabled: true, accessAll: true })).toBe(true);
  // `noGroupsAccess` wins over `accessAll`, which was enough on the line before.
  expect(hasAnyGroupDiffusionAccess({ enabled: true, accessAll: true, noGroupsAccess: true })).toBe(false);
});

it('lets a co-author hold sessions of a lesson', () => {
  const animationRights = { enabled: true, live: { edit: 'ownCapsules' } } as const;
  const mayHold = (lesson?: CreatorLesson) =>
    canEditAndCreateSessionFromLesson({ lesson, animationRights, loggedUserId: 'ann' });
  // With the scope 'ownCapsules' a lesson must name her among its authors; a lesson without
  // authors and a missing lesson are both refused.
  expect([mayHold({ _id: 'a', authors: ['ann'] }), mayHold({ _id: 'b' }), mayHold()]).toEqual([true, false, false]);
});

it('has a stricter and a looser rule for creating lessons', () => {
  // Edition is on but nothing is said about lessons: the selector wants a grant, while the rule
  // from `lessonRights` only wants no refusal.
  const state = stateActingWith({ editionRights: { enabled: true } });
  expect([rights.canCreateLesson(state), isCreationNotForbidden(state)]).toEqual([false, true]);
});

it('reads a need for approval that is written as text', () => {
  // The flag is text here, and 'false' is a truthy string, so a plain truth test would demand
  // approval for both members.
  const member = (email: string, validation: string) => ({
    user: { email },
    auth: { editionRights: { lessons: { own: { validation } } } },
  });
  const state = stateWith({
    memberAuthorisations: { authorisations: [member('a@x', 'true'), member('b@x', 'false')] },
  });
  expect([lessonRequireValidation(state, 'a@x'), lessonRequireValidation(state, 'b@x')]).toEqual([true, false]);
});

it('takes the options and the name of the account that is acted through', () => {
  expect(optionTipsActivated(stateActingWith({}))).toBe(false);
  // The option comes from `inheritedOptions` of the account acted through.
  expect(optionTipsActivated(stateActingWith({ inheritedOptions: ['tips'] }))).toBe(true);
  expect(accessingAccountName(stateActingWith({}, {}, { firstName: 'Bo', lastName: 'Li', email: 'b@x' }))).toBe(
    'Bo Li',
  );
  // Without a last name the e-mail address is used, not the first name alone.
  expect(accessingAccountName(stateActingWith({}, {}, { firstName: 'Bo', email: 'b@x' }))).toBe('b@x');
});
