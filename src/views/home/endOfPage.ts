import { createContext, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** How often the learner has come near the end of the page. Its last widget draws some more each time. */
export const EndOfPageContext = createContext(0);

const NEAR = 1200;

/** The value for `EndOfPageContext`, and what must hear the page's scroll events for it. */
export function useEndOfPage() {
  const [timesReached, setTimesReached] = useState(0);
  const [lastHeight, setLastHeight] = useState(0);

  const followScroll = ({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const isNear = contentSize.height - contentOffset.y - layoutMeasurement.height < NEAR;
    if (!isNear || contentSize.height === lastHeight) return;
    setLastHeight(contentSize.height);
    setTimesReached(timesReached + 1);
  };

  return { timesReached, followScroll };
}
