/*
 * Mounts the trackers, which render nothing, and checks their effect on the store's state.
 */
import { getActiveTips } from '#/models/tips/viewings/viewingSelectors';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { TipsActivityTracker } from './TipsActivityTracker';
import { TipsQuestionDisplayTracker } from './TipsQuestionDisplayTracker';

test('the time on a tip runs while its tracker is mounted', () => {
  const store = initStore();
  // A function and not a value, because `getState` returns a snapshot: the state must be read
  // again after the unmount.
  const activities = () => Object.values(store.getState().userActivity.userActivities);

  const { unmount } = renderWithStore(<TipsActivityTracker tipsId="tip" tipsActiveCid="viewing" />);
  expect(activities()).toMatchObject([{ _tipsId: 'tip', _tipsActiveCid: 'viewing' }]);
  // Mounting creates the activity without a duration, which is filled in when the unmount suspends
  // it.
  expect(activities()[0]!.duration).toBeFalsy();

  unmount();
  expect(activities()[0]!.duration).toBeGreaterThan(0);
});

// The entry holds a start time but no results, so the question counts as shown and not yet as
// answered.
test('a question is marked as shown when its tracker mounts', () => {
  const store = initStore();
  renderWithStore(<TipsQuestionDisplayTracker tipId="tip" questionId="question" />);
  expect(getActiveTips(store.getState(), 'tip')?.answers).toEqual([
    { _questionId: 'question', startTimeStamp: expect.any(Number) },
  ]);
});
