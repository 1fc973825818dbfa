/*
 * Mounts the container around a real store and drives it with touches, keyboard events and a fake
 * clock. The tests cover the user-active flag, the pulse of running activities and the routing of
 * touches to open menus. `setUp` must come first in each, since it creates the store and renders
 * the tree.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { DeviceEventEmitter, type View } from 'react-native';
import { Provider } from 'react-redux';
import { isUserActive } from '#/models/app-context/selectors';
import { startUserActivity } from '#/services/activities/actions';
import { changeIsUsingMedia } from '#/services/app-context/actions';
import { initStore } from '#/store/initStore';
import { getStore } from '#/store/store';
import { useClickOutside } from '#/views/components/hooks/useClickOutside';
import { ActivityMonitoringContainer } from './ActivityMonitoringContainer';

// The fake clock moves `Date.now()` along with the timers, which the pulse test relies on.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function App({ children }: { children?: ReactNode }) {
  return (
    <Provider store={getStore()}>
      <ActivityMonitoringContainer>{children}</ActivityMonitoringContainer>
    </Provider>
  );
}

function setUp(children?: ReactNode) {
  // Must run before the render, because `App` fetches its store through `getStore()`.
  const store = initStore();
  render(<App>{children}</App>);
  return {
    store,
    isActive: () => isUserActive(store.getState()),
    play: (isPlaying: boolean) => act(() => void store.dispatch(changeIsUsingMedia(isPlaying))),
  };
}

/**
 * Calls the capture handler directly and checks each time that it answers false, so that the touch
 * is left to the children.
 */
const touch = (target?: string) =>
  act(() => expect(screen.root.props.onStartShouldSetResponderCapture({ target })).toBe(false));

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

// The touch at 20 s starts the count again: the user is still active at 49.999 s and inactive at
// 50 s.
it('takes the user for active until 30 s after the last touch', () => {
  const { isActive } = setUp();
  touch();
  wait(20_000);
  touch();
  wait(29_999);
  expect(isActive()).toBe(true);
  wait(1);
  expect(isActive()).toBe(false);
});

// A touch during play is ignored, so the flag stays false. The keyboard sets it, yet starts no
// countdown, and ten minutes change nothing. When play stops, the full 30 s begin.
it('lets no time run out while media play, when only the keyboard wakes the user', () => {
  const { isActive, play } = setUp();
  play(true);
  touch();
  expect(isActive()).toBe(false);

  act(() => DeviceEventEmitter.emit('keyboardDidShow', {}));
  wait(600_000);
  expect(isActive()).toBe(true);

  play(false);
  wait(30_000);
  expect(isActive()).toBe(false);
});

it('pulses the activities for as long as it is mounted', () => {
  const { store } = setUp();
  store.dispatch(startUserActivity(null, 'launch'));
  wait(60_000);
  // The last pulse must fall exactly here, 60 s after mounting, so `PULSE_INTERVAL_MS` has to
  // divide 60,000. The minute after unmounting must not move the timestamp.
  const lastPulseTimestamp = Date.now();
  screen.unmount();
  wait(60_000);

  expect(Object.values(store.getState().userActivity.userActivities)).toMatchObject([{ lastPulseTimestamp }]);
});

it('tells the menu that opened last of touches outside it, also when an earlier one closes', () => {
  const heard: string[] = [];
  function Menu({ name, isOpen }: { name: string; isOpen: boolean }) {
    const { ref } = useClickOutside({ enable: isOpen, callback: () => heard.push(name) });
    // Stands in for a native view: it contains a touch when the target equals the menu's name.
    ref.current = Object.assign({} as View, { contains: (touched: unknown) => touched === name });
    return null;
  }
  const menus = (...open: string[]) =>
    ['first', 'second'].map((name) => <Menu key={name} name={name} isOpen={open.includes(name)} />);

  setUp(menus('first'));
  // Opening the second menu in a later render fixes the order of opening. The first then closes
  // while the second stays open.
  screen.rerender(<App>{menus('first', 'second')}</App>);
  screen.rerender(<App>{menus('second')}</App>);
  touch('second');
  touch('elsewhere');
  screen.rerender(<App>{menus()}</App>);
  touch('elsewhere');

  // The touch on the second menu lies inside it, and the last touch comes when no menu is open.
  // Only the one in between is heard.
  expect(heard).toEqual(['second']);
});
