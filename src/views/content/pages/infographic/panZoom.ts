import { Animated } from 'react-native';
import type { Size } from './infographicSize';

type Touch = { readonly pageX: number; readonly pageY: number };
type Point = { readonly x: number; readonly y: number };

const MAX_SCALE = 6;
const DOUBLE_TAP_MS = 250;
const DOUBLE_TAP_SCALE = 2;
const TAP_SLOP = 10;

/** Where a content lies in a view that it may exceed. It never leaves a gap at an edge, and is centred while smaller. */
export class PanZoom {
  readonly animated = { x: new Animated.Value(0), y: new Animated.Value(0), scale: new Animated.Value(1) };

  /** Of the content's top left corner, in the view. */
  private corner: Point = { x: 0, y: 0 };
  private scale = 1;
  private sizes = { view: { width: 0, height: 0 }, content: { width: 0, height: 0 } };
  private origin: Point = { x: 0, y: 0 };
  private fingers?: ReturnType<typeof measure>;
  /** The last touch, as long as it can be the first of a double tap. */
  private tap?: Point & { readonly time: number };

  resize(view: Size, content: Size) {
    this.sizes = { view, content };
    this.panBy(0, 0);
  }

  /** `origin` is where the view lies in the window. */
  grab(origin: Point, touches: readonly Touch[]) {
    this.origin = origin;
    this.fingers = measure(touches);
    const { fingers, tap } = this;
    this.tap = fingers && { x: fingers.x, y: fingers.y, time: Date.now() };
    if (!fingers || !tap || Date.now() - tap.time > DOUBLE_TAP_MS || isApart(fingers, tap)) return;
    this.tap = undefined;
    this.zoomBy(this.scale > 1 ? 1 / this.scale : DOUBLE_TAP_SCALE, this.inView(fingers));
  }

  follow(touches: readonly Touch[]) {
    const [before, now] = [this.fingers, measure(touches)];
    this.fingers = now;
    if (now && this.tap && isApart(now, this.tap)) this.tap = undefined;
    if (!before || !now || before.count !== now.count) return;
    if (before.spread > 0) this.zoomBy(now.spread / before.spread, this.inView(before));
    this.panBy(now.x - before.x, now.y - before.y);
  }

  /** What is under `centre` stays there. */
  zoomBy(factor: number, centre: Point = { x: this.sizes.view.width / 2, y: this.sizes.view.height / 2 }) {
    const scale = Math.min(Math.max(this.scale * factor, 1), MAX_SCALE);
    const growth = scale / this.scale - 1;
    this.scale = scale;
    this.panBy((this.corner.x - centre.x) * growth, (this.corner.y - centre.y) * growth);
  }

  panBy(dx: number, dy: number) {
    const { view, content } = this.sizes;
    const within = (wanted: number, room: number) => (room >= 0 ? room / 2 : Math.min(Math.max(wanted, room), 0));
    this.corner = {
      x: within(this.corner.x + dx, view.width - content.width * this.scale),
      y: within(this.corner.y + dy, view.height - content.height * this.scale),
    };
    this.animated.x.setValue(this.corner.x);
    this.animated.y.setValue(this.corner.y);
    this.animated.scale.setValue(this.scale);
  }

  private inView({ x, y }: Point): Point {
    return { x: x - this.origin.x, y: y - this.origin.y };
  }
}

const isApart = (first: Point, second: Point) => Math.hypot(first.x - second.x, first.y - second.y) > TAP_SLOP;

function measure([first, second]: readonly Touch[]) {
  if (!first) return undefined;
  const other = second ?? first;
  return {
    count: second ? 2 : 1,
    x: (first.pageX + other.pageX) / 2,
    y: (first.pageY + other.pageY) / 2,
    spread: Math.hypot(first.pageX - other.pageX, first.pageY - other.pageY),
  };
}
