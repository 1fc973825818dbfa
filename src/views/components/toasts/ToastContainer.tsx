/*
 * Keeps a queue of raised toasts and shows only its head. Each toast passes through three phases,
 * entering, staying and leaving, and the end of one starts the next. When the exit ends, the queue
 * drops its head, and the next toast mounts with a fresh entry.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { raisedToasts, type Toast, type ToastType } from '#/services/toasts/toast';
import { NATIVE_DRIVER, useAnimationValue } from '../animation/animationValues';
import { LiveRegion } from '../text/LiveRegion';
import { darkGrey500, errorColor, infoColor, successColor, warningColor, white } from '../theme/palette';
import { ToastView, toastHeight } from './ToastView';

const BACKGROUNDS: Readonly<Record<ToastType, string>> = {
  stale: '#3D5170',
  info: infoColor,
  error: errorColor,
  warning: warningColor,
  success: successColor,
  custom: white,
};

/**
 * Both the padding of the band and a part of the sliding distance, so that a toast clears the gap
 * as well as its own height.
 */
const MARGIN = 10;
const ENTRY = { toValue: 1, duration: 200, easing: Easing.out(Easing.quad), useNativeDriver: NATIVE_DRIVER };
const EXIT = { toValue: 0, duration: 225, easing: Easing.in(Easing.quad), useNativeDriver: NATIVE_DRIVER };

/** Shows the raised toasts one after another. The app has one, above everything else. */
export function ToastContainer() {
  // `shownCount` is the key of the toast on show. It rises with each removal, so even an equal
  // toast, or the same object raised twice, mounts anew and starts at `entering`.
  const [{ toasts, shownCount }, setQueue] = useState({ toasts: [] as readonly Toast[], shownCount: 0 });

  useEffect(() => {
    // The update works from the latest queue, so toasts raised in the same tick are all kept, in
    // order.
    const subscription = raisedToasts.subscribe((toast) =>
      setQueue((queue) => ({ ...queue, toasts: [...queue.toasts, toast] })),
    );
    return () => subscription.unsubscribe();
  }, []);

  const showNext = () => setQueue((queue) => ({ toasts: queue.toasts.slice(1), shownCount: queue.shownCount + 1 }));
  const [toast] = toasts;

  // The band stays while it is empty: screen readers only announce changes to a region that they already know.
  return (
    <LiveRegion aria-live="polite" style={[styles.band, toast?.position === 'top' ? styles.top : styles.bottom]}>
      {toast && <SlidingToast key={shownCount} toast={toast} onGone={showNext} />}
    </LiveRegion>
  );
}

function SlidingToast({ toast, onGone }: { toast: Toast; onGone: () => void }) {
  const presence = useAnimationValue(0);
  // A press counts only while staying: earlier ones are ignored, and later ones cannot skip the
  // next toast. Unpressed, a toast with a duration of 1000 takes about 1425 in all, 200 to enter
  // and 225 to leave.
  const [phase, setPhase] = useState<'entering' | 'staying' | 'leaving'>('entering');
  // `onGone` is a new function at each render of the container, for instance when another toast is
  // queued. As an effect event it stays out of the dependencies, so such a render does not restart
  // the phase.
  const leave = useEffectEvent(onGone);

  useEffect(() => {
    switch (phase) {
      case 'entering':
        return Animated.timing(presence, ENTRY).start(() => setPhase('staying'));
      case 'staying': {
        const timer = setTimeout(() => setPhase('leaving'), toast.duration);
        // Runs also when a press ends the stay early, so the old timer cannot fire during the
        // exit.
        return () => clearTimeout(timer);
      }
      case 'leaving':
        return Animated.timing(presence, EXIT).start(() => leave());
    }
  }, [phase, presence, toast]);

  // 72 in all: upwards for a toast at the top, downwards otherwise, also when no position is
  // given.
  const away = (toast.position === 'top' ? -1 : 1) * (MARGIN + toastHeight);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [away, 0] });
  const opacity = presence.interpolate({ inputRange: [0, 1], outputRange: [0.6, 1] });

  return (
    <Animated.View style={[styles.toast, alignments[toast.alignement], { opacity, transform: [{ translateY }] }]}>
      <ToastView
        text={toast.text}
        size={toast.size}
        style={toast.style}
        color={BACKGROUNDS[toast.type ?? 'info']}
        textColor={toast.type === 'custom' ? darkGrey500 : undefined}
        CustomInnerRendrer={toast.CustomInnerRendrer}
        onPress={() => phase === 'staying' && setPhase('leaving')}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    zIndex: 10_000,
    padding: MARGIN,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  top: { top: 0 },
  bottom: { bottom: 0 },
  toast: { maxWidth: '100%' },
});

const alignments = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  center: { alignSelf: 'center' },
  right: { alignSelf: 'flex-end' },
});
