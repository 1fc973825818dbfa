import { useEffect, useRef } from 'react';
import type { ScrollView, ScrollViewProps } from 'react-native';

export type EdgeScroller = {
  getOffset(): number;
  /** Scrolls for as long as the finger is near an edge, and calls back after each step. */
  follow(pageY: number, onScrolled: () => void): void;
  stop(): void;
};

/** How near an edge the scrolling begins. A bar may lie over the lower one. */
const REACH = { top: 60, bottom: 120 };
const MAX_STEP = 10;

/** Scrolls a list under something that is dragged in it. `scrollProps` go to its `ScrollView`. */
export function useEdgeScroll() {
  const ref = useRef<ScrollView>(null);
  const list = useRef({ offset: 0, contentHeight: 0, top: 0, height: 0 });
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const stop = () => cancelAnimationFrame(frame.current);
  const follow = (pageY: number, onScrolled: () => void) => {
    ref.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
      Object.assign(list.current, { top, height });
    });
    function scroll() {
      const { offset, contentHeight, top, height } = list.current;
      const depth = Math.max(pageY - (top + height - REACH.bottom), 0) - Math.max(top + REACH.top - pageY, 0);
      const next = within(offset + within(depth / 5, -MAX_STEP, MAX_STEP), 0, contentHeight - height);
      if (height > 0 && next !== offset) {
        list.current.offset = next;
        ref.current?.scrollTo({ y: next, animated: false });
        onScrolled();
      }
      frame.current = requestAnimationFrame(scroll);
    }
    stop();
    frame.current = requestAnimationFrame(scroll);
  };

  const scroller: EdgeScroller = { getOffset: () => list.current.offset, follow, stop };
  const scrollProps: ScrollViewProps & { ref: typeof ref } = {
    ref,
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent }) => {
      list.current.offset = nativeEvent.contentOffset.y;
    },
    onContentSizeChange: (_width, height) => {
      list.current.contentHeight = height;
    },
  };
  return { scroller, scrollProps };
}

const within = (value: number, min: number, max: number) => Math.max(Math.min(value, max), min);
