import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { onBeforeMove } from '#/navigation/farewells';
import { hostPage } from '#/platform/browser/hostPage';
import type { WebViewHandle } from '#/platform/web-view/WebView';
import { fastUpdatePersitedData } from '#/store/persistence/persistence';
import { onBeforeSessionEnd } from '#/store/session';
import { REMOVE_PACKAGE } from './getScormPage';

/** For a page that hangs. */
const PATIENCE_MS = 1500;

/** Longer than a move takes to close the page. */
const STAY_MS = 1000;

/**
 * Most packages save their bookmark, score and status only as they are left. So however the learner leaves, the package
 * goes first, and the move waits until its last writes are in. A browser brings them at once, a phone in a moment.
 */
export function usePackageFarewell() {
  const navigation = useNavigation();
  const view = useRef<WebViewHandle>(null);
  const phase = useRef<'playing' | 'leaving' | 'gone'>('playing');
  const waiting = useRef<(() => void)[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [round, setRound] = useState(0);

  const letGo = () => {
    clearTimeout(timer.current);
    for (const resolve of waiting.current.splice(0)) resolve();
  };

  const onGone = () => {
    if (phase.current === 'gone') return;
    phase.current = 'gone';
    letGo();
    // Some moves lead nowhere. The learner then finds the package again, at its bookmark.
    timer.current = setTimeout(() => {
      phase.current = 'playing';
      setRound((count) => count + 1);
    }, STAY_MS);
  };

  const leave = useEffectEvent((): Promise<void> | undefined => {
    if (phase.current === 'playing' && view.current) {
      phase.current = 'leaving';
      timer.current = setTimeout(onGone, PATIENCE_MS);
      view.current.injectJavaScript(REMOVE_PACKAGE);
      // There a page that has not answered yet has not loaded.
      if (Platform.OS === 'web') onGone();
    }
    return hasToWait(phase.current) ? new Promise((resolve) => waiting.current.push(resolve)) : undefined;
  });

  useLayoutEffect(() => () => void leave(), []);

  const end = useEffectEvent(letGo);
  useEffect(() => {
    const subscriptions = [
      onBeforeMove(() => leave()),
      onBeforeSessionEnd(() => void leave()),
      hostPage.onEnd(() => {
        leave();
        fastUpdatePersitedData();
      }),
      // The system's back button passes by our own moves.
      navigation.addListener('beforeRemove', (event) => {
        const farewell = leave();
        if (!farewell) return;
        event.preventDefault();
        farewell.then(() => navigation.dispatch(event.data.action));
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
      end();
    };
  }, [navigation]);

  return { view, round, onGone, hasLeft: () => phase.current !== 'playing' };
}

/** Apart, since the phase changes while the package is being removed. */
const hasToWait = (phase: 'playing' | 'leaving' | 'gone') => phase === 'leaving';
