import { createNewTip } from '#/models/tips/tipFactories';
import { buildActiveTips } from '#/models/tips/viewings/tipsActive';
import { createDiscussion } from '#/services/discussions/localActions';
import { createLocalTip } from '#/services/tips/editing/localActions';
import { addTipsMetricsAction } from '#/services/tips/moods/actions';
import { createActiveTips } from '#/services/tips/viewings/actions';
import {
  CHANGE_OWNER_MEMBER_ID,
  FETCH_DELETED_TIPS,
  LOGOUT,
  RESTORE_DELETED_TIPS,
  SHARE_TIPS,
} from '#/store/ActionTypes';
import type { RootState } from '#/store/types';
import { afterRestart, continueWith, failed, started, stateAfter } from '#test/stateAfter';

const withWork = stateAfter(
  createLocalTip(createNewTip()),
  createActiveTips(buildActiveTips('tip')),
  addTipsMetricsAction({ type: 'ADD_MOOD', moodType: 'like', tipsId: 'tip', tipsCid: 'cid' }),
  createDiscussion({ _id: 'discussion', _userId: 'me', _tipsId: 'tip' }),
  { type: SHARE_TIPS, tipsShared: { clientId: 'share', _tipsId: 'tip', _userId: 'colleague' } },
);

const remainingWork = ({ memberTips, tipsActive, tipsMetrics, comment, share }: RootState) =>
  Object.entries({
    tip: memberTips.tempTips,
    viewing: tipsActive.tipsActive,
    mood: tipsMetrics.actions,
    discussion: comment.discussions,
    share: share.tipsSharedTemp,
  }).flatMap(([kind, records]) => Object.keys(records).map(() => kind));

test.each([
  ['a restart', afterRestart(withWork), ['tip', 'viewing', 'mood', 'discussion', 'share']],
  ['a change of organisation', continueWith(withWork, { type: CHANGE_OWNER_MEMBER_ID }), ['tip', 'share']],
  ['a logout', continueWith(withWork, { type: LOGOUT }), []],
])('the unsent work that outlasts %s', (_, state, expected) => {
  expect(remainingWork(state)).toEqual(expected);
});

test('a failure ends the wait for deleted tips', () => {
  const actions = [FETCH_DELETED_TIPS, RESTORE_DELETED_TIPS].flatMap((type) => [started(type), failed(type)]);
  expect(stateAfter(...actions).memberTips).toMatchObject({
    deletedTipsStatus: 'loading-error',
    restoreTipsStatus: 'update-error',
  });
});
