import { act, renderHook } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { LessonSession } from '#/models/sessions/lessonSession';
import { showing } from '#/models/sessions/live/transitions';
import { memberSocket } from '#/services/lesson-sessions/rooms';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { useRemoteControls } from './useRemoteControls';

const sessionAt = (updateTime: string): LessonSession => ({
  _id: 'session',
  statusData: { ...showing('question'), updateTime },
});

test('a step is sent once, until the next status has come or five seconds have passed', () => {
  jest.useFakeTimers();
  const store = initStore();
  const { sendBuffer: sent } = store.dispatch(memberSocket()).disconnect();
  const { result, rerender } = renderHook((session: LessonSession) => useRemoteControls(session, { _id: 'lesson' }), {
    initialProps: sessionAt('first'),
    wrapper: ({ children }) => <Provider store={getStore()}>{children}</Provider>,
  });
  const countAfterPress = (button: 'onNext' | 'onPrev' = 'onNext') => {
    act(() => result.current[button]());
    return sent.length;
  };

  expect([countAfterPress(), countAfterPress(), countAfterPress('onPrev')]).toEqual([1, 1, 1]);
  rerender(sessionAt('first'));
  act(() => jest.advanceTimersByTime(4999));
  expect(countAfterPress()).toBe(1);
  act(() => jest.advanceTimersByTime(1));
  expect(countAfterPress()).toBe(2);
  rerender(sessionAt('second'));
  expect(countAfterPress()).toBe(3);
  jest.useRealTimers();
});
