import { findFocusedRoute } from '@react-navigation/native';
import { describeStack } from '#test/navigationTree';
import { getStateUntilRoute } from '../navigationState';
import { getNavigationLinkingConfig } from './getNavigationLinkingConfig';

const { getStateFromPath: parse, getPathFromState: format } = getNavigationLinkingConfig({ enabled: true });

test.each([
  ['/login', 'Login', undefined],
  ['/logged/home', 'DrawerHome[Home]', undefined],
  ['/logged/home/flux', 'DrawerHome[Home[Flux]]', undefined],
  ['/logged/settings', 'DrawerSettings[Settings]', undefined],
  ['/logged/home/Settings', 'DrawerHome[Home Settings]', undefined],
  ['/logged/rankings/tracks/t1', 'DrawerRankings[Rankings TrackPage]', { trackId: 't1' }],
  ['/logged/home/start?lessonId=l1&userId=o1', 'DrawerHome[Home LessonStart]', { lessonId: 'l1', userId: 'o1' }],
  ['/logged/home/tips/list/all', 'DrawerHome[Home ViewTipsPage[TipsGroupByCategory AllTips]]', undefined],
  ['/logged/home/tips/c1', 'DrawerHome[Home ViewTipPage]', { tipsCid: 'c1' }],
  [
    '/logged/home/capsule/l1/chapters/2/content/cards/0',
    'DrawerHome[Home Lesson[LessonChapter[LessonContent]]]',
    { contentPageIndex: 0 },
  ],
  [
    '/logged/team-management/g1/user/u1',
    'DrawerTeamManagement[TeamManagement[TeamManagementHome TeamManagementUserStats]]',
    { groupId: 'g1', userId: 'u1' },
  ],
  ['/logged/home/edit-tips/c1/question/step-2', 'DrawerHome[Home TipsEdit[EditTipsQuestion[step1 step2]]]', undefined],
  ['/logged/home/edit-tips/c1/timeline/add', 'DrawerHome[Home TipsEdit[AddVideoTimeline]]', undefined],
  ['/logged/home/edit-tips/c1/timeline/p1', 'DrawerHome[Home TipsEdit[EditVideoTimeline]]', { timelinePartId: 'p1' }],
  ['/logged/home/edit-tips/c1/insert', 'DrawerHome[Home TipsEdit[EditVideoInsert]]', {}],
])('%s opens %s, which has that address', (path, stack, params) => {
  const state = parse(path)!;
  expect(describeStack(state)).toBe(stack);
  expect(findFocusedRoute(state)?.params).toEqual(params);
  expect(format(state)).toBe(path);
});

test('an unknown path opens nothing', () => {
  expect(parse('/logged/nowhere')).toBeUndefined();
});

test.each([
  [
    'summary?selectedBattleId=b1&challenge=9000000000000-60000',
    { selectedBattleId: 'b1', challenge: { start: 9_000_000_000_000, duration: 60000 } },
  ],
  ['finish?challenge=1000-60000&endedChallenge=1000', {}],
  ['summary?challenge=[object Object]', {}],
  ['summary', {}],
  ['chapters/0/content/cards/0?selectedBattleId=b1', { selectedBattleId: 'b1' }],
  ['chapters/0/end-quizz/questions/1?soloMode=true&liveSessionId=s1', { soloMode: true, liveSessionId: 's1' }],
  ['finish?soloMode=false&selectedBattleId=../b1&liveSessionId=a&liveSessionId=b&challenge=1000-0', {}],
])('a lesson link to %s gives the lesson %j', (rest, lifted) => {
  const lesson = getStateUntilRoute(parse(`/logged/home/capsule/l1/${rest}`), 'Lesson')!.routes.at(-1)!;
  expect(lesson.params).toEqual({ lessonId: 'l1', ...lifted });
});

test('an address tells how the lesson is played now, whatever its screens remember', () => {
  const state = parse('/logged/home/capsule/l1/chapters/0/content/cards/2?soloMode=true')!;
  const lesson = getStateUntilRoute(state, 'Lesson')!.routes.at(-1)!;
  lesson.params = { lessonId: 'l2', selectedBattleId: 'b1', challenge: { start: 1000, duration: 60000 } };
  Object.assign(findFocusedRoute(state)!.params!, { lessonId: 'l1' });

  expect(format(state)).toBe(
    '/logged/home/capsule/l2/chapters/0/content/cards/2?selectedBattleId=b1&challenge=1000-60000',
  );
});

describe('with an organisation in every address', () => {
  const linking = getNavigationLinkingConfig({ enabled: true, ownerId: 'o1' });

  test('it joins the query, in the order of the keys', () => {
    expect(linking.getPathFromState(parse('/logged/home/search?z=1&search=a')!)).toBe(
      '/logged/home/search?search=a&userId=o1&z=1',
    );
  });

  test('it is not taken for the team member of the same key', () => {
    const state = linking.getStateFromPath('/logged/team-management/g1/user/u1?userId=o1')!;
    expect(findFocusedRoute(state)?.params).toEqual({ groupId: 'g1', userId: 'u1' });
  });
});
