import { act, renderHook } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Provider } from 'react-redux';
import type { LessonSession } from '#/models/sessions/lessonSession';
import type { LiveStatus } from '#/models/sessions/live/liveStatus';
import { showing } from '#/models/sessions/live/transitions';
import { changeAppState } from '#/services/app-context/actions';
import { memberSocket } from '#/services/lesson-sessions/rooms';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { toasts } from '#test/renderScreen';
import { useRemoteControls } from './useRemoteControls';

const sessionAt = (updateTime: string, status: LiveStatus = 'question'): LessonSession => ({
  _id: 'session',
  statusData: { ...showing(status), updateTime },
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start(initialProps: LessonSession, useControls = useRemoteControls) {
  const store = initStore();
  const { sendBuffer: sent } = store.dispatch(memberSocket()).disconnect();
  sent.length = 0;
  const { result, rerender } = renderHook((session: LessonSession) => useControls(session, { _id: 'lesson' }), {
    initialProps,
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time));
  wait(500);
  const countAfterPress = (button: 'onNext' | 'onPrev' | 'onEnd' = 'onNext') => {
    act(() => result.current[button]());
    return sent.length;
  };
  const show = (appState: string) => act(() => void store.dispatch(changeAppState(appState)));
  const countSent = () => sent.length;
  const isNextBusy = () => result.current.nextLoading;
  return { countAfterPress, countSent, isNextBusy, rerender, wait, show };
}

test('a step is sent once, until the next status has come or five seconds have passed', () => {
  const { countAfterPress, rerender, wait } = start(sessionAt('first'));
  expect([countAfterPress(), countAfterPress(), countAfterPress('onPrev')]).toEqual([1, 1, 1]);
  rerender(sessionAt('first'));
  wait(4999);
  expect(countAfterPress()).toBe(1);
  wait(1);
  expect(countAfterPress()).toBe(2);
});

test('a press right after a new status is not a step from there', () => {
  const { countAfterPress, rerender, wait } = start(sessionAt('first'));
  countAfterPress();
  rerender(sessionAt('second'));
  wait(499);
  expect(countAfterPress()).toBe(1);
  wait(1);
  expect(countAfterPress()).toBe(2);
});

test('nor is one that a slow phone hears of as soon as it has drawn that status', () => {
  const { countAfterPress, rerender } = start(sessionAt('first'), (...args) => {
    const controls = useRemoteControls(...args);
    useLayoutEffect(controls.onNext);
    return controls;
  });
  rerender(sessionAt('second'));
  expect(countAfterPress()).toBe(0);
});

test.each([
  ['that is still where they were', sessionAt('first'), 1],
  ['that a fellow presenter has moved on', sessionAt('second'), 0],
])('the press of a presenter who comes back waits for the latest session: one %s', (_, latest, sent) => {
  const { countAfterPress, countSent, isNextBusy, rerender, wait, show } = start(sessionAt('first'));
  show('background');
  show('active');
  wait(1000);
  expect([countAfterPress(), isNextBusy()]).toEqual([0, true]);
  rerender(latest);
  expect([countSent(), isNextBusy()]).toEqual([sent, sent === 1]);
});

test('a press for which no session came is not sent after the next one', () => {
  const { countAfterPress, countSent, rerender, wait, show } = start(sessionAt('first'));
  show('background');
  show('active');
  countAfterPress();
  wait(5000);
  expect(countAfterPress('onPrev')).toBe(1);
  rerender(sessionAt('first'));
  expect(countSent()).toBe(1);
});

test('a presenter who ends the session is told when no answer comes, and can try again', () => {
  const { countAfterPress, rerender, wait } = start(sessionAt('first', 'ranking'));
  countAfterPress('onEnd');
  wait(5000);
  expect(toasts).toHaveLength(1);
  expect(countAfterPress('onEnd')).toBe(2);
  rerender(sessionAt('second', 'finished'));
  wait(5000);
  expect(toasts).toHaveLength(1);
});
