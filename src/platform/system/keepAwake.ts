import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let holdCount = 0;

/** Keeps the screen on until the result is called. Where that is refused, the screen sleeps as usual. */
export function keepScreenAwake(): () => void {
  const tag = `hold-${++holdCount}`;
  const held = activateKeepAwakeAsync(tag).catch(() => {});
  return () => void held.then(() => deactivateKeepAwake(tag)).catch(() => {});
}
