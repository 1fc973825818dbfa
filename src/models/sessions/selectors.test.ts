import { updateLiveSession } from '#/services/lesson-sessions/actions';
import { bindProgressToSession } from '#/services/lesson-sessions/participationActions';
import { FETCH_LESSON, LOGIN } from '#/store/ActionTypes';
import { initStore } from '#/store/initStore';
import { resolve } from '#/store/requestActions';
import { isSessionProgressKnown } from './selectors';

test.each([
  ['the presenter', 'presenter', undefined, true],
  ['a participant who has begun', 'learner', 'session', true],
  ['one who has begun another session', 'learner', 'another', false],
  ['one who has not begun', 'learner', undefined, false],
])('whether the progress of %s is known', (_, userId, begunId, expected) => {
  const store = initStore();
  const session = { _id: 'session', _lessonId: 'lesson', hasLive: true, presenters: ['presenter'] };
  store.dispatch({ type: resolve(LOGIN), payload: { _id: userId, token: 'token' } });
  store.dispatch({ type: resolve(FETCH_LESSON), payload: { _id: 'lesson', private: true, status: 'online' } });
  store.dispatch(updateLiveSession(session));
  if (begunId) store.dispatch(bindProgressToSession({ ...session, _id: begunId }));
  expect(isSessionProgressKnown(store.getState(), 'session')).toBe(expected);
});
