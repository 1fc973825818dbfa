/*
 * Tests the scrubber through a small parent that keeps the time, as a real caller would. Scrolls,
 * drags and presses are sent by hand, and the mocks record which times and presses come back.
 * Timers are faked because the strip goes on reporting for a moment after the finger lifts.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { DEFAULT_DESIGN } from '#/models/design/design';
import { createNewTip, createTipTimeline } from '#/models/tips/tipFactories';
import { withVideoMetaData } from '#/models/tips/video/videoData';
import { initStore } from '#/store/initStore';
import { renderWithStore } from '#test/renderWithStore';
import { TimelineScrubber } from './TimelineScrubber';

const timeline = [createTipTimeline({ cid: 'one', assetId: 'film', endPos: 10_100, duration: 10_100 })];
const tip = withVideoMetaData(createNewTip(), { timeline });
const onTimeChange = jest.fn();
const onTimelinePress = jest.fn();
const onBarPress = jest.fn();

function Strip({ enableScroll = true }) {
  // The new time has to flow back as currentTime, or the next step would start from 0.
  const [time, setTime] = useState(0);
  return (
    <TimelineScrubber
      tips={tip}
      frames={{ film: ['0.jpg', '1.jpg'] }}
      design={DEFAULT_DESIGN}
      currentTime={time}
      enableScroll={enableScroll}
      onTimeChange={(position) => {
        onTimeChange(position);
        setTime(position);
      }}
      onTimelinePress={onTimelinePress}
      onOverlayPress={() => {}}
      onBarPress={onBarPress}
    />
  );
}

function show(enableScroll?: boolean) {
  renderWithStore(<Strip enableScroll={enableScroll} />);
  // Without a width the scrubber draws nothing but its empty bar, so a layout has to be sent
  // first.
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 300 } } });
}
/**
 * The strip lies in Inert while the video plays, and it must be found then too.
 */
const strip = () => screen.getByTestId('scrubbed-strip', { includeHiddenElements: true });
const scrollTo = (x: number) => fireEvent.scroll(strip(), { nativeEvent: { contentOffset: { x, y: 0 } } });

beforeEach(() => {
  jest.useFakeTimers();
  // The mocks are shared by all tests here, so their calls must not carry over.
  jest.clearAllMocks();
  initStore();
});
afterEach(() => jest.useRealTimers());

test('a finger moves it step by step, also while it runs on, and the player only scrolls it', () => {
  show();
  // No drag has begun, so this counts as the player's own scrolling.
  scrollTo(24);
  expect(onTimeChange).not.toHaveBeenCalled();

  fireEvent(strip(), 'scrollBeginDrag');
  // 60 points are a second, so a step of 200 ms is 12 points. 31 and 35 both land on 600, which is
  // reported once, and 60 gives 1,000.
  for (const x of [31, 35, 60]) scrollTo(x);
  fireEvent(strip(), 'scrollEndDrag');
  scrollTo(72);
  // Before this wait, 72 still counts as the finger's run and gives 1,200. After it, 300 is no
  // longer reported.
  act(() => void jest.advanceTimersByTime(100));
  scrollTo(300);
  expect(onTimeChange.mock.calls.flat()).toEqual([600, 1000, 1200]);
});

test('a step that follows at once is not taken back as the strip settles', () => {
  show();
  fireEvent(strip(), 'scrollBeginDrag');
  scrollTo(60);
  fireEvent(strip(), 'scrollEndDrag');
  const marker = screen.getByRole('slider', { name: 'Playback position' });
  fireEvent(marker, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  act(() => void jest.advanceTimersByTime(100));
  // A third call with 1,000 would mean that the settling strip had undone the step.
  expect(onTimeChange.mock.calls.flat()).toEqual([1000, 1200]);
});

test('while the video plays, it is one button that pauses', () => {
  show(false);
  expect(strip().props.scrollEnabled).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: 'Pause' }));
  // The button lies over the strip, so the press must not count as one on a timeline part.
  expect([onBarPress.mock.calls.length, onTimelinePress.mock.calls.length]).toEqual([1, 0]);
});
