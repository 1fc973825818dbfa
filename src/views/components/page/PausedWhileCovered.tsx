import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useEffect, useState } from 'react';
import { Provider, useStore } from 'react-redux';
import { createPausableStore } from '#/store/pausableStore';

/**
 * While its screen lies under another, none of the children's selectors run. For screens that list lessons: without
 * it, each answer in the lesson on top would filter and sort the whole catalogue again, for nobody to see.
 */
export function PausedWhileCovered({ children }: { children: ReactNode }) {
  const store = useStore<object>();
  const [{ view, pause }] = useState(() => createPausableStore(store));
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? undefined : pause()), [isFocused, pause]);
  return <Provider store={view}>{children}</Provider>;
}
