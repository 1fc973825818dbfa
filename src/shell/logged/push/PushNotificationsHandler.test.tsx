/*
 * Opens and receives simulated pushes on a mounted handler, with a signed-in store and a dev
 * server behind it, and checks what follows. Navigation is not carried out: the dispatch of the
 * navigation ref is replaced by one that records the action as JSON text, and the tests match that
 * text. The open helper also checks that the loader comes up and goes away, so a push that leads
 * nowhere is still tested for ending its loader. Merge and drill cases are read from the store
 * instead, and device registration from the server's database.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { translate } from '#/i18n/translate';
import { getMergeTokenValue } from '#/models/app-context/selectors';
import { getCurrentPortal } from '#/models/portals/selectors';
import { navigationRef } from '#/navigation/navigationService';
import { INIT_DESIGN } from '#/store/ActionTypes';
import { seedId } from '#dev-server/kit/ids';
import { pushKeys } from '#dev-server/resources/account/device';
import { configs } from '#dev-server/seed/config';
import { lessonIdOf } from '#dev-server/seed/content/builders';
import { MEMBER_CONFIG_ID, OWNER_MEMBER_ID } from '#dev-server/seed/organisation';
import { TRACK_IDS } from '#dev-server/seed/tracks';
import { DEMO_USER_ID, updateUser } from '#dev-server/seed/users';
import { devicePushes, openPush, receivePush, resetPushes } from '#test/platform/pushMessages';
import { renderWithStore } from '#test/renderWithStore';
import { startSignedInApp } from '#test/testApp';
import { PushNotificationsHandler } from './PushNotificationsHandler';

const [LESSON, BATTLE] = [lessonIdOf('fire'), seedId('battle:client:challenged')];

let navigations: string[];

beforeEach(() => {
  // The simulated device is shared by the tests, so it is reset before the token is set; the other
  // way round, the reset could take the token away again.
  resetPushes();
  devicePushes.token = 'key-1';
  navigations = [];
  // No navigator is mounted here. The ref has to claim that it is ready, and its dispatch only
  // notes the action.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => void navigations.push(JSON.stringify(action)));
});

const mount = () => renderWithStore(<PushNotificationsHandler />);

async function open(extra: string) {
  act(() => openPush({ data: { extra }, notification: { title: 'News', body: 'For you' } }));
  // The handler shows the loader in the same step as the push, before its opening delay, so it can
  // be expected without waiting.
  expect(screen.getByText('Loading...')).toBeTruthy();
  // The loader goes only when the opening has ended, so a caller can check the navigations, or
  // their absence, right after this.
  await waitFor(() => expect(screen.queryByText('Loading...')).toBeNull());
}

// The texts also pin down the parsing. LESSON.x.id.more splits into four parts, of which the
// lesson takes the third: the x and the tail change nothing. TRACK..id has an empty first id and
// still opens.
test.each([
  [`LESSON.x.${LESSON}.more`, `LessonStart.*${LESSON}`],
  [`TRACK..${TRACK_IDS.safety}`, `TrackPage.*${TRACK_IDS.safety}`],
  [`BATTLE..${BATTLE}`, `selectedBattleId":"${BATTLE}`],
  ['flux', 'Flux'],
  ['RANKING', 'Rankings'],
  ['tips.a.tip-1', 'ViewTipPage.*tip-1'],
  ['new-discussion-tips.a.tip-1', 'ViewTipPage.*tip-1'],
  ['discussion-timeline-comment.d.c', '"timeline","discussionId":"d","contentId":"c"'],
  ['discussion-lesson-comment.d.c', '"lesson","discussionId":"d","contentId":"c"'],
  ['manager-user-deactivation.g', 'TeamManagement.*"groupId":"g"'],
  ['manager-multiple-users-deactivation.g', 'TeamManagement.*"groupId":"g"'],
])('%s opens its page', async (extra, page) => {
  await startSignedInApp();
  mount();
  await open(extra);
  // The expected text serves as a pattern, so .* lets other fields of the action stand between the
  // page's name and its id.
  expect(navigations.join()).toMatch(new RegExp(page));
});

test('a reminder to revise goes to the drill, which says when there is nothing to practise', async () => {
  const { store } = await startSignedInApp();
  mount();
  await open('MEMORIZE');
  // With nothing to practise, the drill reports it through the store's notifications, so the text
  // is looked for there and not among the navigations.
  expect(JSON.stringify(store.getState().notificationSystem)).toContain(translate('global-user:memorize.errorTitle'));
});

test('what is unknown, incomplete or gone opens nothing, and ends the loader', async () => {
  const { store } = await startSignedInApp();
  mount();
  // They fail at different points: NOVELTY matches no case, tips.a and the comment lack a second
  // id, the two gone ids are looked up without result, and the merge is dropped after the user is
  // fetched, because none is pending. One session serves them all, as each open waits for its
  // loader to end.
  for (const extra of [
    'NOVELTY.a.b',
    'tips.a',
    'discussion-lesson-comment.d',
    'LESSON..gone',
    'BATTLE..gone',
    'newLoginAndMerge.t',
  ])
    await open(extra);
  expect(navigations).toEqual([]);
  expect(getCurrentPortal(store.getState())).toBeNull();
});

test('a pending merge asks to reconnect, with the token of the push', async () => {
  const { store, server } = await startSignedInApp();
  // The merge is added on the server after the sign-in, so the store does not know of it yet. The
  // case passes only if the user is fetched again before the merge is checked.
  updateUser(server.db, DEMO_USER_ID, {
    accountsMerge: [{ _ownerId: OWNER_MEMBER_ID, status: 'pending', needMerge: true }],
  });
  mount();
  await open('newLoginAndMerge.merge-1');
  expect(getMergeTokenValue(store.getState())).toBe('merge-1');
  expect(getCurrentPortal(store.getState())).toMatchObject({
    type: 'merge-account-reconnect',
    props: { title: 'News' },
  });
});

test('the device is registered, and a message in front is shown rather than followed', async () => {
  const { server } = await startSignedInApp();
  mount();
  // Registering takes several awaited steps, ending with the token saved on the server under the
  // user's id, hence the wait.
  await waitFor(() => expect(pushKeys(server.db).get('key-1')).toBe(DEMO_USER_ID));

  // The first message has no notification part, so there is nothing to display; the second is
  // displayed along with its data. Neither navigates, since only an opened push is followed.
  receivePush({ data: { extra: 'flux' } });
  receivePush({ data: { extra: 'RANKING' }, notification: { title: 'Passed', body: 'By Inès' } });
  expect(devicePushes.displayed).toEqual([{ title: 'Passed', body: 'By Inès', data: { extra: 'RANKING' } }]);
  expect(navigations).toEqual([]);
});

test('an organisation without Firebase is asked nothing', async () => {
  const { store, server } = await startSignedInApp();
  const config = configs(server.db).get(MEMBER_CONFIG_ID)!;
  // This must precede the mount: the handler reads the option once, when it is first rendered.
  store.dispatch({
    type: INIT_DESIGN,
    design: { ...config, design: { ...config.design!, memberOptions: ['no-firebase'] } },
  });
  mount();
  // Lets pending promises settle, so that a permission prompt that came a moment late would still
  // be counted below.
  await act(async () => {});
  expect([devicePushes.prompts, devicePushes.onOpened.size, devicePushes.onMessage.size]).toEqual([0, 0, 0]);
});
