/*
 * Drives ZoomGestures with made-up touches and fake timers, without rendering a view. The open
 * helper returns an instance that has finished its fade-in, along with functions that play a tap,
 * a held drag or a pinch. The results are read from the listeners, mostly from the last move that
 * was reported.
 */
import { Dimensions } from 'react-native';
import { ZoomGestures, type ZoomMove } from './zoomGestures';

const { width, height } = Dimensions.get('window');
/**
 * Places a touch relative to the window's centre, the origin that the zoom arithmetic uses.
 */
const at = (x: number, y = 0) => ({ pageX: width / 2 + x, pageY: height / 2 + y, locationX: 0, locationY: 0 });
const STILL = { dx: 0, dy: 0 };

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

function open({ swipeToDismiss = true } = {}) {
  const zoom = new ZoomGestures(swipeToDismiss);
  const heard = { onTap: jest.fn(), onLongPress: jest.fn(), onClose: jest.fn(), onMove: jest.fn<void, [ZoomMove]>() };
  zoom.listen(heard);
  zoom.open();
  // Outlasts the fade-in of 275 ms. Touches before its end would be ignored.
  jest.advanceTimersByTime(1000);

  const tap = (point = at(0)) => {
    zoom.start([point]);
    zoom.release(point, 1, STILL);
  };
  // The 300 ms lie beyond the double-tap window of 250 ms, so the touch starts a gesture of its
  // own. The leading move of [0, 0] sets the base from which later drags are measured.
  const hold = (...drags: (readonly [dx: number, dy: number])[]) => {
    jest.advanceTimersByTime(300);
    zoom.start([at(0)]);
    for (const [dx, dy] of [[0, 0] as const, ...drags]) zoom.move([at(dx, dy)], { dx, dy });
  };
  // The first finger lands alone, as on a real screen. The first span is only recorded, and the
  // second one changes the scale.
  const pinch = (from: number, to: number, centre = 0) => {
    jest.advanceTimersByTime(300);
    zoom.start([at(centre - from / 2)]);
    for (const span of [from, to]) zoom.move([at(centre - span / 2), at(centre + span / 2)], STILL);
  };
  return { zoom, heard, tap, hold, pinch, view: () => heard.onMove.mock.lastCall?.[0] };
}

it('reports a tap only once no second one can follow', () => {
  const { tap, heard } = open();
  tap();
  jest.advanceTimersByTime(249);
  expect(heard.onTap).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(heard.onTap).toHaveBeenCalledTimes(1);
});

// At scale 2 the offset is minus half the tapped point: 100 gives -50, and -40 gives 20.
it('zooms around a double tap, and back at the next', () => {
  const { tap, heard, view } = open();
  tap();
  tap(at(100, -40));
  expect(view()).toMatchObject({ type: 'centerOn', scale: 2, positionX: -50, positionY: 20 });
  tap();
  tap();
  expect(view()).toMatchObject({ scale: 1, positionX: 0, positionY: 0 });
  jest.advanceTimersByTime(1000);
  expect(heard.onTap).not.toHaveBeenCalled();
});

// A walk of 20 points cancels the long press, while 3 points on each axis stay within the slop of
// 5.
it('takes a finger that rests for a long press, and its release for nothing', () => {
  const { zoom, hold, heard } = open();
  hold([0, 20]);
  jest.advanceTimersByTime(800);
  expect(heard.onLongPress).not.toHaveBeenCalled();

  hold([3, 3]);
  jest.advanceTimersByTime(800);
  zoom.release(at(3, 3), 1, { dx: 3, dy: 3 });
  jest.advanceTimersByTime(1000);
  expect(heard.onLongPress).toHaveBeenCalledTimes(1);
  expect(heard.onTap).not.toHaveBeenCalled();
});

// Spreading by 200 points adds 1 to the scale, and the centre at 60 gives -60 * 1 / 2 = -30. The
// next two pinches ask for 46.5 and -34.5 and end at the limits.
it('pinches around the fingers, within bounds, and never stays smaller than the window', () => {
  const { zoom, pinch, view } = open();
  pinch(100, 300, 60);
  expect(view()).toMatchObject({ scale: 2, positionX: -30 });
  pinch(100, 9000);
  expect(view()?.scale).toBe(10);
  pinch(9000, 100);
  expect(view()?.scale).toBe(0.6);
  zoom.release(at(0), 1, STILL);
  expect(view()).toMatchObject({ scale: 1, positionX: 0 });
});

// The 500 points of overshoot are capped at 100. Going back 80 leaves 20, so the picture stays
// put. Of the next 60 points, 20 clear the rest and 40 move it, which is 20 units at scale 2.
it('stops at an edge, and moves back only once the overshoot is taken back', () => {
  const { tap, hold, view } = open();
  tap();
  tap();
  const edge = width / 4;
  hold([width, 0], [width + 500, 0], [width + 420, 0]);
  expect(view()?.positionX).toBe(edge);
  hold([-60, 0]);
  expect(view()?.positionX).toBeCloseTo(edge - 20);
});

// The swipe has to exceed 150 points, so exactly 150 springs back to 0.
it.each([
  [151, true, 1],
  [-151, true, 1],
  [150, true, 0],
  [400, false, 0],
])('a swipe of %d with swipeToDismiss %s closes %d times', (dy, swipeToDismiss, closings) => {
  const { zoom, hold, heard, view } = open({ swipeToDismiss });
  hold([0, dy]);
  zoom.release(at(0, dy), 1, { dx: 0, dy });
  jest.advanceTimersByTime(1000);
  expect(heard.onClose).toHaveBeenCalledTimes(closings);
  if (closings === 0) expect(view()?.positionY).toBe(0);
});
