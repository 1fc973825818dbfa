/*
 * Checks the lesson selectors and groupings against one small set of lessons around the member
 * "ann": apple is hers and carries a department, a category and user groups, zebra names her only
 * as an author and hangs on a track, mute has its forum disabled and gone is deleted. `stateWith`
 * puts them into a fresh store state, optionally with an account to act through, while `ids` and
 * `records` keep the expectations and filters short.
 */
import { indexBy } from '#/models/helpers/collections';
import { initStore } from '#/store/initStore';
import type { AccessingAccount } from '../account/memberProfile';
import type { CreatorLessons } from '../creatorLesson';
import type { CreatorState } from '../creatorState';
import {
  selectLessonsFromGroupsAndCategoriesAndMembersAndSortByDate as byDate,
  selectLessonsFromGroupsAndCategoriesAndMembersAndSortByGroups as byGroups,
  selectLessonsFromForum,
} from './filteredLessonSelectors';
import { sortByNumberOfDiscussions } from './lessonCollections';
import { groupByCategories, groupByTracks } from './lessonGroupings';
import { getAllLessons, getNbrOfAllLessonsOnline, sortedLessons } from './lessonSelectors';

const LESSONS: CreatorLessons = [
  {
    _id: 'apple',
    title: 'Apple',
    status: 'online',
    creationDate: '2026-03-01',
    _creatorId: 'ann',
    _creatorGroupId: 'sales-north',
    _accessingUserGroupIds: ['red', 'blue'],
    categories: ['fruit'],
  },
  {
    _id: 'zebra',
    title: 'Zebra',
    status: 'online',
    creationDate: '2026-01-01',
    authors: ['ann'],
    _accessingTrackIds: ['zoo'],
  },
  { _id: 'mute', title: 'Mute', status: 'online', creationDate: '2026-02-01', _creatorId: 'ann', forumDisable: true },
  { _id: 'gone', title: 'Gone', status: 'deleted' },
];

function stateWith(account?: AccessingAccount): CreatorState {
  const state = initStore().getState();
  const data: CreatorLessons = [
    { _id: 'borrowed', status: 'online' },
    { _id: 'unfinished', status: 'draft' },
  ];
  // Without an account there is no acting authorisation and no account list, so
  // `currentActingAccount` finds none.
  return {
    ...state,
    appContext: { ...state.appContext, actingAuthorisationId: account?.authorisation?._id },
    memberUserProfile: { profile: { _id: 'ann' }, accessingAccounts: account && [account] },
    memberLesson: { lessons: indexBy(LESSONS, '_id'), bookmarkedCapsules: { data } },
  };
}

const ids = (lessons: CreatorLessons | undefined) => lessons?.map(({ _id }) => _id).join(' ');
const records = (...names: string[]) => names.map((_id) => ({ _id }));

it('lists bookmarked lessons first and read-only, and sorts the own ones from Z to A', () => {
  const state = stateWith();
  expect(ids(getAllLessons(state))).toBe('borrowed apple zebra mute gone');
  expect(getAllLessons(state)[0]?.locked).toBe(true);
  expect(ids(sortedLessons(state))).toBe('zebra mute apple');
  // borrowed, apple, zebra and mute make four; the bookmarked draft and the deleted lesson are not
  // counted.
  expect(getNbrOfAllLessonsOnline(state)).toBe(4);
});

it('filters by date, with what a member created before what they helped to write', () => {
  const state = stateWith();
  const ann = [{ auth: { userId: 'ann' } }];

  expect(ids(byDate(state, [], [], [], []))).toBe('zebra mute apple');
  // zebra has the earliest date but comes last, because ann is only among its `authors`.
  expect(ids(byDate(state, [], [], [], ann))).toBe('mute apple zebra');
  expect(ids(byDate(state, [], [], records('zoo'), ann))).toBe('zebra');
  expect(ids(byDate(state, records('fruit'), [], [], ann, 'APP'))).toBe('apple');
  // `toBe` compares by identity, so the same arguments must give back the very same array. Null
  // filters are accepted as well.
  expect(byDate(state, null, null, null, ann, 'e')).toBe(byDate(state, null, null, null, ann, 'e'));
});

it('groups lessons, with the rest under "default"', () => {
  const named = (groups: Record<string, CreatorLessons>) =>
    Object.entries(groups).map(([key, of]) => `${key}: ${ids(of)}`);

  // apple stands under both keys. The deleted lesson is absent here, but the groupings below get
  // `LESSONS` directly and so keep it.
  expect(named(byGroups(stateWith(), [], [], [], [], records('red', 'blue')))).toEqual([
    'red: apple',
    'blue: apple',
    'default: zebra mute',
  ]);
  expect(named(groupByTracks(LESSONS, records('farm')))).toEqual(['farm: ', 'default: apple zebra mute gone']);
  // Having a category at all keeps a lesson out of "default", so apple, filed under "fruit",
  // stands nowhere when only "tools" is asked for.
  expect(named(groupByCategories(LESSONS, records('tools')))).toEqual(['tools: ', 'default: zebra mute gone']);
});

describe('the forums', () => {
  const actingWith = (enabled: boolean) =>
    stateWith({
      _id: 'org',
      authorisation: { _id: 'a', animationRights: { enabled, forum: { view: 'ownCapsules' } } },
    });

  it('are those that the rights allow', () => {
    expect(ids(selectLessonsFromForum(stateWith(), [], [], []))).toBe('zebra apple');
    expect(ids(selectLessonsFromForum(actingWith(true), [], [], []))).toBe('apple');
    expect(ids(selectLessonsFromForum(actingWith(false), [], [], []))).toBe('');
    // An authorisation without `animationRights` opens the same forums as no account at all:
    // `getAnimationRights` falls back to the deputy rights in both cases.
    expect(ids(selectLessonsFromForum(stateWith({ _id: 'org', authorisation: { _id: 'a' } }), [], [], []))).toBe(
      'zebra apple',
    );
  });

  it('are narrowed to a user group with its tracks, or to a department with those below it', () => {
    const tracks = [{ _id: 'zoo', _userGroupIds: ['green'] }];
    const sales = { _id: 'sales', children: records('sales-north') };

    // zebra names no user group itself; it reaches "green" through the track "zoo".
    expect(ids(selectLessonsFromForum(stateWith(), [], records('green'), tracks))).toBe('zebra');
    // apple belongs to the child "sales-north". zebra has no `_creatorGroupId` and stays under
    // either department.
    expect(ids(selectLessonsFromForum(stateWith(), [], [], [], sales))).toBe('zebra apple');
    expect(ids(selectLessonsFromForum(stateWith(), [], [], [], { _id: 'none' }))).toBe('zebra');
  });
});

it('puts the most discussed lesson first, and equal ones in reverse', () => {
  // A has 2 discussions, B has 5 and C has 2. B leads, and the tie puts C before A.
  const discussions = [...'AABBBBBCC'].map((_lessonId) => ({ _lessonId }));
  expect(ids(sortByNumberOfDiscussions(discussions, records('A', 'B', 'C')))).toBe('B C A');
});
