import { debounceTime, distinctUntilChanged, filter, fromEvent, map, merge } from 'rxjs';
import type { AppLifecycleService } from './appLifecycle';

const RESIZE_QUIET_MS = 125;

export const appLifecycle = {
  onStateChange(listener) {
    const subscription = merge(
      fromEvent(window, 'focus').pipe(map(() => 'active')),
      fromEvent(window, 'blur').pipe(
        // A click into one of our own frames (a video, a web content) blurs the window too.
        filter(() => !document.hasFocus()),
        map(() => 'background'),
      ),
      fromEvent(document, 'visibilitychange').pipe(map(() => (document.hidden ? 'background' : 'active'))),
    )
      .pipe(distinctUntilChanged())
      .subscribe(listener);
    return () => subscription.unsubscribe();
  },
  onWindowChange(listener) {
    const subscription = fromEvent(window, 'resize').pipe(debounceTime(RESIZE_QUIET_MS)).subscribe(listener);
    return () => subscription.unsubscribe();
  },
} satisfies AppLifecycleService;
