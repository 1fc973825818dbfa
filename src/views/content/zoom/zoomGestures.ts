/*
 * Keeps the picture's scale and offsets as plain numbers, changes them as touches arrive, and
 * copies them into the animated values that a view is bound to. A gesture runs from start through
 * move to release or cancel, and moves the picture only while the phase is 'open', that is, after
 * the fade-in and before the fade-out. During a drag or pinch the values are set at once. At its
 * end settle corrects the numbers and snap animates towards them. Call listen before open, and
 * stop when the view goes away.
 */
import { Animated, Dimensions, Easing } from 'react-native';
import { NATIVE_DRIVER } from '#/views/components/animation/animationValues';

type Touch = { readonly pageX: number; readonly pageY: number };
type Tap = Touch & { readonly locationX: number; readonly locationY: number };
type Drag = { readonly dx: number; readonly dy: number };

/**
 * Positions are in the picture's units, before scaling. The distance is that of the latest pinch,
 * and 0 until there has been one.
 */
export type ZoomMove = {
  readonly type: 'centerOn' | 'onPanResponderMove' | 'onPanResponderRelease';
  readonly positionX: number;
  readonly positionY: number;
  readonly scale: number;
  readonly zoomCurrentDistance: number;
};

export type ZoomListeners = {
  onOpen?: () => void;
  onClosing?: () => void;
  onClose?: () => void;
  onTap?: (tap: Tap) => void;
  onDoubleTap?: () => void;
  onLongPress?: () => void;
  onMove?: (move: ZoomMove) => void;
};

const LONG_PRESS_MS = 800;
const DOUBLE_TAP_MS = 250;
const SNAP_MS = 100;
/**
 * Compared with the straight distance between touch and release, while the long press slop applies
 * to each axis during the move.
 */
const TAP_SLOP = 10;
const LONG_PRESS_SLOP = 5;
const MAX_EXCESS = 100;
const MIN_SCALE = 0.6;
const MAX_SCALE = 10;
/**
 * Points by which the fingers must spread to add 1 to the scale.
 */
const PINCH_PER_SCALE = 200;
const DOUBLE_TAP_SCALE = 2;
const CLOSING_SWIPE = 150;
/** An excess too small to feel, which marks that the picture sits at an edge. */
const AT_EDGE = 1e-10;

/** Turns touches into the zoom view's animated values. Following a finger redraws nothing. */
export class ZoomGestures {
  readonly animated = {
    opacity: new Animated.Value(0),
    scale: new Animated.Value(1),
    translateX: new Animated.Value(0),
    translateY: new Animated.Value(0),
  };

  private listeners: ZoomListeners = {};
  private phase: 'opening' | 'open' | 'closing' = 'opening';
  private scale = 1;
  /** The offsets are in the picture's units: they apply after the scale. */
  private x = 0;
  private y = 0;
  /** The sideways drag beyond the picture's edge, which must be taken back before it moves again. */
  private excess = 0;
  private pinchDistance = 0;
  private lastTapAt = 0;
  private gesture = newGesture();
  private tapTimer?: ReturnType<typeof setTimeout>;
  private longPressTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly swipeToDismiss: boolean) {}

  listen(listeners: ZoomListeners) {
    this.listeners = listeners;
  }

  open() {
    this.phase = 'opening';
    // A close() during the fade-in starts a new animation on the same value, which ends this one
    // unfinished. Without the check the phase would go from 'closing' back to 'open'.
    timing(this.animated.opacity, 1, 275, Easing.out(Easing.quad)).start(({ finished }) => {
      if (!finished) return;
      this.phase = 'open';
      this.listeners.onOpen?.();
    });
  }

  /**
   * An arrow function, so it can be passed as a callback without losing its instance. Repeated
   * calls do nothing, so the fade-out starts once.
   */
  close = () => {
    if (this.phase === 'closing') return;
    this.phase = 'closing';
    this.listeners.onClosing?.();
    timing(this.animated.opacity, 0, 225, Easing.in(Easing.quad)).start(() => this.listeners.onClose?.());
  };

  /** Nothing is reported after this. */
  stop() {
    this.listeners = {};
    this.clearTimers();
  }

  start([touch, second]: readonly Touch[]) {
    if (this.phase !== 'open' || !touch) return;
    this.clearTimers();
    this.gesture = newGesture();

    // The timers were cleared just above, so the first tap's pending onTap is already dropped when
    // the second touch arrives.
    if (!second && Date.now() - this.lastTapAt < DOUBLE_TAP_MS) return this.doubleTap(touch);
    if (!second) this.lastTapAt = Date.now();
    this.longPressTimer = setTimeout(() => {
      this.gesture.kind = 'longPress';
      this.listeners.onLongPress?.();
    }, LONG_PRESS_MS);
  }

  move([touch, second]: readonly Touch[], drag: Drag) {
    if (this.phase !== 'open' || this.gesture.kind === 'doubleTap' || !touch) return;
    if (second) this.pinch(touch, second);
    else this.pan(drag);
    // Setting a value also stops a snap that is still running on it, so the picture follows the
    // finger at once.
    this.animated.scale.setValue(this.scale);
    this.animated.translateX.setValue(this.x);
    this.animated.translateY.setValue(this.y);
    this.report('onPanResponderMove');
  }

  /**
   * Sorts the end of a gesture: a rested long press does nothing more, a still single touch
   * becomes a tap after 250 ms, a long vertical swipe at scale 1 closes, and anything else
   * settles.
   */
  release({ locationX, locationY, pageX, pageY }: Tap, fingers: number, { dx, dy }: Drag) {
    clearTimeout(this.longPressTimer);
    const { kind, walked } = this.gesture;
    if (this.phase !== 'open' || kind === 'doubleTap') return;
    const isStill = Math.hypot(dx, dy) < TAP_SLOP;
    if (kind === 'longPress' && isStill) return;

    if (kind === 'touch' && fingers === 1 && isStill) {
      this.tapTimer = setTimeout(() => this.listeners.onTap?.({ locationX, locationY, pageX, pageY }), DOUBLE_TAP_MS);
      if (walked.x !== 0 || walked.y !== 0) this.settle();
      return;
    }

    // A drag or pinch must not count as the first half of a double tap.
    this.lastTapAt = 0;
    const isSwipedAway = this.scale === 1 && fingers === 1 && Math.abs(this.y) > CLOSING_SWIPE;
    if (this.swipeToDismiss && isSwipedAway) return this.close();
    this.settle();
    this.report('onPanResponderRelease');
  }

  /** The system has taken the touches away. */
  cancel() {
    this.clearTimers();
    if (this.phase === 'open') this.settle();
  }

  private doubleTap(touch: Touch) {
    this.lastTapAt = 0;
    this.gesture.kind = 'doubleTap';
    this.listeners.onDoubleTap?.();

    const point = fromCentre(touch);
    const zoomsIn = this.scale === 1;
    this.scale = zoomsIn ? DOUBLE_TAP_SCALE : 1;
    // Keeps the tapped point under the finger. A point 100 right of the centre gets x = -100 * 1 /
    // 2 = -50, and is then drawn at 2 * (100 - 50) = 100.
    this.x = zoomsIn ? (-point.x * (this.scale - 1)) / this.scale : 0;
    this.y = zoomsIn ? (-point.y * (this.scale - 1)) / this.scale : 0;
    this.report('centerOn');
    this.snap();
  }

  private pan(drag: Drag) {
    // Drags are totals since the touch began, so each step is the difference from the last one.
    // The first drag after a start or a pinch gives a step of 0, which prevents a jump.
    const { lastDrag = drag, walked } = this.gesture;
    const step = { x: drag.dx - lastDrag.dx, y: drag.dy - lastDrag.dy };
    this.gesture.lastDrag = { dx: drag.dx, dy: drag.dy };
    this.gesture.lastDistance = undefined;
    walked.x += step.x;
    walked.y += step.y;
    if (Math.max(Math.abs(walked.x), Math.abs(walked.y)) > LONG_PRESS_SLOP) clearTimeout(this.longPressTimer);

    if (this.scale > 1) this.panSideways(step.x);
    else this.excess += step.x;
    this.excess = within(this.excess, MAX_EXCESS);
    // Dividing by the scale keeps the picture level with the finger: 20 points at scale 2 change y
    // by 10. There is no vertical limit until settle.
    this.y += step.y / this.scale;

    // Dims with the swipe: 50 points give 0.85, and from about 67 on it stays at 0.8.
    if (this.swipeToDismiss && this.scale === 1)
      this.animated.opacity.setValue(Math.max(1 - 0.003 * Math.abs(drag.dy), 0.8));
  }

  /**
   * Pays back the excess before the picture moves. With an excess of 20, a step of -60 clears it
   * and leaves a shift of -40. With an excess of 100, a step of -80 only lowers it to 20.
   */
  private panSideways(step: number) {
    let shift = step;
    if (step * this.excess < 0) {
      const rest = this.excess + step;
      const isPaidBack = Math.abs(this.excess) <= Math.abs(step);
      shift = isPaidBack ? rest : 0;
      this.excess = isPaidBack ? 0 : rest;
    } else if (this.excess !== 0) this.excess += step;

    const wanted = this.x + shift / this.scale;
    this.x = within(wanted, this.reach(windowSize().width));
    // A clamped move leaves a tiny excess with the sign of the edge, so the next step outwards is
    // counted in full.
    this.excess += Math.sign(wanted - this.x) * AT_EDGE;
  }

  private pinch(first: Touch, second: Touch) {
    clearTimeout(this.longPressTimer);
    const { gesture } = this;
    gesture.kind = 'pinch';
    gesture.lastDrag = undefined;
    // Two fingers hardly ever land in the same event: the centre is taken when both are first seen.
    gesture.centre ??= fromCentre({ pageX: (first.pageX + second.pageX) / 2, pageY: (first.pageY + second.pageY) / 2 });
    this.pinchDistance = Math.round(Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) * 10) / 10;

    // The first event with two fingers only records their distance, as there is nothing to compare
    // it with.
    if (gesture.lastDistance !== undefined) {
      const wanted = this.scale + (this.pinchDistance - gesture.lastDistance) / PINCH_PER_SCALE;
      const scale = Math.min(Math.max(wanted, MIN_SCALE), MAX_SCALE);
      this.x -= (gesture.centre.x * (scale - this.scale)) / scale;
      this.y -= (gesture.centre.y * (scale - this.scale)) / scale;
      this.scale = scale;
    }
    gesture.lastDistance = this.pinchDistance;
  }

  /** Brings the picture back to where it leaves no gap at an edge. */
  private settle() {
    const { width, height } = windowSize();
    this.scale = Math.max(this.scale, 1);
    this.x = within(this.x, this.reach(width));
    this.y = within(this.y, this.reach(height));
    this.excess = 0;
    this.snap();
  }

  /**
   * Includes the opacity, to undo the dimming of a swipe. With stopTogether off, a value that is
   * interrupted does not halt the others.
   */
  private snap() {
    const { scale, translateX, translateY, opacity } = this.animated;
    Animated.parallel(
      [timing(scale, this.scale), timing(translateX, this.x), timing(translateY, this.y), timing(opacity, 1)],
      { stopTogether: false },
    ).start();
  }

  /**
   * The largest offset without a gap. A side of 400 at scale 2 gives 400 / 4 = 100 units, drawn as
   * 200 points, half of the overflow.
   */
  private reach(side: number) {
    return (side * this.scale - side) / (2 * this.scale);
  }

  private report(type: ZoomMove['type']) {
    const { x: positionX, y: positionY, scale, pinchDistance: zoomCurrentDistance } = this;
    this.listeners.onMove?.({ type, positionX, positionY, scale, zoomCurrentDistance });
  }

  private clearTimers() {
    clearTimeout(this.tapTimer);
    clearTimeout(this.longPressTimer);
  }
}

type Point = { x: number; y: number };

/**
 * At most one of lastDrag and lastDistance is set, since pan and pinch each clear the other's.
 */
type Gesture = {
  kind: 'touch' | 'doubleTap' | 'longPress' | 'pinch';
  readonly walked: Point;
  lastDrag?: Drag;
  lastDistance?: number;
  centre?: Point;
};

const newGesture = (): Gesture => ({ kind: 'touch', walked: { x: 0, y: 0 } });

/**
 * Read afresh at each use, so the bounds follow a rotation.
 */
const windowSize = () => Dimensions.get('window');

/**
 * The final || 0 turns the -0 that a limit of 0 can produce into a plain 0.
 */
const within = (value: number, limit: number) => Math.min(Math.max(value, -limit), limit) || 0;

/**
 * The picture is scaled about its centre, so points are measured from there.
 */
function fromCentre({ pageX, pageY }: Touch): Point {
  const { width, height } = windowSize();
  return { x: pageX - width / 2, y: pageY - height / 2 };
}

const timing = (value: Animated.Value, toValue: number, duration = SNAP_MS, easing?: (progress: number) => number) =>
  Animated.timing(value, { toValue, duration, easing, useNativeDriver: NATIVE_DRIVER });
