/*
 * Pins down what each back office operation sends and which actions it dispatches, by running it
 * against a real development server. `run` dispatches one operation in a fresh store and returns
 * the requests, their one-line summaries, the recorded actions and the emitted values. The tables
 * feed it: requests in an acting organisation's name, requests in the member's own name, uploads,
 * and throttled refreshes. The server and its request log are shared by all tests, so `run` cuts
 * out its own share, and the throttles are reset before each test.
 */
import { lastValueFrom, type Observable, toArray } from 'rxjs';
import { initRequest } from '#/services/request/fsaRequest';
import { resetRefreshCacheKeys } from '#/services/request/throttles';
import type { RequestSpec } from '#/services/request/types';
import type { Thunk } from '#/store/types';
import { type DevServer, startDevServer } from '#dev-server/startDevServer';
import { createBackOffice } from '#test/creator/backOffice';
import * as account from './account/actions';
import * as authorisations from './authorisations/actions';
import * as categories from './categories/actions';
import * as config from './config/actions';
import * as departments from './creator-groups/actions';
import * as history from './history/actions';
import * as lessons from './lessons/actions';
import * as lessonUrls from './lessons/requests';
import { rawOperation } from './operations';
import * as statistics from './statistics/actions';
import * as tracks from './tracks/actions';
import * as trackUrls from './tracks/requests';
import * as groups from './user-groups/actions';
import * as groupUrls from './user-groups/requests';

type Operation = Thunk<Observable<unknown>>;

/** The request as the server sees it: of version 1 and below "/member", unless it says otherwise. */
type Row = [request: string, operation: Operation, actionType?: string, sent?: { body?: unknown; data?: unknown }];

/**
 * Turns a bare request spec into a dispatchable operation, so that URL builders can share the
 * table with full thunks. Such rows have no action type, since a raw operation tells the store
 * nothing.
 */
const raw = rawOperation((spec: RequestSpec) => spec);
/**
 * One-letter ids make it plain in the expected paths which record supplied them.
 */
const [lesson, group, track, category, sales] = [{ _id: 'L' }, { _id: 'G' }, { _id: 'T' }, { _id: 'C' }, { _id: 'D' }];
const settings = { _id: 'S', lrsConfig: { lrsSecret: 'secret' } };
const ids = ['a', 'b'];
const body = { any: 'thing' };
/**
 * Without the assertion the array would widen to `string[]` and lose its length of one.
 */
const change = { diffPatch: { title: ['New'] as [string] }, lastUpdate: 7, sourceHistoryVersion: 2 };
/**
 * Creating a version sends `_id` beside `change` and drops `creationDate` and `toSynchronize`,
 * though `originalData` keeps the whole entry. Updating one sends the whole entry, less its
 * `toUpdate` flag.
 */
const entry = { _lessonId: 'L', changes: { _id: 'H', ...change, creationDate: 6, toSynchronize: true } };
/**
 * `as const` keeps values such as 'own' as literal types instead of plain strings.
 */
const rights = {
  diffusionRights: { canCreate: true },
  editionRights: { enabled: true },
  animationRights: { forum: {} },
  statisticsRights: { users: 'own' },
} as const;
const grant = { email: 'bo@x', type: 'deputy', parentGroup: 'D' };
/**
 * The rights lie under `auth` here but are expected flat in the body. Creating sends `authId:
 * null` even though this record has an id; updating sends 'A'.
 */
const authorisation = { auth: { _id: 'A', ...rights } };
const source = { textContent: 'Text', language: 'fr' };
/**
 * The question goes out as it is, `language` included, whereas the quiz request built from
 * `source` renames that field to `knownLangage`.
 */
const question = { ...source, questionType: 'simple', questionTitle: 'Why?', blackListQuestionTitles: ids };
const document = { documentUrl: 'deck', mimetype: 'ppt' };
/**
 * The offset matters: midnight at +01:00 is 23:00 UTC on the day before, so the row expects
 * `2026-01-01T23:00:00.000Z`. A numeric date counts milliseconds, so 5 becomes
 * `1970-01-01T00:00:00.005Z`.
 */
const MIDNIGHT_IN_PARIS = '2026-01-02T00:00:00+01:00';

// biome-ignore format: a table
const ROWS: Row[] = [
  ['GET /lessons/5000/1?status=online', lessons.fetchLessons(), 'FETCH_LESSONS'],
  ['GET /lessons/5000/1?status=online&since=May', lessons.refreshMemberLessons(), 'FETCH_LESSONS'],
  ['GET /lessons/L', lessons.fetchLesson('L'), 'FETCH_LESSON'],
  ['GET /lessons/catalog?status=online', lessons.fetchCatalog(), 'FETCH_CATALOG'],
  ['GET /lessons/catalog-hierarchie?status=online&search=fire', lessons.fetchHierarchieCatalog('fire'), 'FETCH_HIERARCHIE_CATALOG'],
  ['GET /lessons/bookmarks', lessons.fetchBookmarkedCapsules(), 'FETCH_BOOKMARKED_CAPSULES'],
  ['GET /users/lessons/deleted', lessons.fetchDeletedLessons(), 'FETCH_DELETED_LESSONS'],
  ['GET /users/U/lessons', lessons.fetchUserLessons('U'), 'FETCH_MEMBER_LESSONS_BY_USER', { data: { _id: 'U' } }],
  ['GET /lessons/L/history?status=online', lessons.fetchModifications(lesson), 'FETCH_LESSON_MODIFICATIONS_HISTORY', { data: lesson }],
  ['GET /lessons/L/history/versions/3?status=online', lessons.loadVersion(lesson, 3), 'LOAD_LESSON_VERSION', { data: lesson }],
  ['POST /lessons/generation/from-ppt', lessons.importLessonFromDocument(document), 'IMPORT_LESSON_FROM_PPT', { body: document }],
  ['POST /lessons/web-content-metadata', lessons.getWebContentMetadata('page'), 'GET_WEB_CONTENT_METADATA', { body: { webContentUrl: 'page' } }],
  ['GET /lessons/L/users-list', lessons.fetchUsersAccessingLesson({ lessonId: 'L', search: '' })],
  ['GET /lessons/L/users/admins?search=bo', lessons.fetchLessonMemberUsers({ lessonId: 'L', search: 'bo' })],
  ['POST /lessons/L/bookmark', raw(lessonUrls.bookmarkCapsuleForDepartmentUrl('L'))],
  ['DELETE /lessons/L/bookmark', raw(lessonUrls.unbookmarkCapsuleForDepartmentUrl('L'))],
  ['PUT /lessons/L', raw(lessonUrls.updateLessonUrl(lesson)), undefined, { body: lesson }],
  ['POST /lessons/', raw(lessonUrls.updateLessonUrl({ title: 'New' })), undefined, { body: { title: 'New' } }],
  ['POST /lessons/update-ranks', raw(lessonUrls.getUpdateLessonsRankUrl(ids)), undefined, { body: ids }],
  ['POST /lessons/L/update-subtrack', raw(lessonUrls.getUpdateLessonSubtrackUrl('L', body)), undefined, { body }],
  ['POST /lessons/L/tracks', raw(lessonUrls.shareLessonToTracksUrl('L', body)), undefined, { body }],
  ['DELETE /lessons/L/tracks', raw(lessonUrls.removeLessonFromTracksUrl('L', body)), undefined, { body }],
  ['PUT /lessons/L/track-org', raw(lessonUrls.updateTrackOrgsForLessonUrl('L', body)), undefined, { body }],
  ['POST /lessons/L/accept', raw(lessonUrls.getValidateLessonUrl('L'))],
  ['POST /lessons/L/clone', raw(lessonUrls.forkLesson('L'))],
  ['PUT /lessons/L/add-question', raw(lessonUrls.addQuestionToLesson('L', 1, 'quizz', { title: '?' })), undefined, { body: { chapter: 1, quizzType: 'quizz', question: { title: '?' } } }],
  ['PUT /lessons/mass-update/creator-group', raw(lessonUrls.massUpdateLessonsCreatorGroupUrl(ids, 'D', 'add')), undefined, { body: { lessonIds: ids, creatorGroupId: 'D', operation: 'add' } }],
  ['PUT /lessons/mass-update/categories', raw(lessonUrls.massUpdateLessonsCategoriesUrl(ids, ['C'], 'add')), undefined, { body: { lessonIds: ids, categoryIds: ['C'], operation: 'add' } }],
  ['PUT /lessons/mass-update/tracks', raw(lessonUrls.massUpdateLessonsTracksUrl(ids, ['T'], 'add')), undefined, { body: { lessonIds: ids, trackIds: ['T'], operation: 'add' } }],
  ['PUT /lessons/mass-update/restore-lessons', raw(lessonUrls.massRestoreDeletedLessonsUrl(ids)), undefined, { body: { lessonIds: ids } }],
  ['DELETE /lessons/mass-delete', raw(lessonUrls.massDeleteLessonsUrl(ids)), undefined, { body: { lessonsIds: ids } }],
  ['POST /lessons/L/force-wbt-synchronisation', raw(lessonUrls.syncAllUsersOnLessonWithWbtApiUrl({ lessonId: 'L' }))],
  ['POST /lesson/ai-content-generation/quizz', raw(lessonUrls.generateQuizzForContentUrl(source)), undefined, { body: { textContent: 'Text', knownLangage: 'fr' } }],
  ['POST /lesson/ai-content-generation/quizz-question', raw(lessonUrls.generateQuestionForContentUrl(question)), undefined, { body: question }],

  ['POST /lesson-history', history.sendCreateLessonHistory(entry), 'ADD_LESSON_HISTORY_VERSION', { body: { lessonId: 'L', _id: 'H', change }, data: entry }],
  ['PUT /lesson-history', history.sendUpdateLessonHistory({ ...entry, changes: { ...entry.changes, toUpdate: true } }), 'SEND_UPDATE_LESSON_HISTORY_VERSION', { body: entry, data: entry }],
  ['POST /lesson-history/H/archive', history.archiveLessonHistory({ lessonHistoryId: 'H' }), 'SEND_ARCHIVE_LESSON_HISTORY', { data: { _id: { lessonHistoryId: 'H' } } }],
  ['GET /lesson-history/L/changes/5', history.getLessonVersionFromHistoryDate({ lessonId: 'L', startDate: 5 }), 'FETCH_LESSON_HISTORY_VERSION_FROM_DATE'],
  ['GET /lesson-history/L/changes?version=0&filterUserId=U&startDate=5', history.fetchLessonAutoSaveHistory({ lessonId: 'L', version: 0, filterUserId: 'U', startDate: 5 }), 'FETCH_LESSON_AUTOSAVE_HISTORY', { data: { lessonId: 'L' } }],

  ['GET /config/me', config.fetchConfig(), 'FETCH_MEMBER_CONFIG'],
  ['PUT /config/me', config.createConfig(settings), 'CREATE_MEMBER_CONFIG', { body: settings }],
  ['POST /config/me', config.updateConfig(settings), 'UPDATE_MEMBER_CONFIG', { body: settings, data: settings }],
  ['GET /config/saml/check-name?uniqueName=acme', config.checkUniqueName('acme'), 'CHECK_UNIQUE_NAME'],
  ['POST /config/scim-bearer-token', config.generateScimBearerToken(), 'GENERATE_SCIM_TOKEN'],

  ['GET /creator-groups', departments.fetchCreatorGroups(), 'FETCH_CREATOR_GROUPS'],
  ['POST /creator-groups', departments.createNewCreatorGroup(null, { name: 'N' }), 'CREATE_CREATOR_GROUP', { body: { name: 'N' } }],
  ['POST /creator-groups/D/add', departments.createNewCreatorGroup(sales, { name: 'N' }), 'CREATE_CREATOR_GROUP', { body: { name: 'N' } }],
  ['POST /creator-groups/D/check-unique-name-uniqueness', departments.checkCreatorGroupUniqueName({ creatorGroup: sales, uniqueName: 'n', name: 'N' }), 'CHECK_CREATOR_GROUP_UNIQUE_NAME', { body: { uniqueName: 'n', name: 'N' } }],
  ['PUT /creator-groups/D', departments.updateCreatorGroupById(sales), 'UPDATE_CREATOR_GROUP_BY_ID', { body: sales }],
  ['PUT /creator-groups/D/config', departments.updateCreatorGroupConfigById({ brandName: 'B' }, 'D'), 'UPDATE_CREATOR_GROUP_CONFIG_BY_ID', { body: { brandName: 'B' }, data: { _id: 'D', config: { brandName: 'B' } } }],
  ['GET /creator-groups/D/authors', departments.fetchCreatorGroupsAuthors('D'), 'FETCH_CREATOR_GROUPS_AUTHORS'],
  ['GET /creator-groups/acting-group/authors', departments.fetchCreatorGroupsAuthors(), 'FETCH_CREATOR_GROUPS_AUTHORS'],
  ['POST /creator-groups/updateTree', departments.sendUpdateTree([sales], group), 'SEND_UPDATE_CREATOR_GROUP_TREE', { body: { tree: [sales], idsToRemove: 'G' } }],
  ['POST /creator-groups/updateTree', departments.sendUpdateTree([], { ...group, temp: true }), 'SEND_UPDATE_CREATOR_GROUP_TREE', { body: { tree: [] } }],
  ['GET /users/U/accessible-creator-groups', departments.fetchUserAccessibleCreatorGroups('U'), 'FETCH_USER_ACCESSIBLE_CREATOR_GROUPS'],
  ['PUT /users/data-for-member-values/main-creator-group', departments.updateUserMainCreatorGroup('U', 'D'), 'UPDATE_USER_MAIN_CREATOR_GROUP', { body: { userId: 'U', mainCreatorGroupId: 'D' } }],

  ['GET /owned-user-groups/300/1?status=online', groups.fetchUserGroups(), 'FETCH_USER_GROUPS'],
  ['GET /user-groups/stats-restricted', groups.fetchStatsRestrictedUserGroups(), 'FETCH_STATS_RESTRICTED_USER_GROUPS'],
  ['GET /user-groups/G', groups.fetchUserGroup('G'), 'FETCH_USER_GROUP'],
  ['GET /users/U/user-groups', groups.fetchUserGroupsByUserId('U'), 'FETCH_USER_GROUPS_BY_USER', { data: { _id: 'U' } }],
  ['GET /users/user-groups/search-by-email-or-login/a%20b%2Fc', groups.fetchUserGroupsByUserEmailOrLogin({ login: 'a b/c' }), 'FETCH_USER_GROUPS_BY_USER_EMAIL_OR_LOGIN', { data: { login: 'a b/c' } }],
  ['GET /user-groups/G/users?filterUserIds=a,b', groups.fetchUsersFromGroup({ group, filterUserIds: ids }), 'FETCH_USERS_FROM_GROUP', { data: group }],
  ['GET /user-groups/G/users-google', raw(groupUrls.getUsersFromGoogleGroupUrl(group))],
  ['GET /user-groups/users/1/100', groups.fetchUserGroupsUsers(), 'FETCH_USER_GROUPS_USERS'],
  ['GET /user-groups/users/1/100?onlyDisabled=true', groups.fetchUserGroupsDisabledUsers(), 'FETCH_USER_GROUPS_DISABLED_USERS'],
  ['POST /owned-user-groups/', groups.updateGroup({ title: 'New' }), 'CREATE_USER_GROUP', { body: { title: 'New' } }],
  ['PUT /owned-user-groups/G', groups.updateGroup(group), 'UPDATE_USER_GROUP', { body: group }],
  ['POST /owned-user-groups/G/logins/from-ext-datas', groups.updateGroupLoginsFromMappingName(group, 'city', ids), 'UPDATE_GROUP_LOGINS_FROM_MAPPING', { body: { fieldName: 'city', values: ids } }],
  ['POST /owned-user-groups/import/google', groups.importGoogleGroups(), 'IMPORT_GOOGLE_GROUPS', { body: {} }],
  ['DELETE /user-groups/G/users/U/remove', groups.removeUserFromGroup(group, 'U'), 'REMOVE_USER_FROM_GROUP', { data: { group, userId: 'U' } }],
  ['POST /owned-user-groups/G/users?onlyDisabled=true, GET /user-groups/G/users?filterUserIds=U', groups.addUserGroupUsers({ logins: ids, userGroup: group, userIds: ['U'] }), 'ADD_USER_GROUP_USERS', { body: { logins: ids } }],

  ['GET /v2/member/owned-tracks?status=online', tracks.fetchMemberTracks(), 'FETCH_MEMBER_TRACKS'],
  ['GET /users/U/tracks', tracks.fetchUserTracks('U'), 'FETCH_MEMBER_TRACKS_BY_USER', { data: { _id: 'U' } }],
  ['POST /owned-tracks/', tracks.updateTrack({ title: 'New' }), 'CREATE_MEMBER_TRACK', { body: { title: 'New', _ownerId: 'ann' } }],
  ['PUT /owned-tracks/T', tracks.updateTrack(track), 'UPDATE_MEMBER_TRACK', { body: track }],
  ['GET /owned-tracks/department-parent-catalog-tracks', tracks.fetchActingCreatorGroupParentCatalogTracks(), 'FETCH_ACTING_CREATOR_GROUP_PARENT_CATALOG_TRACKS'],
  ['POST /owned-tracks/catalog', tracks.createCatalogTrack(), 'CREATE_CATALOG_TRACK'],
  ['POST /owned-tracks/catalog', tracks.createCatalogTrack(sales), 'CREATE_CATALOG_TRACK', { body: { _creatorGroupId: 'D' } }],
  ['DELETE /owned-tracks/catalog', tracks.removeCatalogTrack(), 'REMOVE_CATALOG_TRACK'],
  ['POST /owned-tracks/introduction', tracks.createIntroductionTrack(), 'CREATE_INTRODUCTION_TRACK'],
  ['DELETE /owned-tracks/introduction', tracks.removeIntroductionTrack(), 'REMOVE_INTRODUCTION_TRACK'],
  ['POST /owned-tracks/catalog/main-account', raw(trackUrls.addLessonToCatalog(lesson)), undefined, { body: { _lessonId: 'L' } }],
  ['DELETE /owned-tracks/catalog/D', raw(trackUrls.removeLessonFromCatalog(lesson, 'D')), undefined, { body: { _lessonId: 'L' } }],

  ['GET /categories/200/1?status=online', categories.fetchMemberCategories(), 'FETCH_MEMBER_CATEGORIES'],
  ['POST /categories/', categories.updateCategory({ name: 'New' }), 'CREATE_MEMBER_CATEGORY', { body: { name: 'New', _ownerId: 'ann' } }],
  ['PUT /categories/C', categories.updateCategory(category), 'UPDATE_MEMBER_CATEGORY', { body: category }],
  ['DELETE /categories/C', categories.removeCategory(category), 'REMOVE_CATEGORY', { data: category }],

  ['GET /user-activity?start=1&end=2&groupBy=day&userGroupIds=a,b', statistics.fetchUsersActivities('1', '2', ids, 'day'), 'FETCH_USERS_ACTIVITIES'],
  ['GET /lesson/L/user-activity?startDate=2026-01-01T23:00:00.000Z', statistics.fetchUserActivityOnCapsule(MIDNIGHT_IN_PARIS, null, 'L'), 'FETCH_USERS_ACTIVITIES_ON_CAPSULE', { data: { _lessonId: 'L' } }],
  ['GET /lesson/L/user-activity?endDate=1970-01-01T00:00:00.005Z&groupBy=day&userGroupIds=G', statistics.fetchUserActivityOnCapsuleWithGroupId({ endDate: 5, lessonId: 'L', groupId: 'G', groupBy: 'day' }), 'FETCH_USERS_ACTIVITIES_ON_CAPSULE', { data: { _lessonId: 'L' } }],
  ['GET /users/U/user-activity?startDate=1&endDate=2', statistics.fetchUserActivityOnUser('1', '2', 'U'), 'FETCH_USERS_ACTIVITIES_ON_USER', { data: { _userId: 'U' } }],

  ['POST /authorisations?sendEmail=true', authorisations.createAuthorisation({ ...grant, authorisation, connectionMode: 'sso', sendEmail: true }), 'ADD_MEMBER_DEPUTY_AUTHORISATION', { body: { ...grant, ...rights, connectionMode: 'sso', authId: null }, data: { parentGroup: 'D' } }],
  ['POST /authorisations', authorisations.createAuthorisation({ ...grant, authorisation, sendEmail: false }), 'ADD_MEMBER_DEPUTY_AUTHORISATION', { body: { ...grant, ...rights, authId: null }, data: { parentGroup: 'D' } }],
  ['POST /authorisations', authorisations.updateAuthorisation({ ...grant, authorisation }), 'UPDATE_MEMBER_DEPUTY_AUTHORISATION', { body: { ...grant, ...rights, authId: 'A' }, data: { parentGroup: 'D' } }],
  ['POST /authorisations/resend-invite', authorisations.resendAuthorisationInvite({ email: 'bo@x', authorisation: { _id: 'A' }, creatorGroupId: 'D' }), undefined, { body: { authId: 'A', email: 'bo@x', creatorGroupId: 'D' } }],
  ['DELETE /authorisations/A?parentGroupId=D', authorisations.removeAuthorisation('A', 'D'), 'REMOVE_MEMBER_DEPUTY_AUTHORISATION', { data: { authId: 'A', parentGroup: 'D' } }],
  ['GET /authorisations', authorisations.fetchMemberOwnedAuthorisations(), 'FETCH_MEMBER_AUTHORISATIONS'],
  ['GET /creator-groups/D/authorisations', authorisations.fetchMemberOwnedAuthorisations(sales), 'FETCH_MEMBER_AUTHORISATIONS_FOR_GROUP', { data: sales }],
  ['GET /creator-groups/authorisations', authorisations.fetchAuthorisationsForGroupAndChildren(), 'FETCH_ALL_CHILDREN_AUTHORISATIONS'],
  ['GET /me/authorisations', authorisations.fetchMemberGivenAuthorisations(), 'FETCH_MEMBER_GIVEN_AUTHORISATIONS'],
  ['GET /authorisations/editor', authorisations.fetchMembersWithCapsuleEditionOrTranslationRights()],
  ['GET /creator-groups/D/authorisations/editor', authorisations.fetchMembersWithCapsuleEditionOrTranslationRights('D')],

  ['GET /me/options', account.fetchOptions(), 'FETCH_MEMBER_OPTIONS'],
  ['GET /interface-context', account.fetchInterfaceContext(), 'FETCH_INTERFACE_CONTEXT'],
  ['POST /interface-context', account.persisteInterfaceContext({ multiExport: body, users: body }), 'UPDATE_INTERFACE_CONTEXT', { body: { multiExport: body } }],
  ['GET /users/U/rgpd.pdf', account.exportRgpdData('U'), 'EXPORT_RGPD_PDF'],
  ['PUT /users/U/need-merge', account.updateUserMergeNeeded('U'), 'UPDATE_PROFILE_MERGE_NEEDED'],
];

/**
 * These two parameters are left out of the summary lines to keep the table readable, and are
 * checked on the first request of each row instead.
 */
const ACTING = { actingUserId: 'org', actingAuthorisationId: 'granted' };
/**
 * `accessToken` must come back as the bearer header. `actingUserGroupId` isn't expected in the
 * query; it stands in the path when authors are fetched without naming a department.
 */
const CONTEXT = { accessToken: 'token', actingUserGroupId: 'acting-group', ...ACTING };

let server: DevServer;

beforeAll(async () => {
  server = await startDevServer();
  // One answer has to suit every operation. Only paths ending in `/changes` get a list;
  // `/changes/5` gets the object like the rest, which offers both an `_id` and an empty `results`.
  server.trouble.decide(({ path }) => ({
    status: 200,
    body: path.endsWith('/changes') ? [] : { _id: 'id', results: [] },
  }));
  // The version defaults to 1, and the one row that starts with `/v2/member` shows an operation
  // asking for another. The context is passed as a function, not as a value.
  initRequest(
    (version = 1) => `${server.url}/api/v${version}`,
    () => CONTEXT,
    [],
  );
});
// The throttles remember past fetches outside the store, so a new back office doesn't clear them.
// Without this reset, a refresh in one test could silence the same refresh in a later one.
beforeEach(resetRefreshCacheKeys);
// Puts the real `Date.now` back after the freshness tests, even when one of them fails halfway.
afterEach(() => jest.restoreAllMocks());
afterAll(() => server.close());

async function run(operation: Operation) {
  // The expected requests draw on this state: 'ann' becomes the `_ownerId` of new tracks and
  // categories, 'May' the `since` of refreshed lessons, and both profiles are the bodies of the
  // global profile update.
  const { dispatch, actions } = createBackOffice({
    memberUserProfile: { profile: { _id: 'ann' }, authorProfile: { bio: 'Cook' } },
    memberLesson: { lessons: {}, since: 'May' },
  });
  // The server's log grows throughout the run, so its length beforehand marks where this
  // operation's requests begin.
  const before = server.trouble.requests.length;
  // Waits for completion, not for the first value, so follow-up requests are logged too. `toArray`
  // emits a list even when the operation emits nothing, where `lastValueFrom` alone would reject.
  const values = await lastValueFrom(dispatch(operation).pipe(toArray()));
  const requests = server.trouble.requests.slice(before);
  const lines = requests.map(({ method, path, query }) => {
    const pairs = Object.entries(query as object).filter(([key]) => !(key in ACTING));
    const search = pairs.map(([key, value]) => `${key}=${value}`).join('&');
    // Just the version 1 prefix is cut, so a version 2 path stays whole and stands out in the
    // table. With no parameters left, `search` is empty and no question mark is added. The query
    // is shown decoded, the path as it was sent: `a%20b%2Fc`.
    return `${method} ${path.replace('/v1/member', '')}${search && `?${search}`}`;
  });
  return { requests, lines, actions, values };
}

// Rows become objects so that the title can print the request alone. Spreading a missing `sent`
// adds nothing, which leaves `body` and `data` undefined.
it.each(ROWS.map(([request, operation, type, sent]) => ({ request, operation, type, ...sent })))(
  '$request',
  async ({ request, operation, type, body, data }) => {
    const { requests, lines, actions } = await run(operation);

    // Joining all the lines also catches surplus requests and a wrong order. Adding users to a
    // group, for instance, must post the logins first and then fetch the users by id.
    expect(lines.join(', ')).toBe(request);
    // A row without a body expects that none arrived; an empty object would fail. Only the first
    // request's body is compared.
    expect(requests[0]?.body).toEqual(body);
    expect(requests[0]).toMatchObject({
      path: expect.stringMatching(/^\/v\d\/member\//),
      query: ACTING,
      headers: { authorization: 'Bearer token', accept: 'application/json' },
    });
    // The starting and the resolved action must both carry `data` as `originalData`, or leave it
    // undefined when the row gives none. Later actions are not looked at. A row without a type
    // fails as soon as anything is dispatched.
    expect(actions.slice(0, 2).map((action) => [action.type, action.originalData])).toEqual(
      type ? [type, `${type}_RESOLVED`].map((each) => [each, data]) : [],
    );
  },
);

// Here the acting parameters must be absent. The expected requests have to be written in
// alphabetical order, because the sent ones are sorted before comparing; the action types stay in
// the order of dispatch.
it.each<[string[], Operation, string[]]>([
  [['GET /users/me'], account.fetchMemberProfile(), ['FETCH_USER_PROFILE']],
  [['GET /authors/byuser/me'], account.fetchAuthorProfile(), ['FETCH_AUTHOR_PROFILE']],
  [
    ['PUT /authors/byuser/me {"bio":"Cook"}', 'PUT /users/me {"_id":"ann"}'],
    account.sendUpdateGlobalProfile(),
    ['SYNC_UPDATE_USER_PROFILE', 'SYNC_UPDATE_AUTHOR_PROFILE'],
  ],
])('%j, in the member’s own name', async (expected, operation, types) => {
  const { requests, lines, actions } = await run(operation);
  // `JSON.stringify` gives `undefined` for a missing body; the fallback and `trim` then leave just
  // the method and path.
  const sent = requests.map(({ body }, index) => `${lines[index]} ${JSON.stringify(body) ?? ''}`.trim());

  expect(sent.sort()).toEqual(expected);
  // Requires an entirely empty query on every request, not merely one without the acting ids.
  expect(requests.flatMap(({ query }) => Object.keys(query as object))).toEqual([]);
  expect(actions.slice(0, types.length).map(({ type }) => type)).toEqual(types);
});

const file = new Blob(['content']);

// The last column repeats the operation's spec, so that its form can be opened without parsing
// what the server received.
it.each<[string, Operation, string, RequestSpec]>([
  [
    'POST /lessons/import',
    lessons.importLessonFromFile(file),
    'IMPORT_LESSON_FROM_FILE',
    lessonUrls.importLessonFromFileUrl(file),
  ],
  [
    'PUT /owned-tracks/T/content.zip',
    tracks.importTrackContentFromFile({ zipFile: file, trackId: 'T' }),
    'IMPORT_TRACK_CONTENT_FROM_FILE',
    trackUrls.importTrackContentFromFileUrl({ zipFile: file, trackId: 'T' }),
  ],
])('%s, with the file in a form', async (request, operation, type, spec) => {
  const { lines, actions, requests } = await run(operation);

  expect([lines, actions[0]?.type]).toEqual([[request], type]);
  // The header also carries a generated boundary, so it is matched in part.
  expect(requests[0]?.headers['content-type']).toContain('multipart/form-data');
  // Calls the spec by hand with the test's context and expects exactly one entry under `file`, the
  // field name that `asForm` uses.
  expect((spec(() => '', CONTEXT).body as FormData).getAll('file')).toHaveLength(1);
});

// `withAnotherKey` is the same refresh with a different argument, which must count as a separate
// fetch. It is `null` where the refresh is called without arguments.
it.each<[string, seconds: number, Operation, withAnotherKey: Operation | null]>([
  ['lessons', 60, lessons.refreshMemberLessons('home'), lessons.refreshMemberLessons('search')],
  ['bookmarks', 180, lessons.refreshBookmarkedCapsules(), null],
  ['users of all groups', 600, groups.refreshUserGroupsUsers(), null],
  [
    'groups of the statistics',
    300,
    groups.refreshStatsRestrictedUserGroups('a'),
    groups.refreshStatsRestrictedUserGroups('b'),
  ],
  ['users of a group', 180, groups.refreshUsersFromGroup(group), groups.refreshUsersFromGroup({ _id: 'other' })],
  ['parent’s catalogues', 180, tracks.refreshActingCreatorGroupParentCatalogTracks(), null],
  [
    'authors of a department',
    300,
    departments.refreshCreatorGroupsAuthors('D'),
    departments.refreshCreatorGroupsAuthors('E'),
  ],
  ['authorisations of all departments', 180, authorisations.refreshAuthorisationsForGroupAndChildren(), null],
])('takes the %s for fresh for %s seconds', async (_, seconds, operation, withAnotherKey) => {
  // The first fetch happens at time zero, so the later clock values are also the age of its
  // result.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  await run(operation);

  clock.mockReturnValue(seconds * 1000 - 1);
  // One millisecond before the limit, 59,999 for the lessons, nothing is sent, yet the operation
  // still emits `undefined` and completes, so callers that wait for it are not left hanging.
  expect(await run(operation)).toMatchObject({ lines: [], values: [undefined] });
  if (withAnotherKey) expect((await run(withAnotherKey)).lines).toHaveLength(1);

  // At exactly the limit the result is stale and is fetched again. The skipped call a millisecond
  // earlier must therefore not have prolonged the period.
  clock.mockReturnValue(seconds * 1000);
  expect((await run(operation)).lines).toHaveLength(1);
});
