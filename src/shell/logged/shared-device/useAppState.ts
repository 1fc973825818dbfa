import { useEffect, useEffectEvent, useState } from 'react';
import { AppState } from 'react-native';
import { appLifecycle } from '#/platform/system/appLifecycle';

type Callbacks = { onChange?: (appState: string) => void; onForeground?: () => void; onBackground?: () => void };

/** Follows the app's comings and goings. `onChange` is also told the state at the start. */
export function useAppState({ onChange, onForeground, onBackground }: Callbacks = {}) {
  const [appState, setAppState] = useState<string>(AppState.currentState);

  const arrive = useEffectEvent((next: string) => (next === 'active' ? onForeground?.() : onBackground?.()));
  useEffect(() => {
    // Not the rendered state: in the background nothing may be rendered between two changes.
    let held: string = AppState.currentState;
    return appLifecycle.onStateChange((next) => {
      if (next === held) return;
      held = next;
      arrive(next);
      setAppState(next);
    });
  }, []);

  const report = useEffectEvent((state: string) => onChange?.(state));
  useEffect(() => {
    report(appState);
  }, [appState]);

  return { appState };
}
