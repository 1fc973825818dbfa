/*
 * Plays a single run of an envelope that leaves and a ticked one that takes its place, then calls
 * onEnd. One progress value goes evenly from 0 to 1, and the opacity, position and scale of both
 * icons are read from it, so they can't drift apart.
 */
import Mail from 'lucide-react-native/icons/mail';
import MailCheck from 'lucide-react-native/icons/mail-check';
import { useEffect, useEffectEvent } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useTranslation } from '#/i18n/useTranslation';
import { NATIVE_DRIVER, useAnimationValue } from '#/views/components/animation/animationValues';
import { lineIcon } from '#/views/components/icons/icon';
import { LiveRegion } from '#/views/components/text/LiveRegion';
import { validationGreen500 } from '#/views/components/theme/palette';
import { useDesign } from '#/views/components/theme/useDesign';

/**
 * The keyframes below are fractions of this time, so changing it stretches the whole scene.
 */
const DURATION_MS = 8000;

const LetterIcon = lineIcon(Mail, { strokeWidth: 1.25 });
const SentIcon = lineIcon(MailCheck, { strokeWidth: 1.25 });

/** A letter flies off, and comes back with a tick. */
export function EmailAnimation({ onEnd }: { onEnd: () => void }) {
  const t = useTranslation();
  const { mainColor } = useDesign();
  const progress = useAnimationValue(0);
  // Calls the latest onEnd without being a dependency of the effect. A parent that passes a new
  // function at each render doesn't restart the animation.
  const end = useEffectEvent(onEnd);

  useEffect(() => {
    const play = Animated.timing(progress, {
      toValue: 1,
      duration: DURATION_MS,
      easing: Easing.linear,
      useNativeDriver: NATIVE_DRIVER,
    });
    // Stopping on unmount also calls this callback, with finished false, so onEnd isn't called for
    // a scene that was cut short.
    play.start(({ finished }) => finished && end());
    return () => play.stop();
  }, [progress]);

  // Maps stretches of the progress to values. The clamp holds the first and last value outside the
  // range, where interpolation would otherwise carry on past them.
  const during = (inputRange: number[], outputRange: number[]) =>
    progress.interpolate({ inputRange, outputRange, extrapolate: 'clamp' });
  // Draws back 16 to the left between 800 and 1280 ms, then shoots 110 to the right by 2080 ms,
  // fading from 1600 ms on.
  const leaving = {
    opacity: during([0.2, 0.26], [1, 0]),
    transform: [{ translateX: during([0.1, 0.16, 0.26], [0, -16, 110]) }],
  };
  // Starts at 2240 ms, once the letter is gone. It grows to 1.15 at 2720 ms, settles at 1 by 3040
  // ms, and fades out over the last 480 ms.
  const arriving = {
    opacity: during([0.28, 0.33, 0.94, 1], [0, 1, 1, 0]),
    transform: [{ scale: during([0.28, 0.34, 0.38], [0.3, 1.15, 1]) }],
  };

  return (
    <LiveRegion role="status" aria-label={t('global-user:toast.success')} style={styles.stage}>
      <Animated.View style={[styles.layer, leaving]}>
        <LetterIcon fill={mainColor} style={styles.letter} />
      </Animated.View>
      <Animated.View style={[styles.layer, arriving]}>
        <SentIcon fill={validationGreen500} style={styles.letter} />
      </Animated.View>
    </LiveRegion>
  );
}

const styles = StyleSheet.create({
  stage: { width: 160, height: 160, alignItems: 'center', justifyContent: 'center' },
  layer: { position: 'absolute' },
  letter: { width: 110, height: 110 },
});
